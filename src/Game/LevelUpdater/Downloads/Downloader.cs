using Engine;

namespace MatchGame;

/// <summary>
/// A batch of files, a few of which are fetched at a time. It ends when all are in their places. Behind one that can't be had, none is of
/// use: then it ends with those before it.
/// </summary>
public sealed class Downloader
{
    /// <summary>Between two tries, so that a server that refuses is not asked sixty times a second.</summary>
    private const float RetryDelay = 1;

    /// <summary>For one file, before the batch does without it. A lost connection doesn't count: it comes back.</summary>
    private const int Tries = 5;

    private readonly List<Download> _downloads = [];
    private readonly List<Download> _prepared = [];
    private readonly List<Download> _progressing = [];
    private readonly Dictionary<Download, double> resting = [];
    private readonly Dictionary<Download, int> failures = [];
    private readonly SceneClock clock = Scene.Current.Clock;
    private double _lastTime;
    private long _lastSize;

    /// <summary>Bytes done, bytes to do, bytes a second.</summary>
    public event Action<long, long, float>? onUpdate;

    public event Action? onFinished;

    public static bool IsDownloading { get; private set; }

    public int maxDownloads { get; set; } = 3;

    /// <summary>Seconds between two reports.</summary>
    public float sampleTime { get; set; } = 1;

    /// <summary>Bytes that this batch has to fetch.</summary>
    public long size { get; private set; }

    /// <summary>Bytes fetched of them.</summary>
    public long position => Math.Max(0, size + _downloads.Sum(download => download.position - download.len));

    public float speed { get; private set; }

    public bool paused { get; private set; }

    public bool isDone { get; private set; }

    /// <summary>The server can't be reached, whatever the device says of its connection.</summary>
    public bool isCutOff => _progressing.Exists(static download => download.losses > 1);

    public Download AddDownload(string url, string filename, string hash, long len) =>
        AddDownload(new Download { url = url, filename = filename, hash = hash, len = len });

    /// <summary>What is asked for twice is fetched once.</summary>
    public Download AddDownload(Download download)
    {
        download.Check();
        if (_downloads.Find(other => other.filename == download.filename && SharesFile(other, download)) is { } same) return same;
        _downloads.Add(download);
        size += download.len - download.position;
        return download;
    }

    public void Start()
    {
        (_lastSize, _lastTime, isDone, IsDownloading) = (0, clock.Elapsed, false, true);
        _prepared.AddRange(_downloads);
    }

    /// <summary>One step; <see cref="DownloaderUpdater"/> calls it.</summary>
    public void Update()
    {
        if (paused || isDone) return;
        while (_progressing.Count < maxDownloads && _prepared.Find(next => !_progressing.Exists(other => SharesFile(other, next))) is { } download)
        {
            _prepared.Remove(download);
            _progressing.Add(download);
            download.Start();
            Log.Info($"Start Download:{download.url}");
        }
        _progressing.RemoveAll(Advance);
        foreach (var late in _downloads.SkipWhile(download => failures.GetValueOrDefault(download) < Tries)) Drop(late);
        if (_prepared.Count + _progressing.Count == 0) Finish();
        Report();
    }

    public void Pause()
    {
        if (paused) return;
        foreach (var download in _progressing) download.Pause();
        paused = true;
    }

    public void UnPause()
    {
        if (!paused) return;
        resting.Clear();
        foreach (var download in _progressing) download.UnPause();
        paused = false;
    }

    private static bool SharesFile(Download one, Download other) => one.tempPath == other.tempPath;

    /// <summary>True once the file is in its place. What the disk refuses counts like what the server refuses.</summary>
    private bool Advance(Download download)
    {
        try
        {
            return Follow(download);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Rest(download, fault.Message);
            return false;
        }
    }

    /// <summary>From the transfer through the check to its place, a stage a step.</summary>
    private bool Follow(Download download)
    {
        if (resting.TryGetValue(download, out double until))
        {
            if (clock.Elapsed < until) return false;
            resting.Remove(download);
            download.Start();
            Log.Info($"Retry Download：{download.url}");
        }
        if (!download.isFinished) return false;
        if (download.isCopying)
        {
            download.Copy();
            Log.Info($"Finish Download：{download.url}");
            return true;
        }

        download.Finish();
        if (download.error is not null || !download.IsValid())
        {
            download.Cancel(save: download.resumable);
            Rest(download, download.error);
            return false;
        }
        download.isCopying = download.CopyAfterDownloadFinished;
        if (download.isCopying) return false;
        Log.Info($"Finish Download without copy：{download.url}");
        return true;
    }

    private void Rest(Download download, string? error)
    {
        Log.Error($"Download Error:{download.url}, {error}");
        resting[download] = clock.Elapsed + RetryDelay;
        if (download.losses > 0) return;
        failures[download] = failures.GetValueOrDefault(download) + 1;
    }

    private void Drop(Download download)
    {
        if (_progressing.Remove(download)) download.Pause();
        _prepared.Remove(download);
    }

    private void Finish()
    {
        IsDownloading = false;
        isDone = true;
        onFinished?.Invoke();
    }

    private void Report()
    {
        double passed = clock.Elapsed - _lastTime;
        if (passed < sampleTime) return;
        long done = position;
        speed = (float)((done - _lastSize) / passed);
        (_lastTime, _lastSize) = (clock.Elapsed, done);
        onUpdate?.Invoke(done, size, speed);
    }
}
