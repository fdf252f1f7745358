using System.Globalization;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What a card of the shop sells. A purchase belongs to the offer that was pressed, whatever its card shows by the time the store answers.</summary>
internal sealed class ShopOffer(Tables.Shop.Sheet1 row, GiftData gift)
{
    public GiftData Gift => gift;

    public string Price => string.Create(CultureInfo.InvariantCulture, $"{gift.Price} $");

    /// <summary>Null, and a line in the log, when the row names a gift that doesn't exist.</summary>
    public static ShopOffer? Find(Tables.Shop.Sheet1 row)
    {
        if (ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(row.Propid) is { } gift) return new ShopOffer(row, gift);
        Log.Error($"无法找到Prop->{row.Propid}");
        return null;
    }

    public static bool IsBought(int id) => DataMgr.GetObjectData<bool>($"{ProConst.SHOP_DISPOSABLE_GIFT}{id}");

    public void Buy()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(gift.CommodityID, OnPurchaseCompleted);
    }

    /// <summary>The counters rise when the gift has flown there. All that is saved here is written with the payment.</summary>
    public void OnPurchaseCompleted(string error, PurchaseDetail detail)
    {
        bool endsAdverts = ServiceMgr.Get<RemoveAdsServices>().AddBuyNum();
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(row.Propid, "Shop", sendMessage: false);
        if (row.Disposable) DataMgr.SaveObjectData($"{ProConst.SHOP_DISPOSABLE_GIFT}{row.id}", true);
        UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(endsAdverts ? RemoveAdsOffer.AddTo(gift) : gift, null, "");
        if (row.Disposable) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_SHOW);
    }
}
