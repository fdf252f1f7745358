using System.Text.Json;
using Engine;

namespace EliminateModule;

/// <summary>Finds level texts and the board's templates. It lives on the level manager's object for the whole run.</summary>
public sealed partial class EliminateResource : Component
{
    private static readonly JsonSerializerOptions CatalogueFormat = new() { IncludeFields = true };

    // Everything that was asked for by name, also what is missing: it isn't looked for again.
    private readonly Dictionary<string, SceneObject?> loadedAssets = [];
    private readonly Dictionary<string, string> levelLoadResourcePaths = [];
    private readonly Dictionary<string, string[]> relateMap = [];
    private readonly HashSet<string> unknown = []; // told already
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

    private sealed record LoadInfo(string name, AssetRequest<SceneObject> request);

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
        {
            if (resName.Length > 0 && resPath.Length < 2 && unknown.Add(resName))
                Log.Warning($"The board has no template '{resName}'.");
            return LoadUnnamed(resPath);
        }

        asset = LoadNamed(resName);
        foreach (var related in relateMap.GetValueOrDefault(resName, []))
            if (!loadedAssets.ContainsKey(related) && levelLoadResourcePaths.ContainsKey(related))
                LoadNamed(related);
        return asset;
    }

    /// <summary>Like <see cref="GetResource"/>, but loads in the background and without what is related.</summary>
    public void GetResourceAsync(string resName, string resPath, Action<SceneObject?> callback)
    {
        if (loadedAssets.TryGetValue(resName, out var known))
            callback(known);
        else if (levelLoadResourcePaths.TryGetValue(resName, out var path))
            StartRoutine(RealLoadResourceAsync(new() { name = resName, path = path }, asset => callback(loadedAssets[resName] = asset)));
        else if (resPath.Length >= 2)
            StartRoutine(RealLoadResourceAsync(new() { path = resPath }, callback));
        else
            callback(null);
    }

    private IEnumerator<Wait> RealLoadResourceAsync(ResourceInfo resInfo, Action<SceneObject?> callback)
    {
        var request = Scene.Assets.LoadInBackground<SceneObject>(resInfo.path);
        yield return Wait.Until(() => request.Done);
        callback(request.Asset);
    }

    private IEnumerator<Wait> RealLoadResourcesAsync(List<ResourceInfo> resInfos, Action<float, bool>? OnResourceLoading)
    {
        var loads = resInfos.ConvertAll(info => new LoadInfo(info.name, Scene.Assets.LoadInBackground<SceneObject>(info.path)));
        isLoadedDone = false;
        int finished;
        do
        {
            finished = loads.Count(load => load.request.Done);
            loadedProgress = loads.Count == 0 ? 1 : (float)finished / loads.Count;
            OnResourceLoading?.Invoke(loadedProgress, false);
            yield return Wait.Step;
        }
        while (finished < loads.Count);

        foreach (var load in loads)
            loadedAssets[load.name] = load.request.Asset;
        OnResourceLoading?.Invoke(1, true);
        isLoadedDone = true;
    }

    private SceneObject? LoadNamed(string name) =>
        loadedAssets[name] = Scene.Assets.Load<SceneObject>(levelLoadResourcePaths[name]);

    private SceneObject? LoadUnnamed(string path) => path.Length >= 2 ? Scene.Assets.Load<SceneObject>(path) : null;

    /// <summary>The catalogue text, or where there is none, everything below templates/ by its own name, each to be loaded when it is needed.</summary>
    private List<ResourceInfo> ReadCatalogue()
    {
        if (!Scene.Assets.Has<string>(EliminateConstant.PreloadList))
            return [.. Scene.Assets.Templates("templates").Select(path => new ResourceInfo { name = path[(path.LastIndexOf('/') + 1)..], path = path })];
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
