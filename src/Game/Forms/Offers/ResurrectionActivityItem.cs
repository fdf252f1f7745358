/*
 * Shows a shop pack, sells it and puts its contents to use in the level that is being played. Init
 * looks up the offer, wires the button and lays the items out in rows; the other instance methods
 * rely on the offer it stored. A purchase grants everything first and only then calls the action
 * that lets the level go on. Both reports to the tracker count the seconds since Init.
 */
using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A pack from the store that also lets a lost level go on.</summary>
public sealed class ResurrectionActivityItem : BaseItem
{
    private const int DiscountText = 1602;

    private ShopOffer offer = null!;
    private Action _action = null!;
    /// <summary>
    /// Set by Init; Report subtracts it from the present time to tell how long the offer had been
    /// showing.
    /// </summary>
    private DateTime _ShowDateTime;

    /// <summary>Places taken in each row.</summary>
    private int _bg1, _bg2, _bg3;

    /// <summary>Coins and lives.</summary>
    public ItemData[] _shopItemData1 = [];

    /// <summary>Boosters.</summary>
    public ItemData[] _shopItemData2 = [];

    /// <summary>Boosters without limit for a time.</summary>
    public ItemData[] _shopItemData3 = [];

    /// <summary>The moves' place in each of the three rows: they take the first row that would be empty.</summary>
    public ItemData[] _shopItemDataStep = [];
    public SceneObject _Btn = null!;
    public Text _Price = null!;
    public Language _Title = null!;
    public SceneObject _Discount = null!;
    public Text _DiscountText = null!;

    private static DateTime Now => TimeMgr.GetInstance().GetUtcDateTime();

    /// <param name="id">The shop's.</param>
    /// <param name="action">Goes on after it was bought.</param>
    public void Init(int id, Action action)
    {
        var row = ExcelMgr.GetInstance().Get<Tables.Shop.Sheet1>(id)!;
        if (ShopOffer.Find(row) is not { } found)
        {
            // Without an offer the item hides and keeps its fields as they were, so nothing is
            // wired or laid out.
            Object.SetActive(false);
            return;
        }
        (offer, _action, _ShowDateTime) = (found, action, Now);
        _Discount.SetActive(row.Discount != 0);
        _DiscountText.Content = string.Format(LanguageMgr.GetInstance().GetLanguageStr(DiscountText), row.Discount);
        _Title.LauguageID = row.Title;
        _Price.Content = offer.Price;
        OnClick(_Btn, () => ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(offer.Gift.CommodityID, OnPurchaseCompleted));
        ShowThings();
    }

    /// <summary>The level goes on at once, so there is no show of what was bought.</summary>
    public void OnPurchaseCompleted(string error, PurchaseDetail detail)
    {
        EliminateExtension.ReportContinue("", "giftPackage");
        ServiceMgr.Get<RemoveAdsServices>().AddBuyNum();
        var boosters = new List<PrePropType>();
        // Boosters are only collected in this loop and handed to the level in one call afterwards;
        // moves and all other goods take effect inside Grant. The action comes last, so the level
        // resumes with everything in place.
        foreach (var item in offer.Gift.Content.Values) Grant(item, boosters);
        if (boosters.Count > 0) Eliminate.instance.SetPreProps([.. boosters], false, ActivityPropSendShowStyle.None, []);
        _action();
        // The last detail is "true" only when the error is empty and purchaseType is 2.
        Report(ProConst.TRACK_BUY_CHANGE, $"{GameTrackData.PayTimes == 1}", error.Length == 0 && detail.purchaseType == 2 ? "true" : "false");
    }

    /// <summary>
    /// Only reports; it neither hides the item nor ends the offer. It reads the offer's gift, so
    /// Init must have found one.
    /// </summary>
    public void Close() => Report(ProConst.TRACK_CLOSE_ACTIVITY);

