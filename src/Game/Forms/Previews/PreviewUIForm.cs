using System.Numerics;
using UIFramework;

/// <summary>A bubble that shows what a chest, a box or a row brings.</summary>
public sealed class PreviewUIForm : BaseUIForm
{
    /// <summary>Where the bubble hangs, seen from what was tapped.</summary>
    public enum PreviewDirection { Up, Down }

    /// <summary>How amounts are written.</summary>
    public enum UnitEnum { None, Shop, Collect, Racing, PassCheck }

    /// <param name="anchor">The tapped control's place in this form (<c>CoordinateTransformation.CalPositionAt</c>).</param>
    /// <param name="template">The pool's name of an item's cell.</param>
    /// <param name="text">A line below the items; 0 for none.</param>
    public void Init(PreviewDirection direction, int gift, Vector2 anchor, string template, float scale, UnitEnum unit, int text = 0, params object[] arguments) =>
        CloseUIForm();

    /// <summary>Only a text.</summary>
    public void Init(PreviewDirection direction, Vector2 anchor, int text) => CloseUIForm();
}
