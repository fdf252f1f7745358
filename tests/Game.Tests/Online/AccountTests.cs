/*
 * Runs the game against its own server and disturbs the traffic between them, then checks that
 * user, level, coins and the server's copy still belong together. The hook Server.Between receives
 * the name of a call and a function that lets the server handle it: leaving out the function loses
 * the request, returning null loses the answer, and an unfinished task delays it. Game.Restart
 * starts the program again, while the local Restart begins the game afresh within the same run.
 * Uploads take their time, so tests play on for a minute or more before they read the server's
 * record.
 */
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The whole game and its own server, with a way between them that breaks.</summary>
public sealed class AccountTests
{
    private static int Level => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    /// <summary>
    /// Throws while nobody is logged in, so wait for Account.IsServerLogin before reading it.
    /// </summary>
    private static string UserId => Account.LoggedInUserInfo!.Userid!;

    [Fact]
    public void A_new_player_is_known_without_noticing_and_known_again()
    {
        using var game = new GamePlayer();
        game.Until(Account.IsServerLogin);
        string user = UserId;
        game.Play(2);
        // Saves are left out because their number and place do not matter here; the rest must be
        // one registration and then one launch, in that order.
        Assert.Equal(["v1/userRegister", "v5/launch"], game.Server.Calls.Where(static call => call != "v2/userSaveData"));
        game.Restart();
        Assert.False(Account.IsServerLogin());
        game.Until(Account.IsServerLogin);
        Assert.Equal(user, UserId);
    }

    [Fact]
    public void Without_a_server_the_game_goes_on_and_with_one_it_comes_to_life()
    {
        using var game = new GamePlayer(level: 9);
        game.Server.Online = false;
        game.WaitFor<MainUIForm>();
        game.Play(30);
        Assert.Null(ServiceMgr.Get<LeaderboardInterfaceService>().GetQueryTopInfo(1));
        game.Server.Online = true;
        // Nothing in the test starts a login, so the game has to try again by itself within these
        // eleven seconds.
        game.Until(Account.IsServerLogin, seconds: 11);
        game.Play(1);
        Assert.NotEmpty(ServiceMgr.Get<LeaderboardInterfaceService>().GetQueryTopInfo(1)!);
        Assert.True(TimeMgr.GetInstance().IsServerTime());
    }

    /// <summary>Whenever the connection breaks, the player ends with one user, everything earned, and a full copy on the server.</summary>
    [Theory]
    [InlineData("v1/userRegister")]
    [InlineData("v2/userLogin")]
    [InlineData("v2/userSaveData")]
    [InlineData("v5/launch")]
    public void A_broken_connection_loses_nothing(string broken)
    {
        foreach (string moment in new[] { "before", "during", "after" })
        {
            using var game = new GamePlayer(level: 9);
            bool cut = false;
            game.Server.Between = (call, ask) =>
            {
                // The server handles the breaking call in all three cases; its answer arrives only
                // for "after". From then on every answer is lost, and for "before" the later
                // requests do not reach the server either. So "during" and "after" leave a server
                // that knows more than the game has been told.
                byte[]? answer = cut && moment == "before" ? null : ask();
                if (call != broken || cut) return Task.FromResult(cut ? null : answer);
                cut = true;
                return Task.FromResult(moment == "after" ? answer : null);
            };
            game.Play(15);
            GameData.GetInstance().AddData(GameDataEnum.CION, 77, "test");
            int coins = GameData.GetInstance().GetData(GameDataEnum.CION);
            game.Restart();
            game.Play(15);
            // Some calls may not have come up by now, in which case nothing has broken yet. This
            // makes sure that each case spends at least five seconds offline before the connection
            // returns.
            cut = true; // at the latest
            game.Play(5);
            game.Server.Between = static (_, ask) => Task.FromResult(ask());
            game.Until(Account.IsServerLogin);
            game.Play(120);

            string copy = game.Server.GetRecord(UserId);
            Assert.Equal((9, coins), (Level, GameData.GetInstance().GetData(GameDataEnum.CION)));
            Assert.Contains($"\"{ProConst.GAME_DATA_GOLD}\":{coins}", copy, StringComparison.Ordinal);
            Assert.Contains("AllLevelDataNew", copy, StringComparison.Ordinal);
            Assert.Empty(game.Server.Failures);
        }
    }

