using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates may name: by their plain name, or with the namespace where two have the same.</summary>
public static class ComponentTypes
{
    private static readonly HashSet<Assembly> known = [];
    private static readonly ConcurrentDictionary<string, Type[]> types = new();

    static ComponentTypes() => Add(typeof(Component).Assembly);

    /// <summary>Lets templates name the components of that assembly. Twice is harmless.</summary>
    public static void Add(Assembly assembly)
    {
        lock (known)
        {
            if (!known.Add(assembly)) return;
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsAbstract || type.ContainsGenericParameters || !type.IsSubclassOf(typeof(Component)) || type.GetConstructor([]) is null) continue;
                types.AddOrUpdate(type.Name, [type], (_, others) => [.. others, type]);
                if (type.Namespace is not null) types[type.FullName!] = [type];
            }
        }
    }

    /// <exception cref="InvalidOperationException">The name fits more than one class.</exception>
    public static Type? Find(string name) => types.GetValueOrDefault(name) switch
    {
        null => null,
        [var type] => type,
        var several => throw new InvalidOperationException($"'{name}' may be {string.Join(" or ", several.Select(type => type.FullName).Order(StringComparer.Ordinal))}: the template must say which."),
    };
}
