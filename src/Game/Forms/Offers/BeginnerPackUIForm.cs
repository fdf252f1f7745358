/*
 * Fills a window from the pack's shop row and the gift it names, and sells that gift. Init has to
 * run each time the form is shown, because it loads the gift that the buy button and
 * OnPurchaseCompleted read. The item cells are borrowed from a pool, listed in _AllItem and given
 * back on hiding.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The starter pack.</summary>
public sealed class BeginnerPackUIForm : WindowForm
{
    private const int DiscountText = 1602;

    private readonly List<SceneObject> _AllItem = [];
    private int _tagCount;
    private GiftData gift = null!;

    public Text _ClockTime = null!;

    /// <summary>The pack's coins; all else has a cell.</summary>
    public Text _CoinBg = null!;
    public Text _DiscountText = null!;
    public SceneObject _Buy = null!;
    public Text _BuyPrice = null!;
    public SceneObject _Close = null!;

    /// <summary>Holds the cells.</summary>
    public SceneObject _Layout = null!;

    private static BeginnerPackServices Pack => ServiceMgr.Get<BeginnerPackServices>();

    public void Init()
    {
        // Returns cells of an earlier fill first, or a second Init would add its cells to the old
        // ones.
        PutBack();
        TimeMgr.GetInstance().ShowTimeLeft(ref _tagCount, _ClockTime, Pack.OfferEnd, CountdownEnum.UpperLimitMinute);
        var row = Pack.GetBeginnerPackShop();
        gift = ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(row.Propid)!;
        _BuyPrice.Content = gift.PriceTag;
        LanguageMgr.GetInstance().ShowText(DiscountText, _DiscountText);
        // The label's own text is the pattern, so ShowText has to load it anew before each Format;
        // once filled in, it has no placeholder left.
        _DiscountText.Content = string.Format(_DiscountText.Content, row.Discount);
        foreach (var item in gift.Content.Values)
        {
            if (item.typeID == GameDataEnum.CION) _CoinBg.Content = $"{item.num}";
            else ShowItem(item);
        }
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
        PutBack();
    }

    /// <summary>The counters rise when the goods have flown there.</summary>
    public void OnPurchaseCompleted(string error, PurchaseDetail detail)
    {
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift, nameof(BeginnerPackUIForm), sendMessage: false);
        Pack.OnPurchaseCompleted();
        UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(gift, null, "");
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        OnClick(_Buy, () => ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(gift.CommodityID, OnPurchaseCompleted));
    }

    private void ShowItem(GiftItemType item)
    {
        // When the pool yields no cell the item is just not shown; the purchase still grants it,
        // as that works from the gift.
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.BeginnerPackItem, _Layout) is not { } cell) return;
        _AllItem.Add(cell);
        cell.Get<BeginnerPackRewardItem>()!.Init(item.Path, item.num, item.typeID);
    }

    private void PutBack()
    {
        foreach (var cell in _AllItem) ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.BeginnerPackItem, cell);
        // Emptying the list keeps a later call, from Init after Hiding for instance, from saving
        // the same cell twice.
        _AllItem.Clear();
    }
}
