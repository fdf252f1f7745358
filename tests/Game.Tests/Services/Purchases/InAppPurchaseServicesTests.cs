/*
 * Checks that purchases go to the store one at a time and that goods are granted once for each
 * success, whatever the store answers. ShopAtHand takes the store's place: it notes what was asked
 * for and offered, and a test lets it complete or cancel. The constructor puts it in place and
 * starts the gift table and then the purchase service, so each test begins with nothing bought.
 * Granted goods are noted in a list or written to the player's data.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class InAppPurchaseServicesTests : IDisposable
{
    private readonly Player player = new();
    private readonly ShopAtHand shop = new();
    private readonly List<string> granted = [];

    /// <summary>
    /// The shop and the gift table have to come before Purchases.Init: the product ids offered to
    /// the shop are taken from that table.
    /// </summary>
    public InAppPurchaseServicesTests()
    {
        player.StartServices(new HandTime("2026-06-01 08:00:00"));
        NativeAgents.Current.Purchases = shop;
        ServiceMgr.Register(new GiftConfigureData());
        ServiceMgr.Get<GiftConfigureData>().Init();
        ServiceMgr.Register(new InAppPurchaseServices());
        Purchases.Init();
    }

    private static InAppPurchaseServices Purchases => ServiceMgr.Get<InAppPurchaseServices>();

    private static string Product => ServiceMgr.Get<GiftConfigureData>().ProductIdsList[0];

    public void Dispose() => player.Dispose();

    /// <summary>However a purchase ends, the next one is possible, and goods come only for a success.</summary>
    [Theory]
    [InlineData("success", 1)]
    [InlineData("success, said twice", 1)]
    [InlineData("success without a name", 1)]
    [InlineData("success with an empty name", 1)]
    [InlineData("success with an empty name, said twice", 1)]
    [InlineData("failure", 0)]
    [InlineData("failure with an empty name", 0)]
    [InlineData("success of what nobody asked for", 0)]
    [InlineData("cancelled", 0)]
    [InlineData("unreadable", 0)]
    [InlineData("nothing", 0)]
    public void One_purchase_at_a_time_and_goods_for_a_success(string end, int expected)
    {
        Purchases.BuyProduct(Product, Grant);
        // The first purchase is still open, so this one must not reach the store.
        Purchases.BuyProduct(Product, Grant); // a second press
        Assert.Single(shop.Asked);
        // The second argument of Complete is the error, and an empty one means success. An end
        // without a case here would leave the purchase open, and the last check would fail.
        switch (end)
        {
            case "success": shop.Complete(Product, ""); break;
            case "success, said twice":
                shop.Complete(Product, "");
                shop.Complete(Product, "");
                break;
            // A success that names no product counts for the purchase that is open. Told a second
            // time there is none open any more, so nothing is granted.
            case "success without a name": shop.Complete("{}"); break;
            case "success with an empty name": shop.Complete("", ""); break;
            case "success with an empty name, said twice":
                shop.Complete("", "");
                shop.Complete("", "");
                break;
            case "failure with an empty name": shop.Complete("", "card declined"); break;
            // Nobody asked for this product, so there is no one to grant it to, and the player's
            // own callback must not be called for it.
            case "success of what nobody asked for": shop.Complete(ServiceMgr.Get<GiftConfigureData>().ProductIdsList[1], ""); break;
            case "failure": shop.Complete(Product, "card declined"); break;
            case "cancelled": shop.Cancel(); break;
            case "unreadable": shop.Complete("<html>"); break;
            case "nothing": shop.Complete("null"); break;
        }
        Assert.Equal(expected, granted.Count);
        // A purchase still held open would block this one. Two requests in all, the first and this
        // one, show that every ending frees the way.
        Purchases.BuyProduct(Product, Grant);
        Assert.Equal(2, shop.Asked.Count);
    }

    /// <summary>The store tells of a purchase that seemed cancelled, twice, while the player buys something else.</summary>
    [Fact]
    public void A_late_answer_brings_what_it_was_paid_for()
    {
        string other = ServiceMgr.Get<GiftConfigureData>().ProductIdsList[1];
        Purchases.BuyProduct(Product, (_, _) => granted.Add("first"));
        // Cancelling allows the next purchase but must not forget the first callback, since the
        // payment may still turn out to have gone through.
        shop.Cancel();
        Purchases.BuyProduct(other, (_, _) => granted.Add("second"));
        shop.Complete(Product, "");
        // The repeated answer neither pays the first product again nor passes for the second one,
        // whose own answer still brings its goods afterwards.
        shop.Complete(Product, "");
        Assert.Equal(["first"], granted);
        shop.Complete(other, "");
        Assert.Equal(["first", "second"], granted);
    }

    /// <summary>Killed at any moment, the game has both or neither; and nobody else's fault keeps the goods back.</summary>
    [Fact]
    public void What_was_counted_and_what_was_granted_are_one_write()
    {
        string file = Path.Combine(Device.Current.Folder, "preferences.json");
        // One listener counts the payment and the next one throws. The goods must still be
        // granted, and the count must not be lost.
        InAppPurchase.OnBeforePurchaseCompleted += (_, _) => GameTrackData.PayTimes++;
        InAppPurchase.OnBeforePurchaseCompleted += (_, _) => throw new InvalidOperationException("statistics fail");
        Purchases.BuyProduct(Product, (_, _) =>
        {
            // The count has been raised by now but must not be on disk without the goods. The file
            // may not exist yet, which is just as good.
            Assert.False(File.Exists(file) && File.ReadAllText(file).Contains(ProConst.DATA_PAY_TIMES, StringComparison.Ordinal));
            GameData.GetInstance().AddData(GameDataEnum.CION, 1000, "test");
        });
        shop.Complete(Product, "");
        // The restart leaves only what was written, so both numbers must come from the disk.
        player.Restart();
        Assert.Equal((1, 1000), (GameTrackData.PayTimes, GameData.GetInstance().GetData(GameDataEnum.CION)));
    }

    [Fact]
    public void The_store_learns_all_products_and_may_change_prices()
    {
        var gifts = ServiceMgr.Get<GiftConfigureData>();
        // The offer reads like "true@a#b@c": products joined by '#', then subscriptions after
        // another '@'. Without subscriptions that last part is missing altogether.
        string subscriptions = gifts.SubscriptionIdsList.Count > 0 ? "@" + string.Join('#', gifts.SubscriptionIdsList) : "";
        Assert.Equal($"true@{string.Join('#', gifts.ProductIdsList)}{subscriptions}", shop.Offered);
        var product = Purchases.GetProductDetail(Product)!;
        Assert.Equal($"$ {product.price}", product.priceDisplay);
        Assert.Null(Purchases.GetProductDetail("unknown"));

        Scene.Current.FindByName("InAppPurchase")!.Get<InAppPurchaseSdk>()!.UpdateProductData(new Dictionary<string, ProductDetail>
        {
            [Product] = new() { productId = Product, price = 9, priceDisplay = "9 €", priceCurrencyCode = "EUR" }, ["unknown"] = new() { productId = "unknown" },
        });
        // The product was fetched before the update and shows the new price, so the details are
        // changed in place and those who hold them need not ask again. An id that the game does
        // not know is not taken in.
        Assert.Equal((9, "9 €", "EUR"), (product.price, product.priceDisplay, product.priceCurrencyCode));
        Assert.Null(Purchases.GetProductDetail("unknown"));
    }

    /// <summary>
    /// Puts the error behind the id, though the tests that use it look at the number of entries.
    /// </summary>
    private void Grant(string error, PurchaseDetail detail) => granted.Add($"{detail.productId}{error}");
}
