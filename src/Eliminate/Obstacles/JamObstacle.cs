using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A jar that spreads jam when it breaks.</summary>
internal sealed class JamObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [JamJar] = new()
        {
            Template = ITEM_JAM_JAR,
            Behaviour = () => new JamObstacle(),
            Icon = "middle/18jam_jar/target_jam_jar",
            HitEffect = PARTICLE_JAM_JAR2,
            LastHitEffect = PARTICLE_JAM_JAR1,
            SoundOfLife = life => life == 0 ? Sound.JamJar1 : Sound.JamJar2,
            Work = (work, _) => work.Lives(JamJar) + 2 * work.Missing(JamJar, JamJar),
            MissileWeight = (20, 120),
        },
        [Jam] = new()
        {
            Template = ITEM_JAM,
            Behaviour = () => new JamObstacle(),
            Icon = "bottom/02jam/target_jam",
            HitEffect = PARTICLE_JAM,
            HitSound = Sound.Jam,
            Work = (work, _) => work.Lives(JamJar, Jam) + 9 * work.Count(JamJar) + 11 * work.Missing(JamJar, JamJar),
            MissileWeight = (20, 120),
        },
    };

    public override void OnLifeLost()
    {
        if (Item.itemType == Jam) Manager.RefreshJamShow();
    }

    public override void OnLastLifeLost()
    {
        if (Item.itemType == JamJar) Manager.GenerateJam(Cell, -1);
    }
}

public sealed partial class EliminateReact
{
    /// <summary>Spreads jam over the jar's cell and those around it, also where there is some already.</summary>
    public IEnumerator<Wait> GenerateJam(EliminateGrid generatorGrid, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        foreach (var cell in Around(generatorGrid, -1, 1, -1, 1)) Lay(Jam, cell);
        manager.RefreshJamShow();
    }
}

public sealed partial class EliminateManager
{
    public void GenerateJam(EliminateGrid generatorGrid, float delay) => StartRoutine(reactions!.GenerateJam(generatorGrid, delay));

    public void RefreshJamShow() => currentPage?.RefreshJamShow();
}

public static partial class EliminateConstant
{
    public const string ITEM_JAM_JAR = "e_jam_jar";
    public const string ITEM_JAM = "e_jam";
    public const string PARTICLE_JAM_JAR2 = "ef_jam_jar2";
    public const string PARTICLE_JAM_JAR1 = "ef_jam_jar1";
    public const string PARTICLE_JAM = "ef_jam";
}
