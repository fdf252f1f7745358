using System.Numerics;

namespace Engine;

/// <summary>A letter ready to be drawn: its pen's place, and what one size to the right and upwards is there.</summary>
internal struct LetterQuad
{
    public FontGlyph Glyph;
    public Vector2 Pen;
    public Vector2 Right;
    public Vector2 Up;
    public Color TopColor;
    public Color BottomColor;

    /// <summary>An outline set by a mesh effect, in the object's units.</summary>
    public float EdgeWidth;
    public Color EdgeColor;

    /// <summary>Belongs to a shadow, which is drawn with its outlines before the rest.</summary>
    public bool Shadow;
}
