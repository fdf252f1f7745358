using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws a scene on a canvas of any size: the phone's screen as large as it fits, in the middle, with a quiet landscape at its sides.
/// </summary>
public sealed class Painter : IDisposable
{
    private static readonly float[] backdropColors = BackdropColors(1.45f, 0.5f, 0.5f, 0.66f);
    private readonly QuadBatch batch = new();
    private readonly SideBars bars = new();
    private readonly GatheredPicture gathered = new();
    private SKRectI picture = new(0, 0, Screen.Width, Screen.Height);
    private SKCanvas? lastCanvas;
    private GRRecordingContext? context;
    private SpriteSheets? prepared;
    private float preparedScale;
    private readonly List<(WeakReference<RenderTexture> Texture, OffscreenPixels Pixels)> offscreen = [];
    private SKSizeI sharpFor;
    private bool warm;

    /// <summary>Calls of the canvas for the last picture, apart from its ground.</summary>
    public int Runs { get; private set; }

    /// <summary>Set it where the canvas still shows the last picture: then only what differs from that is painted.</summary>
    public bool KeepsPicture { get; set; }

    private bool Sharp => prepared is null or { Sharp: true };

    /// <summary>Window pixels in one pixel of the game's screen.</summary>
    public float Scale => picture.Height / (float)Screen.Height;

    private bool HasSides => picture.Left > 0 || picture.Top > 0;

    /// <summary>
    /// Makes this the scene's painter without drawing yet: from now on cameras can draw off-screen pictures, at the resolution that
    /// a window of this size needs. The context is the window's, null for pictures in memory. Painting does the same by itself.
    /// </summary>
    public void Attach(Scene scene, GRRecordingContext? context, int pixelWidth, int pixelHeight)
    {
        scene.Painter = this;
        this.context = context;
        float scale = Math.Min(pixelWidth / (float)Screen.Width, pixelHeight / (float)Screen.Height);
        int width = Math.Max(1, (int)MathF.Round(Screen.Width * scale)), height = Math.Max(1, (int)MathF.Round(Screen.Height * scale));
        picture = SKRectI.Create((pixelWidth - width) / 2, (pixelHeight - height) / 2, width, height);
        PrepareSprites(scene);
    }

    /// <summary>
    /// Draws all cameras, those of smaller depth first. Ask <see cref="Scene.NeedsDrawing"/> before: while it is false, the last
    /// picture in a window of the same size still holds. Returns whether anything on the canvas differs now.
    /// </summary>
    public bool Paint(Scene scene, SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        if (canvas != lastCanvas) context = canvas.Context;
        lastCanvas = canvas;
        Attach(scene, context, pixelWidth, pixelHeight);
        scene.Layouts.Step(); // done already, unless something has changed since the last step
        scene.NeedsDrawing = scene.Stirs = false;
        prepared?.BeginPicture(scene.Clock.Steps);
        SharpenPictures();

        bool warmsUp = !warm && context is not null && Runs > 0 && prepared is { Ready: true }; // not for the first picture, which must stand soon
        if (KeepsPicture && !warmsUp) return PaintChanges(scene, canvas, pixelWidth, pixelHeight);
        gathered.Forget();
        if (HasSides) bars.Follow(scene, context);
        bars.Draw(canvas, picture, pixelWidth, pixelHeight, scene.Clock.Elapsed);
        canvas.Save();
        canvas.ClipRect(picture);
        canvas.Clear(SKColors.Black);
        if (warmsUp) WarmUp(canvas);
        Runs = 0;
        DrawAll(scene, canvas);
        canvas.Restore();
        return true;
    }

    private bool PaintChanges(Scene scene, SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        bool sidesChange = HasSides && bars.Follow(scene, context);
        if (!gathered.Begin(picture) || sidesChange) bars.Draw(canvas, picture, pixelWidth, pixelHeight, scene.Clock.Elapsed);
        batch.Gathered = gathered;
        DrawAll(scene, canvas);
        batch.Gathered = null;
        Runs = 0;
        var parts = gathered.Compare();
        foreach (var part in parts) Runs += batch.Paint(gathered, canvas, part);
        return sidesChange || parts.Count > 0;
    }

