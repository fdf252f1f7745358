using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Brings levels that were made after this version of the game. Everything here runs, and calls back, on the game's thread.</summary>
public sealed partial class LevelUpdater
{
    public const string ERROR_NO_UPDATE_CONTENT = nameof(ERROR_NO_UPDATE_CONTENT);
    public const string ERROR_ADD_VERSION_FAIL = nameof(ERROR_ADD_VERSION_FAIL);
    public const string ManifestFileName = "LevelManifest.json";
    public const string VersionFileName = "version.json";
    public const string LevelExtension = ".levels";
    private const string Channel = "googleplay";
    private const int BufferSize = 4096;

    private readonly List<LevelUpdateHeader> _needDownloadHeaders = [];
    private Action<float>? _onDownloading;
    private Action<string?>? _onDownloadFinished;
    private Downloader? running;
    private bool isPauseDownload;

    public LevelUpdater()
    {
        string name = UseDebugSettings ? "DebugSettings" : "DefaultSettings";
        var settings = Json.Read<LevelUpdateSettings>(Scene.Current.Assets.Load<string>(name)!)!;
        downloadUrl = settings.urlAppendChannel && settings.downloadURL.Length > 0 ? Join(settings.downloadURL, Channel) : settings.downloadURL;
        LogInfo(downloadUrl);
        DropLevelsOfOldGame();
        _levelUpdateData = GetLevelUpdateData();
    }

    /// <summary>Where the server's folders begin. Empty: there is none.</summary>
    public string downloadUrl { get; set; }

    public static LevelUpdater This => Scene.Current.Singleton<LevelUpdater>();

    /// <summary>Asks which versions there are that are not installed yet.</summary>
    /// <param name="onCheckCompleted">Gets an error's text and null, or null and the versions.</param>
    /// <param name="timeOut">In seconds.</param>
    public void CheckLevelUpdate(Action<string?, LevelUpdateHeader[]?> onCheckCompleted, int timeOut)
    {
        if (downloadUrl.Length == 0)
        {
            onCheckCompleted(null, []);
            return;
        }
        string url = Join(downloadUrl, "levelupdate", Scene.Current.Application.Version, VersionFileName), file = Path.Combine(Device.Current.CacheFolder, VersionFileName);
        LogInfo($"DownloadVersions:{url}");
        HttpTransfer.Fetch(url, file, TimeSpan.FromSeconds(timeOut), error =>
        {
            LevelUpdateHeader[]? headers = null;
            try
            {
                if (error is null) headers = [.. ReadVersions(File.ReadAllText(file)).Where(header => !HasVersion(header.version))];
            }
            catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
            {
                error = fault.Message;
            }
            onCheckCompleted(error, headers);
        });
    }

    /// <summary>Fetches those versions and installs them, one after the other. Each that is complete stays, whatever becomes of the next.</summary>
    /// <param name="onUpdate">From 0 to 0.5 while they come, from 0.5 on while each is unpacked.</param>
    /// <param name="onFinished">Gets an error's text, or null.</param>
    public void StartLevelUpdate(LevelUpdateHeader[]? headers, Action<float>? onUpdate, Action<string?>? onFinished)
    {
        _needDownloadHeaders.Clear();
        _needDownloadHeaders.AddRange((headers ?? []).Where(header => !HasVersion(header.version)));
        if (_needDownloadHeaders.Count == 0)
        {
            onFinished?.Invoke(ERROR_NO_UPDATE_CONTENT);
            return;
        }
        (_onDownloading, _onDownloadFinished) = (onUpdate, onFinished);
        if (running is not null) DownloaderUpdater.RemoveDownloader(running); // two would write the same files
        var downloader = running = new Downloader();
        try
        {
            foreach (var header in _needDownloadHeaders) downloader.AddDownload(Join(downloadUrl, GetLevelFilePath(header.version)), GetDownloadFileName(header), header.hash, header.length);
        }
        catch (ArgumentException fault)
        {
            onFinished?.Invoke(fault.Message);
            return;
        }
        downloader.onUpdate += (done, all, _) => Follow(downloader, done, all);
        downloader.onFinished += () => Split(0); // up to the first that did not come
        DownloaderUpdater.AddDownloader(downloader);
        downloader.Start();
    }

