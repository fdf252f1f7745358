using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An oven that throws three doughnuts when it breaks.</summary>
internal sealed class BearGeneratorObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [BearGenerator] = new()
        {
            Template = ITEM_BEAR_GENERATOR,
            Cells = (BearGeneratorListener, 2, 2),
            Behaviour = () => new BearGeneratorObstacle(),
            Icon = "middle/19bear_generator/target_bear_generator",
            MissileWeight = (20, 120),
            Work = (work, _) => work.Lives(BearGenerator),
            IsUnforeseeable = _ => true,
            IsAimedAtMiddle = true,
            JumpsWhenHit = true,
        },
        [BearGeneratorListener] = new() { Template = ITEM_BEAR_GENERATOR_LISTENER },
    };

    public override void ShowHit(EliminateItem? listener)
    {
        if (Item.dying) Manager.GenerateBears(Cell);
        ShowStage([PARTICLE_BEAR_GENERATOR1, PARTICLE_BEAR_GENERATOR2, PARTICLE_BEAR_GENERATOR3, PARTICLE_BEAR_GENERATOR4, PARTICLE_BEAR_GENERATOR5],
            Sound.BearGenerator1, Sound.BearGenerator2, Sound.BearGenerator345, Sound.BearGenerator345, Sound.BearGenerator345);
    }
}

public sealed partial class EliminateReact
{
    /// <summary>Three doughnuts land high up, one in a column as far as that goes. One that finds no cell counts as collected.</summary>
    public void GenerateBears(EliminateGrid generatorGrid)
    {
        var columns = CanGenerateGrids().OrderByDescending(cell => cell.hIndex).GroupBy(cell => cell.wIndex).ToList();
        var cells = new List<EliminateGrid>();
        for (int depth = 0; depth < 8 && cells.Count < Released; depth++)
            foreach (var column in columns) cells.AddRange(column.Skip(depth).Take(1));

        var start = generatorGrid.Object.Position + new Vector3(CellSize / 2, -CellSize / 2, 0);
        for (int i = 0; i < Released; i++) Release(BearGenerator, DoughNut, start, TakeAny(cells));
    }
}

public sealed partial class EliminateManager
{
    public void GenerateBears(EliminateGrid generatorGrid) => reactions!.GenerateBears(generatorGrid);
}

public static partial class EliminateConstant
{
    public const string ITEM_BEAR_GENERATOR = "e_bearge";
    public const string ITEM_BEAR_GENERATOR_LISTENER = "e_beargel";
    public const string PARTICLE_BEAR_GENERATOR1 = "ef_bearge1";
    public const string PARTICLE_BEAR_GENERATOR2 = "ef_bearge2";
    public const string PARTICLE_BEAR_GENERATOR3 = "ef_bearge3";
    public const string PARTICLE_BEAR_GENERATOR4 = "ef_bearge4";
    public const string PARTICLE_BEAR_GENERATOR5 = "ef_bearge5";
}
