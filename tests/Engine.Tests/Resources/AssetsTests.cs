/*
 * Checks how Assets turns keys into files and how long it keeps what it has loaded. The
 * constructor fills a temporary folder with three small files, and the tests load them with the
 * readers that are there or register their own, which count how often a file is read.
 */
namespace Engine.Tests;

public sealed class AssetsTests : IDisposable
{
    private readonly AssetFixture files = new();
    private readonly Assets assets;

    public AssetsTests()
    {
        files.Write("a/one.txt", "1");
        files.Write("a/b/two.json", "2");
        files.Write("a.dat", "x");
        assets = files.Assets();
    }

    public void Dispose() => files.Dispose();

    [Fact]
    public void Keys_name_files_without_their_ending()
    {
        Assert.Equal("1", assets.Load<string>("a/one"));
        // Keys takes in subfolders but not a.dat, which lies beside the folder a.
        Assert.Equal(["a/b/two", "a/one"], assets.Folder.Keys("a"));
        // The key 'a' belongs to a.dat, which exists but cannot be loaded as a string.
        Assert.True(assets.Has("a"));
        Assert.False(assets.Has<string>("a"));
    }

    /// <summary>
    /// A key must match in case and may not climb: a/../a/one is refused although it leads back to
    /// an existing file.
    /// </summary>
    [Theory]
    [InlineData("a/none")]
    [InlineData("A/one")]
    [InlineData("a/../a/one")]
    [InlineData("/etc/hostname")]
    public void What_is_missing_or_outside_is_null_with_one_warning(string key)
    {
        using var log = Log.Collect();
        Assert.Null(assets.Load<string>(key));
        Assert.Null(assets.Load<string>(key));
        // Both loads fail, but only the first one warns.
        Assert.Contains(key, Assert.Single(log.Lines));
    }

    [Fact]
    public void Loads_once_for_all_threads()
    {
        int reads = 0;
        // Yielding inside the reader gives other threads the chance to ask for the asset while it
        // is still being read.
        assets.Register<object>(_ => { Interlocked.Increment(ref reads); Thread.Yield(); return new object(); }, ".txt");
        var requests = Enumerable.Range(0, 20).Select(_ => assets.LoadInBackground<object>("a/one")).ToList();
        Assert.Single(requests.Select(request => request.Asset).Distinct());
        Assert.Equal(1, reads);
        Assert.True(assets.LoadInBackground<object>("a/one").Done);
    }

    [Fact]
    public void Unload_keeps_what_is_referred_to()
    {
        int reads = 0;
        assets.Register<object>(_ => { reads++; return new object(); }, ".txt", ".json");
        var kept = assets.Load<object>("a/one");
        LoadAndForget();
        assets.Unload();
        Assert.Same(kept, assets.Load<object>("a/one"));
        LoadAndForget();
        // One read for a/one and two for a/b/two, which was dropped by Unload because nothing
        // referred to it any more.
        Assert.Equal(3, reads);

        // Inlined, the call could leave a reference in the test's own frame, and the asset would
        // survive Unload.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        void LoadAndForget() => assets.Load<object>("a/b/two");
    }
}
