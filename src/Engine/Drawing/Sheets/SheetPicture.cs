using SkiaSharp;

namespace Engine;

/// <summary>A picture's place on its sheet.</summary>
internal sealed record SheetPicture(PictureSource Source, SKRectI Place)
{
    /// <summary>Known when its pixels have been made, by any thread; null where nothing can be left out.</summary>
    public FilledPart? Filled { get; set; }
}
