using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A scene painted in memory, with plain colours to look for.</summary>
sealed class Picture : IDisposable
{
    private readonly Painter painter = new();
    private SKSurface surface = null!;

    public Picture(int width = 270, int height = 480)
    {
        Camera = new SceneObject("camera").Add<Camera>();
        Camera.Size = 6.4f;
        Resize(width, height);
    }

    public Scene Scene { get; } = new();

    public Camera Camera { get; }

    public Painter Painter => painter;

    public void Resize(int width, int height)
    {
        surface?.Dispose();
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        painter.Attach(Scene, null, width, height);
    }

    /// <summary>A square of that many world units.</summary>
    public SpriteRenderer Square(string color, float size, SceneObject? parent = null, int order = 0, Vector3 at = default)
    {
        var renderer = new SceneObject(color, parent) { LocalPosition = at }.Add<SpriteRenderer>();
        renderer.Sprite = new Sprite { Name = color, Texture = Texture.White, Area = new Rect(0, 0, 1, 1), Size = new Vector2(size) };
        renderer.Color = Color.Parse(color);
        renderer.SortingOrder = order;
        return renderer;
    }

    public SKBitmap Paint()
    {
        var info = surface.Canvas.DeviceClipBounds;
        painter.Paint(Scene, surface.Canvas, info.Width, info.Height);
        using var image = surface.Snapshot();
        return SKBitmap.FromImage(image);
    }

    /// <summary>The colour at a place of the world, as "#rrggbb".</summary>
    public string At(float x, float y)
    {
        using var bitmap = Paint();
        var screen = Camera.WorldToScreen(new Vector3(x, y, 0));
        var pixel = bitmap.GetPixel((int)(screen.X * bitmap.Width / Screen.Width), (int)((Screen.Height - screen.Y) * bitmap.Height / Screen.Height));
        return $"#{pixel.Red:x2}{pixel.Green:x2}{pixel.Blue:x2}";
    }

    public void Dispose()
    {
        surface.Dispose();
        painter.Dispose();
    }
}
