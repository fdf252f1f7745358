/*
 * Draws the crowd with a plain loop in a window of its own, as the yardstick for the scene
 * objects. It copies the sprite sheet into a texture of the other library, converts the sprites'
 * areas to that texture's pixels, and then draws the poses that Crowd gives for each frame. The
 * result is milliseconds per timed frame.
 */
using System.Diagnostics;
using Engine;
using Raylib_cs;
using SkiaSharp;

/// <summary>No objects: each sprite is placed and drawn in one loop, from the same sheet.</summary>
static class BareCrowd
{
    public static unsafe double Measure(SpriteSheets sheets)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(Crowd.Width, Crowd.Height, "Bare loop");
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("The other library found no screen. A virtual one needs -noreset.");
        var sprites = Crowd.Pieces.Select(name => sheets.Find("art/pieces/" + name)!).ToArray();
        // The first sprite's sheet serves for all, so the pieces must share one.
        var sheet = sprites[0].Texture;
        using var pixels = SKBitmap.FromImage(sheet.Image!);
        var image = new Raylib_cs.Image { Data = (void*)pixels.GetPixels(), Width = pixels.Width, Height = pixels.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        var texture = Raylib.LoadTextureFromImage(image);
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Trilinear);
        // Areas are in the sheet's own units, the texture in real pixels. A sheet 1000 wide with
        // an image of 500 gives 0.5.
        float scale = pixels.Width / (float)sheet.Width;
        var areas = sprites.Select(sprite => new Rectangle(sprite.Area.X * scale, sprite.Area.Y * scale, sprite.Area.Width * scale, sprite.Area.Height * scale)).ToArray();

        var watch = new Stopwatch();
        for (int frame = -Crowd.WarmUp; frame < Crowd.Frames; frame++)
        {
            // Frames -30 to -1 warm up untimed; 0 to 99 are counted.
            if (frame == 0) watch.Start();
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Raylib_cs.Color.Black);
            Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
            for (int i = 0; i < Crowd.Count; i++)
            {
                var (place, angle, size) = Crowd.Pose(i, frame);
                size *= 24;
                // With half the size as origin, the place is the sprite's centre and it turns
                // about that.
                Raylib.DrawTexturePro(texture, areas[i % areas.Length], new Rectangle(place, size), size / 2, angle, Raylib_cs.Color.White);
            }
            Raylib.EndBlendMode();
            Raylib.EndDrawing();
        }
        double time = watch.Elapsed.TotalMilliseconds / Crowd.Frames;
        // Must come before the window closes, which takes the graphics context with it.
        Raylib.UnloadTexture(texture);
        Raylib.CloseWindow();
        return time;
    }
}
