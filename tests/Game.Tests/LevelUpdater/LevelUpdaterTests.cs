using EliminateModule;
using Engine;
using UIFramework;
using static MatchGame.Tests.FileServer;

namespace MatchGame.Tests;

public sealed class LevelUpdaterTests : IDisposable
{
    private const int NewLevel = 5000;

    private readonly string work = Directory.CreateTempSubdirectory("levels").FullName;
    private readonly FileServer server = new();
    private readonly byte[] bundle;
    private readonly GamePlayer player;

    public LevelUpdaterTests()
    {
        bundle = Bundle(new Scene());
        player = new GamePlayer(level: 9);
    }

    public void Dispose()
    {
        server.Dispose();
        player.Dispose();
        Directory.Delete(work, recursive: true);
    }

    [Fact]
    public void New_levels_come_while_the_game_loads_also_after_a_cut_and_can_be_played()
    {
        string version = player.Scene.Application.Version, folder = version[..version.LastIndexOf('.')];
        server.Add($"levelupdate/{version}/version.json", System.Text.Encoding.UTF8.GetBytes(Json.Write(new LevelUpdateHeader[]
        {
            new() { version = $"{version}.1", hash = Utility.GetCRC32Hash(bundle), length = bundle.Length },
            new() { version = "../../1", hash = "00000000", length = 1 },
        })));
        string address = server.Add($"levelupdate/{version}/{version}.1.levels", bundle, Manner.CutsHalfway);
        LevelUpdater.This.downloadUrl = address[..address.IndexOf("/levelupdate", StringComparison.Ordinal)];

        PlayUntil(() => player.Form<MainUIForm>() is not null);
        Assert.Equal([0, 0, bundle.Length / 2], server.Requests.Select(request => (int)request.From));
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
        Assert.Equal(LoadingState.OK, player.Board.Show(NewLevel, 1, LevelDifficulty.Normal));

        player.Kill();
        LevelUpdater.This.downloadUrl = address[..address.IndexOf("/levelupdate", StringComparison.Ordinal)];
        PlayUntil(() => player.Form<MainUIForm>() is not null);
        Assert.Equal(4, server.Requests.Length); // the list only
        Assert.NotNull(ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(NewLevel));
    }

    private byte[] Bundle(Scene scene)
    {
        string source = Path.Combine(work, "source"), file = Path.Combine(work, "bundle");
        Directory.CreateDirectory(Path.Combine(source, "main"));
        File.WriteAllText(Path.Combine(source, "main", $"{NewLevel}.txt"), scene.Assets.Load<string>("eliminate/level/main/9"));
        new LevelManifest { major = 1, levelInfos = [new LevelInfo { level = NewLevel, type = 1, branch = "main" }] }.Save(Path.Combine(source, LevelUpdater.ManifestFileName));
        bool done = false;
        FileCombine.CombineFilesAsync(source, file, null, (_, _) => done = true);
        Steps.Until(() => done);
        return File.ReadAllBytes(file);
    }

    private void PlayUntil(Func<bool> condition) => Steps.Until(condition, () => player.Step());
}
