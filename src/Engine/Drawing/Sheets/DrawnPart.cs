using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A drawing, or one movable part of it. All lengths are in units of the drawing.</summary>
/// <param name="Id">Empty for the whole drawing.</param>
/// <param name="Size">The whole drawing's.</param>
/// <param name="Pivot">The point it turns about, from the drawing's upper left corner.</param>
/// <param name="Box">The room that it fills.</param>
internal sealed record DrawnPart(string Id, Vector2 Size, Vector2 Pivot, SKRect Box)
{
    public static DrawnPart Whole(Vector2 size) => new("", size, size / 2, SKRect.Create(size.X, size.Y));
}
