using SkiaSharp;

namespace Engine;

/// <summary>
/// All native objects behind an off-screen picture. They belong to the window's graphics context, which bears no other thread, so
/// the painter holds them too and disposes of them itself when the picture was forgotten: the collector would do it on its own thread.
/// </summary>
internal sealed class OffscreenPixels
{
    public SKSurface? Surface { get; set; }

    public SKImage? Image { get; set; }

    /// <summary>Whatever draws with the image.</summary>
    public HashSet<SKShader> Shaders { get; } = new(ReferenceEqualityComparer.Instance);

    /// <summary>Lets go of the picture, so that the surface can be drawn on without a copy of it.</summary>
    public void DropImage()
    {
        foreach (var shader in Shaders) shader.Dispose();
        Shaders.Clear();
        Image?.Dispose();
        Image = null;
    }

    public void DropAll()
    {
        DropImage();
        Surface?.Dispose();
        Surface = null;
    }
}
