/*
 * Describes the open and the folded shell, which share one behaviour, and turns one into the
 * other. Item.destroyRestrictType[0] holds the state: All when open, None when closed.
 * OnReactionsDone turns the shell with a delay, and OnHammer opens a closed one without. TurnRing
 * starts the clip at once and leaves the change of state to a routine.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An oyster that opens and closes with every move. Only an open one can be hit.</summary>
internal sealed class ScallopObstacle : Obstacle
{
    /// <summary>
    /// Both kinds count as Scallop, so either one serves the same target.
    /// </summary>
    private static readonly ItemKind scallop = new()
    {
        CountedAs = Scallop,
        Behaviour = () => new ScallopObstacle(),
        HitSound = Sound.DiamondRing,
        KeepsTemplateLife = true,
        IsUnforeseeable = shell => !shell.CanDestroy(All),
        LastLifeEffect = PARTICLE_DIAMOND_RING,
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Scallop] = scallop with
        {
            Template = ITEM_DIAMOND_RING,
            Icon = "middle/27diamond_ring/target_diamond_ring",
            FlyingCopy = FLY_DIAMOND_RING,
            MissileWeight = (20, 120),
        },
        [ScallopFold] = scallop with { Template = ITEM_DIAMOND_RING_FOLD, WeighsLike = Scallop },
    };

    private const float RingDelay = 0.6f;

    private Routine? ringRoutine;

    public override void SetUp() => ShowRing(Item.itemType == Scallop, 1);

    public override void OnReactionsDone()
    {
        // A dying or covered shell is not turned, so it keeps its state until the cover is gone.
        if (!Item.dying && Cell.GetTopCoverItem() is null) TurnRing(RingDelay);
    }

    /// <summary>A closed shell opens, and takes the hit.</summary>
    public override void OnHammer(EliminateReact reactions)
    {
        // An open shell is left alone, since turning it would close it just before the hit.
        if (!Item.EnableDestroy(All) && Cell.GetTopCoverItem() is null) TurnRing(0);
    }

    /// <summary>Opens a closed shell, or closes an open one. What may hit it changes after the delay.</summary>
    private void TurnRing(float delay)
    {
        // Read from the restriction and not from the picture. A closed shell hammered during its
        // 0.6 seconds of opening still reads None, so it opens again, now without delay, and does
        // not fold.
        bool opens = Item.destroyRestrictType[0] == None;
        ShowRing(opens, 0);
        // A change still waiting is dropped, or it could overwrite the newer one later.
        ringRoutine?.Stop();
        ringRoutine = Item.StartRoutine(DelayChangeDiamondRingState(opens ? All : None, delay));
    }

    private void ShowRing(bool open, float from) => Item.showGO?.Find("diamond_ring")?.Get<Animator>()?.Play(open ? "unfold" : "fold", from);

    private IEnumerator<Wait> DelayChangeDiamondRingState(EliminateItemType changeType, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        Item.destroyRestrictType[0] = changeType;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_DIAMOND_RING = "e_diam_ring";
    public const string ITEM_DIAMOND_RING_FOLD = "e_diam_ringf";
    public const string FLY_DIAMOND_RING = "e_diam_ring_fly";
    public const string PARTICLE_DIAMOND_RING = "ef_diam_ring";
}
