using UIFramework;

namespace MatchGame;

/// <summary>Counts, for statistics, how long the player looks at the shop.</summary>
public sealed class StayShopCommand
{
    private int timerTag;

    public void Start()
    {
        int seconds = 0;
        timerTag = TimeMgr.GetInstance().SetInterval(1, _ => Tracker.This.TrackEvent(ProConst.TRACK_SHOP_STAY, $"{++seconds}"));
    }

    public void Stop() => TimeMgr.GetInstance().ClearTimer(timerTag);
}
