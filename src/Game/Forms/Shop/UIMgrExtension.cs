using UIFramework;

namespace MatchGame;

public static class UIMgrExtension
{
    /// <param name="enterPage">From where, for analytics.</param>
    /// <param name="inLevelShop">As a form of its own, which can be closed.</param>
    public static void ShowShopUI(this UIMgr uiMgr, string enterPage, bool inLevelShop)
    {
        TemporaryData.Current.ShopEnter = enterPage;
        var shop = uiMgr.ShowUIForms<ShopUIForm>();
        if (inLevelShop) shop?.InLevelShop();
        Tracker.This.TrackEvent(ProConst.TRACK_ENTER_STORE, enterPage);
    }
}
