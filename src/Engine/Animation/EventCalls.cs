/*
 * Looks through an object's components that are not destroyed for a public void method of that
 * name without parameters, skipping those declared by Component itself, and yields each as a
 * delegate.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds the methods that the events of clips call by name.</summary>
internal static class EventCalls
{
    public static IEnumerable<Action> Find(SceneObject target, string method)
    {
        foreach (var component in target.Components)
            if (!component.Destroyed
                && component.GetType().GetMethod(method, BindingFlags.Instance | BindingFlags.Public, []) is { } found
                && found.ReturnType == typeof(void) && found.DeclaringType != typeof(Component))
                yield return found.CreateDelegate<Action>(component);
    }
}
