using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Won.</summary>
public sealed class LevelWinUIForm : LevelForm
{
    /// <summary>Seconds in which the lanterns light up. A touch beside the window is still one too many for the bonus time.</summary>
    private const double Glance = 2;

    /// <summary>What is called over the panel, by the lanterns that the score has lit.</summary>
    internal static readonly int[] Praise = [173, 173, 116, 117];

    private int _CoinNum;
    private int reward;

    public SceneObject _Btn = null!;
    public SceneObject _ADSBtn = null!;

    /// <summary>Behind the stars.</summary>
    public SceneObject[] _StarListBG = [];
    public SceneObject[] _Star = [];
    public Image[] _targetIcons = [];
    public SceneObject[] _Lanterns = [];
    public SceneObject level = null!;
    public Text coins = null!;

    /// <summary>What an advert adds to them.</summary>
    public Text moreCoins = null!;

    /// <summary>Stars of the first and of the second row.</summary>
    public Sprite? star;
    public Sprite? highstar;

    /// <summary>Lit once, and all lit twice: on a hard level. Some of each would look as if one were missing.</summary>
    public Sprite? lantern;
    public Sprite? twinLantern;

    /// <param name="star">0 to 6.</param>
    /// <param name="coinNum">What the level brought.</param>
    public void Init(int star, int score, bool newLevel, int coinNum)
    {
        _CoinNum = coinNum;
        ServiceMgr.Get<EliminateServices>().GiveCoins(coinNum, nameof(LevelWinUIForm));
        _Close.SetActive(CanLeave);
        Write(level, 111, TemporaryData.Current.InLevel);
        Dress(TemporaryData.Current.LevelEnum);
        ShowTargets();
        Tween.Number(0, coinNum, 0.6f, value => coins.Content = $"+{value:0}", coins.Object).Ease(Ease.OutCubic);
        SoundMgr.GetInstance().PlayAudioEffect("UI_Coin", timce: Math.Min(coinNum, 6));
        OfferAdvert();
        OnPress(_Btn, Next);
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        ShowStars(star);
        ShowLanterns();
    }

    public override void OnClose()
    {
        if (!CanLeave || SeenFor < Glance) return;
        Say("UI_Btn");
        Next();
    }

    private void Next()
    {
        if (UIMgr.GetInstance().GetCurrentShowUIForm(nameof(LevelWinUIForm)) is not null) ServiceMgr.Get<HomeScreenProcessServices>().GoHome(_CoinNum);
    }

    /// <summary>Not right at first: the touch was to end the bonus time.</summary>
    private void OnPress(SceneObject button, Action action) => OnClick(button, () =>
    {
        if (!JustOpened) action();
    });

    private void ShowTargets()
    {
        Board.GetCurrentTargetInfo(out var icons, out _);
        for (int i = 0; i < _targetIcons.Length; i++)
        {
            var icon = i < icons.Length ? icons[i] : null;
            _targetIcons[i].Object.Parent!.SetActive(icon is not null);
            if (icon is not null) CollectionTarget.Show(icon, _targetIcons[i]);
        }
    }

    private void OfferAdvert()
    {
        var offers = ServiceMgr.Get<WinCoinADSServices>();
        reward = offers.IsShow() && ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_WINREWARD) ? offers.RewardsID() : 0;
        var gift = reward == 0 ? null : ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(reward);
        bool exists = gift is not null;
        _ADSBtn.SetActive(exists);
        if (exists) moreCoins.Content = $"+{gift!.Content.Values.Where(static item => item.typeID == GameDataEnum.CION).Sum(static item => item.num)}";
        _Btn.KillTweens();
        _Btn.LocalPosition = _Btn.LocalPosition with { X = exists ? besideAdvert : 0 };
        OnPress(_ADSBtn, () =>
        {
            if (SeenFor < 1) return; // several taps may have ended the bonus time
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_WINREWARD, _ =>
            {
                _ADSBtn.SetActive(false); // once for each win, also while the reward still flies
                _Btn.LocalMoveXTo(0, 0.2f);
                offers.EarnRewards(reward, Next);
            });
            Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_WINREWARD);
        });
    }

    private float besideAdvert;

    protected override void OnCreate() => besideAdvert = _Btn.LocalPosition.X;

    /// <summary>They fall into place one after the other. Nobody has to wait for them.</summary>
    private void ShowStars(int count)
    {
        foreach (var back in _StarListBG) back.SetActive(count > 0);
        for (int i = 0; i < _Star.Length; i++)
        {
            var slot = _Star[i];
            slot.KillTweens();
            slot.SetActive(i < count);
            if (i >= count) continue;
            string sound = $"UI_star{i + 1}";
            slot.Get<Image>()!.Sprite = count > i + _Star.Length && highstar is not null ? highstar : star;
            (slot.LocalScale, slot.Get<CanvasGroup>()!.Alpha) = (new Vector3(3, 3, 1), 0);
            new Sequence(slot).Interval(0.2f + 0.3f * i)
                .Append(slot.FadeTo(1, 0.065f)).Join(slot.ScaleTo(0.8f, 0.15f).Ease(Ease.InQuad)).Call(() => Say(sound))
                .Append(slot.ScaleTo(1.1f, 0.09f)).Append(slot.ScaleTo(1, 0.09f));
        }
    }

    /// <summary>Those of the status bar light up again, after the star has landed.</summary>
    private void ShowLanterns()
    {
        Board.Score(out _, out _, out int lit);
        Write(_Title, Praise[Math.Min(lit, _Lanterns.Length)]);
        for (int i = 0; i < _Lanterns.Length; i++)
        {
            var light = _Lanterns[i];
            var slot = light.Parent!;
            slot.KillTweens();
            ShowLit(false);
            light.Find("picture")!.Get<Image>()!.Sprite = lit == 2 * _Lanterns.Length ? twinLantern : lantern;
            string sound = $"UI_star{i + 1}";
            if (i < lit) new Sequence(slot).Interval(0.7f + 0.25f * i).Call(() => ShowLit(true)).Call(() => Say(sound));

            void ShowLit(bool isLit)
            {
                light.SetActive(isLit);
                slot.Find("unlit")!.SetActive(!isLit); // a pair of lanterns doesn't cover it
            }
        }
    }
}
