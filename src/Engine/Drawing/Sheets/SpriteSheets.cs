using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// All pictures below assets/ as sprites on a few large textures. Sprites and their places are known at once; the pixels are
/// made in the background for the size that the window has, or read from the user's cache.
/// </summary>
public sealed class SpriteSheets
{
    private readonly Dictionary<string, Sprite> sprites = new(StringComparer.Ordinal);
    private readonly List<SheetTexture> sheets = [];
    private readonly SheetCache cache;
    private readonly Lock door = new();
    private Action<SKImage?>? changed;
    private float scale;

    /// <param name="cacheFolder">Null keeps nothing.</param>
    public SpriteSheets(AssetFolder folder, string? cacheFolder)
    {
        cache = new SheetCache(cacheFolder);
        if (folder.Path is null) return;
        var rules = PictureRule.Read(Path.Combine(folder.Path, "art", "pictures.csv"));
        var sources = new List<PictureSource>();
        foreach (string key in folder.Keys())
            if (folder.Find(key, [".svg", ".png"]) is { } file)
                sources.AddRange(PictureSource.Open(key, Path.Combine(folder.Path, file), $"assets/{file}", rules.Find(rule => rule.Fits(key)) ?? PictureRule.Default));
        if (sources.Exists(source => source.IsPart && !source.TryTrim(cache)))
            Parallel.ForEach(sources, source => source.Trim(cache));

        sheets = [.. SheetLayout.Arrange(sources.FindAll(static source => source.Rule.First)), .. SheetLayout.Arrange(sources.FindAll(static source => !source.Rule.First))];
        sheets = [.. sheets.OrderByDescending(static sheet => sheet.Pictures[0].Source.Rule.First).ThenBy(static sheet => sheet.Pictures.Count)];
        foreach (var sheet in sheets)
            foreach (var (source, place) in sheet.Pictures)
                Add(source.Key, sheet, place, source, source.Rule);
        AddNames(Path.Combine(folder.Path, "art", "names.csv"), rules);
    }

    /// <summary>The one with most pictures.</summary>
    internal Texture? Sheet => sheets.MaxBy(sheet => sheet.Pictures.Count);

    public bool Has(string key) => sprites.ContainsKey(key);

    /// <summary>Ends when no pixels are missing that somebody has asked for.</summary>
    internal Task Making { get; private set; } = Task.CompletedTask;

    /// <summary>Null when there is no such picture. The pixels of a large one are made from now on.</summary>
    public Sprite? Find(string key)
    {
        var sprite = sprites.GetValueOrDefault(key);
        if (sprite?.Texture is SheetTexture { Wanted: false } sheet) Want(sheet);
        return sprite;
    }

    /// <summary>
    /// Makes the pixels for a window that shows the game's screen at that scale, if there are others now. Until they are ready
    /// the old ones are stretched. <paramref name="changed"/> is called on another thread for each finished sheet, with the old
    /// pixels to dispose of.
    /// </summary>
    public Task Prepare(float scale, Action<SKImage?>? changed = null)
    {
        lock (door)
        {
            if (scale == this.scale) return Making;
            bool patient = changed is not null && this.scale > 0;
            (this.scale, this.changed) = (scale, changed);
            return Making = Make(Making, scale, patient, changed);
        }
    }

    private void Want(SheetTexture sheet)
    {
        lock (door)
        {
            if (sheet.Wanted) return;
            sheet.Wanted = true;
            if (scale > 0) Making = Make(Making, scale, patient: false, changed);
        }
    }

    private void Add(string name, SheetTexture sheet, SKRectI place, PictureSource source, PictureRule rule) => sprites.Add(name, new Sprite
    {
        Name = name,
        Texture = sheet,
        Area = new Rect(place.Left, place.Top, place.Width, place.Height),
        Size = source.Size * rule.Units / 100,
        Pivot = source.Pivot,
        Border = rule.Border / new Vector4(source.Size, source.Size.X, source.Size.Y),
    });

