using System.Reflection;

namespace Engine;

/// <summary>Reads and writes a property of any object. Reflection does so too, but compiles code for each property, which takes time and memory.</summary>
internal abstract class PropertyAccess
{
    public abstract object? Read(object owner);

    /// <param name="value">Null is the default of a value type.</param>
    public abstract void Write(object owner, object? value);

    public static PropertyAccess Of(PropertyInfo property) =>
        (PropertyAccess)Activator.CreateInstance(typeof(Typed<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!;

    private sealed class Typed<TOwner, TValue>(PropertyInfo property) : PropertyAccess where TOwner : class
    {
        private readonly Func<TOwner, TValue> get = property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>();
        private readonly Action<TOwner, TValue> set = property.SetMethod!.CreateDelegate<Action<TOwner, TValue>>();

        public override object? Read(object owner) => get((TOwner)owner);

        public override void Write(object owner, object? value) => set((TOwner)owner, value is null ? default! : (TValue)value);
    }
}
