using System.Numerics;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace MatchGame;

/// <summary>Pieces that bob and turn, and spin when they are clicked.</summary>
internal sealed class ShortScene
{
    private static readonly string[] names = ["red", "green", "blue", "yellow", "purple", "orange"];
    private readonly List<(SceneObject Object, SKPicture Picture)> pieces = [];

    public ShortScene(Scene scene)
    {
        string folder = Path.Combine(FindAssets(), "art", "pieces");
        for (int i = 0; i < names.Length; i++)
        {
            var piece = new SceneObject(names[i], scene.Root) { Position = new Vector3(270 + 540 * (i % 2), 480 + 480 * (i / 2), 0) };
            piece.Add<BobbingPiece>().Phase = i;
            pieces.Add((piece, new SKSvg().Load(Path.Combine(folder, names[i] + ".svg"))!));
        }
    }

    public void Paint(SKCanvas canvas, int width, int height)
    {
        canvas.Clear(new SKColor(0xBF, 0xE3, 0xB4));
        canvas.Scale(width / (float)Screen.Width);
        foreach (var (piece, picture) in pieces)
        {
            float size = 300 / picture.CullRect.Width;
            canvas.Save();
            canvas.Translate(piece.Position.X, Screen.Height - piece.Position.Y);
            canvas.RotateDegrees(-piece.Angles.Z);
            canvas.Scale(size);
            canvas.Translate(-picture.CullRect.MidX, -picture.CullRect.MidY);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
    }

    private static string FindAssets()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "assets", "art"))) return Path.Combine(folder.FullName, "assets");
        return "assets";
    }
}
