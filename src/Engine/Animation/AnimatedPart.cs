using System.Numerics;

namespace Engine;

/// <summary>
/// An object that a controller's clips move. The tracks of a clip gather here what they want of it, relative to how it
/// rests; <see cref="Show"/> then sets every property that any clip of the controller touches, so that none keeps a trace of another.
/// </summary>
internal sealed class AnimatedPart : PartPose
{
    private readonly SceneObject item;
    private readonly AnimatedProperty touched;
    private readonly PropertyLink<Color>? color;
    private readonly PropertyLink<float>? alpha;
    private readonly PropertyLink<Sprite?>? sprite;
    private readonly PropertyLink<int>? order;
    private Resting<Vector3> restPosition, restAngles, restScale;
    private Resting<Color> restColor;
    private Resting<float> restAlpha;
    private Resting<int> restOrder;
    private Resting<bool> restActive;
    private Sprite? restSprite, shownSprite;
    private string? shownName;
    private readonly AnimatedValue[] named;

    public AnimatedPart(SceneObject item, AnimatedProperty touched, IReadOnlyList<string> values) : base(values.Count)
    {
        this.item = item;
        this.touched = touched;
        named = [.. values.Select(name => new AnimatedValue(item, name))];
        if (Touches(AnimatedProperty.Alpha)) alpha = PropertyLink<float>.Find(item, "Alpha");
        if (Touches(AnimatedProperty.Color) || Touches(AnimatedProperty.Alpha) && alpha is null) color = PropertyLink<Color>.Find(item, "Color");
        if (Touches(AnimatedProperty.Sprite)) sprite = PropertyLink<Sprite?>.Find(item, "Sprite");
        if (Touches(AnimatedProperty.Order)) order = PropertyLink<int>.Find(item, "SortingOrder");
    }

    /// <summary>Whether the object has that one of the properties that the file names.</summary>
    public bool Has(int value) => named[value].Found;

    /// <summary>What a clip wants to change although the object has no such thing.</summary>
    public AnimatedProperty Missing =>
        (Touches(AnimatedProperty.Color) && color is null ? AnimatedProperty.Color : 0)
        | (Touches(AnimatedProperty.Alpha) && color is null && alpha is null ? AnimatedProperty.Alpha : 0)
        | (Touches(AnimatedProperty.Sprite) && sprite is null ? AnimatedProperty.Sprite : 0)
        | (Touches(AnimatedProperty.Order) && order is null ? AnimatedProperty.Order : 0);

    public void Show(Assets assets)
    {
        if (item.Destroyed) return;
        if (Touches(AnimatedProperty.Position | AnimatedProperty.Angles | AnimatedProperty.Scale)) Place();
        if (alpha is not null) alpha.Value = restAlpha.Show(restAlpha.From(alpha.Value) * Alpha);
        if (color is not null) color.Value = restColor.Show(restColor.From(color.Value) * (alpha is null ? Tint.WithAlpha(Tint.A * Alpha) : Tint));
        if (order is not null) order.Value = restOrder.Show(restOrder.From(order.Value) + Order);
        if (sprite is not null) ShowSprite(sprite, assets);
        for (int i = 0; i < named.Length; i++) named[i].Show(Values[i]);
        if (Touches(AnimatedProperty.Active))
        {
            bool rest = restActive.From(item.ActiveSelf);
            item.SetActive(restActive.Show(Active ?? rest));
        }
    }

    private bool Touches(AnimatedProperty property) => (touched & property) != 0;

    private void Place()
    {
        var position = restPosition.From(item.LocalPosition);
        var angles = restAngles.From(item.LocalAngles);
        var scale = restScale.From(item.LocalScale);
        var (turned, stretched) = (angles + Turn, scale * Stretch);
        var shift = Shift;
        if (Pivot != default) shift += new Vector3(Turned(angles.Z, scale) - Turned(turned.Z, stretched), 0);
        item.LocalPosition = restPosition.Show(position + shift);
        item.LocalAngles = restAngles.Show(turned);
        item.LocalScale = restScale.Show(stretched);
    }

    /// <summary>Where the pivot stands, seen from the object's position, at that turn and scale.</summary>
    private Vector2 Turned(float angle, Vector3 scale)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var point = new Vector2(Pivot.X * scale.X, Pivot.Y * scale.Y);
        return new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }

    private void ShowSprite(PropertyLink<Sprite?> link, Assets assets)
    {
        if (link.Value != shownSprite || shownName is null) restSprite = link.Value;
        if (Sprite == shownName) return;
        shownName = Sprite;
        link.Value = shownSprite = Sprite is null ? restSprite : assets.Load<Sprite>(Sprite);
    }
}
