/*
 * Runs Downloader batches, and the single-file HttpTransfer.Fetch, against a FileServer that
 * misbehaves request by request. Add puts content on the server and into the batch with its true
 * CRC and length; Start hands the batch to DownloaderUpdater and sets it going, and the tests then
 * step until a condition holds. The proof mostly lies in server.Requests: the offset of each
 * request shows whether a download was resumed, restarted or left alone. Network state and clock
 * are replaced in the constructor, so tests can lose the network or run out a timeout without
 * waiting.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;
using static MatchGame.Tests.FileServer;

namespace MatchGame.Tests;

public sealed class DownloadTests : IDisposable
{
    /// <summary>
    /// Divisible by four, so the offsets after one cut (100,000) and two cuts (150,000) are exact.
    /// </summary>
    private const int Length = 200_000;
    private readonly Player player = new();
    private readonly FileServer server = new();
    /// <summary>
    /// Read through a delegate at each query, so assigning the field changes the network in the
    /// middle of a test.
    /// </summary>
    private Reachability reachability = Reachability.Local;

    private readonly HandTime time = new("2026-06-01 08:00:00");

    public DownloadTests()
    {
        Scene.Current.Application.Reachability = () => reachability;
        Device.Current.Time = time;
    }

    public void Dispose()
    {
        server.Dispose();
        player.Dispose();
    }

    /// <summary>Whatever the server does, the right file arrives in the end, and no more is asked for than needed.</summary>
    [Theory]
    [InlineData(new Manner[0], new[] { 0 })]
    [InlineData(new[] { Manner.CutsHalfway, Manner.CutsHalfway }, new[] { 0, Length / 2, Length * 3 / 4 })]
    [InlineData(new[] { Manner.CutsHalfway, Manner.SendsAll }, new[] { 0, Length / 2 })]
    [InlineData(new[] { Manner.Refuses }, new[] { 0, 0 })]
    [InlineData(new[] { Manner.Garbles }, new[] { 0, 0 })]
    [InlineData(new[] { Manner.CutsHalfway, Manner.Garbles }, new[] { 0, Length / 2, 0 })]
    [InlineData(new[] { Manner.PromisesMore }, new[] { 0 })]
    [InlineData(new[] { Manner.PromisesLess }, new[] { 0, 0 })]
    [InlineData(new[] { Manner.SendsMore }, new[] { 0, 0 })]
    public void Only_the_right_file_is_taken(Manner[] manners, int[] froms)
    {
        // A cut keeps what came: two cuts leave 100,000 and then 150,000 bytes, and the third
        // request fetches the rest. If the server answers a resumed request with the whole file,
        // that must not be appended to the first half. Wrong content, a short file that claims to
        // be complete, or surplus bytes make the next request start at 0. A promise of ten bytes
        // too many does no harm, as the listed length and CRC are met.
        byte[] content = Content(1);
        var batch = new Downloader();
        var download = Add(batch, "one", content, manners);
        File.WriteAllText(download.filename, "older");
        Run(batch);
        Assert.Equal(content, File.ReadAllBytes(download.filename));
        Assert.Equal(froms, server.Requests.Select(request => (int)request.From));
        // Counts the file once, even where bytes were fetched again.
        Assert.Equal((Length, Length), (batch.position, batch.size));
        // The partial file must be gone from the cache once the download is in place.
        Assert.Empty(Directory.GetFiles(Device.Current.CacheFolder));
    }

    [Fact]
    public void A_silent_connection_counts_as_cut()
    {
        var batch = new Downloader();
        Add(batch, "one", Content(1), Manner.FallsSilentHalfway);
        Start(batch);
        Steps.Until(() => batch.position == Length / 2);
        Steps.Until(() => batch.isDone, () =>
        {
            // Time runs out just for the first connection. Once the second request is there the
            // clock is left alone, or the resumed transfer could time out as well.
            if (server.Requests.Length == 1) time.EndPatience();
            Scene.Current.Step();
        });
        Assert.Equal(Length / 2, server.Requests[1].From);
    }

    /// <summary>Only bytes that had not come before show that the server lives.</summary>
    [Theory]
    [InlineData(Manner.HangsUp, true)]
    [InlineData(Manner.OnlyPromises, true)]
    [InlineData(Manner.SendsAllAndCutsHalfway, true)]
    [InlineData(Manner.CutsHalfway, false)]
    public void A_server_that_brings_nothing_more_counts_as_lost(Manner manner, bool lost)
    {
        var batch = new Downloader();
        // Twelve cuts halve the rest each time, from 200,000 down to 49 bytes, so each request
        // still brings something new. The other manners bring nothing, or the same first half
        // again. From the thirteenth request on the server obeys, so the batch ends in all cases.
        Add(batch, "one", Content(1), [.. Enumerable.Repeat(manner, 12)]);
        Start(batch);
        bool wasCutOff = false;
        Steps.Until(() => batch.isDone, () =>
        {
            Scene.Current.Step();
            // Gathered after each step, so a flag that is raised for a while and then taken back
            // still counts.
            wasCutOff |= batch.isCutOff;
        });
        Assert.Equal(lost, wasCutOff);
    }

    [Fact]
    public void What_stands_before_a_refused_file_still_comes()
    {
        var batch = new Downloader();
        // Needs nine requests, more than the five after which the refused file is given up, so it
        // must be allowed to finish after the batch has already failed.
        var slow = Add(batch, "slow", Content(1), [.. Enumerable.Repeat(Manner.CutsHalfway, 8)]);
        Add(batch, "refused", Content(2), [.. Enumerable.Repeat(Manner.Refuses, 5)]);
        // Needs sixteen requests and stands behind the refused file, so it is dropped unfinished.
        // The batch is done nevertheless.
        var late = Add(batch, "late", Content(3), [.. Enumerable.Repeat(Manner.CutsHalfway, 15)]);
        Run(batch);
        Assert.Equal((true, false), (File.Exists(slow.filename), File.Exists(late.filename)));
        Assert.Equal(5, server.Requests.Count(request => request.Name == "refused"));
    }

    [Theory]
    [InlineData(Manner.Obeys, null)]
    [InlineData(Manner.Refuses, "404")]
    [InlineData(Manner.CutsHalfway, "ended prematurely")]
    [InlineData(Manner.FallsSilentHalfway, "within 20 s")]
    public void A_small_file_comes_whole_or_not_at_all(Manner manner, string? fault)
    {
        // Null reports success, so another value has to mean "no answer yet".
        string? error = "none";
        HttpTransfer.Fetch(server.Add("list", [1, 2, 3, 4], manner), Place("list"), TimeSpan.FromSeconds(20), text => error = text);
        // The request must have reached the server before time runs out, so that it is the silence
        // that is timed.
        Steps.Until(() => server.Requests.Length > 0);
        if (manner == Manner.FallsSilentHalfway) time.EndPatience();
        Steps.Until(() => error != "none");
        if (fault is null) Assert.Null(error);
        else Assert.Contains(fault, error);
        Assert.Equal(fault is null, File.Exists(Place("list")));
    }

    [Fact]
    public void Three_files_come_at_a_time()
    {
        // With no permits the server notes requests but holds its replies, so no download can
        // finish and free a place.
        server.Gate = new SemaphoreSlim(0);
        var batch = new Downloader();
        for (int i = 0; i < 5; i++) Add(batch, $"file{i}", Content(i));
        Start(batch);
        Steps.Until(() => server.Requests.Length == 3);
        // Gives a fourth request ample chance to show itself.
        for (int i = 0; i < 100; i++) Scene.Current.Step();
        // Sorted, because connections made side by side may arrive in any order.
        Assert.Equal(["file0", "file1", "file2"], server.Requests.Select(request => request.Name).Order());

        server.Gate.Release();
        Steps.Until(() => server.Requests.Length == 4);
        Assert.Equal("file3", server.Requests[3].Name);
        // Two of the first three, file3 and file4 are still to be answered.
        server.Gate.Release(4);
        Steps.Until(() => batch.isDone);
    }

    [Fact]
    public void A_lost_network_stops_the_batch_and_keeps_what_has_come()
    {
        byte[] content = Content(1);
        var batch = new Downloader();
        Add(batch, "one", content, Manner.CutsHalfway);
        Start(batch);
        Steps.Until(() => batch.position == Length / 2);
        reachability = Reachability.None;
        Steps.Until(() => batch.paused);
        // Being paused has to last: no further request may go out while there is no network.
        for (int i = 0; i < 200; i++) Scene.Current.Step();
        Assert.Single(server.Requests);

        reachability = Reachability.Carrier;
        Steps.Until(() => batch.isDone);
        Assert.Equal([0, Length / 2], server.Requests.Select(request => request.From));
    }

    /// <summary>What an earlier run has left is used: whole files are only checked, begun ones are gone on with.</summary>
    [Fact]
    public void Partial_files_outlive_the_program()
    {
        byte[] whole = Content(1), begun = Content(2), tooLong = Content(3);
        // Partial files lie in the cache folder under the CRC of the finished content. That is how
        // a later run finds them.
        Directory.CreateDirectory(Device.Current.CacheFolder);
        Keep(whole, whole);
        Keep(begun, begun[..1000]);
        // One byte too many cannot be continued, so this one is fetched again from 0.
        Keep(tooLong, [.. tooLong, 0]);
        var batch = new Downloader();
        var first = Add(batch, "whole", whole);
        // Leaves the checked file at tempPath instead of moving it to its destination.
        first.CopyAfterDownloadFinished = false;
        Add(batch, "begun", begun);
        Add(batch, "tooLong", tooLong);
        Run(batch);
        Assert.Equal([("begun", 1000), ("tooLong", 0)], server.Requests.Order());
        Assert.Equal(whole, File.ReadAllBytes(first.tempPath));

        static void Keep(byte[] content, byte[] part) => File.WriteAllBytes(Path.Combine(Device.Current.CacheFolder, Utility.GetCRC32Hash(content)), part);
    }

    [Fact]
    public void One_file_under_two_names_of_its_hash_is_not_mixed_up()
    {
        byte[] content = Content(1);
        string url = server.Add("one", content), hash = Utility.GetCRC32Hash(content);
        var batch = new Downloader();
        string[] places = [Place("a"), Place("b")];
        var first = batch.AddDownload(url, places[0], hash, Length);
        // Hashes are compared without regard to case: the same address, place and hash give the
        // same download back.
        Assert.Same(first, batch.AddDownload(url, places[0], hash.ToUpperInvariant(), Length));
        batch.AddDownload(url, places[1], hash.ToUpperInvariant(), Length);
        Run(batch);
        Assert.All(places, place => Assert.Equal(content, File.ReadAllBytes(place)));
        // Two places mean two downloads, and each makes its own request.
        Assert.Equal(2, server.Requests.Length);
    }

    /// <summary>
    /// The hash becomes a file name in the cache, so it must be eight hex digits. Both bad ones
    /// have eight characters, so checking the length alone would let them through.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a", "../../ab", 1)]
    [InlineData("https://example.org/a", "1234567g", 1)]
    [InlineData("https://example.org/a", "12345678", -1)]
    [InlineData("file:///etc/passwd", "12345678", 1)]
    public void Entries_that_no_server_should_list_are_refused(string url, string hash, long length) =>
        Assert.Throws<ArgumentException>(() => new Downloader().AddDownload(url, Place("x"), hash, length));

    /// <summary>
    /// The same seed gives the same bytes. Different seeds keep the files, and so their names in
    /// the cache, apart.
    /// </summary>
    private static byte[] Content(int seed)
    {
        byte[] content = new byte[Length];
        new Random(seed).NextBytes(content);
        return content;
    }

    private static string Place(string name) => Path.Combine(Device.Current.Folder, name);

    private Download Add(Downloader batch, string name, byte[] content, params Manner[] manners) =>
        batch.AddDownload(server.Add(name, content, manners), Place(name), Utility.GetCRC32Hash(content), content.Length);

    private static void Run(Downloader batch)
    {
        Start(batch);
        Steps.Until(() => batch.isDone);
    }

    /// <summary>
    /// Returns at once, so that a test can look at the batch between steps; Run goes on to the end.
    /// </summary>
    private static void Start(Downloader batch)
    {
        DownloaderUpdater.AddDownloader(batch);
        batch.Start();
    }
}
