using SkiaSharp;

namespace Engine;

public sealed partial class QuadBatch
{
    /// <summary>Takes all that is drawn while it is set; the canvas then stays as it is.</summary>
    internal GatheredPicture? Gathered { get; set; }

    /// <summary>Paints what was gathered, as far as it touches that part of the canvas, and returns the number of calls that took.</summary>
    internal int Paint(GatheredPicture gathered, SKCanvas canvas, SKRectI part)
    {
        this.canvas = canvas;
        Runs = 0;
        canvas.Save();
        canvas.ClipRect(part);
        var ground = gathered.FirstSeen(part);
        if (ground is null) canvas.Clear(SKColors.Black);
        canvas.Save();
        bool entered = false;
        foreach (ref readonly var piece in gathered.Pieces[(ground ?? 0)..])
        {
            if (!piece.Bounds.IntersectsWith(part)) continue;
            if (piece.Picture is { } picture)
            {
                canvas.Restore();
                Draw(picture);
                canvas.Save();
                entered = false;
                continue;
            }
            int found = gathered.Copy(piece, part, positions, textures, colors);
            if (found == 0) continue;
            if (!entered || piece.View != view || piece.Mask != mask)
            {
                canvas.Restore();
                canvas.Save();
                Enter(piece.View, piece.Mask);
                (view, mask, entered) = (piece.View, piece.Mask, true);
            }
            Draw(0, found, piece.Shader ?? piece.Material?.Prepare(piece.Texture!, piece.Place), piece.Blend);
        }
        canvas.Restore();
        canvas.Restore();
        (this.canvas, mask, paint.Shader) = (null!, null, null);
        return Runs;
    }
}
