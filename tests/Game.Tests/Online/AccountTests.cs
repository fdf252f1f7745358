using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The whole game and its own server, with a way between them that breaks.</summary>
public sealed class AccountTests
{
    [Fact]
    public void A_new_player_is_known_without_noticing_and_known_again()
    {
        using var game = new GamePlayer();
        game.Until(Account.IsServerLogin);
        string user = Account.LoggedInUserInfo!.Userid!;
        game.Play(2);
        Assert.Equal(["v1/userRegister", "v5/launch"], game.Server.Calls.Where(static call => call != "v2/userSaveData"));
        game.Restart();
        Assert.False(Account.IsServerLogin());
        game.Until(Account.IsServerLogin);
        Assert.Equal(user, Account.LoggedInUserInfo!.Userid);
        Assert.Empty(game.Errors);
    }
}
