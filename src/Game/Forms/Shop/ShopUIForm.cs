using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The shop: a page of the main screen, and a form of its own where coins are missing. Both can be there at once.</summary>
public sealed partial class ShopUIForm : BaseUIForm
{
    private const int SeasonPass = 4, Pack = 1, Single = 2;

    /// <summary>Cards keep so much of the list's width free.</summary>
    private const float Margin = 20;

    private readonly List<SceneObject> cards = [];
    private StayShopCommand? _stayShopCommand;

    /// <summary>Leads back to where the shop was opened. A page has none.</summary>
    public SceneObject _Close = null!;

    /// <summary>Of the form; the main screen has its own.</summary>
    public SceneObject counters = null!;
    public RectArea _BG = null!;
    public SceneObject _MoreOffers = null!;

    /// <summary>Tells that one more purchase takes adverts away.</summary>
    public SceneObject _RemoveAdsItem = null!;
    public RectArea _Content = null!;

    /// <summary>The shop's place among the main screen's pages, counted from 0.</summary>
    public int _NavigationID;

    public override void Display()
    {
        base.Display();
        Log.Info("商店显示");
        _stayShopCommand = new StayShopCommand();
        _stayShopCommand.Start();
    }

    public override void Hiding()
    {
        base.Hiding();
        Log.Info("商店关闭");
        _stayShopCommand?.Stop();
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        Log.Info("点击关闭");
        CloseUIForm();
    }

    /// <summary>Over a level or a window there is no main screen around it.</summary>
    public void InLevelShop()
    {
        _Close.SetActive(true);
        counters.SetActive(true);
        _BG.OffsetMin = Vector2.Zero;
        InitMoreOffersShop();
        for (int i = 0; i < cards.Count; i++) Appear(cards[i], 0.04f * i);
    }

    public void InitMoreOffersShop()
    {
        foreach (var card in cards)
        {
            card.KillTweens();
            ObjectPoolMgr.GetInstance().SaveTemplate(card.Name, card);
        }
        cards.Clear();
        Analysis();
        var offers = GiftPackageDisplay.ConvertAll(i => _ShopExcelDataList[i]);
        if (ServiceMgr.Get<PassCheckServices>().IsVipShow() && !ServiceMgr.Get<VipServices>().GetVip() && offers.Exists(static row => row.Type == SeasonPass))
            AddCard<BaseItem>(ProConst.SHOP_PASS_CHECK_ITEM)?.Init();
        foreach (var row in offers.Where(static row => row.Type == Pack).OrderBy(static row => row.ReplaceID == 0)) AddCard<ShopBigItem>(ProConst.SHOP_BIG_ITEM)?.Init(row.id);
        foreach (var row in offers.Where(static row => row.Type == Single)) AddCard<ShopSmallItem>(ProConst.SHOP_SMALL_ITEM)?.Init(row.id);
        ShowOrHideRemove(null);
        _RemoveAdsItem.SetAsLastSibling();
        _MoreOffers.SetActive(false);
        SendMessage(ProConst.MESSAGE_REVISE_SORT_ORDER);
        UpdateSortingLayer();
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_REMOVE_ADS, ShowOrHideRemove);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_SHOW, BeginnerPack);
        ReceiveMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, ReductionUpdata);
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, BeginnerPack);
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, BeginnerPack);
        _ShopExcelDataList = ExcelMgr.GetInstance().GetList<MatchGame.Tables.Shop.Sheet1>() ?? [];
        OnClick(_MoreOffers, () =>
        {
            Log.Info("点击 MoreOffers");
            InitMoreOffersShop();
        });
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        InitMoreOffersShop();
    }

    private T? AddCard<T>(string name) where T : Component
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(name, _Content.Object) is not { } card) return null;
        cards.Add(card);
        Adaptation(_Content, card);
        return card.Get<T>();
    }

    private static void Adaptation(RectArea content, SceneObject card)
    {
        float width = card.Area!.Width;
        if (width > content.Width - Margin) card.LocalScale = new Vector3(content.Width / (width + Margin));
    }

    private void ShowOrHideRemove(object? value) => _RemoveAdsItem.SetActive(ServiceMgr.Get<RemoveAdsServices>().IsBuyNum());

    private void BeginnerPack(object? value) => InitMoreOffersShop();

    private static void Appear(SceneObject card, float delay)
    {
        var size = card.LocalScale;
        card.LocalScale = size * 0.85f;
        new Sequence(card).Interval(delay).Append(card.ScaleTo(size, 0.25f).Ease(Ease.OutBack));
    }

    /// <summary>Whoever comes back to the page finds it as it was at first.</summary>
    private void ReductionUpdata(object? page)
    {
        if (_NavigationID.Equals(page)) return;
        InitMoreOffersShop();
        _Content.Object.GetInParents<ScrollArea>()!.StopMoving();
        _Content.AnchoredPosition = _Content.AnchoredPosition with { Y = 0 };
    }
}
