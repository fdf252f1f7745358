namespace Engine;

/// <summary>A value of a component or record that templates set and copies take over.</summary>
public sealed record TemplateValue(string Name, Type Type, Func<object, object?> Read, Action<object, object?> Write);
