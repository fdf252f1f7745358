using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A stripe of sweets that gets a cell shorter with each hit.</summary>
internal sealed class CandyStripeObstacle : Obstacle
{
    private static readonly ItemKind candyStripeHard = new()
    {
        Behaviour = () => new CandyStripeObstacle(),
        CountedAs = CandyStripeHard,
        WeighsLike = CandyStripeHard,
        StandsInNoCell = true,
        IsUnforeseeable = stripe => stripe.BroadLifeCount() > 1,
    };

    private static readonly ItemKind candyStripeSoft = new()
    {
        Behaviour = () => new CandyStripeObstacle(),
        CountedAs = CandyStripeSoft,
        WeighsLike = CandyStripeSoft,
        StandsInNoCell = true,
        IsUnforeseeable = stripe => stripe.BroadLifeCount() > 1,
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CandyStripeHard] = new() { Icon = "middle/25candy_stripe/target_candy_stripe_hard", MissileWeight = (20, 120), Work = TargetWork.ByLives, BringsSeveral = true },
        [CandyStripeHardUp] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_UP },
        [CandyStripeHardDown] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_DOWN },
        [CandyStripeHardLeft] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_LEFT },
        [CandyStripeHardRight] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_RIGHT },
        [CandyStripeHardListener] = new() { Template = ITEM_CANDY_STRIPE_HARD_LISTENER, IsRemovedAlone = true },
        [CandyStripeSoft] = new() { Icon = "middle/25candy_stripe/target_candy_stripe_soft", MissileWeight = (20, 120), Work = TargetWork.ByLives, BringsSeveral = true },
        [CandyStripeSoftUp] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_UP },
        [CandyStripeSoftDown] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_DOWN },
        [CandyStripeSoftLeft] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_LEFT },
        [CandyStripeSoftRight] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_RIGHT },
        [CandyStripeSoftListener] = new() { Template = ITEM_CANDY_STRIPE_SOFT_LISTENER, IsRemovedAlone = true },
    };

    private const float ShrinkTime = 0.6666f;

    /// <summary>The cells beyond its own.</summary>
    private int candyStripeLength = 1;

    /// <summary>Hits that it has still to play.</summary>
    private int candyStripeDestroyCount;

    private Routine? candyStripeRoutine;

    private Animator? CandyStripeAnimator => Item.showGO?.Find("candy_stripe")?.Get<Animator>();

    private bool isHard => Item.itemType <= CandyStripeHardRight;

    public override int HitsLeft => candyStripeLength;

    /// <summary>Its record's life count is its length; its type says which way it lies.</summary>
    public override bool Read(EliminateItemData record)
    {
        if (isHard) SetCandyStripe(record, CandyStripeHardUp, CandyStripeHardListener);
        else SetCandyStripe(record, CandyStripeSoftUp, CandyStripeSoftListener);
        return true;
    }

    private void SetCandyStripe(EliminateItemData record, EliminateItemType first, EliminateItemType listenerType)
    {
        candyStripeLength = Math.Max(record.lifeCount, 1);
        var (dh, dw) = EliminateGrid.Offset((EliminateDirection)(Item.itemType - first));
        Item.Cover(listenerType, Enumerable.Range(0, candyStripeLength + 1).Select(step => Cell.Neighbor(step * dh, step * dw)));
        candyStripeLength = Item.GetListeners().Length - 1; // it may end at a hole
        CandyStripeAnimator?.Play($"idle{candyStripeLength + 1}");
    }

    public override void ShowHit(EliminateItem? listener)
    {
        candyStripeDestroyCount++;
        if (candyStripeRoutine is null or { Ended: true }) candyStripeRoutine = Item.StartRoutine(CandyStripeDestroying());
    }

    private IEnumerator<Wait> CandyStripeDestroying()
    {
        Manager.SomeItemWaitToGenerate(); // the level does not end before it is played
        for (; candyStripeDestroyCount > 0 && candyStripeLength > 0; candyStripeDestroyCount--)
        {
            CandyStripeAnimator?.Play($"move{candyStripeLength + 1}");
            if (isHard) Show(PARTICLE_CANDY_STRIPE_HARD, Sound.CandyStripeHard);
            else Show(PARTICLE_CANDY_STRIPE_SOFT, Sound.CandyStripeSoft);
            yield return Wait.Seconds(ShrinkTime / 2);
            LoseEnd();
            yield return Wait.Seconds(ShrinkTime / 2);
        }
        Manager.ItemGenerateTarget(Item, None, 1);
        if (candyStripeLength > 0) yield break;

        LoseEnd();
        Item.dying = true;
        Manager.FreshTarget(isHard ? CandyStripeHard : CandyStripeSoft, -1);
        if (isHard) Show(PARTICLE_CANDY_STRIPE_HARD_HEAD, Sound.CandyStripeHardHead);
        else Show(PARTICLE_CANDY_STRIPE_SOFT_HEAD, Sound.CandyStripeSoftHead);
        Item.DestroyItem();
    }

    private void LoseEnd()
    {
        if (Item.GetListeners()[candyStripeLength] is { dying: false, Object.ActiveSelf: true } end && Item.Owns(end)) end.ForceDestroy();
        Item.UpdateCandyStripeListenerGrids();
        candyStripeLength--;
    }
}

public sealed partial class EliminateItem
{
    /// <summary>Covers only the cells whose listeners still stand.</summary>
    internal void UpdateCandyStripeListenerGrids() =>
        listenerGrids = [.. GetListeners().Where(listener => Owns(listener) && listener is { dying: false, Object.ActiveSelf: true }).Select(listener => listener.parentGrid!)];
}

public static partial class EliminateConstant
{
    public const string ITEM_CANDY_STRIPE_HARD_UP = "e_candyh_up";
    public const string ITEM_CANDY_STRIPE_HARD_DOWN = "e_candyh_down";
    public const string ITEM_CANDY_STRIPE_HARD_LEFT = "e_candyh_left";
    public const string ITEM_CANDY_STRIPE_HARD_RIGHT = "e_candyh_right";
    public const string ITEM_CANDY_STRIPE_HARD_LISTENER = "e_candyh_l";
    public const string ITEM_CANDY_STRIPE_SOFT_UP = "e_candys_up";
    public const string ITEM_CANDY_STRIPE_SOFT_DOWN = "e_candys_down";
    public const string ITEM_CANDY_STRIPE_SOFT_LEFT = "e_candys_left";
    public const string ITEM_CANDY_STRIPE_SOFT_RIGHT = "e_candys_right";
    public const string ITEM_CANDY_STRIPE_SOFT_LISTENER = "e_candys_l";
    public const string PARTICLE_CANDY_STRIPE_HARD = "ef_candyh";
    public const string PARTICLE_CANDY_STRIPE_HARD_HEAD = "ef_candyh_head";
    public const string PARTICLE_CANDY_STRIPE_SOFT = "ef_candys";
    public const string PARTICLE_CANDY_STRIPE_SOFT_HEAD = "ef_candys_head";
}
