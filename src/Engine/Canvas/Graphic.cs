namespace Engine;

/// <summary>A visible part of the interface: an image or a text on a rectangle. Drawn by the nearest canvas above it.</summary>
public abstract class Graphic : Renderer
{
    private Color color = Color.White;

    public Color Color
    {
        get => color;
        set => Set(ref color, value);
    }

    /// <summary>Whether it catches the pointer, also when it is transparent.</summary>
    public bool CatchesPointer { get; set; } = true;
}
