using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Keeps copies of templates that come and go: rewards, flying coins, rows of lists.</summary>
public sealed class ObjectPoolMgr
{
    private readonly Dictionary<string, TemplateData> _dictionary = [];
    private readonly SceneObject holder = new("_ObjectPoolMgr");

    public static ObjectPoolMgr GetInstance() => Scene.Current.Singleton<ObjectPoolMgr>();

    /// <summary>A name that is known keeps its template.</summary>
    public void Registered(string str, string path) => _dictionary.TryAdd(str, new TemplateData(path, []));

    /// <summary>Makes copies until so many are idle.</summary>
    /// <returns>The one that will be taken next. It stays in the pool.</returns>
    public SceneObject? PreloadingTemplate(string str, int num)
    {
        if (Find(str) is not { } pool) return null;
        pool.TemplateList.RemoveAll(static copy => !copy.Exists());
        while (pool.TemplateList.Count < num && ResourcesMgr.GetInstance().LoadAsset(pool.Path) is { } made)
        {
            made.Name = str;
            PutAway(pool, made);
        }
        return pool.TemplateList.FirstOrDefault();
    }

    /// <summary>Takes out the copy that has been idle for longest.</summary>
    public SceneObject? TakeTemplate(string str, SceneObject parent, Vector3 vector3 = default)
    {
        if (PreloadingTemplate(str, 1) is not { } copy) return null;
        _dictionary[str].TemplateList.Remove(copy);
        Place(copy, parent, vector3);
        copy.SetActive(true);
        return copy;
    }

    public void SaveTemplate(string str, SceneObject obj)
    {
        // A form that was destroyed took the copies on it along.
        if (Find(str) is { } pool && obj.Exists() && !pool.TemplateList.Contains(obj)) PutAway(pool, obj);
    }

    private void PutAway(TemplateData pool, SceneObject copy)
    {
        foreach (var component in copy.GetAll<Component>()) component.StopAllRoutines();
        copy.SetActive(false);
        Place(copy, holder, default);
        pool.TemplateList.Add(copy);
    }

    private static void Place(SceneObject copy, SceneObject parent, Vector3 position)
    {
        copy.SetParent(parent, keepWorld: false);
        copy.LocalPosition = position;
        copy.LocalAngles = default;
        copy.LocalScale = Vector3.One;
    }

    private TemplateData? Find(string name)
    {
        if (_dictionary.TryGetValue(name, out var pool)) return pool;
        Log.Error($"没有注册: {name}");
        return null;
    }

    private sealed record TemplateData(string Path, List<SceneObject> TemplateList);
}
