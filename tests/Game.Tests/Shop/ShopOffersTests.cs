using UIFramework;

namespace MatchGame.Tests;

public sealed class ShopOffersTests
{
    /// <summary>
    /// A capital can be bought once, a small letter always. With a number they belong to one group, in which offers take each other's place
    /// in that order; 0 has no place there.
    /// </summary>
    [Theory]
    [InlineData("X1 Y2 z3", "", "X")]
    [InlineData("X1 Y2 z3", "X", "Y")]
    [InlineData("X1 Y2 z3", "XY", "z")]
    [InlineData("z3 Y2 X1", "", "X")]
    [InlineData("x1 Y2 z3", "", "xY")]
    [InlineData("X1 Y1 z2", "", "XY")]
    [InlineData("X1 Y1 z2", "X", "Y")]
    [InlineData("W X0 Y1 z", "", "WYz")]
    [InlineData("W X0 Y1 z", "WY", "z")]
    public void Shows_what_can_be_bought_now(string offers, string bought, string shown)
    {
        using var player = new Player();
        foreach (char name in bought) DataMgr.SaveObjectData($"{ProConst.SHOP_DISPOSABLE_GIFT}{(int)name}", true);
        var shop = new ShopUIForm
        {
            _ShopExcelDataList = [.. offers.Split(' ').Select(static offer => new Tables.Shop.Sheet1
            {
                id = offer[0], Disposable = char.IsUpper(offer[0]), ReplaceID = offer.Length > 1 ? 5 : 0, Sort = offer.Length > 1 ? offer[1] - '0' : 0,
            })],
        };
        shop.Analysis();
        Assert.Equal(shown, string.Concat(shop.GiftPackageDisplay.Select(i => (char)shop._ShopExcelDataList[i].id)));
    }
}
