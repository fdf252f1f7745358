using Engine;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A stripe of candy that gets a cell shorter with each hit, from its far end. Its last two cells go together.</summary>
public sealed partial class EliminateItem
{
    private const float ShrinkTime = 0.6666f;

    /// <summary>The cells beyond its own.</summary>
    private int candyStripeLength = 1;

    /// <summary>Hits that it has still to play.</summary>
    private int candyStripeDestroyCount;

    private Routine? candyStripeRoutine;

    private Animator? CandyStripeAnimator => showGO?.Find("candy_stripe")?.Get<Animator>();

    /// <summary>Its record's life count is its length; its type says which way it lies.</summary>
    public void SetCandyStripe(EliminateItemData data, EliminateItemType listenerType)
    {
        candyStripeDestroyCount = 0;
        candyStripeLength = Math.Max(data.lifeCount, 1);
        var first = itemType >= CandyStripeSoftUp ? CandyStripeSoftUp : CandyStripeHardUp;
        var (dh, dw) = EliminateGrid.Offset((EliminateDirection)(itemType - first));
        Cover(listenerType, Enumerable.Range(0, candyStripeLength + 1).Select(step => parentGrid!.Neighbor(step * dh, step * dw)));
        candyStripeLength = GetListeners().Length - 1; // it may end at a hole
        CandyStripeAnimator?.Play($"idle{candyStripeLength + 1}");
    }

    /// <summary>The listeners that still stand.</summary>
    public void UpdateCandyStripeListenerGrids() =>
        listenerGrids = [.. GetListeners().Where(listener => Owns(listener) && listener is { dying: false, Object.ActiveSelf: true }).Select(listener => listener.parentGrid!)];

    private void ShrinkCandyStripe(bool isHard)
    {
        candyStripeDestroyCount++;
        if (candyStripeRoutine is null or { Ended: true }) candyStripeRoutine = StartRoutine(CandyStripeDestroying(isHard));
    }

    private IEnumerator<Wait> CandyStripeDestroying(bool isHard)
    {
        var (effect, sound) = isHard ? (EliminateConstant.PARTICLE_CANDY_STRIPE_HARD, Sound.CandyStripeHard) : (EliminateConstant.PARTICLE_CANDY_STRIPE_SOFT, Sound.CandyStripeSoft);
        Manager.SomeItemWaitToGenerate(); // the level does not end before it is played
        for (; candyStripeDestroyCount > 0 && candyStripeLength > 0; candyStripeDestroyCount--)
        {
            CandyStripeAnimator?.Play($"move{candyStripeLength + 1}");
            Show(effect, sound);
            yield return Wait.Seconds(ShrinkTime / 2);
            LoseEnd();
            yield return Wait.Seconds(ShrinkTime / 2);
        }
        Manager.ItemGenerateTarget(this, None, 1);
        if (candyStripeLength > 0) yield break;

        LoseEnd();
        dying = true;
        Manager.FreshTarget(isHard ? CandyStripeHard : CandyStripeSoft, -1);
        if (isHard) Show(EliminateConstant.PARTICLE_CANDY_STRIPE_HARD_HEAD, Sound.CandyStripeHardHead);
        else Show(EliminateConstant.PARTICLE_CANDY_STRIPE_SOFT_HEAD, Sound.CandyStripeSoftHead);
        DestroyItem();
    }

    private void LoseEnd()
    {
        if (GetListeners()[candyStripeLength] is { dying: false, Object.ActiveSelf: true } end && Owns(end)) end.ForceDestroy();
        UpdateCandyStripeListenerGrids();
        candyStripeLength--;
    }
}
