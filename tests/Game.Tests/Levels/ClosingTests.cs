/*
 * Asks Application.AsksBeforeClosing, as a click on the close button would, and checks when the
 * game holds the window open with LevelQuitUIForm. True means the question is put first; false
 * means the window may close. The first test goes through staying and leaving with various things
 * lying over the level, the second through the cases in which leaving costs nothing.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The player presses the close button of the game's window.</summary>
public sealed class ClosingTests
{
    /// <summary>Whatever lies over the level, the question is seen and can be answered, and afterwards all is as before.</summary>
    [Theory]
    [InlineData("the board")]
    [InlineData("a lesson")]
    [InlineData("the settings")]
    [InlineData("the offer to continue")]
    [InlineData("the shop")]
    [InlineData("a video")]
    [InlineData("an advert that goes by itself")]
    [InlineData("a purchase")]
    public void In_a_level_the_game_asks_before_a_life_is_lost(string over)
    {
        using var player = HomeScreen.Open(over == "a lesson" ? 11 : 9);
        player.EnterLevel(ServiceMgr.Get<AllLevelData>().CurrentMaxLevel);
        switch (over)
        {
            case "the settings":
                player.Board.GetManager().gamingUI!.SettingButtonClicked();
                break;
            case "the offer to continue":
                // Takes away all steps that are left, which brings up the offer.
                player.Board.AddSteps(-player.Board.GetCurrentStepCount());
                player.WaitFor<LevelResurreclUIForm>();
                break;
            case "the shop":
                UIMgr.GetInstance().ShowShopUI("test", inLevelShop: true);
                break;
            case "a video":
                ServiceMgr.Get<AdvertisingServices>().ShowVideo("test", static _ => { });
                break;
            case "an advert that goes by itself":
                Advertising.ShowInterstitial("test");
                break;
            case "a purchase":
                ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(ServiceMgr.Get<GiftConfigureData>().ProductIdsList[0], static (_, _) => { });
                break;
        }
        player.Play(1);
        // Remembered before the question, to be compared once it is closed again.
        var (top, card, lesson) = (player.Top, TestCard.Shown, player.Board.GetManager().ShouldTutoral());

        Assert.True(Asks(player));
        // The form is not up yet, so a second click must not slip through and close the game. Once
        // the form is seen, as further below, another click does close.
        Assert.True(Asks(player)); // a double click
        player.WaitFor<LevelQuitUIForm>();
        player.Press("LevelQuitUIForm/close");
        // An advert may have ended by itself behind the question, so a card that no longer exists
        // counts as none.
        Assert.Equal((top, card.Exists() ? card : null, lesson), (player.Top, TestCard.Shown, player.Board.GetManager().ShouldTutoral()));

        Assert.True(Asks(player));
        player.WaitFor<LevelQuitUIForm>();
        Assert.False(Asks(player));
        player.Press("LevelQuitUIForm/play");
        Assert.True(player.Scene.Application.QuitAsked);
        // Leaving has cost a life, which must show after the restart, and the player is not told
        // of it again.
        player.Restart();
        player.WaitFor<MainUIForm>();
        player.Play(2);
        Assert.Null(player.Form<ConfirmUIForm>()); // the player knows already
        Assert.Equal(4, GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num);
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, true)]
    public void It_asks_only_when_something_is_lost(bool unlimitedLives, bool climbs, bool asks)
    {
        using var player = HomeScreen.Open(22);
        // With unlimited lives there is no life to lose, but progress in the joined activity is at
        // stake, so the game asks again.
        if (climbs)
        {
            ServiceMgr.Get<MagmaActivityServices>().Join();
            player.Win();
            player.OpenHome();
        }
        if (unlimitedLives) GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDLIFE, 3600, "test");
        Assert.False(Asks(player));
        player.EnterLevel(ServiceMgr.Get<AllLevelData>().CurrentMaxLevel);
        Assert.Equal(asks, Asks(player));
        // The question has to go before the level can be played on and won. After the win nothing
        // is left to lose.
        UIMgr.GetInstance().CloseUIForms(nameof(LevelQuitUIForm));
        player.WinLevel();
        Assert.False(Asks(player));
    }

    private static bool Asks(GamePlayer player) => player.Scene.Application.AsksBeforeClosing();
}
