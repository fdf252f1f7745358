using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public sealed class SpriteSheetsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sheets").FullName;

    public SpriteSheetsTests()
    {
        Svg("red", """<rect width="128" height="128" fill="#f00"/>""");
        Svg("blue", """<rect width="128" height="128" fill="#00f"/>""");
        Svg("bear", """
            <rect width="128" height="128" fill="#fff"/>
            <g id="ear" data-pivot="32 40" display="none"><rect x="16" y="8" width="32" height="32" fill="#0f0"/></g>
            """);
        File.WriteAllText(Path.Combine(folder, "assets", "broken.svg"), """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128"><g></svg>""");
        File.WriteAllText(Path.Combine(folder, "assets", "sizeless.svg"), "<svg/>");
    }

    private string Assets => Path.Combine(folder, "assets");

    private string Cache => Path.Combine(folder, "cache");

    private void Svg(string name, string shapes)
    {
        Directory.CreateDirectory(Assets);
        File.WriteAllText(Path.Combine(Assets, name + ".svg"), $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">{shapes}</svg>""");
    }

    private static SpriteRenderer Show(Sprite sprite, float scale = 1)
    {
        var renderer = new SceneObject(sprite.Name) { LocalScale = new Vector3(scale) }.Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        return renderer;
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(0.21f)]
    [InlineData(3.7f)]
    public async Task No_picture_shines_into_its_neighbour(float scale)
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets), null);
        await sheets.Prepare(0.33f);
        using var picture = new Picture(360, 640);
        Show(sheets.Find("red")!, scale).Object.LocalAngle = 10;
        using var bitmap = picture.Paint();
        Assert.Contains(bitmap.Pixels, pixel => pixel.Red == 255);
        Assert.All(bitmap.Pixels, pixel => Assert.True(pixel.Green == 0 && pixel.Blue == 0, $"{pixel}"));
    }

    [Fact]
    public void A_picture_is_found_by_a_further_name_in_that_names_own_size()
    {
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        File.WriteAllText(Path.Combine(Assets, "art", "names.csv"), "name,picture\nTexture/Tulip,red\nTexture/Rose,none\n");
        File.WriteAllText(Path.Combine(Assets, "art", "pictures.csv"), "picture,units,border,largest,repeats\nTexture/*,2,,,\n");
        using var log = Log.Collect();
        var sheets = new SpriteSheets(new AssetFolder(Assets), null);
        var (named, itself) = (sheets.Find("Texture/Tulip")!, sheets.Find("red")!);
        Assert.Equal((itself.Texture, itself.Area), (named.Texture, named.Area));
        Assert.Equal(new Vector2(2.56f), named.Size);
        Assert.False(sheets.Has("Texture/Rose"));
        Assert.Contains(log.Lines, line => line.Contains("there is no picture 'none'"));
    }

    [Fact]
    public async Task The_first_screens_pictures_are_there_before_all_others()
    {
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        File.WriteAllText(Path.Combine(Assets, "art", "pictures.csv"), "picture,units,border,largest,repeats,first\nred,,,40,\nblue,,,,,yes\n");
        var sheets = new SpriteSheets(new AssetFolder(Assets), null);
        var made = new List<(bool Blue, bool Red)>();
        await sheets.Prepare(0.1f, _ => made.Add((sheets.Find("blue")!.Texture.Image is not null, sheets.Find("red")!.Texture.Image is not null)));
        Assert.Equal((true, false), made[0]);
    }

    [Fact]
    public async Task A_large_picture_is_made_when_somebody_asks_for_it()
    {
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        File.WriteAllText(Path.Combine(Assets, "art", "pictures.csv"), "picture,units,border,largest,repeats,first\nred,,,40,,\n");
        var sheets = new SpriteSheets(new AssetFolder(Assets), Cache);
        await sheets.Prepare(0.1f);
        int small = Directory.GetFiles(Cache, "*x*-?").Length;
        var red = sheets.Find("red")!;
        await sheets.Prepare(0.1f);
        Assert.NotNull(red.Texture.Image);
        Assert.Equal(small + 1, Directory.GetFiles(Cache, "*x*-?").Length);
    }

    [Fact]
    public void Old_sheets_leave_the_cache_but_measured_parts_stay()
    {
        var cache = new SheetCache(Cache);
        string part = "ear" + SheetCache.NumbersEnding;
        cache.WriteNumbers(part, [1, 2]);
        using var bitmap = new SKBitmap(1, 1);
        for (int i = 0; i < 70; i++) cache.Write($"{i}-1x1", bitmap.PeekPixels());
        Assert.Equal([1, 2], cache.ReadNumbers(part, 2)!);
        Assert.InRange(Directory.GetFiles(Cache).Length, 50, 65);
    }

    [Fact]
    public async Task Pictures_that_join_leave_no_gap()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets), null);
        await sheets.Prepare(0.33f);
        using var picture = new Picture(360, 640);
        for (int i = 0; i < 36; i++) Show(sheets.Find("red")!).Object.LocalPosition = new Vector3(i % 6 - 2.5f, i / 6 - 2.5f, 0) * 0.76f;
        using var bitmap = picture.Paint();
        for (int y = 320 - 110; y < 320 + 110; y++)
            for (int x = 180 - 110; x < 180 + 110; x++) Assert.Equal(SKColors.Red, bitmap.GetPixel(x, y));
    }

    [Fact]
    public async Task A_part_lies_on_the_whole_picture_when_its_pivot_does()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets), null);
        await sheets.Prepare(0.33f);
        using var picture = new Picture();
        Show(sheets.Find("bear")!);
        const float unit = 0.76f / 128;
        Show(sheets.Find("bear#ear")!).Object.LocalPosition = new Vector3((32 - 64) * unit, (64 - 40) * unit, 0);
        Assert.Equal("#00ff00", picture.At((20 - 64) * unit, (64 - 12) * unit));
        Assert.Equal("#00ff00", picture.At((44 - 64) * unit, (64 - 36) * unit));
        Assert.Equal("#ffffff", picture.At((52 - 64) * unit, (64 - 24) * unit));
        Assert.Equal("#ffffff", picture.At((32 - 64) * unit, (64 - 46) * unit));
    }

    [Fact]
    public async Task Broken_pictures_are_named_in_the_log_and_show_a_placeholder()
    {
        var lines = new List<string>();
        var sink = Log.Sink;
        Log.Sink = (_, text) => { lock (lines) lines.Add(text); };
        SpriteSheets sheets;
        try
        {
            sheets = new SpriteSheets(new AssetFolder(Assets), null);
            await sheets.Prepare(1);
        }
        finally
        {
            Log.Sink = sink;
        }
        foreach (string name in new[] { "broken", "sizeless" })
        {
            Assert.Contains(lines, line => line.StartsWith($"assets/{name}.svg: "));
            var sprite = sheets.Find(name)!;
            using var bitmap = SKBitmap.FromImage(sprite.Texture.Image!);
            Assert.Equal(new SKColor(0xffff2bd6), bitmap.GetPixel((int)sprite.Area.X + 5, (int)sprite.Area.Y + 5));
        }
        Assert.Null(sheets.Find("missing"));
    }

    [Fact]
    public async Task Finished_sheets_are_read_until_a_picture_changes()
    {
        async Task<byte[]> Pixels(string name)
        {
            var sheets = new SpriteSheets(new AssetFolder(Assets), Cache);
            await sheets.Prepare(0.5f);
            var sprite = sheets.Find(name)!;
            using var bitmap = SKBitmap.FromImage(sprite.Texture.Image!);
            var middle = bitmap.GetPixel((int)(sprite.Area.Center.X / 2), (int)(sprite.Area.Center.Y / 2));
            return [middle.Red, middle.Green, middle.Blue];
        }

        Assert.Equal([255, 0, 0], await Pixels("red"));
        string kept = Assert.Single(Directory.GetFiles(Cache, "*x*-?"));
        var content = File.ReadAllBytes(kept);
        Array.Fill(content, (byte)255);
        File.WriteAllBytes(kept, content);
        Assert.Equal([255, 255, 255], await Pixels("red"));

        Svg("red", """<rect width="128" height="128" fill="#0f0"/>""");
        Assert.Equal([0, 255, 0], await Pixels("red"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
