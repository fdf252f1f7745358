using EliminateModule;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Out of moves: go on for coins, for an advert, or give up.</summary>
public class LevelResurreclUIForm : LevelForm
{
    private const int LastPrice = 7;

    /// <summary>Where the window stands when it has to leave the board's upper half in sight.</summary>
    private const float Low = -270;

    private int _ResurreclCoinNum;
    private GiftData? _GiftData;

    /// <summary>Its usual place, over the status bar, whose goals it repeats.</summary>
    private float high;

    /// <summary>Behind the window where it stands high.</summary>
    public SceneObject _Veil = null!;
    public SceneObject _PlayOnAD = null!;
    public SceneObject _PlayOnCoin = null!;

    /// <summary>Once in a player's life they point at the button to press.</summary>
    public Animator _hand1 = null!;
    public Animator _hand2 = null!;
    public Text _ResurreclCoinText = null!;

    /// <summary>Moves, on the buttons that bring them.</summary>
    public Text _ADMoves = null!;
    public Text _CoinMoves = null!;

    /// <summary>What coins bring beside the moves.</summary>
    public Image[] _CoinGifts = [];
    public LevelResurreclShow _LevelResurreclShow = null!;
    public LevelResurreclScrollView _LevelResurreclScrollView = null!;
    public LevelResurreclCollectTips _LevelResurreclCollectTips = null!;

    private static TemporaryData Now => TemporaryData.Current;

    /// <summary>Whatever it holds counts as moves.</summary>
    private static IEnumerable<GiftItemType> AdvertGift => ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(CommonTable.Reward("ADStep"))!.Content.Values;

    private static int AdvertMoves => AdvertGift.Sum(static item => item.num);

    public void ResurreclInit()
    {
        ServiceMgr.Get<LevelResurreclServices>().Modify();
        Say("UI_fail");
        EliminateServices.PlayLostMusic();
        Dress(Now.LevelEnum);
        MakeWay();
        PlayOnADShow();
        Hand();
        _GiftData = GetCoinResurrecGiftData(Now.CoinResurrec, out _ResurreclCoinNum);
        _ResurreclCoinText.Content = _ResurreclCoinNum.ToString();
        _LevelResurreclScrollView.Init(_GiftData, () =>
        {
            SendMessage(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.resurrection);
            AddStepsReward();
            CloseUIForm();
        }, CloseUIForm);
        _LevelResurreclShow.Init(_GiftData);
        _LevelResurreclCollectTips.Object.SetActive(false);
        ShowMoves(_ADMoves, AdvertMoves); // nobody shall expect the whole gift of a video
        ShowMoves(_CoinMoves, 0);
        foreach (var gift in _CoinGifts) gift.Object.SetActive(false);
    }

    public override void Hiding()
    {
        base.Hiding();
        if (!Now.IsInLevel) return; // given up
        SoundMgr.GetInstance().StopSound();
        Board.SetMusicAndSound(SoundMgr.GetInstance().GetVoice(), SoundMgr.GetInstance().GetMusic());
    }

    /// <param name="number">From 1; the seventh price holds for all later ones.</param>
    public static GiftData GetCoinResurrecGiftData(int number, out int price)
    {
        var row = ExcelMgr.GetInstance().Get<MatchGame.Tables.Resurrection.Sheet1>($"ContinuousFail{Math.Clamp(number, 1, LastPrice)}")!;
        price = row.Consume;
        return ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(row.Reward)!;
    }

