using System.Text.Json;
using Engine;

namespace EliminateModule;

/// <summary>Finds level texts and the board's templates. It lives on the level manager's object for the whole run.</summary>
public sealed partial class EliminateResource : Component
{
    // Keeps the picture moving while a batch loads.
    private const int LoadsPerStep = 8;

    private static readonly JsonSerializerOptions CatalogueFormat = new() { IncludeFields = true };

    // Everything that was asked for by name, also what is missing: it isn't looked for again.
    private readonly Dictionary<string, SceneObject?> loadedAssets = [];
    private readonly Dictionary<string, string> levelLoadResourcePaths = [];
    private readonly Dictionary<string, string[]> relateMap = [];
    private List<ResourceInfo> lastHalfResourceInfos = [];
    private float loadedProgress;
    private bool isLoadedDone;

    /// <summary>An entry of the board's catalogue of templates.</summary>
    public sealed class ResourceInfo
    {
        public string name = "";
        public string path = "";

        /// <summary>"yes" for what loads before the first level.</summary>
        public string pre = "";

        /// <summary>Names of what is loaded along with it, joined by |.</summary>
        public string relate = "";
    }

    public sealed class ResourcesInfoCover
    {
        public List<ResourceInfo> resInfos = [];
    }

    private sealed class LoadInfo(ResourceInfo info)
    {
        public string Name => info.name;
        public SceneObject? Asset { get; private set; }

        public void Load(Assets assets) => Asset = assets.Load<SceneObject>(info.path);
    }

    /// <summary>Reads the catalogue and starts to load the first part of it.</summary>
    /// <param name="OnResourceLoading">Told the progress from 0 to 1, and once whether all is done.</param>
    public EliminateResource InitialManager(Action<float, bool>? OnResourceLoading)
    {
        loadedAssets.Clear();
        LoadResourcesAsync(GetPreLoadAssetsInfo(), OnResourceLoading);
        return this;
    }

    public List<ResourceInfo> GetPreLoadAssetsInfo()
    {
        var preload = new List<ResourceInfo>();
        foreach (var info in ReadCatalogue())
        {
            if (info.pre == "yes")
            {
                preload.Add(info);
                continue;
            }
            levelLoadResourcePaths[info.name] = info.path;
            if (info.relate.Length > 2)
                relateMap[info.name] = info.relate.Split('|');
        }
        var first = preload.Count / 3 * 2;
        lastHalfResourceInfos = preload[first..];
        return preload[..first];
    }

    /// <summary>Loads the rest of what the catalogue loads in advance. False when there is none.</summary>
    public bool LoadLastHalfResource(Action<float, bool>? OnResourceLoading)
    {
        if (lastHalfResourceInfos.Count == 0)
            return false;
        LoadResourcesAsync(lastHalfResourceInfos, (progress, done) =>
        {
            lastHalfResourceInfos = [];
            OnResourceLoading?.Invoke(progress, done);
        });
        return true;
    }

    public void LoadResourcesAsync(List<ResourceInfo> resInfos, Action<float, bool>? OnResourceLoading) =>
        StartRoutine(RealLoadResourcesAsync(resInfos, OnResourceLoading));

    public bool IsResourcesLoadDone() => isLoadedDone;

    /// <summary>The template of that name, or the one at that path.</summary>
    public SceneObject? GetResource(string resName, string resPath)
    {
        if (loadedAssets.TryGetValue(resName, out var asset))
            return asset;
        if (!levelLoadResourcePaths.ContainsKey(resName))
            return LoadUnnamed(resPath);

        asset = LoadNamed(resName);
        foreach (var related in relateMap.GetValueOrDefault(resName, []))
            if (!loadedAssets.ContainsKey(related) && levelLoadResourcePaths.ContainsKey(related))
                LoadNamed(related);
        return asset;
    }

    /// <summary>Like <see cref="GetResource"/>, but loads in a later step and without what is related.</summary>
    public void GetResourceAsync(string resName, string resPath, Action<SceneObject?> callback)
    {
        if (loadedAssets.TryGetValue(resName, out var asset))
            callback(asset);
        else
            StartRoutine(RealLoadResourceAsync(() => levelLoadResourcePaths.ContainsKey(resName) ? LoadNamed(resName) : LoadUnnamed(resPath), callback));
    }

    private static IEnumerator<Wait> RealLoadResourceAsync(Func<SceneObject?> load, Action<SceneObject?> callback)
    {
        yield return Wait.Step;
        callback(load());
    }

    private IEnumerator<Wait> RealLoadResourcesAsync(List<ResourceInfo> resInfos, Action<float, bool>? OnResourceLoading)
    {
        var loads = resInfos.ConvertAll(info => new LoadInfo(info));
        var finished = 0;
        isLoadedDone = false;
        while (true)
        {
            loadedProgress = loads.Count == 0 ? 1 : (float)finished / loads.Count;
            OnResourceLoading?.Invoke(loadedProgress, false);
            var complete = finished == loads.Count;
            yield return Wait.Step;
            if (complete)
                break;
            for (var i = 0; i < LoadsPerStep && finished < loads.Count; i++)
                loads[finished++].Load(Scene.Assets);
        }
        foreach (var load in loads)
            loadedAssets[load.Name] = load.Asset;
        OnResourceLoading?.Invoke(1, true);
        isLoadedDone = true;
    }

    private SceneObject? LoadNamed(string name) =>
        loadedAssets[name] = Scene.Assets.Load<SceneObject>(levelLoadResourcePaths[name]);

    private SceneObject? LoadUnnamed(string path) => path.Length >= 2 ? Scene.Assets.Load<SceneObject>(path) : null;

    private List<ResourceInfo> ReadCatalogue()
    {
        try
        {
            if (Scene.Assets.Load<string>(EliminateConstant.PreloadList) is { } text)
                return JsonSerializer.Deserialize<ResourcesInfoCover>(text, CatalogueFormat)?.resInfos ?? [];
        }
        catch (JsonException fault)
        {
            Log.Error($"{EliminateConstant.PreloadList}: {fault.Message}");
        }
        return [];
    }
}
