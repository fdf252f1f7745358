using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws what one camera sees.</summary>
internal sealed class CameraPainter : IDisposable
{
    public QuadBatch Batch { get; } = new();

    /// <param name="place">The part of the canvas that the camera fills.</param>
    public void Draw(Scene scene, Camera camera, SKCanvas canvas, SKRectI place)
    {
        Batch.Begin(canvas, camera.View * ToCanvas(place), place);
        foreach (var renderer in scene.DrawList.Span)
            if (renderer is IPrepared waiting && camera.Sees(renderer)) waiting.Prepare(Batch.Density);
        foreach (var renderer in scene.DrawList.Span)
        {
            if (!camera.Sees(renderer)) continue;
            var around = renderer.InInterface ? renderer.Surroundings : null;
            Batch.Mask = around?.Mask;
            Batch.Area = around is null ? default : renderer.Object.Area?.Rect ?? default;
            Batch.Fade = around is null || renderer is Graphic ? 1 : around.Fade; // graphics see to that themselves
            Batch.Seen = renderer.Group?.Seen;
            if (Batch.Fade > 0) renderer.Draw(Batch);
        }
        Batch.End();
    }

    /// <summary>From pixels of the game's screen to a canvas on which it fills that place.</summary>
    public static Matrix3x2 ToCanvas(SKRect place)
    {
        var matrix = Matrix3x2.CreateScale(place.Width / Screen.Width, place.Height / Screen.Height);
        matrix.Translation = new Vector2(place.Left, place.Top);
        return matrix;
    }

    public void Dispose() => Batch.Dispose();
}
