/*
 * Checks the loader that finds level texts and item templates, using a scene and, in all tests but
 * one, a fake asset store. A test fills FakeAssets with texts, builds the loader through NewLoader
 * and asks it for levels or resources. The level tests read the chosen variant back through the
 * ref parameter, and some add a host callback. The catalogue test has to step the scene until the
 * background loads are in. xUnit creates a new instance of the class for each test case, so scene,
 * texts and the record of loads start fresh.
 */
using System.Collections.Concurrent;
using Engine;

namespace EliminateModule.Tests;

public class EliminateResourceTests
{
    private readonly Scene scene = new();
    private readonly FakeAssets assets = new();

    private EliminateResource NewLoader()
    {
        // The fake store is in the scene before the component is added, so anything the loader
        // reads on being added already comes from it.
        scene.Assets = assets;
        return new SceneObject("manager", scene.Root).Add<EliminateResource>();
    }

    [Theory]
    // The host's branch, the host's main file, the built-in branch, the built-in main file.
    [InlineData(PlayerType.B, "Level/b/12.txt Level/main/12.txt eliminate/level/b/12 eliminate/level/main/12", 1)]
    [InlineData(PlayerType.B, "Level/main/12.txt eliminate/level/b/12 eliminate/level/main/12", 1)]
    [InlineData(PlayerType.B, "eliminate/level/b/12 eliminate/level/main/12", 1)]
    [InlineData(PlayerType.B, "eliminate/level/main/12", 1)]
    [InlineData(PlayerType.None, "eliminate/level/b/12 eliminate/level/main/12", 2)]
    [InlineData(PlayerType.None, "eliminate/level/main/13", 0)]
    public void LevelsAreLookedForInOrder(PlayerType playerType, string existing, int expectedMoves)
    {
        // Each text gives as many moves as its place in the list.
        var texts = existing.Split(' ').Select((path, i) => (path, text: $"aa========__{i + 1}_1_**")).ToDictionary(file => file.path, file => file.text);
        assets.Texts = texts;
        var loader = NewLoader();
        // The host callback answers null for a path it doesn't have. The same table also serves as
        // the built-in assets, so only the number of moves tells which path won: with
        // PlayerType.None the b file is passed over and the second text gives 2 moves.
        loader.LoadLevelABData = texts.GetValueOrDefault;

        var subLevel = 0;
        // No level counts as 0 moves: the last row holds only level 13, while 12 is asked for.
        Assert.Equal(expectedMoves, loader.LoadLevelData(12, 1, playerType, ref subLevel)?.countDown ?? 0);
    }

    [Fact]
    public void ThePlayCountSelectsTheVariant()
    {
        // Two variants split by #, then the play counts b and c (1 and 2), then the variant for
        // each count, a and b (0 and 1).
        assets.Texts["eliminate/level/main/1"] = "aa========__10_1_#aa========__20_1_*bc*ab";
        var loader = NewLoader();
        // Starts at a number that no variant has, so the asserts show that the loader wrote it.
        var subLevel = 7;
        Assert.Equal(20, loader.LoadLevelData(1, 2, PlayerType.None, ref subLevel)!.countDown);
        Assert.Equal(1, subLevel);
        // Play count 5 is not listed and gets variant 0 with its 10 moves.
        Assert.Equal(10, loader.LoadLevelData(1, 5, PlayerType.None, ref subLevel)!.countDown);
        Assert.Equal(0, subLevel);
    }

    [Fact]
    public void AVariantThatIsMissingIsMissedOnlyByThoseWhoGetIt()
    {
        // Counts 1 and 2 are listed but only the first has a variant, so count 1 loads and count 2
        // finds nothing.
        assets.Texts["eliminate/level/main/1"] = "aa========__10_1_*bc*a";
        var loader = NewLoader();
        var subLevel = 0;
        Assert.NotNull(loader.LoadLevelData(1, 1, PlayerType.None, ref subLevel));
        using (Log.Collect())
            Assert.Null(loader.LoadLevelData(1, 2, PlayerType.None, ref subLevel));
    }

