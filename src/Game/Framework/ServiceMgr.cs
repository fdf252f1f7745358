using Engine;

namespace UIFramework;

/// <summary>The game's services, one of each class, registered once at the start.</summary>
public sealed class ServiceMgr
{
    private readonly Dictionary<string, object> services = [];

    public static ServiceMgr Instance => Scene.Current.Singleton<ServiceMgr>();

    public void Register<T>(T service) where T : class
    {
        if (!services.TryAdd(typeof(T).Name, service)) Log.Error($"service重复注册：{typeof(T).Name}");
    }

    /// <summary>Null, and an error in the log, when there is none.</summary>
    public static T Get<T>() where T : class
    {
        if (Instance.services.TryGetValue(typeof(T).Name, out object? service)) return (T)service;
        Log.Error($"尝试获取的service不存在：{typeof(T).Name}");
        return null!;
    }
}