    private static void Grant(GiftItemType item, List<PrePropType> boosters)
    {
        switch (item.typeID)
        {
            case GameDataEnum.BOMB: Add(PrePropType.Bomb, item.num); break;
            case GameDataEnum.CUBE: Add(PrePropType.Exchange, item.num); break;
            // The list holds one entry per missile, so an item with num 2 adds four.
            case GameDataEnum.PLANES: Add(PrePropType.Missle, 2 * item.num); break; // they fly in pairs
            case GameDataEnum.LINE: Add(PrePropType.Line, item.num); break;
            case GameDataEnum.AddSteps:
                MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.resurrection);
                Eliminate.instance.AddSteps(item.num);
                break;
            // All that is no booster for this level and no moves, such as coins or lives, goes to
            // the player's lasting data.
            default: GameData.GetInstance().AddData(item.typeID, item.num, nameof(ResurrectionActivityItem)); break;
        }

        void Add(PrePropType booster, int count) => boosters.AddRange(Enumerable.Repeat(booster, count));
    }

    private void ShowThings()
    {
        (_bg1, _bg2, _bg3) = (0, 0, 0);
        // Clears all places, those for the moves too, because a previous pack may have filled
        // others than this one will.
        foreach (var entry in (ItemData[])[.. _shopItemData1, .. _shopItemData2, .. _shopItemData3, .. _shopItemDataStep]) entry.Object.SetActive(false);
        // Moves are left out of this switch: their row depends on which rows are still empty once
        // everything else is placed.
        foreach (var item in offer.Gift.Content.Values)
            switch (item.typeID)
            {
                case GameDataEnum.CION or GameDataEnum.LIFE or GameDataEnum.UNLIMITEDLIFE: Add(_shopItemData1, ref _bg1, item); break;
                case GameDataEnum.BOMB or GameDataEnum.CUBE or GameDataEnum.PLANES: Add(_shopItemData2, ref _bg2, item); break;
                case GameDataEnum.HAMMER or GameDataEnum.HORIZ or GameDataEnum.VERT or GameDataEnum.DICE: Add(_shopItemData2, ref _bg2, item); break;
                case GameDataEnum.UNLIMITEDBOMB or GameDataEnum.UNLIMITEDCUBE or GameDataEnum.UNLIMITEDPLANES: Add(_shopItemData3, ref _bg3, item); break;
            }
        if (offer.Gift.Content.Values.LastOrDefault(static item => item.typeID == GameDataEnum.AddSteps) is not { } moves) return;
        // With two coin items and no boosters the counts are 2, 0, 0, so the moves go to index 1,
        // the second row. If all three rows are in use they fall back to index 0.
        // _shopItemDataStep therefore needs three entries, in the order of the rows.
        int row = _bg1 == 0 ? 0 : _bg2 == 0 ? 1 : _bg3 == 0 ? 2 : 0;
        Show(_shopItemDataStep[row], moves).Content = $"+{moves.num}";
    }

    private void Add(ItemData[] row, ref int used, GiftItemType item)
    {
        // In a row of three places the third item takes index 2 and raises the count to 3; a
        // fourth is logged and not shown, though buying still grants it.
        if (used == row.Length) Log.Error($"There is no room for all of gift {offer.Gift.ID}.");
        else Unit.ShopItemUnit(Show(row[used++], item), item.typeID, item.num);
    }

    /// <summary>
    /// Returns the entry's text so that the caller can write the amount in its own way: a plus sign
    /// for moves, Unit's format for the rest.
    /// </summary>
    private static Text Show(ItemData entry, GiftItemType item)
    {
        entry.Object.SetActive(true);
        entry.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(item.Path);
        return entry.text;
    }

    /// <summary>
    /// Price, gift, a fixed label and the whole seconds on show come first in every event; the
    /// caller's details follow, so their positions stay the same.
    /// </summary>
    private void Report(string name, params string[] details) => Tracker.This.TrackEvent(name,
        [LevelReport.Write(offer.Gift.Price), $"{offer.Gift.ID}", "ResurrectionActivity", $"{(int)TimeMgr.GetInstance().GetSubSeconds(Now, _ShowDateTime).TotalSeconds}", .. details]);
}
