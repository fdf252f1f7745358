using System.Numerics;
using Engine;

namespace UIFramework;

public static class NodeHelper
{
    /// <summary>A direct child of that name, or else the first one below, child by child.</summary>
    public static SceneObject? FindTheChildNode(SceneObject goParent, string chiildName)
    {
        if (goParent.Children.FirstOrDefault(child => child.Name == chiildName) is { } direct) return direct;
        foreach (var child in goParent.Children)
            if (FindTheChildNode(child, chiildName) is { } found) return found;
        return null;
    }

    /// <summary>Hangs it there at place 0, unturned, at scale 1.</summary>
    public static void AddChildNodeToParentNode(SceneObject parents, SceneObject child)
    {
        child.SetParent(parents, keepWorld: false);
        (child.LocalPosition, child.LocalAngles, child.LocalScale) = (default, default, Vector3.One);
    }
}
