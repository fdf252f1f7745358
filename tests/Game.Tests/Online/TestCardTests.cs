/*
 * Drives purchases and adverts through the game's services and answers them by pressing the
 * buttons of the test card under "front/". Results are read from the coins, the payment counter
 * and the form on top, so the whole way from service to agent and back is covered.
 */
using UIFramework;

namespace MatchGame.Tests;

/// <summary>What a desktop's player gets in place of a phone's adverts and shop, in the whole game.</summary>
public sealed class TestCardTests
{
    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    [Theory]
    [InlineData("accept", 500, "")]
    [InlineData("cancel", 0, "")]
    [InlineData("fail", 0, "ConfirmUIForm")]
    public void A_test_purchase_ends_as_the_player_says(string button, int gain, string top)
    {
        using var game = new GamePlayer(level: 5);
        game.WaitFor<MainUIForm>();
        game.Play(2);
        // An empty top in the data means that the form seen here must be on top again once the
        // card is gone.
        string below = game.Top;
        int before = Coins;
        Buy();
        Assert.Equal("GlobalLoadingUIForm", game.Top);
        game.Play(1);
        game.Press($"front/{button}");
        game.Play(1);
        Assert.Equal((before + gain, top.Length > 0 ? top : below), (Coins, game.Top));
    }

    /// <summary>Paid and granted, or neither, whenever the program dies.</summary>
    [Fact]
    public void A_purchase_is_whole_or_was_never_made()
    {
        using var game = new GamePlayer(level: 5);
        int granted = 0;
        // Moment -1 kills the game with the card still open; the others kill it 0, 1 or 60 steps
        // after accepting. The payment counter and the coins, at 500 a purchase, must have grown
        // alike each time, and three accepted purchases make the final 3.
        foreach (int moment in new[] { -1, 0, 1, 60 })
        {
            game.WaitFor<MainUIForm>();
            game.Play(2);
            int before = Coins, paid = GameTrackData.PayTimes;
            Buy();
            game.Play(1);
            if (moment >= 0) game.Press("front/accept");
            game.Step(Math.Max(moment, 0));
            game.Kill();
            game.Step(2);
            Assert.Equal(GameTrackData.PayTimes - paid, (Coins - before) / 500);
            granted += GameTrackData.PayTimes - paid;
        }
        Assert.Equal(3, granted);
    }

    [Fact]
    public void A_test_advert_is_short_and_pays_once()
    {
        using var game = new GamePlayer(level: 5);
        game.WaitFor<MainUIForm>();
        game.Play(2);
        int rewards = 0;
        ServiceMgr.Get<AdvertisingServices>().ShowVideo("anywhere", _ => rewards++);
        game.Until(() => rewards > 0, "the reward", seconds: 6);
        // Closing the card after the reward must not pay again, so the count is read only after
        // that.
        game.Step(5);
        game.Press("front/accept");
        game.Play(2);
        Assert.Equal((1, false), (rewards, TestCard.IsOpen));
        Assert.True(ServiceMgr.Get<AdvertisingServices>().HasVideo("anywhere"));
    }

    private static void Buy() => ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(
        ServiceMgr.Get<GiftConfigureData>().ProductIdsList[0], static (_, _) => GameData.GetInstance().AddData(GameDataEnum.CION, 500, "test"));
}
