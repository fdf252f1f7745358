using System.Globalization;
using Engine;
using UIFramework;
using Gift = MatchGame.Tables.GiftConfigure.Sheet1;

namespace MatchGame;

/// <summary>The game's single door to the store: one purchase at a time. It grants nothing; whoever asked does, when told.</summary>
public sealed class InAppPurchaseServices
{
    // Texts
    private const int FailedTitle = 1827, FailedWords = 1828, Ok = 18113;

    private readonly Dictionary<string, Gift> giftConfigureDatas = [];
    private readonly Dictionary<string, ProductDetail> productDetails = [];

    /// <summary>What grants each product that was asked for. An answer may come late, when another one is being bought.</summary>
    private readonly Dictionary<string, PurchaseEventDetailArgs?> grants = [];

    public InAppPurchaseeeEnum _InAppPurchaseeeEnum { get; private set; }

    /// <summary>Once a run: a soft restart leaves it as it is.</summary>
    public void Init()
    {
        foreach (var row in ExcelMgr.GetInstance().GetList<Gift>() ?? [])
        {
            if (row.CommodityID.Length == 0) continue;
            if (!giftConfigureDatas.TryAdd(row.CommodityID, row))
            {
                Log.Error($"Gifts {giftConfigureDatas[row.CommodityID].ID} and {row.ID} are both sold as {row.CommodityID}: the first one counts.");
                continue;
            }
            productDetails[row.CommodityID] = new ProductDetail
            {
                productId = row.CommodityID,
                price = row.Price,
                productName = row.Describe,
                priceDisplay = string.Create(CultureInfo.InvariantCulture, $"$ {row.Price:G7}"),
            };
        }
        var gifts = ServiceMgr.Get<GiftConfigureData>();
        InAppPurchase.Initialize([.. gifts.ProductIdsList], [.. gifts.SubscriptionIdsList]);
        InAppPurchase.OnPurchaseCanceled += PurchaseCanceled;
        InAppPurchase.OnPurchaseCompleted += PurchaseCompleted;
        InAppPurchase.OnSetupFinished += static _ => Log.Info("内购设置完成");
        InAppPurchase.OnUpdateProductData += UpdateProducts;
        Log.Info("InAppPurchaseServices 初始化结束");
    }

    /// <param name="callback">Runs when the purchase succeeded, and only then: it grants the goods. Price and goods are one write.</param>
    public void BuyProduct(string id, PurchaseEventDetailArgs? callback)
    {
        if (_InAppPurchaseeeEnum == InAppPurchaseeeEnum.Purchasing)
        {
            Log.Info("购买未结束  不能重复购买");
            return;
        }
        if (Scene.Current.Pointers.IsHasty) return; // whoever taps on to hurry something buys nothing
        GlobalLoadingUIForm.Show();
        TemporaryData.Current.PurchaseProductId = id;
        grants[id] = callback;
        _InAppPurchaseeeEnum = InAppPurchaseeeEnum.Purchasing;
        InAppPurchase.BuyProduct(id);
    }

    /// <summary>Null for what isn't sold.</summary>
    public ProductDetail? GetProductDetail(string? id) => id is null ? null : productDetails.GetValueOrDefault(id);

    /// <summary>What attribution calls the product; empty for what isn't sold.</summary>
    public string GetProductAdjustID(string id) => giftConfigureDatas.GetValueOrDefault(id)?.adjustID ?? "";

    /// <summary>Earlier purchases are not offered again: each was granted when it was paid.</summary>
    public void ResumePurchase(Action<string, string[]>? callback) { }

    /// <summary>Any answer frees the screen, also a late one to an earlier purchase. Each brings what it was paid for.</summary>
    private void PurchaseCompleted(string error, PurchaseDetail detail)
    {
        string asked = TemporaryData.Current.PurchaseProductId ?? "", id = string.IsNullOrEmpty(detail.productId) ? asked : detail.productId;
        bool waited = _InAppPurchaseeeEnum == InAppPurchaseeeEnum.Purchasing && id == asked;
        End();
        if (error.Length > 0)
        {
            if (waited) TellFailure();
            return;
        }
        grants.Remove(id, out var granted); // a store may say so twice
        granted?.Invoke(error, detail);
        Log.Info($"购买成功 {detail.productId}");
    }

    /// <summary>Callers hear of a success only, so nobody else would.</summary>
    private static void TellFailure()
    {
        if (UIMgr.GetInstance().ShowUIForms<ConfirmUIForm>() is not { } form) return;
        form.SetInfo(FailedTitle, FailedWords);
        form.Worry();
        form.SetBlueButton(Ok);
    }

    private void End()
    {
        GlobalLoadingUIForm.Close();
        _InAppPurchaseeeEnum = InAppPurchaseeeEnum.NotPurchased;
    }

    private void PurchaseCanceled()
    {
        End();
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_PAG_FAIL, GetProductDetail(TemporaryData.Current.PurchaseProductId));
        Log.Info("取消购买");
    }

    private void UpdateProducts(IReadOnlyDictionary<string, ProductDetail>? products)
    {
        foreach (var (id, told) in products ?? new Dictionary<string, ProductDetail>())
            if (productDetails.TryGetValue(id, out var known))
                (known.price, known.priceDisplay, known.priceCurrencyCode) = (told.price, told.priceDisplay, told.priceCurrencyCode);
    }
}
