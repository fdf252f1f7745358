using MatchGame;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class StartTests
{
    [Fact]
    public void The_loading_form_makes_way_for_the_main_screen()
    {
        using var player = new GamePlayer(level: 9);
        player.Step(2);
        Assert.Equal("LoagingUIForm", player.Top);
        player.WaitFor<MainUIForm>();
        player.Until(() => player.Form<LoagingUIForm>() is null);
    }

    /// <summary>A whole sitting would be lost without a word.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    public void Who_cannot_save_reads_so_before_the_game_goes_on(int level)
    {
        using var player = new GamePlayer(level);
        Directory.CreateDirectory(Path.Combine(Device.Current.Folder, "preferences.json.new")); // in the way
        player.WaitFor<ConfirmUIForm>();
        player.Play(10);
        Assert.False(TemporaryData.Current.IsInLevel);
        player.Press("ConfirmUIForm/blue");
        player.Until(() => level == 1 ? TemporaryData.Current.IsInLevel : player.Top is not "" and not nameof(ConfirmUIForm));
    }

    [Fact]
    public void A_new_player_plays_the_first_level_without_a_touch()
    {
        using var player = new GamePlayer();
        player.Until(() => TemporaryData.Current.IsInLevel, "The first level");
        Assert.Equal((1, 0), (TemporaryData.Current.InLevel, UIMgr.GetInstance().ShowCurrentUIFormsCount()));
        player.BackKey();
        Assert.Equal("", player.Top);
        int coins = GameData.GetInstance().GetData(GameDataEnum.CION);
        Assert.True(coins > 0);

        player.Kill();
        player.Until(() => TemporaryData.Current.IsInLevel, "The first level");
        Assert.Equal(coins, GameData.GetInstance().GetData(GameDataEnum.CION));
    }
}
