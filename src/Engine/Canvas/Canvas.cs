using System.Numerics;

namespace Engine;

/// <summary>
/// The root of a piece of interface, drawn in tree order, later siblings on top. Its order stands on one scale with those of sprites,
/// particles and skeletons beside and below it. Whatever lies in a canvas and has order 0, or the canvas's own, is drawn at its place in
/// the tree: an inner canvas, a sprite, an effect.
/// </summary>
public sealed class Canvas : VisualComponent
{
    /// <summary>The whole canvas, in its own units.</summary>
    public static readonly Vector2 Size = new(720, 1280);

    /// <summary>A unit of the canvas in the world.</summary>
    public const float Unit = 0.01f;

    public int SortingOrder { get; set => SetOrder(ref field, value); }

    /// <summary>A canvas that stands by itself and covers the screen of a camera at its place.</summary>
    public static Canvas CreateRoot(string name, SceneObject? parent = null)
    {
        var root = new SceneObject(name, parent) { LocalScale = new Vector3(Unit, Unit, 1) };
        root.Add<RectArea>().SizeDelta = Size;
        return root.Add<Canvas>();
    }
}
