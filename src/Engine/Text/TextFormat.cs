namespace Engine;

/// <summary>Everything that decides where the letters of a text go. Sizes are in the units of the object that shows it.</summary>
internal readonly record struct TextFormat(Font Font, float Size)
{
    /// <summary>Lines are broken at this width; infinity for none.</summary>
    public float WrapWidth { get; init; } = float.PositiveInfinity;

    /// <summary>The distance of two lines, as part of the font's own.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>Room between two letters, as part of the size.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>Whether colour and size tags are obeyed or shown.</summary>
    public bool Tags { get; init; } = true;
}
