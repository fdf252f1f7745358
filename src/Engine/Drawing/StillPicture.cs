using SkiaSharp;

namespace Engine;

/// <summary>A part of an off-screen picture on its place on the canvas.</summary>
/// <param name="OwnSize">It lies on whole pixels and is as large as it was drawn.</param>
internal readonly record struct StillPicture(SKImage Image, SKRect Drawn, SKRect Place, bool OwnSize, byte Alpha, SKBlendMode Blend);