    private void DrawAll(Scene scene, SKCanvas canvas)
    {
        var cameras = scene.DrawList.Cameras;
        for (int i = 0; i < cameras.Count; i++) Draw(scene, cameras[i], canvas, picture);
        batch.Begin(canvas, ToCanvas(picture), picture);
        scene.Labels.Draw(batch);
        batch.End();
    }

    /// <summary>Frees some memory of pictures that are out of sight. It takes a millisecond or two, and is worth another call while it returns true.</summary>
    public bool PutAway(Scene scene) => prepared?.PutAway(scene.Clock.Steps) ?? false;

    /// <summary>Something else may have painted over the last picture.</summary>
    public void Forget() => gathered.Forget();

    /// <summary>From a pixel of the window, counted from its upper left corner, to the game's screen, counted from its lower left corner.</summary>
    public Vector2 ToScreen(Vector2 windowPixel) => new(
        (windowPixel.X - picture.Left) * Screen.Width / picture.Width,
        (picture.Bottom - windowPixel.Y) * Screen.Height / picture.Height);

    public void Dispose()
    {
        batch.Dispose();
        bars.Dispose();
        foreach (var (_, pixels) in offscreen) pixels.DropAll();
        offscreen.Clear();
        if (context is not null) prepared?.LeaveCard();
    }

    internal void Render(Scene scene, Camera camera, RenderTexture target)
    {
        PrepareSprites(scene);
        var recording = new Recording(camera.View);
        target.Drawing++;
        batch.Recording = recording;
        DrawOffscreen(target, place => Draw(scene, camera, target.Canvas, place));
        batch.Recording = null;
        target.Recording = recording;
    }

    /// <summary>Draws the off-screen pictures again that were made for another size of the window.</summary>
    private void SharpenPictures()
    {
        if (sharpFor == picture.Size || !Sharp) return;
        sharpFor = picture.Size;
        foreach (var (known, _) in offscreen)
        {
            if (!known.TryGetTarget(out var target) || target.SharpFor == picture.Size || target.Recording is not { Holds: true } recording) continue;
            DrawOffscreen(target, place =>
            {
                batch.Begin(target.Canvas, recording.View * ToCanvas(place), place);
                recording.Play(batch);
                batch.End();
            });
            foreach (var (offset, blur, color) in recording.Shadows) target.DrawShadow(offset, blur, color);
        }
    }

    /// <summary>
    /// Draws a pixel in each way that effects need, under the picture. Drivers make their programs at the first use, which would
    /// hold up the first blast by four or five steps.
    /// </summary>
    private void WarmUp(SKCanvas canvas)
    {
        warm = true;
        if (prepared?.Sheet is not { } sheet) return;
        foreach (var material in (Material?[])[null, new Material("additive")])
            foreach (int shrunk in (int[])[1, 100]) // without mipmaps and with them
            {
                batch.Begin(canvas, ToCanvas(picture), picture);
                batch.Add(sheet, material, Matrix3x2.Identity, new Rect(0, 0, 1, 1), new Rect(0, 0, shrunk, shrunk), Color.White);
                batch.End();
            }
    }

    private SKCanvas Begin(RenderTexture target, int width, int height)
    {
        bool known = false;
        for (int i = offscreen.Count - 1; i >= 0; i--)
        {
            if (offscreen[i].Pixels == target.Pixels) known = true;
            if (offscreen[i].Texture.TryGetTarget(out _)) continue;
            offscreen[i].Pixels.DropAll();
            offscreen.RemoveAt(i);
        }
        if (!known) offscreen.Add((new WeakReference<RenderTexture>(target), target.Pixels));
        return target.Begin(context, width, height);
    }

