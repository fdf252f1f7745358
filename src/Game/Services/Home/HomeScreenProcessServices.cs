using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The way from the end of a level to the free home screen. Each link hands on exactly once; one that forgets to is left behind.
/// </summary>
public sealed class HomeScreenProcessServices
{
    /// <summary>Seconds. No entrance takes so long; the collection may fill all its stages.</summary>
    private const float Patience = 5, LongPatience = 15;

    private HandOver? collected, shown;

    /// <summary>Calls when the player's mark doesn't walk on the map, or no longer.</summary>
    public Action<Action> AfterWalk { get; set; } = static next => next();

    private static PopUpServices PopUps => ServiceMgr.Get<PopUpServices>();

    public void Init() => MessageCenter.AddMsgListener(ProConst.MESSAGE_MAIN_ICON_SERVICES_END, OnPopUp);

    /// <summary>From the board to the map, whatever has come of the level.</summary>
    public static void LeaveBoard()
    {
        Dissolve.Place();
        Eliminate.instance.Close();
        TemporaryData.Current.IsInLevel = false;
        UIMgr.GetInstance().CloseALLUIForms();
        UIMgr.GetInstance().ShowUIForms<BaseUIForm>(ProConst.MAIN_UI_FROMS);
    }

    /// <param name="coinNum">What the won level has brought. The player has it already.</param>
    public void GoHome(int coinNum)
    {
        LeaveBoard();
        StartProcess(TemporaryData.Current.InNewLevel, coinNum);
    }

    /// <param name="ClearanceNewLevel">The level was the highest one open.</param>
    public void StartProcess(bool ClearanceNewLevel, int coinNum)
    {
        PopUps.ClearPopUp(); // what still waited before the level is chosen anew after it
        MessageCenter.Tell(ProConst.MESSAGE_MAP_BACK_MAP);
        AfterCard(() => AfterClimb(
            ClearanceNewLevel && Climb.GetMagmaActivityData().magmaActivityEnum == MagmaActivityEnum.Open, MagmaActivityVictoryOrFailEnum.Victory, () => UpdateMap(coinNum)));
    }

    /// <summary>The home screen shows what the level has brought.</summary>
    public void UpdateMap(int coinNum)
    {
        OccludeUIForm.Show(nameof(HomeScreenProcessServices), () => shown?.Run()); // until the pop-ups are chosen; who taps needn't see the entrances fill
        Log.Info("开始流程");
        int level = TemporaryData.Current.InLevel;
        // A newly won level gets its star, and the coins set out while it shines.
        MessageCenter.Tell($"{ProConst.MESSAGE_MAP_REFRESH_BYTTEN}{level}", level);
        MessageCenter.Tell($"{ProConst.MESSAGE_MAP_REFRESH_BYTTEN}{level + 1}", level + 1);
        MessageCenter.Tell(ProConst.MESSAGE_MAP_RETURN_CYRRENT_LEVEL, level);
        CoinWin(coinNum);
    }

    /// <summary>The coins fly to their counter. Then it is the collection's turn.</summary>
    public void CoinWin(int num)
    {
        Log.Info("金币胜利");
        RewardAnimationUIForm2.FlyCoins(num, null, CollectAnimation, WonStar.IsWon ? WonStar.Time : WonStar.Dark);
    }

    /// <summary>What the level brought for the collection flies to its entrance, which calls <see cref="IconAanimation"/>. The player's mark sets out at the same time.</summary>
    public void CollectAnimation()
    {
        Log.Info("收集活动");
        collected = Limited(ShowIcons, LongPatience);
        MessageCenter.Tell(ProConst.MESSAGE_MAIN_COLLECT_ANIMATION_START);
    }

    /// <summary>The collection has ended its part.</summary>
    public void IconAanimation() => collected?.Run();

    /// <summary>The entrances of the events show what the level has changed, all at once.</summary>
    private void ShowIcons()
    {
        Log.Info("icon动画");
        shown = Limited(ShowPopUps, Patience);
        var icons = ServiceMgr.Get<MainIconServices>();
        icons.InitIndex();
        icons.AddIcon(ServiceMgr.Get<StarChestServices>().IsOpen(), ProConst.MESSAGE_UPDATE_STAR_CHEST);
        icons.AddIcon(ServiceMgr.Get<PassCheckServices>().GetPassCheckServicesData().passCheckServicesEnum == PassCheckServicesEnum.ActivityStart, ProConst.MESSAGE_PASSCHECK_ITEM_COLLECT);
        icons.AddIcon(ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData().individualCompetitionEnum == IndividualCompetitionEnum.Open, ProConst.MESSAGE_INDIVIDUAL_COMPETITION_Collect);
        icons.AddIcon(ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().hotAirBalloonEnum == HotAirBalloonEnum.Open, ProConst.MESSAGE_HOT_AIR_BALLOON_COLLECT);
        icons.StartIcon();
    }

    /// <summary>The entrances have ended theirs.</summary>
    public void OnPopUp(object? value) => shown?.Run();

    /// <summary>The last of them opens the next level's door.</summary>
    private void ShowPopUps()
    {
        Log.Info("弹窗");
        PopUps.InitPopUp(ProConst.LONG_MAP);
        // One step later: when no entrance has anything to show, the walk is only about to begin.
        Scene.Current.Post(new HandOver(() => AfterWalk(PopUps.NextPopUp)).Run);
    }

    /// <summary>Nothing goes on that the player couldn't see.</summary>
    private static void AfterCard(Action next)
    {
        if (!TestCard.IsOpen)
        {
            next();
            return;
        }
        OccludeUIForm.Show(nameof(TestCard));
        TestCard.WhenGone(() =>
        {
            OccludeUIForm.Close(nameof(TestCard));
            next();
        });
    }

    /// <param name="ClearanceNewLevel">The level was the highest one open.</param>
    public void FailProcess(bool ClearanceNewLevel)
    {
        // Who entered the level on a rock has not fallen off it when the climb's day ended before the level did.
        bool climbed = ClearanceNewLevel && Climb.FellUnseen && Climb.GetOldMagmaActivityData().magmaActivityEnum == MagmaActivityEnum.Open;
        AfterClimb(climbed, MagmaActivityVictoryOrFailEnum.Fail, ShowLevelRestart);
    }

    public void ShowLevelRestart() =>
        UIMgr.GetInstance().ShowUIForms<LevelRestartUIForm>()?.Init(TemporaryData.Current.InLevel, TemporaryData.Current.LevelEnum);

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <summary>The climb shows first how the level has changed it.</summary>
    private static void AfterClimb(bool climbs, MagmaActivityVictoryOrFailEnum mode, Action action)
    {
        var next = new HandOver(action);
        if (climbs && UIMgr.GetInstance().ShowUIForms<MagmaUIForm>() is { } form)
        {
            form.Hold(next);
            form.Init(next.Run, mode);
        }
        else
        {
            next.Run();
        }
    }

    /// <summary>Goes on by itself when nobody answers.</summary>
    private static HandOver Limited(Action next, float patience)
    {
        var handOver = new HandOver(next);
        Watch(handOver, patience);
        return handOver;
    }

    private static void Watch(HandOver handOver, float patience) => new SequenceAnimation().AppendInterval(patience).AppendCallback(() =>
    {
        if (!handOver.Waits) return;
        if (UIMgr.GetInstance().CurrentShowUIFormsTopName() is not (nameof(MainUIForm) or nameof(OccludeUIForm)))
        {
            Watch(handOver, patience); // a gift waits for the player's tap
            return;
        }
        Log.Warning("Somebody on the home screen doesn't hand on.");
        handOver.Run();
    });
}
