/*
 * Starts the whole game against a FileServer and watches what LevelUpdater makes of it. The server
 * offers a list, version.json, and the bundles it names; the updater fetches those it does not
 * have, unpacks them and adds their levels to the game's tables. Offer sets up list and bundle and
 * points the updater at the server, and PlayUntil steps the game until a form appears. Kill
 * followed by more play stands for the next start, where saved data must serve; a test that wants
 * the server again then sets downloadUrl anew.
 */
using EliminateModule;
using Engine;
using Levels;
using UIFramework;
using static MatchGame.Tests.FileServer;

namespace MatchGame.Tests;

public sealed class LevelUpdaterTests : IDisposable
{
    /// <summary>
    /// Must be a level the game does not bring along, or finding its row would prove nothing.
    /// </summary>
    private const int NewLevel = 5000;
    /// <summary>
    /// A manifest that can be read and lists no levels, so the fault in these cases is the
    /// transfer.
    /// </summary>
    private const string Good = "{}";

    private static readonly byte[] bundle = Bundle(Json.Write(new LevelManifest { major = 1, levelInfos = [new LevelInfo { level = NewLevel, type = 1, branch = "main" }] }));

    private readonly FileServer server = new();
    private readonly GamePlayer player = new(level: 9);

    public void Dispose()
    {
        server.Dispose();
        player.Dispose();
    }

    [Fact]
    public void New_levels_come_while_the_game_loads_also_after_a_cut_and_can_be_played()
    {
        // Before the real entry stand a version that is a path, a hash that is none, a number in
        // place of text, and null. They must be passed over without spoiling the rest of the list.
        Offer(bundle, [Manner.CutsHalfway], """{"version":"../../1","hash":"00000000","length":1},{"version":"9.9","hash":"none","length":1},{"version":9},null,""");
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        // The list, the bundle, and the bundle again from the cut. Nothing was asked for on behalf
        // of the bad entries.
        Assert.Equal([0, 0, bundle.Length / 2], server.Requests.Select(request => (int)request.From));
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
        // Beyond having a row in the table, the level's own file must load.
        Assert.Equal(LoadingState.OK, player.Board.Show(NewLevel, 1, LevelDifficulty.Normal));

        player.Kill();
        LevelUpdater.This.downloadUrl = server.Address;
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        // Three requests came from the first start, so the bundle was not fetched again and the
        // level below comes from what was saved.
        Assert.Equal(4, server.Requests.Length); // the list only
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
    }

    [Fact]
    public void What_the_tool_publishes_arrives_in_its_order()
    {
        string work = Path.Combine(Device.Current.Folder, "www");
        Publishing.Add(work, [7]);
        // Level 7 is published twice, yet it must be listed once below, and before 12.
        Publishing.Add(work, [12, 7]);
        player.Kill(); // the tool had a scene of its own
        // The server knows files by their path below the folder, with forward slashes on all
        // systems.
        foreach (string file in Directory.GetFiles(work, "*", SearchOption.AllDirectories)) server.Add(Path.GetRelativePath(work, file).Replace('\\', '/'), File.ReadAllBytes(file));
        LevelUpdater.This.downloadUrl = server.Address;
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        string version = player.Scene.Application.Version;
        Assert.Equal([$"{version}.1", $"{version}.2"], LevelUpdater.GetLevelUpdateData()!.historyVersions.Select(header => header.version));
        Assert.Equal([7, 12], LevelUpdater.This.GetLevelInfos().Select(info => info.level));
        // The book counts from 0, so index 11 is level 12.
        Assert.Equal(LevelBook.Levels[11].Text, EliminateLevelLoader.Load("Level/main/12.txt"));
    }

