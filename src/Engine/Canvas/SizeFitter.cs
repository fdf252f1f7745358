namespace Engine;

/// <summary>Gives its rectangle the size that the text or container on the same object would like.</summary>
public sealed class SizeFitter : LayoutComponent
{
    public bool FitsWidth;
    public bool FitsHeight = true;

    public override void Apply()
    {
        if (Object.Area is not { } area || Get<ILayoutSize>() is not { } content) return;
        var size = area.Rect.Size;
        if (FitsWidth) size.X = content.PreferredWidth;
        if (FitsHeight) size.Y = content.HeightAt(size.X);
        if (size != area.Rect.Size) area.SetSize(size);
    }
}
