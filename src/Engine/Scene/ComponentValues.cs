using System.Collections;
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>
/// Reads and writes the template values of components: their public fields and settable properties.
/// Lists, arrays and <see cref="ITemplateData"/> records are copied, everything else is shared; delegates are left out.
/// </summary>
public static class ComponentValues
{
    private static readonly ConcurrentDictionary<Type, Func<Component>> makers = new();
    private static readonly ConcurrentDictionary<Type, TemplateValue[]> values = new();

    /// <summary>The template values of a component or a record.</summary>
    public static IReadOnlyList<TemplateValue> Of(Type type) => values.GetOrAdd(type, Find);

    public static Component New(Type type) =>
        makers.GetOrAdd(type, static known => Expression.Lambda<Func<Component>>(Expression.New(known)).Compile())();

    /// <summary>Sets a component's template values back to those of another of the same class: a used copy becomes like new.</summary>
    public static void Restore(Component template, Component copy) => Copy(template, copy, PairUp(template.Object, copy.Object));

    internal static void Copy(Component from, Component to, Dictionary<object, object> copies)
    {
        foreach (var value in values.GetOrAdd(from.GetType(), Find)) value.Write(to, Own(value.Read(from), copies));
    }

    private static object? Own(object? item, Dictionary<object, object> copies)
    {
        switch (item)
        {
            case null or string or ValueType:
                return item;
            case SceneObject or Component:
                return copies.GetValueOrDefault(item, item);
            case Array array:
                var twin = (Array)array.Clone();
                if (HoldsReferences(array.GetType().GetElementType()!) && array.Rank == 1)
                    for (int i = 0; i < twin.Length; i++) twin.SetValue(Own(twin.GetValue(i), copies), i);
                return twin;
            case ITemplateData:
                var record = Activator.CreateInstance(item.GetType())!;
                foreach (var value in values.GetOrAdd(item.GetType(), Find)) value.Write(record, Own(value.Read(item), copies));
                return record;
            case IList list when item.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>):
                var own = (IList)Activator.CreateInstance(type)!;
                foreach (var element in list) own.Add(Own(element, copies));
                return own;
            default:
                return item;
        }
    }

    private static bool HoldsReferences(Type type) => !type.IsValueType && type != typeof(string);

    private static TemplateValue[] Find(Type type)
    {
        var found = new List<TemplateValue>();
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType))
                found.Add(new TemplateValue(field.Name, field.FieldType, field.GetValue, field.SetValue));
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property is { CanRead: true, GetMethod.IsPublic: true, SetMethod.IsPublic: true }
                && property.GetIndexParameters().Length == 0 && !typeof(Delegate).IsAssignableFrom(property.PropertyType))
                found.Add(new TemplateValue(property.Name, property.PropertyType, property.GetValue, property.SetValue));
        return [.. found];
    }

    /// <summary>Matches two copies of one template, object by object, as far as their trees still agree.</summary>
    private static Dictionary<object, object> PairUp(SceneObject from, SceneObject to)
    {
        var pairs = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        Pair(from, to);
        return pairs;

        void Pair(SceneObject one, SceneObject other)
        {
            pairs[one] = other;
            for (int i = 0; i < Math.Min(one.Components.Count, other.Components.Count); i++) pairs[one.Components[i]] = other.Components[i];
            foreach (var child in one.Children)
                if (other.Find(child.Name) is { } twin) Pair(child, twin);
        }
    }
}
