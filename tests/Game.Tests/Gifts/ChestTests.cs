using UIFramework;

namespace MatchGame.Tests;

public sealed class ChestTests
{
    private static StarChestServices Chest => ServiceMgr.Get<StarChestServices>();

    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    [Fact]
    public void It_counts_the_stars_that_are_new()
    {
        using var player = HomeScreen.Open(9);
        (int Before, int Won, int Brings)[] levels = [(0, 3, 3), (3, 2, 0), (3, 3, 0), (2, 5, 3), (0, 0, 0)];
        foreach (var (before, won, brings) in levels)
        {
            int count = Chest.GetLevelChestNum();
            Chest.AddLevelChestNum(before, won);
            Assert.Equal(brings, Chest.GetLevelChestNum() - count);
        }
    }

    /// <summary>The star of a won level flies into the chest; whoever is killed after the tap has the gift, and the next chest goes on with what was left.</summary>
    [Fact]
    public void A_full_chest_opens_once()
    {
        using var player = HomeScreen.Open(9);
        Chest.AddLevelChestNum(0, 12);
        var entrance = player.Scene.Root.GetAll<StarChestEntrance>()[0];
        entrance.MessageUpdate(null);
        player.Play(4);
        Assert.Equal(("10/10", "1"), (entrance._Text.Content, entrance._DotText.Content));

        int coins = Coins;
        player.Press("StarChestEntrance/tile");
        player.WaitFor<RewardChestUIForm2>();
        int got = Coins - coins;
        Assert.True(got >= 100); // there are coins in every chest
        Chest.ReceiveReward();
        player.Kill();
        player.OpenHome();
        Assert.Equal((got, 2), (Coins - coins, Chest.GetLevelChestNum()));
        player.Press("StarChestEntrance/tile");
        player.Play(0.6);
        Assert.Equal((nameof(PreviewUIForm), got), (player.Top, Coins - coins)); // the next one only tells what may be in it
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void Who_taps_on_and_on_still_sees_that_the_gift_can_be_doubled()
    {
        using var player = HomeScreen.Open(9);
        Chest.AddLevelChestNum(0, 10);
        Chest.ReceiveReward();
        var form = player.WaitFor<RewardChestUIForm2>();
        double seen = 0;
        player.Stepped = () => seen += form._ADBtn.ActiveInHierarchy ? 1 / 60.0 : 0;
        for (int tap = 0; tap < 40 && player.Form<RewardChestUIForm2>() is not null; tap++)
        {
            player.Tap(new(100, 1000));
            player.Play(0.1);
        }
        Assert.InRange(seen, 0.8, 1.2);
        Assert.Empty(player.Errors);
    }

    /// <summary>Each way on which stars fly in hands on to the next entrance, in the time that the home screen gives it.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(2, 5)]
    [InlineData(3, 4)]
    [InlineData(4, 6)]
    [InlineData(0, 9)]
    public void The_next_entrance_has_its_turn(int before, int won)
    {
        using var player = HomeScreen.Open(9);
        var told = new Messages(ProConst.MESSAGE_MAIN_ICON_SERVICES);
        Chest.AddLevelChestNum(before, won);
        player.Scene.Root.GetAll<StarChestEntrance>()[0].MessageUpdate(null);
        player.Play(4);
        Assert.Single(told);
        Assert.Empty(player.Errors);
    }
}
