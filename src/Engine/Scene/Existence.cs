using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Existence
{
    /// <summary>The question to ask of every reference that may outlive its object: neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { Destroyed: false };

    /// <inheritdoc cref="Exists(SceneObject?)"/>
    public static bool Exists([NotNullWhen(true)] this Component? item) => item is { Destroyed: false };

    /// <summary>
    /// The reference itself, or null when its object was destroyed. The language's own tests know nothing of that, so whoever keeps
    /// something that others may destroy writes <c>shown.Living()?.Close()</c> and <c>shown = shown.Living() ?? Open()</c>.
    /// </summary>
    public static SceneObject? Living(this SceneObject? item) => item.Exists() ? item : null;

    /// <inheritdoc cref="Living(SceneObject?)"/>
    public static T? Living<T>(this T? item) where T : Component => item.Exists() ? item : null;
}