    protected override void OnCreate()
    {
        high = _Panel.Parent!.LocalPosition.Y;
        OnClick(_Close, OnGiveUpGame);
        OnClick(_PlayOnAD, () =>
        {
            Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_REVIVE);
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_REVIVE, OnVideoRewarded);
        });
        OnClick(_PlayOnCoin, PlayOnCoin);
    }

    /// <summary>The player shall see how little is missing.</summary>
    private void MakeWay()
    {
        var view = CanvasScreen.GetInstance().View;
        float[] missing = [.. Board.MissingPlaces().Select(place => Object.Area!.FromScreen(place, view).Y)];
        bool low = CountHidden(high) > CountHidden(Low);
        var window = _Panel.Parent!;
        window.LocalPosition = window.LocalPosition with { Y = low ? Low : high };
        _Veil.SetActive(!low);

        int CountHidden(float height) => missing.Count(y => Math.Abs(y - height) < _Panel.Area!.Height / 2);
    }

    private void PlayOnADShow()
    {
        bool offers = ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_REVIVE) && ServiceMgr.Get<LevelResurreclServices>().IsAD();
        _PlayOnAD.SetActive(offers);
        if (offers) Tracker.This.TrackAdShowButton(ProConst.AD_PAGE_REVIVE);
    }

    private void Hand()
    {
        foreach (var hand in new[] { _hand1, _hand2 }) hand.Object.Parent!.SetActive(false);
        if (DataMgr.GetObjectData<bool>(ProConst.FIRST_LEVEL_RESURRECL)) return;
        var shown = _PlayOnAD.ActiveSelf ? _hand1 : _hand2;
        shown.Object.Parent!.SetActive(true);
        shown.Play("click");
        DataMgr.SaveObjectData(ProConst.FIRST_LEVEL_RESURRECL, true);
    }

    private void PlayOnCoin()
    {
        if (Scene.Pointers.IsHasty || JustOpened && _LevelResurreclShow.Object.ActiveSelf) return; // a swipe for one more move buys none
        using var together = DataMgr.Together();
        if (!GameData.GetInstance().AddData(GameDataEnum.CION, -_ResurreclCoinNum, nameof(LevelResurreclUIForm)))
        {
            UIMgr.GetInstance().ShowShopUI(nameof(LevelResurreclUIForm), inLevelShop: true);
            return;
        }
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_RESURRECTION, false);
        Now.CoinResurrec++;
        GameTrackData.ResurrecTimes++;
        OnResurrectGame(forCoins: true);
        AddStepsReward();
        CloseUIForm();
    }

    public void OnVideoRewarded(AdSdkData eve)
    {
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_RESURRECTION, true);
        ServiceMgr.Get<LevelResurreclServices>().AddAD();
        Now.ADResurrec++;
        GameTrackData.ResurrecTimes++;
        TestCard.WhenGone(() => // the player sees the moves being counted up
        {
            AddADStepsReward();
            CloseUIForm();
            OnResurrectGame(forCoins: false);
        });
    }

    private void AddADStepsReward()
    {
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.resurrection);
        foreach (var item in AdvertGift) AddMoves(item.num);
    }

    private void AddMoves(int count)
    {
        Board.AddSteps(count);
        Board.WelcomeMoves(count, CanvasScreen.GetInstance().View.WorldToScreen(_LevelResurreclShow.MovesPlace));
    }

    private void AddStepsReward()
    {
        var props = new List<PrePropType>();
        foreach (var item in _GiftData!.Content.Values)
        {
            switch (item.typeID)
            {
                case GameDataEnum.AddSteps:
                    MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.resurrection);
                    AddMoves(MovesOf(item));
                    break;
                case GameDataEnum.BOMB: Add(PrePropType.Bomb, item.num); break;
                case GameDataEnum.CUBE: Add(PrePropType.Exchange, item.num); break;
                case GameDataEnum.PLANES: Add(PrePropType.Missle, item.num); break;
                case GameDataEnum.LINE: Add(PrePropType.Line, item.num); break;
            }
        }
        // The record of the boosters from the level's start stays as it is.
        if (props.Count > 0) Board.SetPreProps([.. props], false, ActivityPropSendShowStyle.None, []);

        void Add(PrePropType prop, int count) => props.AddRange(Enumerable.Repeat(prop, count));
    }

    /// <summary>A warning takes the gift's place. What the gift brings stands on its button then.</summary>
    protected void CoverGift()
    {
        _LevelResurreclShow.Object.SetActive(false);
        ShowMoves(_CoinMoves, _GiftData!.Content.Values.Where(static item => item.typeID == GameDataEnum.AddSteps).Sum(MovesOf));
        foreach (var (picture, gift) in _CoinGifts.Zip(_GiftData.Content.Values.Where(static item => item.typeID != GameDataEnum.AddSteps)))
        {
            picture.Object.SetActive(true);
            picture.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(gift.Path);
        }
    }

    private void OnGiveUpGame()
    {
        if (JustOpened || Scene.Pointers.IsHasty) return; // a second click was meant for what the first one has covered
        if (_LevelResurreclCollectTips.Init(pd: _LevelResurreclShow.Object.ActiveSelf))
        {
            CoverGift();
            BeginAnew();
            return;
        }
        ServiceMgr.Get<EliminateServices>().GiveUp(isQuit: false);
        CloseUIForm();
    }

    private static int MovesOf(GiftItemType bought) => bought.num + ServiceMgr.Get<ResurrectionServices>().GetExtraSteps();

    private static void ShowMoves(Text text, int moves)
    {
        text.Object.Parent!.SetActive(moves > 0);
        text.Content = $"+{moves}";
    }

    private void OnResurrectGame(bool forCoins)
    {
        if (forCoins)
        {
            if (GameTrackData.InstallWithin24Hours) Tracker.This.TrackEvent(ProConst.TRACK_COIN_RESURRECT_GAME_24_HOURS, $"{GameTrackData.ResurrecTimes}");
            Tracker.This.TrackEvent(ProConst.TRACK_COIN_RESURRECT_GAME);
        }
        EliminateExtension.ReportContinue(forCoins ? $"{_ResurreclCoinNum}" : "", forCoins ? "coins" : "advert");
    }
}
