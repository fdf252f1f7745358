using System.Numerics;
using EliminateModule;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The door from the map into a level.</summary>
public sealed class LevelFrontUIForm : LevelStartForm
{
    private const float WithRace = 16, Alone = -84;
    private const int MostTargets = 3;

    /// <summary>One or two targets that stand alone have room.</summary>
    private const float FewLarger = 1.2f;

    private Action? _Action;

    /// <summary>The cells of the targets: three that stand alone, and three above the winning streak.</summary>
    public CollectionTarget[] elementObjs = [];

    /// <summary>On levels that bring coins.</summary>
    public SceneObject _CoinLevel = null!;

    /// <summary>It makes room for the balloon race below it.</summary>
    public SceneObject _Window = null!;
    public HotAirBalloonLevelFrontItem _Race = null!;

    /// <summary>They stand where the map has them, and step aside for the bear when the window is so high that he would hide them.</summary>
    public SceneObject _Coins = null!;

    /// <param name="action">Called when the form is asked to close.</param>
    public void Init(int lv, Action? action)
    {
        _Action = action;
        ServiceMgr.Get<GuideMrg>().IsStartGuide(ProConst.LEVEL_FRONT_UI_FROMS);
        var type = TypeOf(lv);
        SetLevel(lv, type);
        var now = TemporaryData.Current;
        (now.InLevel, now.InNewLevel, now.LevelEnum) = (lv, lv == ServiceMgr.Get<AllLevelData>().CurrentMaxLevel, type);
        InitElements(lv);
        ShowStreak(animation: true);
        Difficulty(type);
        _CoinLevel.SetActive(type == LevelBtnEnum.GoldLevels);
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        OnStart(_Play, () => Play([]));
        OfferAdvert(ProConst.AD_PAGE_PLAY, type != LevelBtnEnum.GoldLevels, Watch);
        _Close.SetActive(CanLeave);
        bool races = _Race.Init(OnClose);
        _Window.LocalPosition = _Window.LocalPosition with { Y = races ? WithRace : Alone };
        _Coins.KillTweens();
        _Coins.LocalPosition = _Coins.LocalPosition with { X = MainCounters.BesidePicture };
        if (races) _Coins.LocalMoveXTo(MainCounters.AtEdge, MainCounters.MoveTime);
    }

    public override void OnClose()
    {
        if (CanLeave)
        {
            Say("UI_Btn");
            CloseUIForm();
        }
        _Action?.Invoke();
    }

    public void OnVideoRewarded(AdSdkData eve) => Bring(Play);

    /// <summary>Nothing is shown for a level whose text can't be read; the rest of the window stands.</summary>
    private void InitElements(int lv)
    {
        Board.GetPreShowInfo(lv, 0, out var icons, out int[] counts, out _);
        for (int cell = 0; cell < elementObjs.Length; cell++)
        {
            int i = cell % MostTargets;
            bool exists = i < icons.Length && icons[i] is not null;
            elementObjs[cell].Object.SetActive(exists);
            elementObjs[cell].Object.LocalScale = new Vector3(new Vector2(icons.Length < MostTargets && cell < MostTargets ? FewLarger : 1), 1);
            if (!exists) continue;
            elementObjs[cell].SetImage(icons[i]!);
            elementObjs[cell].SetText(counts[i].ToString());
            elementObjs[cell].ShowNumber(counts[i] > 0); // of the coins on a gold level the player takes what comes
        }
    }

    private void Watch()
    {
        if (!HasLife()) return;
        Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_PLAY);
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_PLAY, OnVideoRewarded);
    }

    /// <param name="given">Boosters for free.</param>
    private void Play(List<PrePropType> given)
    {
        if (!HasLife()) return;
        Dissolve.Place();
        // It catches further taps until the level is there.
        UIMgr.GetInstance().ShowUIForms<LevelLoagingUIForm>();
        bool loads = Board.LoadLastHalfResource((_, isComplete) =>
        {
            if (isComplete) ShowLevel(given);
        });
        if (!loads) ShowLevel(given);
    }

    private void ShowLevel(List<PrePropType> given) => Begin(given, Host.EnterGame);
}
