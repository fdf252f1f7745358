using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Reads and writes the template values of components: their public fields and settable properties.
/// Lists, arrays and <see cref="ITemplateData"/> records are copied, <see cref="ISharedData"/> is shared. Whatever else it may be,
/// a map, a queue or a plain record, is a component's own business: copies keep what they made for themselves.
/// </summary>
public static class ComponentValues
{
    private static readonly ConcurrentDictionary<Type, TemplateValue[]> values = new();
    private static readonly ConcurrentDictionary<Type, bool> data = new();

    /// <summary>The template values of a component or a record.</summary>
    public static IReadOnlyList<TemplateValue> Of(Type type) => values.GetOrAdd(type, Find);

    public static Component New(Type type) => (Component)Activator.CreateInstance(type)!;

    /// <summary>Sets a component's template values back to those of another of the same class: a used copy becomes like new.</summary>
    public static void Restore(Component template, Component copy)
    {
        Component? fresh = null;
        Copy(template, copy, PairUp(template.Object, copy.Object), value => value.Read(fresh ??= New(copy.GetType())));
    }

    /// <param name="renew">Gives what is not taken over; without it that stays as it is.</param>
    internal static void Copy(object from, object to, Dictionary<object, object> copies, Func<TemplateValue, object?>? renew = null)
    {
        foreach (var value in values.GetOrAdd(from.GetType(), Find))
            try
            {
                if (TryOwn(value.Read(from), copies, out var own)) value.Write(to, own);
                else if (renew is not null) value.Write(to, renew(value));
            }
            catch (Exception error) // one bad value must not cost the whole form
            {
                string place = to is Component component ? $" on '{component.Object}'" : "";
                Log.Error($"{from.GetType().Name}.{value.Name}{place} can't be copied: {(error as TargetInvocationException)?.InnerException ?? error}");
            }
    }

    private static bool TryOwn(object? item, Dictionary<object, object> copies, out object? own)
    {
        own = item;
        switch (item)
        {
            case null or string or ISharedData:
                return true;
            case ValueType:
                return IsData(item.GetType());
            case SceneObject or Component:
                own = copies.GetValueOrDefault(item, item);
                return true;
            case Array array:
                var twin = (Array)array.Clone();
                own = twin;
                if (IsData(array.GetType().GetElementType()!)) return true;
                if (array.Rank > 1) return false;
                for (int i = 0; i < twin.Length; i++)
                {
                    if (!TryOwn(twin.GetValue(i), copies, out var entry)) return false;
                    twin.SetValue(entry, i);
                }
                return true;
            case ITemplateData:
                own = Activator.CreateInstance(item.GetType())!;
                Copy(item, own, copies);
                return true;
            case IList list when item.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>):
                var entries = (IList)Activator.CreateInstance(type)!;
                own = entries;
                foreach (var element in list)
                {
                    if (!TryOwn(element, copies, out var entry)) return false;
                    entries.Add(entry);
                }
                return true;
            default:
                return false;
        }
    }

    /// <summary>Nothing in it could point at an original.</summary>
    private static bool IsData(Type type) => type.IsPrimitive || type.IsEnum || data.GetOrAdd(type, static asked =>
        asked == typeof(string) || typeof(ISharedData).IsAssignableFrom(asked) || asked.IsValueType
        && asked.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).All(field => IsData(field.FieldType)));

    private static TemplateValue[] Find(Type type)
    {
        var found = new List<TemplateValue>();
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType))
                found.Add(new TemplateValue(field.Name, field.FieldType, field.GetValue, field.SetValue));
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property is { CanRead: true, GetMethod.IsPublic: true, SetMethod.IsPublic: true }
                && property.GetIndexParameters().Length == 0 && !typeof(Delegate).IsAssignableFrom(property.PropertyType))
            {
                var access = new Lazy<PropertyAccess>(() => PropertyAccess.Of(property));
                found.Add(new TemplateValue(property.Name, property.PropertyType, item => access.Value.Read(item), (item, value) => access.Value.Write(item, value)));
            }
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