    [Fact]
    public void An_answer_that_the_computer_has_slept_on_does_not_put_the_clock_back()
    {
        using var game = new GamePlayer(level: 9);
        var late = new TaskCompletionSource<byte[]?>();
        byte[]? answer = null;
        game.Server.Between = (call, ask) =>
        {
            // Holds back the first launch answer alone. The server has already made it, so it
            // carries the old time; later launch calls pass straight through and can bring a fresh
            // one.
            if (call != "v5/launch" || answer is not null) return Task.FromResult(ask());
            answer = ask();
            return late.Task;
        };
        game.Until(() => answer is not null);
        game.Sleep(TimeSpan.FromHours(10));
        game.Scene.Post(() => late.SetResult(answer));
        game.Until(TimeMgr.GetInstance().IsServerTime);
        // Taken at face value, the late answer would leave the clock ten hours behind, far outside
        // these three seconds.
        Assert.InRange(TimeMgr.GetInstance().GetUtcDateTime(), game.Time.GetUtcNow().UtcDateTime.AddSeconds(-3), game.Time.GetUtcNow().UtcDateTime.AddSeconds(3));
    }

    /// <summary>
    /// The player has come to level 9 with a social account. On a second device, where somebody has played already, the login brings that
    /// record and the logout gives the other one back.
    /// </summary>
    [Theory]
    [InlineData(6)]
    [InlineData(12)]
    public void A_change_of_user_mixes_nothing(int otherLevel)
    {
        using var game = new GamePlayer(level: 9);
        UseSocialAccount();
        string first = LogIn(game);
        GameData.GetInstance().AddData(GameDataEnum.CION, 900, "test");
        int coins = GameData.GetInstance().GetData(GameDataEnum.CION);
        game.Play(65); // the copy goes to the server

        // The other record is once below level 9 and once above it. Either way the login must
        // bring level 9: between two users the record follows the account and not the higher
        // level.
        game.MoveToNewDevice(otherLevel);
        UseSocialAccount();
        game.Until(Account.IsServerLogin);
        Assert.NotEqual(first, UserId);
        string other = UserId;
        // Gives the second user a change of its own, so that after the logout its balance can be
        // told from the one it started with.
        GameData.GetInstance().AddData(GameDataEnum.CION, 5, "test");
        int otherCoins = GameData.GetInstance().GetData(GameDataEnum.CION);

        Assert.Equal(first, LogIn(game));
        Assert.Equal((9, coins), (Level, GameData.GetInstance().GetData(GameDataEnum.CION)));
        game.Play(65);

        Account.Logout();
        Restart(game);
        game.Until(Account.IsServerLogin);
        Assert.Equal((other, otherLevel, otherCoins), (UserId, Level, GameData.GetInstance().GetData(GameDataEnum.CION)));
        game.Play(65);
        Assert.Contains($"\"{ProConst.GAME_DATA_GOLD}\":{otherCoins}", game.Server.GetRecord(UserId), StringComparison.Ordinal);
    }

    /// <summary>The game asks again before the first answer has come. With two users the next start would open an empty record.</summary>
    [Fact]
    public void A_soft_restart_during_the_registration_makes_no_second_user()
    {
        using var game = new GamePlayer(level: 9);
        var late = new List<(TaskCompletionSource<byte[]?> Answer, byte[]? Reply)>();
        game.Server.Between = (call, ask) =>
        {
            if (call != "v1/userRegister") return Task.FromResult(ask());
            // The server handles each registration at once and just the replies wait. A repeated
            // request therefore meets a server that knows the first, and both replies then arrive
            // together.
            late.Add((new(), ask()));
            return late[^1].Answer.Task;
        };
        game.Until(() => late.Count > 0);
        Restart(game);
        game.Scene.Post(() => late.ForEach(static call => call.Answer.SetResult(call.Reply)));
        game.Until(Account.IsServerLogin);
        game.Play(2);
        game.Restart();
        game.Play(2);
        Assert.Equal(9, Level);
    }

