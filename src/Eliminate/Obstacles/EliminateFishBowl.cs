using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Puts the parts of a bowl back to where they stood, each time the pool hands it out.</summary>
public sealed class EliminateFishBowl : Component
{
    // Set by the template: what its clips move, and what is drawn.
    public SceneObject?[] animateFollowers = [];
    public Renderer?[] renderers = [];

    private (SceneObject Part, Vector3 Position, Vector3 Scale, Vector3 Angles)[]? followerOrigins;
    private int[] rendererOriginSortingOrders = [];

    /// <param name="h">The row of its cell; neighbouring bowls never share a drawing order.</param>
    /// <param name="w">The column.</param>
    public void Initialize(int h, int w)
    {
        if (followerOrigins is null)
        {
            followerOrigins = [.. animateFollowers.OfType<SceneObject>().Select(part => (part, part.LocalPosition, part.LocalScale, part.LocalAngles))];
            rendererOriginSortingOrders = Array.ConvertAll(renderers, renderer => renderer?.SortingOrder ?? 0);
        }
        foreach (var (part, position, scale, angles) in followerOrigins) (part.LocalPosition, part.LocalScale, part.LocalAngles) = (position, scale, angles);
        for (int i = 0; i < renderers.Length; i++)
            if (renderers[i] is { } renderer) renderer.SortingOrder = rendererOriginSortingOrders[i] + (h + w) % 2;
    }
}
