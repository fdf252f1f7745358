using Engine;

namespace UIFramework;

/// <summary>Loads assets by key. What was loaded once stays until <see cref="ClearAll"/>.</summary>
public sealed class ResourcesMgr
{
    private readonly Holder holder = Holder.Make("_ResourceMgr");
    private readonly Queue<string> queue = [];
    private Action? _Action;
    private bool _PreloadingMiddle;

    public static ResourcesMgr GetInstance() => Scene.Current.Singleton<ResourcesMgr>();

    private static Assets Assets => Scene.Current.Assets;

    /// <summary>Null, and a line in the log, when there is none.</summary>
    public T? LoadResource<T>(string path) where T : class
    {
        if (Assets.Has<T>(path)) return Assets.Load<T>(path);
        Log.Warning($"ResourcesMgr/GetInstance()/TResource 提取的资源找不到，请检查。 path : {path}");
        return null;
    }

    /// <summary>A new copy of a template, at the root of the scene.</summary>
    public SceneObject? LoadAsset(string path)
    {
        if (LoadResource<SceneObject>(path) is { } template) return template.Copy();
        Log.Error($"ResourcesMgr/LoadAsset()/克隆资源不成功，请检查。 path={path}");
        return null;
    }

    /// <summary>Everything of that class below a folder.</summary>
    public List<T> LoadAllResource<T>(string path) where T : class =>
        [.. Assets.Folder.Keys(path).Where(Assets.Has<T>).Select(Assets.Load<T>).OfType<T>()];

    /// <summary>Gets a template ready in the background, at most one a step. Those that are ready take no time.</summary>
    public void Preloading(string path)
    {
        queue.Enqueue(path);
        if (_PreloadingMiddle) return;
        _PreloadingMiddle = true;
        holder.StartRoutine(Preload());
    }

    /// <summary>Called once, when all that was asked for is ready.</summary>
    public void PreloadingAction(Action action) => _Action = action;

    public void ClearAll() => Assets.Unload();

    private IEnumerator<Wait> Preload()
    {
        yield return Wait.Step; // until all are in the queue
        while (queue.TryDequeue(out string? path))
        {
            if (!Assets.Has<SceneObject>(path)) Log.Error($"ResourcesMgr/GetInstance()/TResource 提取的资源找不到，请检查。 path : {path}");
            var request = Assets.LoadInBackground<SceneObject>(path);
            while (!request.Done) yield return Wait.Step;
        }
        _PreloadingMiddle = false;
        var ready = _Action;
        _Action = null;
        ready?.Invoke();
    }
}
