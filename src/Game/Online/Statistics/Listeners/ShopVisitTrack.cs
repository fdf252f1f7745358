using UIFramework;

namespace MatchGame;

/// <summary>Reports visits to the shop among the home screen's pages, and how long they last.</summary>
internal sealed class ShopVisitTrack
{
    private const int Shop = 0;

    private int curNavigationNum = -1;
    private StayShopCommand? stayShopCommand;

    /// <param name="value">The page that a drag ended on.</param>
    public void Report(object? value)
    {
        if (value is not int page || page == curNavigationNum) return;
        if (page == Shop)
        {
            stayShopCommand = new StayShopCommand();
            stayShopCommand.Start();
            TemporaryData.Current.ShopEnter = "MainUIForm";
            Tracker.This.TrackEvent(ProConst.TRACK_ENTER_STORE, TemporaryData.Current.ShopEnter);
        }
        else
        {
            stayShopCommand?.Stop();
            stayShopCommand = null;
        }
        curNavigationNum = page;
    }
}
