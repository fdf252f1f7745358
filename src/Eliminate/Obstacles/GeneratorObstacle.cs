/*
 * Throws Match6 pieces from a Generator3 while the level still wants some.
 * InitializeGenerateMatch6Count must run first to set the shared count; LeaveBehind then calls
 * GenerateMatch6, which throws by a fixed rule and lowers that count. The same count decides
 * whether the hammer may hit the hive.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A hive that throws orange pieces until the level has enough.</summary>
internal sealed class GeneratorObstacle() : RefillingObstacle(0.3f)
{
    private static readonly ItemKind generator = new() { CountedAs = CoverIce1, LastHitEffect = PARTICLE_GENERATOR, HitSound = Sound.Generator };

    /// <summary>
    /// Only Generator3 has a template and a behaviour; the others carry just what a hit shows and
    /// sounds like.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Generator1] = generator,
        [Generator2] = generator,
        [Generator3] = generator with
        {
            Template = ITEM_GENERATOR,
            Behaviour = () => new GeneratorObstacle(),
            MissileWeight = (20, 120),
            ThrowSound = Sound.GeneratorCreateFly,
            TakesHammer = hive => hive.parentGrid!.manager.reactions!.WantsMatch6,
            Clearance = Clearance.Refills,
        },
        [Generator4] = generator,
        [Generator5] = new() { LastHitEffect = PARTICLE_GENERATOR, HitSound = Sound.Generator },
    };

    public override bool LeaveBehind(EliminateReact reactions)
    {
        // True is returned even when the count is used up and nothing is thrown.
        reactions.GenerateMatch6(Item);
        return true;
    }
}

public sealed partial class EliminateReact
{
    /// <summary>
    /// Three entries, so one throw asks for three Match6.
    /// </summary>
    private static readonly EliminateGenerateData generator3Rule = new() { mustTypes = [Match6, Match6, Match6] };

    /// <summary>Orange pieces that the level's generators may still make; none before the first page stands.</summary>
    private int generatorGenerateMatch6LeftCount = -1;

    internal bool WantsMatch6 => generatorGenerateMatch6LeftCount > 0;

    /// <summary>As many as the level's targets and collectors want.</summary>
    public void InitializeGenerateMatch6Count()
    {
        // Only the initial -1 lets the count be set, so a later call can't refill what was already
        // thrown.
        if (generatorGenerateMatch6LeftCount >= 0) return;
        generatorGenerateMatch6LeftCount = manager.TargetCount(Match6);
        // Each Match6 collector adds one more than its count: a target of 10 and a collector of 4
        // give 10 + 5 = 15. Empty places in the grid are skipped.
        foreach (var collector in manager.GetCollectors() ?? new EliminateItem?[0, 0])
            if (collector?.CollectType == Match6) generatorGenerateMatch6LeftCount += collector.GetCollectCount() + 1;
    }

    public void GenerateMatch6(EliminateItem generator)
    {
        // The field goes by reference so that CountGenerated can change it.
        if (WantsMatch6) CountGenerated(ref generatorGenerateMatch6LeftCount, Follow(generator3Rule, generator), Generator3);
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_GENERATOR = "e_generator";
    public const string PARTICLE_GENERATOR = "ef_generator";
}
