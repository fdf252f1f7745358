using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The removal of adverts and the coins that come with it, as they are shown and sold in several places.</summary>
internal static class RemoveAdsOffer
{
    private static GiftData Gift => ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(CommonTable.Reward("RemoveAdsReward"))!;

    public static void Show(Text coins, Text price)
    {
        coins.Content = $"{Gift.Content.Values.Last(static item => item.typeID == GameDataEnum.CION).num}";
        price.Content = Gift.PriceTag;
    }

    /// <summary>A gift as it is shown when its purchase took the adverts away, too.</summary>
    public static GiftData AddTo(GiftData gift) => gift with
    {
        Content = new OrderedDictionary<int, GiftItemType>([.. gift.Content, .. Gift.Content.Where(static item => item.Value.typeID == GameDataEnum.REMOVEADS)]),
    };

    /// <param name="reason">For the statistics.</param>
    /// <param name="bought">Runs before the gift is shown.</param>
    public static void Buy(string reason, Action? bought = null)
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        var gift = Gift;
        ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(gift.CommodityID, (_, _) =>
        {
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift, reason, sendMessage: false);
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_REMOVE_ADS, true); // at once; counters rise when the coins have flown there
            UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(gift, null, "");
            bought?.Invoke();
        });
    }
}
