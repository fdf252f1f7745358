/*
 * Shows the entrance while the treasure is open and IsRemainingRewards is false. Init sets
 * entrance, countdown and badge together; a badge message or the timer in freeId runs RedDotg
 * alone.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The treasure's entrance. Its badge tells of a free present that can be taken now.</summary>
public sealed class EndlessTreasureEntrance : BaseItem
{
    private int countdownId, freeId;

    public SceneObject _Entrance = null!;
    public Text _Timing = null!;
    public SceneObject _RedDotg = null!;

    private static EndlessTreasureServices Treasure => ServiceMgr.Get<EndlessTreasureServices>();

    public override void Init()
    {
        bool open = Treasure.IsOpen() && !Treasure.IsRemainingRewards();
        _Entrance.SetActive(open);
        // While closed, default stands for the year 1, so no time is left to count.
        TimeMgr.GetInstance().ShowTimeLeft(ref countdownId, _Timing, open ? Treasure.GetEndDateTime() : default, CountdownEnum.UpperLimitDay);
        RedDotg();
    }

    protected override void OnCreate()
    {
        OnClick(_Entrance, () => Treasure.ShowUIFrom());
        ReceiveMessage(ProConst.MESSAGE_ENDLESS_TREASURE_CHANGE_STATE, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_ENDLESS_TREASURE_CHANGE_REDDOTG, _ => RedDotg());
        // The player may have reached the level for it.
        ReceiveMessage(ProConst.MAIN_UI_FORM_DISPKAY, _ => Init());
        Init();
    }

    private void RedDotg()
    {
        var clock = TimeMgr.GetInstance();
        var free = Treasure.FreeFrom();
        bool waits = clock.GetTimeLeft(free) > TimeSpan.Zero;
        _RedDotg.SetActive(!waits);
        // A free present an hour away hides the badge and brings RedDotg back in an hour.
        // DateTime.MaxValue is a moment that never comes, so no timer is set and an earlier one is
        // cleared.
        if (waits && free != DateTime.MaxValue) clock.WaitUntil(ref freeId, free, RedDotg);
        else clock.ClearTimer(freeId);
    }
}