    /// <summary>Takes hold at the next word of progress.</summary>
    public void PauseDownload() => isPauseDownload = true;

    public void UnPauseDownload()
    {
        isPauseDownload = false;
        running?.UnPause(); // at rest it brings no word of progress
    }

    /// <summary>An update waits for a server that can't be reached.</summary>
    public bool IsCutOff => running is { isCutOff: true };

    public static string GetDownloadFileName(LevelUpdateHeader? header) => header is null ? "" : Path.Combine(Device.Current.Folder, header.hash);

    public static string GetLevelFilePath(string version) => $"levelupdate/{LevelUpdateUtils.SubVersionLastNum(version)}/{version}{LevelExtension}";

    private void Follow(Downloader downloader, long done, long all)
    {
        if (isPauseDownload != downloader.paused)
        {
            Log.Info(isPauseDownload ? "云更关卡已暂停。" : "云更关卡已重启。");
            if (isPauseDownload) downloader.Pause();
            else downloader.UnPause();
        }
        _onDownloading?.Invoke(all == 0 ? 0.5f : (float)done / all * 0.5f);
    }

    private void Split(int index)
    {
        if (index >= _needDownloadHeaders.Count)
        {
            LogInfo("关卡已全部拆分完成！");
            _onDownloadFinished?.Invoke(null);
            return;
        }
        var header = _needDownloadHeaders[index];
        string bundle = GetDownloadFileName(header);
        float part = (index + 1f) / _needDownloadHeaders.Count;
        FileCombine.DeCombineFileAsync(bundle, LevelUpdatePath, progress => _onDownloading?.Invoke(part * progress * 0.5f + 0.5f), (error, unpacked) =>
        {
            error ??= Install(header, bundle, unpacked!);
            if (error is null)
            {
                Split(index + 1);
                return;
            }
            LogError($"拆分关卡失败！{error}");
            _onDownloadFinished?.Invoke(error);
        }, BufferSize);
    }

    /// <returns>What went wrong, or null.</returns>
    private string? Install(LevelUpdateHeader header, string bundle, FileCombineHeader unpacked)
    {
        LogInfo($"关卡版本{header.version}拆分完成。");
        try
        {
            File.Delete(bundle);
            // The folder may still hold the manifest of the bundle before.
            bool hasManifest = unpacked.files.Any(static file => file.name.TrimStart('/', '\\') == ManifestFileName);
            return AddVersion(header, hasManifest ? LevelManifest.Load(Path.Combine(LevelUpdatePath, ManifestFileName)) : null) ? null : ERROR_ADD_VERSION_FAIL;
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            return fault.Message;
        }
    }

    /// <summary>The list comes from outside, and its versions and hashes become addresses and names of files. What is wrong with one entry costs no other.</summary>
    private static IEnumerable<LevelUpdateHeader> ReadVersions(string list)
    {
        foreach (var entry in Json.Read<JsonElement[]>(list) ?? [])
        {
            string text = entry.GetRawText();
            if (Json.ReadOrNull<LevelUpdateHeader>(text, "An entry of the list of versions") is { length: > 0 } header
                && Version.TryParse(header.version, out _) && Download.IsChecksum(header.hash)) yield return header;
            else Log.Warning($"LevelUpdate: no version can be had from {text}");
        }
    }

    private static string Join(params string[] parts) => string.Join('/', parts.Select(static part => part.TrimEnd('/')));

    private static void LogInfo(string msg) => Log.Info($"LevelUpdate:{msg}");

    private static void LogError(string error) => Log.Error($"LevelUpdate:{error}");
}
