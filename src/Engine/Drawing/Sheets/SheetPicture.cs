using SkiaSharp;

namespace Engine;

/// <summary>A picture's place on its sheet.</summary>
internal sealed record SheetPicture(PictureSource Source, SKRectI Place);