    [Theory]
    [InlineData("short")]
    [InlineData("aa========__10_1")]
    public void ADamagedHostTextIsNoLevel(string hostText)
    {
        // The built-in text is good, so the null below shows that it does not step in for a
        // damaged host text.
        assets.Texts["eliminate/level/main/1"] = "aa========__10_1_**";
        var loader = NewLoader();
        loader.LoadLevelABData = _ => hostText;
        var subLevel = 7;
        using (Log.Collect())
            Assert.Null(loader.LoadLevelData(1, 1, PlayerType.None, ref subLevel));
        // A failed load leaves the caller's number as it was.
        Assert.Equal(7, subLevel);
    }

    [Fact]
    public void TheCatalogueLoadsInTwoPartsAndTheRestOnDemand()
    {
        var preloaded = Enumerable.Range(0, 10).Select(i => $$"""{"name":"p{{i}}","path":"pre/{{i}}","pre":"yes","relate":""}""");
        assets.Texts["epreload"] = $$"""
            {"resInfos":[{{string.Join(',', preloaded)}},
            {"name":"a","path":"on/a","pre":"","relate":"b|c"},
            {"name":"b","path":"on/b","pre":"","relate":""},
            {"name":"gone","path":"missing","pre":"","relate":""}]}
            """;
        var reports = new List<(float, bool)>();
        var loader = NewLoader().InitialManager((progress, done) => reports.Add((progress, done)));

        // No step has run since the start, so even a preloaded template is not there yet.
        Assert.Null(loader.GetResource("p0", ""));
        Finish();
        // Six of the ten preloaded entries come in the first part, p5 being the sixth. The other
        // four wait for LoadLastHalfResource, which starts them once and then answers false.
        Assert.Equal(6, assets.Loaded.Count);
        Assert.Equal((1f, true), reports[^1]);
        Assert.NotNull(loader.GetResource("p5", ""));

        Assert.True(loader.LoadLastHalfResource(null));
        Assert.False(loader.LoadLastHalfResource(null));
        Finish();
        Assert.Equal(10, assets.Loaded.Count);

        assets.Loaded.Clear();
        Assert.NotNull(loader.GetResource("a", ""));
        Assert.NotNull(loader.GetResource("b", ""));
        Assert.Null(loader.GetResource("gone", ""));
        Assert.Null(loader.GetResource("gone", ""));
        Assert.Null(loader.GetResource("", "x"));
        // Each path is loaded at most once: b is asked for by name and also named by a, and the
        // failed load of "gone" is not tried again. The unlisted c and the empty name cause no
        // load.
        Assert.Equal(["on/a", "on/b", "missing"], assets.Loaded);

        void Finish()
        {
            // The loads run on other threads, so the number of steps is theirs to choose.
            Assert.True(SpinWait.SpinUntil(() =>
            {
                scene.Step();
                return loader.IsResourcesLoadDone();
            }, TimeSpan.FromMinutes(1)));
        }
    }

    [Fact]
    public void WithoutACatalogueEveryTemplateIsFoundByItsName()
    {
        // This test keeps the scene's own assets, and registers the game's component types before
        // a template is asked for its EliminateItem.
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        var loader = new SceneObject("manager", scene.Root).Add<EliminateResource>();
        Assert.Empty(loader.GetPreLoadAssetsInfo());
        Assert.Equal(EliminateItemType.Bomb, loader.GetResource("e_bomb", "")!.Get<EliminateItem>()!.itemType);
        Assert.Null(loader.GetResource("e_none", ""));
    }

    private sealed class FakeAssets : Assets
    {
        public Dictionary<string, string> Texts = [];
        /// <summary>
        /// Filled from the loading threads, hence a concurrent queue.
        /// </summary>
        public readonly ConcurrentQueue<string> Loaded = [];

        public override bool Has<T>(string key) where T : class => Texts.ContainsKey(key);

        public override T? Load<T>(string key) where T : class
        {
            // Texts return before the queue is touched, so reading the catalogue doesn't count as
            // a load.
            if (typeof(T) == typeof(string))
                return Texts.GetValueOrDefault(key) as T;
            Loaded.Enqueue(key);
            return key == "missing" ? null : SceneObject.Template(key) as T;
        }
    }
}
