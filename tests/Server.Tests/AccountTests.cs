using System.Text.Json.Nodes;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class AccountTests : ServerFixture
{
    [Fact]
    public async Task A_new_device_gets_a_user_that_can_log_in_again()
    {
        var made = (await UserUidRegister())!.serverUserInfo!;
        Assert.Matches("^[0-9a-f]{40}$", made.userId);
        var record = JsonNode.Parse(made.data!)!;
        Assert.Equal(("A", "DE", "{}"), ((string?)record["userCategory"], (string?)record["country"], record["userData"]!.ToJsonString()));

        await Restart();
        var known = await UserLogin(made.userId);
        Assert.Equal((200, made.userId, made.data), (known!.code, known.serverUserInfo!.userId, known.serverUserInfo.data));
        Assert.Equal(1002, (await UserLogin("nobody"))!.code);
        Assert.Equal(1002, (await UserLogin("' OR ''='"))!.code);

        GetSDKConfig()!.projectId = "another game";
        Assert.Equal(1004, (await UserLogin(made.userId))!.code);
    }

    [Fact]
    public async Task A_save_changes_what_it_names()
    {
        string user = await Register();
        // As a text that holds an object, as an object, and beside the game's values.
        foreach (string save in new[]
        {
            """{"userData":"{\"PlayerLevel\":7,\"PlayerStars\":9007199254740993,\"UserNickName\":\"QmVu\"}"}""",
            """{"userData":{"PlayerLevel":8,"Data_Head":{"head":"ä"}},"country":"FR"}""",
            """{"userCategory":"B"}""",
        })
            Assert.Equal(200, (await UserSaveData(user, save))!.code);

        var record = await Record(user);
        Assert.Equal(("FR", "B"), ((string?)record["country"], (string?)record["userCategory"]));
        Assert.Equal("""{"PlayerLevel":8,"PlayerStars":9007199254740993,"UserNickName":"QmVu","Data_Head":{"head":"\u00E4"}}""", record["userData"]!.ToJsonString());

        Assert.Equal(200, (await UserOverrideData(user, """{"userData":"{}"}"""))!.code);
        Assert.Equal("""{"userData":{}}""", (await Record(user)).ToJsonString());
        Assert.Equal(1002, (await UserSaveData("nobody", "{}"))!.code);
    }

    [Fact]
    public async Task A_device_is_told_before_it_saves_over_another()
    {
        string user = await Register();
        using var other = new OtherDevice(Server.Address);
        await other.LogIn(user);

        Assert.Equal(200, (await UserSaveData(user, """{"a":1}"""))!.code);
        Assert.Equal(200, (await UserSaveData(user, """{"a":2}"""))!.code);
        Assert.Equal(100, await other.Save(user, """{"a":3}"""));
        Assert.Equal(2, (int)(await Record(user))["a"]!);
        Assert.Equal(200, await other.Save(user, """{"a":3}"""));

        var refused = await UserSaveData(user, """{"b":4}""");
        Assert.Equal((100, 3), (refused!.code, (int)JsonNode.Parse(refused.serverUserInfo!.data!)!["a"]!));
        // Several saves under way at once, as at the start of the game.
        Assert.Equal([200, 200, 200], (await Task.WhenAll(Enumerable.Range(5, 3).Select(b => UserSaveData(user, $$"""{"b":{{b}}}""")))).Select(reply => reply!.code));

        // A device that has seen nothing yet may save: it can't know better.
        using var newcomer = new OtherDevice(Server.Address);
        Assert.Equal(200, await newcomer.Save(user, """{"a":9}"""));
    }

    [Fact]
    public async Task An_id_from_outside_belongs_to_one_user()
    {
        var first = (await UserUidLogin("x", "facebook"))!.serverUserInfo!.userId!;
        Assert.Equal(first, (await UserUidLogin("x", "facebook"))!.serverUserInfo!.userId);
        Assert.NotEqual(first, (await UserUidLogin("x", "google"))!.serverUserInfo!.userId);

        string second = await Register();
        var taken = await UserUidBind(second, "facebook", "x");
        Assert.Equal((100, first), (taken!.code, taken.serverUserInfo!.userId));
        Assert.Equal(200, (await UserUidBind(second, "facebook", "y"))!.code);
        Assert.Equal(second, (await UserUidLogin("y", "facebook"))!.serverUserInfo!.userId);
        Assert.Equal(1003, (await UserUidBind(second, "facebook", "y"))!.code);
        Assert.Equal(1003, (await UserUidBind(second, "facebook", "z"))!.code);
        Assert.Equal(1002, (await UserUidBind("nobody", "facebook", "z"))!.code);

        Assert.Equal(200, (await DeleteUser(second))!.code);
        Assert.Equal(1002, (await UserLogin(second))!.code);
        Assert.NotEqual(second, (await UserUidLogin("y", "facebook"))!.serverUserInfo!.userId);
    }
}