    /// <summary>A slip on the server costs the levels of that bundle, and no player the game: neither now nor at the next start.</summary>
    [Theory]
    [InlineData(Manner.Refuses, Good, 5)]
    [InlineData(Manner.Garbles, Good, 5)]
    [InlineData(Manner.Obeys, "{", 1)]
    [InlineData(Manner.Obeys, "null", 1)]
    [InlineData(Manner.Obeys, null, 1)]
    public void A_faulty_bundle_ends_in_a_question_and_then_on_the_main_screen(Manner manner, string? manifest, int requests)
    {
        string version = player.Scene.Application.Version;
        // A sound bundle is listed before the faulty one. Its level must be there at the end,
        // whatever becomes of the other.
        server.Add($"levelupdate/{version}/{version}.0.levels", bundle);
        Offer(Bundle(manifest), Enumerable.Repeat(manner, 100), Entry(0, bundle) + ",");
        PlayUntil(() => player.Form<ConfirmUIForm>() is not null);
        // A failed transfer is tried five times. A bundle that arrives with the right CRC but has
        // a broken, null or missing manifest is fetched once, since fetching it again would bring
        // the same bytes.
        Assert.Equal(requests, server.Requests.Count(request => request.Name.EndsWith(".1.levels")));
        player.Play(1);
        player.Press("ConfirmUIForm/red");
        PlayUntil(() => player.Form<MainUIForm>() is not null);

        // The next start has to get by with what the failed update left behind.
        player.Kill();
        player.WaitFor<MainUIForm>();
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
    }

    [Theory]
    [InlineData("""{"levelInfos":[null],"historyVersions":[null]}""")]
    [InlineData("""{"levelInfos":null""")]
    public void Nothing_that_was_saved_once_keeps_the_player_out(string record)
    {
        Device.Current.Preferences.Set(LevelUpdater.KEY_LEVEL_UPDATE_DATA, record);
        // Written out now, so that the record is there for the start after Kill.
        Device.Current.Preferences.Flush();
        player.Kill();
        // The manifest that now arrives has a null level too, so the second start reads a record
        // made after that update.
        Offer(Bundle("""{"levelInfos":[null]}"""));
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        player.Kill();
        player.WaitFor<MainUIForm>();
    }

    /// <summary>
    /// No scheme, a scheme other than HTTP, and a port where nothing is expected to listen.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1:1")]
    [InlineData("ftp://127.0.0.1:1")]
    [InlineData("http://127.0.0.1:1")]
    public void An_address_without_a_server_keeps_nobody_out(string address)
    {
        LevelUpdater.This.downloadUrl = address;
        PlayUntil(() => player.Form<MainUIForm>() is not null);
    }

    /// <summary>The device may be connected to something that leads nowhere.</summary>
    [Fact]
    public void Who_waits_for_a_lost_server_is_asked_until_it_is_back()
    {
        Offer(bundle, Enumerable.Repeat(Manner.HangsUp, 1000));
        PlayUntil(() => player.Form<ConfirmUIForm>() is not null);
        // Replaces the remaining hang-ups, so the server is back while the question is still open.
        // Nobody presses a button: the question has to go by itself.
        Offer(bundle);
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        Assert.Null(player.Form<ConfirmUIForm>());
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
    }

    [Fact]
    public void The_question_that_the_returning_server_answers_takes_no_other_with_it()
    {
        const int nothingIsSaved = 1829;
        Offer(bundle, Enumerable.Repeat(Manner.HangsUp, 1000));
        PlayUntil(() => player.Form<ConfirmUIForm>() is not null);
        var form = player.Form<ConfirmUIForm>()!;
        // The same form now shows a different question. The updater may close its own, but not
        // whatever has taken its place.
        form.SetInfo(nothingIsSaved, 1830);
        form.SetBlueButton(18113);
        Offer(bundle);
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        Assert.Equal((true, nothingIsSaved), (player.Form<ConfirmUIForm>() is not null, form._Title.LauguageID));
        player.Press("ConfirmUIForm/blue");
        Assert.Null(player.Form<ConfirmUIForm>());
    }

