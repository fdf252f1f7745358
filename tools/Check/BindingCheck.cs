using System.Reflection;
using Engine;

/// <summary>Finds what a template must bind and has not: a field that holds an object, a component or an asset and isn't declared nullable.</summary>
internal static class BindingCheck
{
    private static readonly NullabilityInfoContext nullability = new();
    private static readonly Dictionary<Type, FieldInfo[]> required = [];

    public static IEnumerable<string> Unbound(Component component)
    {
        if (!required.TryGetValue(component.GetType(), out var fields))
            required[component.GetType()] = fields = [.. component.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Where(IsRequired)];
        return fields.Where(field => field.GetValue(component) is null).Select(field => field.Name);
    }

    private static bool IsRequired(FieldInfo field) =>
        !field.FieldType.IsValueType && !field.IsInitOnly && nullability.Create(field).ReadState == NullabilityState.NotNull;
}
