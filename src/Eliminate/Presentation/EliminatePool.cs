using Engine;

namespace EliminateModule;

/// <summary>Keeps spare copies of the board's templates, by template name. Each level starts with an empty pool.</summary>
public sealed class EliminatePool
{
    private readonly Dictionary<string, OnePool> pools = [];
    private SceneObject poolRoot = null!;
    private EliminateManager manager = null!;
    private bool lowMemoryMode;

    public void InitialManager(SceneObject poolRoot, EliminateManager manager) => (this.poolRoot, this.manager) = (poolRoot, manager);

    /// <summary>The copy that has been free for longest, like new; active or not.</summary>
    public SceneObject GetInstance(SceneObject template)
    {
        if (!pools.TryGetValue(template.Name, out var pool))
        {
            pools[template.Name] = pool = new OnePool(template, poolRoot, manager);
            if (lowMemoryMode) pool.LowMemoryAlart();
        }
        return pool.GetInstance();
    }

    /// <summary>Ignores what is already back and what the pool never gave out.</summary>
    public void ReleaseInstance(SceneObject objInstance) => pools.GetValueOrDefault(objInstance.Name)?.ReleaseInstance(objInstance);

    /// <summary>From now on only a few spare copies are kept.</summary>
    public void OnLowMemory()
    {
        lowMemoryMode = true;
        foreach (var pool in pools.Values) pool.LowMemoryAlart();
    }

    public void Clear()
    {
        foreach (var pool in pools.Values) pool.Clear();
        pools.Clear();
    }

    private sealed class OnePool(SceneObject template, SceneObject poolRoot, EliminateManager manager)
    {
        private const int MAX_SIZE = 200;
        private const int LowMemoryCacheMaxCount = 3;

        private readonly List<SceneObject> availableGOs = [];
        private readonly HashSet<SceneObject> busyGOs = [];
        private int cacheMaxCount = 20;

        public SceneObject GetInstance()
        {
            if (availableGOs.Count == 0)
            {
                var made = template.Copy(poolRoot, template.Name);
                if (busyGOs.Count <= MAX_SIZE) busyGOs.Add(made); // beyond the limit a copy is destroyed when it comes back
                else made.SetActive(false);
                return made;
            }
            var item = availableGOs[0];
            availableGOs.RemoveAt(0);
            busyGOs.Add(item);
            if (template.Get<EliminateItem>() is { } original) item.Get<EliminateItem>()?.Renew(original);
            return item;
        }

        public void ReleaseInstance(SceneObject item)
        {
            if (!busyGOs.Remove(item))
            {
                if (!availableGOs.Contains(item)) Destroy([item]);
                return;
            }
            if (!item.Exists()) return;
            availableGOs.Add(item);
            int surplus = availableGOs.Count - Math.Max(cacheMaxCount - busyGOs.Count, 0);
            if (surplus <= 0) return;
            Destroy(availableGOs[..surplus]);
            availableGOs.RemoveRange(0, surplus);
        }

        public void LowMemoryAlart()
        {
            cacheMaxCount = LowMemoryCacheMaxCount;
            Destroy(availableGOs);
            availableGOs.Clear();
        }

        public void Clear()
        {
            Destroy(availableGOs);
            Destroy(busyGOs);
            availableGOs.Clear();
            busyGOs.Clear();
        }

        /// <summary>A step later: whoever gave the copy back may still read it.</summary>
        private void Destroy(IEnumerable<SceneObject> items)
        {
            if (items.ToArray() is { Length: > 0 } doomed) manager.StartRoutine(DelayDestroy(doomed));
        }

        private static IEnumerator<Wait> DelayDestroy(SceneObject[] items)
        {
            yield return Wait.Step;
            foreach (var item in items) item.Destroy();
        }
    }
}
