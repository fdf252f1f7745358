using System.Numerics;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace MatchGame;

/// <summary>Pieces that bob and turn, and spin when they are clicked.</summary>
internal static class ShortScene
{
    private static readonly string[] names = ["red", "green", "blue", "yellow", "purple", "orange"];

    public static void Open(Scene scene)
    {
        new SceneObject("camera").Add<Camera>();
        var ground = new SceneObject("ground").Add<SpriteRenderer>();
        ground.Sprite = new Sprite { Name = "ground", Texture = Texture.White, Area = new Rect(0, 0, 1, 1), Size = new Vector2(10) };
        ground.Color = new Color(0.75f, 0.89f, 0.71f);
        ground.SortingOrder = -1;

        var pictures = names.AsParallel().AsOrdered().Select(Picture).ToArray();
        for (int i = 0; i < names.Length; i++)
        {
            var piece = new SceneObject(names[i]) { LocalPosition = new Vector3(i % 2 * 2.6f - 1.3f, i / 2 * 2.6f - 2.6f, 0) };
            piece.Add<SpriteRenderer>().Sprite = pictures[i];
            piece.Add<BobbingPiece>().Phase = i;
        }
    }

    private static Sprite Picture(string name)
    {
        const int size = 256;
        using var svg = new SKSvg();
        var picture = svg.Load(Path.Combine(AssetFolder.Standard.Path!, "art", "pieces", name + ".svg"))!;
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.Scale(size / picture.CullRect.Width);
        surface.Canvas.DrawPicture(picture);
        return new Sprite { Name = name, Texture = new ImageTexture(surface.Snapshot()), Area = new Rect(0, 0, size, size), Size = new Vector2(1.6f) };
    }
}
