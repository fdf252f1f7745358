/*
 * Tests the store that keeps values as JSON texts under a prefix for the user or for global data,
 * with a list of the user's keys beside them. Tests either save through DataMgr and look at the
 * raw entries in player.Saved, or plant raw entries and read them through DataMgr. Player.Restart
 * between the two steps forces the data through the file. The user set by SetUserId decides which
 * entries a call without a user reaches, so the order of logins and saves matters.
 */
using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame.Tests;

public sealed class DataMgrTests : IDisposable
{
    private readonly Player player = new();

    public enum Mood { Calm, Glad }

    public sealed class Record
    {
        /// <summary>
        /// A public field, which System.Text.Json leaves out unless told otherwise. The expected
        /// text below has it, after the properties.
        /// </summary>
        public int Count = 3;
        public Mood Mood { get; set; }
        public DateTime Time { get; set; }
        public Dictionary<int, string> Names { get; set; } = [];
    }

    public void Dispose() => player.Dispose();

    [Fact]
    public void Values_are_texts_that_other_versions_can_read()
    {
        DataMgr.SaveObjectData("coins", 12);
        DataMgr.SaveObjectData("record", new Record { Mood = Mood.Glad, Time = new DateTime(2026, 3, 1, 8, 0, 0, DateTimeKind.Utc), Names = { [7] = "Ann" } });
        DataMgr.SaveGlobalObjectData("last", "me");
        // A null is saved under its key and listed, yet reading it gives the caller's default, as
        // for a key that was never saved.
        DataMgr.SaveObjectData<Record>("none", null);

        player.Restart();
        // These forms must stay as they are for older saves to be readable: enums as numbers,
        // times in UTC with a Z, and number keys as strings.
        Assert.Equal("""{"Mood":1,"Time":"2026-03-01T08:00:00Z","Names":{"7":"Ann"},"Count":3}""", player.Saved.GetText("__local__.record"));
        // Keys stand in the order of their first save. The global one is not among them.
        Assert.Equal("coins,record,none", player.Saved.GetText("__local__._KEYS_"));
        Assert.Equal("\"me\"", player.Saved.GetText("_GLOBAL_.last"));
        Assert.Equal(12, DataMgr.GetObjectData("coins", 5));
        Assert.Equal(DateTimeKind.Utc, DataMgr.GetObjectData<Record>("record")!.Time.Kind);
        Assert.Equal(5, DataMgr.GetObjectData("none", 5));
        Assert.Equal(5, DataMgr.GetObjectData("unknown", 5));
        Assert.False(DataMgr.ContainsKey("unknown"));
    }

    [Fact]
    public void What_cannot_be_read_is_set_aside_before_it_is_written_over()
    {
        player.Saved.Set("__local__.record", "{\"Count\":1,");
        Assert.Equal(9, DataMgr.GetObjectData("record", new Record { Count = 9 })!.Count);
        // Saving over the broken text must not lose it, so it is found below under unreadable1.
        DataMgr.SaveObjectData("record", new Record());
        player.Saved.Set("__local__.record", "rubbish");
        DataMgr.GetObjectData<Record>("record");
        // The second read meets the same text and must not set it aside again, which is why there
        // is an unreadable2 but no unreadable3.
        DataMgr.GetObjectData<Record>("record");

        player.Restart();
        Assert.Equal("{\"Count\":1,", player.Saved.GetText("__local__.record.unreadable1"));
        Assert.Equal("rubbish", player.Saved.GetText("__local__.record.unreadable2"));
        Assert.False(player.Saved.Has("__local__.record.unreadable3"));
    }