    private void DrawOffscreen(RenderTexture target, Action<SKRectI> draw)
    {
        int width = Math.Max(1, (int)MathF.Round(target.Width * (picture.Width / (float)Screen.Width)));
        int height = Math.Max(1, (int)MathF.Round(target.Height * (picture.Height / (float)Screen.Height)));
        Begin(target, width, height);
        batch.Measures = true;
        draw(SKRectI.Create(width, height));
        batch.Measures = false;

        // One more pixel all round, for the soft edges.
        var covered = SKRect.Intersect(SKRect.Inflate(batch.Bounds, 1, 1), SKRect.Create(width, height));
        float x = target.Width / (float)width, y = target.Height / (float)height;
        target.End(new Rect(covered.Left * x, covered.Top * y, covered.Width * x, covered.Height * y));
        target.SharpFor = Sharp ? picture.Size : default;
        if (target.SharpFor != picture.Size) sharpFor = default;
    }

    /// <param name="soft">Blurred and darkened, as what a window opens over.</param>
    internal void DrawScreen(Scene scene, RenderTexture target, bool soft)
    {
        int width = Math.Max(1, (int)MathF.Round(target.Width * Scale)), height = Math.Max(1, (int)MathF.Round(target.Height * Scale));
        target.Drawing++;
        target.Recording = null;
        target.Opaque = true;
        var canvas = Begin(target, width, height);
        canvas.Clear(SKColors.Black);
        float blur = width / 100f;
        using var colors = SKColorFilter.CreateColorMatrix(backdropColors);
        using var blurred = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blurred, ColorFilter = colors };
        if (soft) canvas.SaveLayer(paint);
        batch.Shrunk = (float)picture.Width / width;
        foreach (var camera in scene.DrawList.Cameras) Draw(scene, camera, canvas, SKRectI.Create(width, height));
        batch.Shrunk = 1;
        if (soft) canvas.Restore();
        target.End(new Rect(0, 0, target.Width, target.Height));
    }

    /// <summary>Richer in colour by this much, and darker, least so in blue.</summary>
    private static float[] BackdropColors(float richness, float red, float green, float blue)
    {
        float less = 1 - richness, r = 0.2126f * less, g = 0.7152f * less, b = 0.0722f * less;
        return
        [
            (r + richness) * red, g * red, b * red, 0, 0,
            r * green, (g + richness) * green, b * green, 0, 0,
            r * blue, g * blue, (b + richness) * blue, 0, 0.03f,
            0, 0, 0, 0, 1, // the blur takes some from the edges
        ];
    }

    private void PrepareSprites(Scene scene)
    {
        if (scene.Assets.Folder.SpritesInUse is not { } sprites || sprites == prepared && Scale == preparedScale) return;
        (prepared, preparedScale) = (sprites, Scale);
        sprites.Prepare(Scale, context as GRContext, () => scene.Post(scene.Changed));
    }

    /// <summary>From pixels of the game's screen to a canvas on which it fills that place.</summary>
    private static Matrix3x2 ToCanvas(SKRect place)
    {
        var matrix = Matrix3x2.CreateScale(place.Width / Screen.Width, place.Height / Screen.Height);
        matrix.Translation = new Vector2(place.Left, place.Top);
        return matrix;
    }

    private void Draw(Scene scene, Camera camera, SKCanvas canvas, SKRectI place)
    {
        batch.Begin(canvas, camera.View * ToCanvas(place), place);
        foreach (var renderer in scene.DrawList.Span)
            if (renderer is IPrepared waiting && camera.Sees(renderer)) waiting.Prepare(batch.Density);
        foreach (var renderer in scene.DrawList.Span)
        {
            if (!camera.Sees(renderer)) continue;
            var around = renderer.InInterface ? renderer.Surroundings : null;
            batch.Mask = around?.Mask;
            batch.Area = around is null ? default : renderer.Object.Area?.Rect ?? default;
            batch.Fade = around is null || renderer is Graphic ? 1 : around.Fade; // graphics see to that themselves
            batch.Seen = renderer.Group?.Seen;
            if (batch.Fade > 0) renderer.Draw(batch);
        }
        batch.End();
        Runs += batch.Runs;
    }
}