    /// <summary>The first is the game's own, the others are new.</summary>
    [Theory]
    [InlineData("", "9 5001 5002 5003")]
    [InlineData("9", "5001 5002 5003")]
    [InlineData("5002", "9 5001")]
    public void A_level_for_a_later_game_is_not_offered_nor_are_those_behind_it(string strange, string offered)
    {
        player.WaitFor<MainUIForm>();
        // Deliberately unsorted: "behind" goes by level number, not by place in the list. If 5002
        // is strange, 5003 is left out although it comes first here. If 9 is strange, just 9 is
        // missing and the new levels stay.
        int[] levels = [5003, 9, 5002, 5001];
        // Here the fish is not a target but among the pieces that the page spawns, so checking the
        // targets alone would miss it.
        string falling = new LevelDesign("", "", static (level, _) => level.Page("...", static page => page.Spawn(EliminateItemType.Match1, EliminateItemType.Fish)).Target(EliminateItemType.Match1, 5)).ToText(20, [1]);
        // The first asks for an item type one above the highest this game knows, the second for a
        // fish as target.
        foreach (string later in new[] { Wanting(Enum.GetValues<EliminateItemType>().Max() + 1), Wanting(EliminateItemType.Fish), falling })
        {
            foreach (int level in levels)
                WholeFile.Write(Path.Combine(LevelUpdater.LevelUpdatePath, "main", $"{level}.txt"), strange == $"{level}" ? later : Wanting(EliminateItemType.Match1));
            LevelUpdater.This.AddVersion(new LevelUpdateHeader(), new LevelManifest { levelInfos = [.. levels.Select(level => new LevelInfo { level = level, branch = "main" })] });
            Assert.Equal(offered, string.Join(' ', LevelUpdater.This.GetLevelInfos().Select(info => info.level).Order()));
        }

        static string Wanting(EliminateItemType type) => $"jm=ab~~~1~~~~~~0=======_{type:d}=5_20_1_**";
    }

    [Fact]
    public void For_a_damaged_level_the_game_has_its_own()
    {
        player.WaitFor<MainUIForm>();
        string level = Scene.Current.Assets.Load<string>("eliminate/level/main/9")!;
        // One is cut off in the middle, the other is no level at all.
        foreach (string damaged in new[] { level[..(level.Length / 2)], "short" })
        {
            // Lies where updated levels are looked for, so showing level 9 meets it before falling
            // back to the game's own.
            WholeFile.Write(Path.Combine(LevelUpdater.LevelUpdatePath, "main", "9.txt"), damaged);
            Assert.Equal(LoadingState.OK, player.Board.Show(9, 1, LevelDifficulty.Normal));
            player.Board.Close();
        }
    }

    /// <summary>The server has this bundle for this version of the game, and lists other things before it.</summary>
    private void Offer(byte[] content, IEnumerable<Manner>? manners = null, string listedBefore = "")
    {
        // Calling it again replaces list, bundle and remaining manners.
        string version = player.Scene.Application.Version;
        server.Add($"levelupdate/{version}/version.json", System.Text.Encoding.UTF8.GetBytes($"[{listedBefore}{Entry(1, content)}]"));
        server.Add($"levelupdate/{version}/{version}.1.levels", content, [.. manners ?? []]);
        LevelUpdater.This.downloadUrl = server.Address;
    }

    /// <summary>
    /// Hash and length are those of the true content, so a garbled transfer does not match them.
    /// </summary>
    private string Entry(int number, byte[] content) =>
        Json.Write(new LevelUpdateHeader { version = $"{player.Scene.Application.Version}.{number}", hash = Utility.GetCRC32Hash(content), length = content.Length });

    /// <summary>A new level, and that manifest if there is one.</summary>
    private static byte[] Bundle(string? manifest)
    {
        var files = new Dictionary<string, string> { [$"main/{NewLevel}.txt"] = new Assets().Load<string>("eliminate/level/main/9")! };
        if (manifest is not null) files[LevelUpdater.ManifestFileName] = manifest;
        // Counts characters as bytes, which holds because the texts are written as ASCII below.
        // The contents must follow in the order of this list, and both go through the same
        // dictionary.
        byte[] head = new FileCombineHeader { files = [.. files.Select(static file => new FileInfo(file.Key, null, file.Value.Length))] }.Write();
        return [.. BitConverter.GetBytes((long)head.Length), .. head, .. System.Text.Encoding.ASCII.GetBytes(string.Concat(files.Values))];
    }

    private void PlayUntil(Func<bool> condition) => Steps.Until(condition, () => player.Step());
}
