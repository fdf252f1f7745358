using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the forms in which a box opens and shows a gift that the player has got.</summary>
public abstract class RewardBoxForm : RewardForm
{
    private const float OpeningTime = 0.3f;

    /// <summary>"appear", "idle" and "open".</summary>
    public Animator _GiftboxAnimation = null!;
    public SceneObject _bg = null!;
    public SceneObject _Particle = null!;

    /// <param name="ad">For whom the gift is, in the log.</param>
    /// <param name="action">What follows once everything has landed.</param>
    protected void Open(int id, string ad, Action? action)
    {
        if (Check(ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(id), $"gift {id} for '{ad}'", action) is not { } gift) return;
        Begin(action);
        Say("UI_BuyProps");
        _bg.SetActive(false);
        _Particle.SetActive(false);
        var box = _GiftboxAnimation.Object;
        box.KillTweens();
        _GiftboxAnimation.Play("appear");
        new Sequence(box).Interval(_GiftboxAnimation.StateLength).Call(() => _GiftboxAnimation.Play("open")).Interval(OpeningTime).Call(() => ShowOut(gift));
    }

    /// <summary>Everything comes out of the open box.</summary>
    protected void ShowOut(GiftData gift)
    {
        _bg.SetActive(true);
        _Particle.SetActive(true);
        ShowCells(gift, _GiftboxAnimation.Object, ShowHint);
    }
}