    /// <summary>Two people share a device, each with a social account: neither takes the other's name.</summary>
    [Fact]
    public void A_social_login_renames_nobody_else()
    {
        using var game = new GamePlayer(level: 9);
        var social = UseSocialAccount();
        string first = LogIn(game);
        // The same agent now reports another person, as if somebody else had signed in on this
        // device.
        social.Owner = ("uid2", "Ben");
        string second = LogIn(game);
        game.Until(Account.IsServerLogin);
        game.Play(5);
        Assert.Equal((true, "Ben"), (first != second, Account.GetUserNickName(base64DeCode: true)));
        Account.Logout();
        Assert.Equal("Zoë", Account.GetUserNickName(base64DeCode: true));
    }

    /// <summary>Two devices of one player: whoever starts later goes on where the better record stands.</summary>
    [Theory]
    [InlineData(9, 20, 20)]
    [InlineData(9, 4, 9)]
    public void The_better_copy_wins(int here, int there, int expected)
    {
        using var game = new GamePlayer(level: here);
        UseSocialAccount();
        string user = LogIn(game);
        game.Play(65);
        // Writes to the server's record as a second device would. There is no login by hand
        // afterwards: the next start must compare by itself, taking 20 over 9 but keeping 9 over
        // 4.
        game.Server.SaveElsewhere(user, $$"""{"PlayerLevel":{{there}},"{{ProConst.DATA_CLOUD_ARCHIVE_UPLOADED_FLAG}}":true,"AllLevelDataNew":"{{Levels(there)}}"}""");
        game.Restart();
        UseSocialAccount(loggedIn: true);
        game.Until(Account.IsServerLogin);
        game.Play(5);
        Assert.Equal((user, expected), (UserId, Level));
    }

    /// <summary>The answer is lost on its way. The player reads that it failed, keeps everything, and the next try works.</summary>
    [Fact]
    public void A_social_login_that_breaks_off_can_be_tried_again()
    {
        using var game = new GamePlayer(level: 9);
        UseSocialAccount();
        game.Until(Account.IsServerLogin);
        game.Play(5);
        string user = UserId;
        bool cut = true;
        game.Server.Between = (call, ask) =>
        {
            // The server carries out the binding although its answer is lost. The second try
            // therefore meets an account that is already bound and must end with the same user.
            byte[]? answer = ask();
            return Task.FromResult(cut && call == "v1/userBind" ? null : answer);
        };
        int first = 0;
        Account.LoginWithFacebook((code, _) => first = code);
        game.Play(60);
        cut = false;
        LogIn(game);
        // A value other than 0 in first shows that the failed try was reported to its caller and
        // did not just hang.
        Assert.Equal((user, 9, true), (UserId, Level, first != 0));
        Assert.Empty(game.Server.Failures);
    }

    private static string Levels(int count) => AllLevelData.Dictionary2String(Enumerable.Range(1, count).ToDictionary(level => level, _ => new LevelData()));

    /// <summary>Before the first step of a run.</summary>
    private static SocialAtHand UseSocialAccount(bool loggedIn = false)
    {
        // Belongs to the current run, so it is set again after a restart or a move to a new
        // device. The agent is returned so that a test can change its owner later.
        var agent = new SocialAtHand("uid1") { LoggedIn = loggedIn };
        NativeAgents.Current.SocialLogin = agent;
        return agent;
    }

    /// <summary>As the settings do it.</summary>
    private static string LogIn(GamePlayer game)
    {
        game.Until(Account.IsServerLogin);
        int answer = 0;
        Account.LoginWithFacebook((code, user) =>
        {
            // Noted before anything else, so a failure without a user ends the wait below and
            // shows its code in the check for 200. With a user, the archive is replaced first and
            // the game restarted after it, so that it loads the new record.
            answer = code;
            if (user is null) return;
            Account.OverrideCloudArchive(user);
            Restart(game);
        });
        game.Until(() => answer != 0);
        Assert.Equal(200, answer);
        game.Play(2);
        return UserId;
    }

    /// <summary>
    /// Shows the loading window after Afresh and plays three seconds, which need not be enough for
    /// the login; callers that need the server wait for it themselves.
    /// </summary>
    private static void Restart(GamePlayer game)
    {
        StartGame.GetInstance().Afresh();
        UIMgr.GetInstance().ShowUIForms<BaseUIForm>(ProConst.LEVEL_LOAGING_UI_FROMS);
        game.Play(3);
    }
}
