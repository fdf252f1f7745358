using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates may name.</summary>
public static class ComponentTypes
{
    private static readonly HashSet<Assembly> known = [];
    private static readonly ConcurrentDictionary<string, Type> types = new();

    static ComponentTypes() => Add(typeof(Component).Assembly);

    /// <summary>Lets templates name the components of that assembly. Twice is harmless.</summary>
    public static void Add(Assembly assembly)
    {
        lock (known)
        {
            if (!known.Add(assembly)) return;
            foreach (var type in assembly.GetTypes())
                if (type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(typeof(Component)) && type.GetConstructor([]) is not null
                    && !types.TryAdd(type.Name, type) && types[type.Name] != type)
                    throw new InvalidOperationException($"Two component classes are called {type.Name}: {types[type.Name]} and {type}.");
        }
    }

    public static Type? Find(string name) => types.GetValueOrDefault(name);
}