    /// <summary>Further names of pictures. A rule for such a name gives it a size of its own.</summary>
    private void AddNames(string path, List<PictureRule> rules)
    {
        var places = sheets.SelectMany(sheet => sheet.Pictures.Select(picture => (Sheet: sheet, picture.Source, picture.Place))).ToDictionary(picture => picture.Source.Key, StringComparer.Ordinal);
        foreach (var (line, row) in PictureRule.Rows(path))
            if (row.Split(',') is not [var name, var picture]) Log.Error($"{path}:{line}: a row is 'name,picture', not '{row}'.");
            else if (!places.TryGetValue(picture, out var found)) Log.Error($"{path}:{line}: there is no picture '{picture}'.");
            else if (sprites.ContainsKey(name)) Log.Error($"{path}:{line}: there is a picture of the name '{name}' already.");
            else Add(name, found.Sheet, found.Place, found.Source, rules.Find(rule => rule.Fits(name)) ?? found.Source.Rule);
    }

    private async Task Make(Task before, float scale, bool patient, Action<SKImage?>? changed)
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        if (patient && scale == this.scale) await Task.Delay(200).ConfigureAwait(false); // a window that is being dragged has many sizes
        // What is asked for meanwhile takes its turn before the large sheets.
        while (sheets.Find(sheet => sheet.Wanted && sheet.MadeFor != scale && (scale == this.scale || sheet.Image is null)) is { } sheet)
        {
            var old = sheet.Image;
            sheet.MadeFor = scale;
            Guard.Run(() => sheet.SetImage(Make(sheet, scale)));
            changed?.Invoke(old);
        }
    }

    private SKImage Make(SheetTexture sheet, float scale)
    {
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Round(sheet.Width * scale)), Math.Max(1, (int)MathF.Round(sheet.Height * scale)),
            SKColorType.Rgba8888, SKAlphaType.Premul);
        string name = SheetCache.Name(sheet, info);
        return cache.Read(name, info) ?? Draw(sheet, info, name);
    }

    private SKImage Draw(SheetTexture sheet, SKImageInfo info, string name)
    {
        using var bitmap = new SKBitmap(info);
        bitmap.Erase(SKColors.Transparent);
        nint pixels = bitmap.GetPixels();
        float x = info.Width / (float)sheet.Width, y = info.Height / (float)sheet.Height;
        // Each picture has a canvas on its own part of the memory, with half the border about it.
        const float over = SheetLayout.Border / 2f;
        Parallel.ForEach(sheet.Pictures, picture =>
        {
            var target = new SKRect(picture.Place.Left * x, picture.Place.Top * y, picture.Place.Right * x, picture.Place.Bottom * y);
            float more = Math.Max(0, over * x - 0.5f);
            var part = SKRectI.Intersect(SKRectI.Ceiling(SKRect.Inflate(target, more, more), outwards: true), info.Rect);
            using var surface = SKSurface.Create(info.WithSize(part.Width, part.Height), pixels + part.Top * info.RowBytes + part.Left * 4, info.RowBytes);
            target.Offset(-part.Left, -part.Top);
            picture.Source.Draw(surface.Canvas, target);
            using var drawn = surface.PeekPixels();
            RepeatEdges(drawn, target);
        });
        bitmap.SetImmutable();
        cache.Write(name, bitmap.PeekPixels());
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>
    /// Carries the outermost pixels that a picture fills wholly on into its border. Pictures that join, like cells and frames,
    /// would else show a thin gap where each fades into its clear border.
    /// </summary>
    private static unsafe void RepeatEdges(SKPixmap pixels, SKRect filled)
    {
        int left = (int)MathF.Ceiling(filled.Left - 0.01f), top = (int)MathF.Ceiling(filled.Top - 0.01f);
        int right = (int)MathF.Floor(filled.Right + 0.01f), bottom = (int)MathF.Floor(filled.Bottom + 0.01f);
        if (right <= left || bottom <= top) return;
        for (int y = top; y < bottom; y++)
        {
            var row = Row(y);
            row[..left].Fill(row[left]);
            row[right..].Fill(row[right - 1]);
        }
        for (int y = 0; y < top; y++) Row(top).CopyTo(Row(y));
        for (int y = bottom; y < pixels.Height; y++) Row(bottom - 1).CopyTo(Row(y));

        Span<uint> Row(int y) => new((byte*)pixels.GetPixels() + y * pixels.RowBytes, pixels.Width);
    }
}
