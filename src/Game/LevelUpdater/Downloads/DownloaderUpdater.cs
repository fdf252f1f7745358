using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Advances every registered batch once a step, and stops them while the device has no connection.</summary>
public sealed class DownloaderUpdater
{
    private readonly List<Downloader> downloaders = [];

    public DownloaderUpdater()
    {
        Holder.Make(nameof(DownloaderUpdater), Update);
        NetworkMonitor.Instance.onReachabilityChanged += OnReachabilityChanged;
    }

    public static void AddDownloader(Downloader? downloader)
    {
        if (downloader is not null) Scene.Current.Singleton<DownloaderUpdater>().downloaders.Add(downloader);
    }

    /// <summary>Ends a batch; what has come of its files stays for the next one.</summary>
    public static void RemoveDownloader(Downloader downloader)
    {
        downloader.Pause();
        Scene.Current.Singleton<DownloaderUpdater>().downloaders.Remove(downloader);
    }

    private void Update()
    {
        foreach (var downloader in downloaders.ToArray()) Guard.Run(downloader, static each => each.Update());
        for (int i = downloaders.Count - 1; i >= 0; i--)
        {
            if (!downloaders[i].isDone) continue;
            Log.Info($"[Downloader] RemoveDownloader {i}");
            downloaders.RemoveAt(i);
        }
    }

    /// <summary>Another network means other connections, so all begin anew.</summary>
    private void OnReachabilityChanged(Reachability reachability)
    {
        foreach (var downloader in downloaders) downloader.Pause();
        if (reachability == Reachability.None) return;
        foreach (var downloader in downloaders) downloader.UnPause();
    }
}
