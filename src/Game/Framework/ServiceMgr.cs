using Engine;

namespace UIFramework;

/// <summary>The game's services, one of each class, registered once at the start.</summary>
public static class ServiceMgr
{
    private static Services Current => Scene.Current.Singleton<Services>();

    public static void Register<T>(T service) where T : class
    {
        if (!Current.TryAdd(typeof(T).Name, service)) Log.Error($"service重复注册：{typeof(T).Name}");
    }

    /// <summary>Null, and an error in the log, when there is none.</summary>
    public static T Get<T>() where T : class
    {
        if (Current.TryGetValue(typeof(T).Name, out object? service)) return (T)service;
        Log.Error($"尝试获取的service不存在：{typeof(T).Name}");
        return null!;
    }

    private sealed class Services : Dictionary<string, object>;
}