    [Fact]
    public void The_first_account_goes_on_with_what_was_played_without_one()
    {
        DataMgr.SaveObjectData("coins", 12);
        DataMgr.SaveGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, "first");
        // The id equals the recorded first login, so this account reads what was saved under the
        // local user. Any other id, such as "second", starts with nothing.
        DataMgr.SetUserId("first");
        Assert.Equal(12, DataMgr.GetObjectData<int>("coins"));
        DataMgr.SetUserId("second");
        Assert.Equal(0, DataMgr.GetObjectData<int>("coins"));
        // An empty id is ignored, and the user before it stays.
        DataMgr.SetUserId("");
        Assert.Equal("second", DataMgr.GetUserId());
    }

    [Fact]
    public void A_record_goes_to_another_account_number_for_number()
    {
        // The key list has an empty entry and a trailing comma, and "gone" has an empty text. The
        // copy's list must come out as "price,big,gone".
        player.Saved.Set("__local__._KEYS_", "price,,big,gone,");
        player.Saved.Set("__local__.price", "13.90");
        // This number is 2^53 + 1, which a double cannot hold: it would come back ending in 992.
        // With 13.90, which would lose its zero, it shows that numbers are carried over as
        // written.
        player.Saved.Set("__local__.big", "{\"b\":9007199254740993,\"a\":null}");
        player.Saved.Set("__local__.gone", "");
        var record = DataMgr.GetCurrentUserData();

        DataMgr.SetUserId("other");
        DataMgr.SaveObjectData("own", 1);
        // The record goes through JSON text and back, then replaces what the other account had, so
        // "own" is gone afterwards.
        Assert.True(DataMgr.SetUserData(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(JsonSerializer.Serialize(record))));
        player.Restart();
        Assert.Equal("price,big,gone", player.Saved.GetText("other._KEYS_"));
        Assert.Equal("13.90", player.Saved.GetText("other.price"));
        Assert.Equal("{\"b\":9007199254740993,\"a\":null}", player.Saved.GetText("other.big"));
        Assert.False(player.Saved.Has("other.own"));
    }

    [Fact]
    public void A_record_that_cannot_be_written_leaves_the_old_one()
    {
        DataMgr.SaveObjectData("own", 1);
        using var log = Log.Collect();
        // A default JsonElement has no value and cannot be written. "good" comes before it, but
        // the call as a whole must fail and leave "own" in place.
        Assert.False(DataMgr.SetUserData(new Dictionary<string, JsonElement> { ["good"] = JsonDocument.Parse("1").RootElement, ["bad"] = default }));
        Assert.False(DataMgr.SetUserData(null));
        player.Restart();
        Assert.Equal(1, DataMgr.GetObjectData<int>("own"));
    }

    [Fact]
    public void Saves_of_both_older_forms_are_taken_over_key_by_key()
    {
        // One older form is a file for a key in the user's archive folder, with the value under
        // the key's name inside. The other is an entry in the preferences without any prefix.
        string archive = Path.Combine(Device.Current.Folder, "Archives", "veteran");
        Directory.CreateDirectory(archive);
        File.WriteAllText(Path.Combine(archive, "stars.data"), """{"stars": 41}""");
        player.Saved.Set("coins", "900");
        player.Saved.Set("broken", "{");

        Assert.Equal(900, DataMgr.GetObjectData<int>("coins"));
        Assert.Equal(3, DataMgr.GetObjectData("broken", 3));
        // The bare entry became the local user's value. A global read gives 0, although
        // ContainsGlobalKey answers yes.
        Assert.Equal(0, DataMgr.GetGlobalObjectData<int>("coins"));
        Assert.True(DataMgr.ContainsGlobalKey("coins"));
        Assert.Equal(0, DataMgr.GetObjectData<int>("coins", userId: "veteran"));
        Assert.Equal(["stars"], DataMgr.GetUserData("veteran").Keys);

        // Both old sources change after they were read once. The values taken over, 41 and 900,
        // must hold against them.
        File.WriteAllText(Path.Combine(archive, "stars.data"), """{"stars": 1}""");
        player.Saved.Set("coins", "1");
        player.Restart();
        Assert.Equal(41, DataMgr.GetObjectData<int>("stars", userId: "veteran"));
        Assert.Equal(900, DataMgr.GetObjectData<int>("coins"));
    }

    /// <summary>
    /// In the last case no first account is recorded, so "second" gets no copy and reads 0.
    /// </summary>
    [Theory]
    [InlineData("first", "second", 7)] // an account that took over a device: its own store was empty, and gets a copy
    [InlineData("first", "first", 7)] // the first account plays on in the local store
    [InlineData("first", "", 7)] // nobody is logged in: there is nothing to copy to
    [InlineData("", "second", 0)]
    public void An_old_local_save_is_copied_once(string first, string last, int expected)
    {
        DataMgr.SaveObjectData("coins", 7);
        DataMgr.SaveGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, first);
        DataMgr.SaveGlobalObjectData(ProConst.DATA_LAST_LOGIN_USER, new { Userid = last, Country = "FR" });
        player.Restart();
        DataMgr.Init();
        Assert.Equal(expected, DataMgr.GetObjectData<int>("coins"));
        Assert.Equal(CloudArchiveService.ArchiveVerifyState_None, CloudArchiveService.GetUserArchiveVerifyState(DataMgr.LocalUserId));

        // The second Init must not copy again. For "second" the local store still holds 7, which
        // would otherwise overwrite the 8 saved here.
        DataMgr.SaveObjectData("coins", 8);
        player.Restart();
        DataMgr.Init();
        Assert.Equal(8, DataMgr.GetObjectData<int>("coins"));
    }
}
