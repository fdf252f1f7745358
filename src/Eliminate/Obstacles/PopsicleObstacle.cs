/*
 * Describes the bucket and the popsicles it throws, and does the throwing. LeaveBehind starts
 * PopsicleGenerate, which waits a moment, looks up how many popsicles are still needed and throws
 * up to three into other cells. That number lives in EliminateReact, so all buckets draw on the
 * same count.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A pail that throws three popsicles at a time until the level has enough.</summary>
internal sealed class PopsicleObstacle() : RefillingObstacle(-1)
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [PopsicleBucket] = new()
        {
            Template = ITEM_POPSICLE_BUCKET,
            Behaviour = () => new PopsicleObstacle(),
            HitSound = Sound.PopsicleBucket,
            HasSoundPerLife = true,
            MissileWeight = (20, 120),
        },
        [Popsicle] = new()
        {
            Template = ITEM_POPSICLE,
            Icon = "middle/35popsicle_bucket/target_popsicle",
            FlyingCopy = FLY_POPSICLE,
            HitEffect = PARTICLE_POPSICLE2,
            LastHitEffect = PARTICLE_POPSICLE1,
            HitSound = Sound.Popsicle,
            HasSoundPerLife = true,
            MissileWeight = (20, 120),
        },
    };

    /// <summary>
    /// The routine runs on the reactions object, not on the bucket's item, and gets the cell as the
    /// place to throw from.
    /// </summary>
    public override bool LeaveBehind(EliminateReact reactions)
    {
        reactions.StartRoutine(reactions.PopsicleGenerate(Cell));
        return true;
    }
}

public sealed partial class EliminateReact
{
    private const float PopsicleDelay = 0.2f;
    private const float PopsicleScale = 0.5f;

    // The sticks of the bucket.
    private static readonly Vector3[] popsicleStarts = [new(0, 0.11f, 0), new(0.13f, 0.12f, 0), new(-0.13f, 0.11f, 0)];

    /// <summary>Popsicles that the level's buckets may still throw; the first bucket finds out.</summary>
    private int popsicleGenerateLeftCount = -1;

    /// <summary>Always three at a time, until the level needs no more.</summary>
    public IEnumerator<Wait> PopsicleGenerate(EliminateGrid generateGrid)
    {
        // Counted down step by step instead of in one wait, because the flag inside must be set
        // again at each step.
        for (float delay = PopsicleDelay; delay > 0; delay -= Scene.Clock.StepTime)
        {
            somethingFlying = true; // or the level could be lost meanwhile
            yield return Wait.Step;
        }
        // A negative count means that nobody has asked yet. The first bucket to get here asks the
        // manager, and later ones use what is left.
        if (popsicleGenerateLeftCount < 0) popsicleGenerateLeftCount = manager.TargetCount(Popsicle, includePreCount: true);
        // Only zero stops a bucket. With one popsicle still needed, the loop below tries to throw
        // all three.
        if (popsicleGenerateLeftCount == 0) yield break;

        // The bucket's own cell is ruled out as a landing place.
        var cells = SortGenerateGrids(CanGenerateGrids(cell => cell != generateGrid));
        int thrown = 0;
        // Only throws that succeed are counted: if two of the three find a cell, thrown is 2.
        foreach (var start in popsicleStarts)
            if (ThrowInto(cells, PopsicleBucket, Popsicle, generateGrid.Object.Position + start, PopsicleScale)) thrown++;
        // Passed by reference, so the next bucket starts from the updated count.
        CountGenerated(ref popsicleGenerateLeftCount, thrown, PopsicleBucket);
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_POPSICLE_BUCKET = "e_popbuck";
    public const string ITEM_POPSICLE = "e_popsicle";
    public const string FLY_POPSICLE = "e_popsicle_fly";
    public const string PARTICLE_POPSICLE2 = "ef_popsicle2";
    public const string PARTICLE_POPSICLE1 = "ef_popsicle1";
}
