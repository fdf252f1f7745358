/*
 * Runs a trunk of two by two cells that lays UnderGrass2 around itself when it dies. Each hit
 * comes to ShowHit, which shows the effect of that stage and, on the last one, has the manager
 * start GenerateIce as a routine.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A trunk that covers the ground around itself when it breaks.</summary>
internal sealed class IceGeneratorObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [IceGenerator] = new()
        {
            Template = ITEM_ICE_GENERATOR,
            Cells = (IceGeneratorListener, 2, 2),
            Behaviour = () => new IceGeneratorObstacle(),
            Icon = "middle/17ice_generator/target_ice_generator",
            MissileWeight = (20, 120),
            IsUnforeseeable = _ => true,
            IsAimedAtMiddle = true,
            JumpsWhenHit = true,
        },
        [IceGeneratorListener] = new() { Template = ITEM_ICE_GENERATOR_LISTENER },
    };

    public override void ShowHit(EliminateItem? listener)
    {
        // Only the hit that takes it down lays ice. The delay is above zero, so the routine waits
        // first and the cells don't change in the middle of this hit.
        if (Item.dying) Manager.GenerateIce(Cell, 0.01f);
        // There are five effects and five sounds, one pair for each stage; keep both in step when
        // a stage is added.
        ShowStage([PARTICLE_ICE_GENERATOR_BODY, PARTICLE_ICE_GENERATOR_COVER1, PARTICLE_ICE_GENERATOR_COVER2, PARTICLE_ICE_GENERATOR_COVER3, PARTICLE_ICE_GENERATOR_COVER4],
            Sound.IceGenerator123, Sound.IceGenerator123, Sound.IceGenerator123, Sound.IceGenerator45, Sound.IceGenerator45);
    }
}

public sealed partial class EliminateReact
{
    /// <summary>Lays thick ice around the generator, which covers two by two cells, and one cell further on every side.</summary>
    public IEnumerator<Wait> GenerateIce(EliminateGrid generatorGrid, float delay)
    {
        // With a delay of zero or less the ice is laid in the routine's first step.
        if (delay > 0) yield return Wait.Seconds(delay);
        // The trunk spans the offsets -1 to 0 and 0 to 1; one more on each side gives -2 to 1 and
        // -1 to 2, at most 4 * 4 = 16 cells, its own included. A cell that already holds
        // UnderGrass2 gets no second one.
        foreach (var cell in Around(generatorGrid, -2, 1, -1, 2))
            if (!Array.Exists(cell.items, item => item?.itemType == UnderGrass2)) Lay(UnderGrass2, cell);
    }
}

public sealed partial class EliminateManager
{
    public void GenerateIce(EliminateGrid generatorGrid, float delay) => StartRoutine(reactions!.GenerateIce(generatorGrid, delay));
}

public static partial class EliminateConstant
{
    public const string ITEM_ICE_GENERATOR = "e_icege";
    public const string ITEM_ICE_GENERATOR_LISTENER = "e_icegel";
    public const string PARTICLE_ICE_GENERATOR_BODY = "ef_icege_body";
    public const string PARTICLE_ICE_GENERATOR_COVER1 = "ef_icege_cover1";
    public const string PARTICLE_ICE_GENERATOR_COVER2 = "ef_icege_cover2";
    public const string PARTICLE_ICE_GENERATOR_COVER3 = "ef_icege_cover3";
    public const string PARTICLE_ICE_GENERATOR_COVER4 = "ef_icege_cover4";
}
