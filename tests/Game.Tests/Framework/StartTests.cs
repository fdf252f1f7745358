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
}
