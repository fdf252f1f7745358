using System.Reflection;

namespace Engine;

/// <summary>A settable property of a component on an object, found once by name.</summary>
internal sealed class PropertyLink<T>(Func<T> get, Action<T> set)
{
    public T Value
    {
        get => get();
        set => set(value);
    }

    /// <summary>"Property" on the first component that has it, or "Component.Property". Null when there is none of this type.</summary>
    public static PropertyLink<T>? Find(SceneObject item, string name)
    {
        int dot = name.IndexOf('.');
        foreach (var component in item.Components)
        {
            if (dot >= 0 && !name.AsSpan(0, dot).SequenceEqual(component.GetType().Name)) continue;
            if (Accessors(component, name[(dot + 1)..]) is var (get, set) && get.ReturnType == typeof(T))
                return new PropertyLink<T>(get.CreateDelegate<Func<T>>(component), set.CreateDelegate<Action<T>>(component));
        }
        return null;
    }

    private static (MethodInfo Get, MethodInfo Set)? Accessors(Component component, string property) =>
        component.GetType().GetProperty(property, BindingFlags.Instance | BindingFlags.Public) is { GetMethod.IsPublic: true, SetMethod.IsPublic: true } found
            ? (found.GetMethod, found.SetMethod) : null;
}

internal static class PropertyLink
{
    /// <summary>What fades an object: the alpha of its group, or else that of its picture's or text's colour.</summary>
    public static PropertyLink<float>? Alpha(SceneObject item)
    {
        if (PropertyLink<float>.Find(item, "Alpha") is { } alpha) return alpha;
        if (PropertyLink<Color>.Find(item, "Color") is not { } color) return null;
        return new PropertyLink<float>(() => color.Value.A, value => color.Value = color.Value.WithAlpha(value));
    }
}
