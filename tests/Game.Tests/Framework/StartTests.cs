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
