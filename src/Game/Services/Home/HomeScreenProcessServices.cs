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

    public void Init()
    {
        CoinsToCome.GetInstance().Forget(); // another player may be here now
        MessageCenter.AddMsgListener(ProConst.MESSAGE_MAIN_ICON_SERVICES_END, OnPopUp);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_ENTER_GAME, static _ => CoinsToCome.GetInstance().Forget());
    }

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
        InTurn(
            AfterCard,
            next => AfterClimb(ClearanceNewLevel && Climb.GetMagmaActivityData().magmaActivityEnum == MagmaActivityEnum.Open, MagmaActivityVictoryOrFailEnum.Victory, next),
            _ => UpdateMap(coinNum));
    }

    /// <summary>The home screen shows what the level has brought.</summary>
    public void UpdateMap(int coinNum)
    {
        OccludeUIForm.Show(nameof(HomeScreenProcessServices), () => shown?.Run()); // until the pop-ups are chosen; who taps needn't see the entrances fill
        Log.Info("开始流程");
        InTurn(
            ShowStar,
            next => CoinWin(coinNum, next),
            CollectAnimation, // the mark sets out at the same time
            ShowIcons,
            _ => ShowPopUps()); // the last of them opens the next level's door
    }

    private static void InTurn(params Action<Action>[] links)
    {
        if (links is [var first, .. var rest]) first(() => InTurn(rest));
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

    /// <summary>A newly won level gets its star, and the coins set out while it shines.</summary>
    private static void ShowStar(Action next)
    {
        int level = TemporaryData.Current.InLevel;
        MessageCenter.Tell($"{ProConst.MESSAGE_MAP_REFRESH_BYTTEN}{level}", level);
        MessageCenter.Tell($"{ProConst.MESSAGE_MAP_REFRESH_BYTTEN}{level + 1}", level + 1);
        MessageCenter.Tell(ProConst.MESSAGE_MAP_RETURN_CYRRENT_LEVEL, level);
        next();
    }

    /// <summary>The coins fly to their counter.</summary>
    private static void CoinWin(int num, Action next)
    {
        Log.Info("金币胜利");
        RewardAnimationUIForm2.FlyCoins(num, null, next, WonStar.IsWon ? WonStar.Time : WonStar.Dark);
    }

    /// <summary>What the level brought for the collection flies to its entrance, which calls <see cref="IconAanimation"/>.</summary>
    private void CollectAnimation(Action next)
    {
        Log.Info("收集活动");
        collected = Limited(next, LongPatience);
        MessageCenter.Tell(ProConst.MESSAGE_MAIN_COLLECT_ANIMATION_START);
    }

    /// <summary>The collection has ended its part.</summary>
    public void IconAanimation() => collected?.Run();

    /// <summary>The entrances have ended theirs.</summary>
    public void OnPopUp(object? value) => shown?.Run();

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

    /// <summary>The entrances of the events show what the level has changed, all at once.</summary>
    private void ShowIcons(Action next)
    {
        Log.Info("icon动画");
        shown = Limited(next, Patience);
        var icons = ServiceMgr.Get<MainIconServices>();
        icons.InitIndex();
        icons.AddIcon(ServiceMgr.Get<StarChestServices>().IsOpen(), ProConst.MESSAGE_UPDATE_STAR_CHEST);
        icons.AddIcon(ServiceMgr.Get<PassCheckServices>().GetPassCheckServicesData().passCheckServicesEnum == PassCheckServicesEnum.ActivityStart, ProConst.MESSAGE_PASSCHECK_ITEM_COLLECT);
        icons.AddIcon(ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData().individualCompetitionEnum == IndividualCompetitionEnum.Open, ProConst.MESSAGE_INDIVIDUAL_COMPETITION_Collect);
        icons.AddIcon(ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().hotAirBalloonEnum == HotAirBalloonEnum.Open, ProConst.MESSAGE_HOT_AIR_BALLOON_COLLECT);
        icons.StartIcon();
    }

    private void ShowPopUps()
    {
        Log.Info("弹窗");
        PopUps.InitPopUp(ProConst.LONG_MAP);
        // One step later: when no entrance has anything to show, the walk is only about to begin.
        Scene.Current.Post(new HandOver(() => AfterWalk(PopUps.NextPopUp)).Run);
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
