/*
 * Tests how SVG drawings become sprites on shared sheets: painting without seams or foreign
 * colours, names and places from CSV files, putting sheets away, and baking drawings into one
 * file. The constructor fills a temporary asset folder, Svg adds or replaces a drawing in it, and
 * Dispose deletes it. A test writes its further files before it builds its SpriteSheets, calls
 * Prepare with the scale of the sheets where pixels count, gets sprites by Find and mostly shows
 * them in a Picture through Show. Reading a texture's Image draws the sheet if it has none, so the
 * order of finding, painting and reading matters.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public sealed class SpriteSheetsTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each case, so no case sees the files of another.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("sheets").FullName;

    public SpriteSheetsTests()
    {
        // The first call of Svg also creates the assets folder, which the plain writes below rely
        // on.
        Svg("red", """<rect width="128" height="128" fill="#f00"/>""");
        Svg("blue", """<rect width="128" height="128" fill="#00f"/>""");
        Svg("bear", """
            <rect width="128" height="128" fill="#fff"/>
            <g id="ear" data-pivot="32 40" display="none"><rect x="16" y="8" width="32" height="32" fill="#0f0"/></g>
            """);
        // The g is left open, so this is no well-formed XML. The next drawing is well-formed but
        // has no viewBox to take a size from.
        File.WriteAllText(Path.Combine(folder, "assets", "broken.svg"), """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128"><g></svg>""");
        File.WriteAllText(Path.Combine(folder, "assets", "sizeless.svg"), "<svg/>");
    }

    private string Assets => Path.Combine(folder, "assets");

    private void Svg(string name, string shapes)
    {
        Directory.CreateDirectory(Assets);
        File.WriteAllText(Path.Combine(Assets, name + ".svg"), $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">{shapes}</svg>""");
    }

    /// <summary>
    /// The object is given no parent, yet it appears in the Picture that the test has made before;
    /// keep that order.
    /// </summary>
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
    public void No_picture_shines_into_its_neighbour(float scale)
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.33f);
        using var picture = new Picture(360, 640);
        // Turned and scaled, the edges fall between pixels, where smoothing could draw in blue or
        // white from another picture on the sheet.
        Show(sheets.Find("red")!, scale).Object.LocalAngle = 10;
        using var bitmap = picture.Paint();
        Assert.Contains(bitmap.Pixels, pixel => pixel.Red == 255);
        Assert.All(bitmap.Pixels, pixel => Assert.True(pixel.Green == 0 && pixel.Blue == 0, $"{pixel}"));
    }

    /// <summary>Only the filled part of a picture is painted, which must not cut off any of its soft edge.</summary>
    [Theory]
    [InlineData(0.13f)]
    [InlineData(0.4f)]
    [InlineData(1f)]
    [InlineData(2.9f)]
    public void Clear_borders_are_left_out_unseen(float scale)
    {
        // Fills only x from 11.1 to 71.5 and y from 58.2 to 83 of the 128 × 128 drawing; the rest
        // is clear border.
        Svg("dot", """<ellipse cx="41.3" cy="70.6" rx="30.2" ry="12.4" fill="#fff"/>""");
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.5f);
        var dot = sheets.Find("dot")!;
        using var picture = new Picture(360, 640);
        var shown = Show(dot, scale);
        (shown.Object.LocalAngle, shown.FlipX) = (20, true);
        picture.Paint().Dispose(); // until then nobody knows what is filled
        Assert.NotNull(dot.Picture!.Filled);
        shown.Color = Color.White.WithAlpha(0.99f);
        using var cut = picture.Paint();
        // The same pixels in the same size but without a Picture, so nothing is known of a filled
        // part and the whole area is painted for comparison.
        shown.Sprite = new Sprite { Name = "whole", Texture = dot.Texture, Area = dot.Area, Size = dot.Size };
        using var whole = picture.Paint();
        Assert.Contains(whole.Pixels, pixel => pixel.Red > 200);
        Assert.All(cut.Pixels.Zip(whole.Pixels), pair => Assert.InRange(pair.First.Red - pair.Second.Red, -2, 2));
    }

    /// <summary>They take their pixels from the nearest ones, and from smoothed ones where that could be seen.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1f)]
    [InlineData(5f)]
    public void Soft_pictures_look_like_others(float scale)
    {
        const string glow = """<radialGradient id="g"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><circle cx="64" cy="64" r="64" fill="url(#g)"/>""";
        Svg("glow", glow);
        Svg("other", glow);
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        // Both pictures hold the same drawing and differ only in the last column, so what differs
        // in the paintings comes from the way soft pictures are sampled.
        File.WriteAllText(Path.Combine(Assets, "art", "pictures.csv"), "picture,units,border,largest,repeats,soft\nglow,,,2,,yes\nother,,,2,\n");
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.5f);
        using var picture = new Picture(360, 640);
        var shown = Show(sheets.Find("glow")!, scale);
        using var soft = picture.Paint();
        shown.Sprite = sheets.Find("other");
        using var other = picture.Paint();
        Assert.True(sheets.Find("glow")!.Texture.Soft);
        Assert.Contains(other.Pixels, pixel => pixel.Red > 200);
        Assert.All(soft.Pixels.Zip(other.Pixels), pair => Assert.InRange(pair.First.Red - pair.Second.Red, -12, 12));
    }

    [Fact]
    public void A_picture_is_found_by_a_further_name_in_that_names_own_size()
    {
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        File.WriteAllText(Path.Combine(Assets, "art", "names.csv"), "name,picture\nTexture/Tulip,red\nTexture/Rose,none\n");
        File.WriteAllText(Path.Combine(Assets, "art", "pictures.csv"), "picture,units,border,largest,repeats\nTexture/*,2,,,\n");
        // Collecting starts before the sheets are built, so that a message from reading the names
        // is caught too.
        using var log = Log.Collect();
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        var (named, itself) = (sheets.Find("Texture/Tulip")!, sheets.Find("red")!);
        Assert.Equal((itself.Texture, itself.Area), (named.Texture, named.Area));
        Assert.Equal(new Vector2(2.56f), named.Size);
        Assert.False(sheets.Has("Texture/Rose"));
        Assert.Contains(log.Lines, line => line.Contains("there is no picture 'none'"));
    }

    [Fact]
    public void Pictures_of_different_places_lie_apart()
    {
        Directory.CreateDirectory(Path.Combine(Assets, "art"));
        // The pattern takes in blue and bear but not red.
        File.WriteAllText(Path.Combine(Assets, "art", "places.csv"), "picture,place\nb*,map\n");
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        Assert.NotSame(sheets.Find("red")!.Texture, sheets.Find("blue")!.Texture);
        Assert.Same(sheets.Find("bear")!.Texture, sheets.Find("blue")!.Texture);
    }

    [Fact]
    public void Only_pictures_that_somebody_asks_for_are_drawn()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.5f);
        var first = sheets.Find("red")!;
        // Reading the image draws the sheet with what was asked for until then. If blue were asked
        // for before this, both could lie on one sheet and two colours would come back.
        Assert.Equal([SKColors.Red], Colors(first));
        // One sheet is on show already, so the next picture goes elsewhere.
        Assert.Equal([SKColors.Blue], Colors(sheets.Find("blue")!));

        static SKColor[] Colors(Sprite sprite)
        {
            using var bitmap = SKBitmap.FromImage(sprite.Texture.Image!);
            return [.. bitmap.Pixels.Where(static pixel => pixel.Alpha > 0).Distinct()];
        }
    }

    [Fact]
    public void Pictures_out_of_sight_are_put_away_and_come_back_as_they_were()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.7f);
        var seen = sheets.Find("bear")!.Texture;
        byte[] before = Pixels(seen);
        Assert.False(sheets.PutAway(1000)); // the window still shows it

        // The picture begun at 10 does not use the bear: 100 is too soon after it, 1000 is late
        // enough.
        sheets.BeginPicture(10);
        Assert.False(sheets.PutAway(100)); // it may soon come back
        Assert.True(sheets.PutAway(1000));
        Assert.False(((SheetTexture)seen).HasImage);
        // Nothing is left to put away. Reading the pixels below draws the sheet again and counts
        // as a use, so the call after that is refused as well.
        Assert.False(sheets.PutAway(1000));
        Assert.Equal(before, Pixels(seen));
        Assert.False(sheets.PutAway(1000));

        // Another size of the window needs other pixels.
        sheets.BeginPicture(2000);
        Assert.True(sheets.PutAway(2000));
        // The texture object stays the same and is drawn at the new scale when its image is next
        // read, so a sprite can keep it.
        sheets.Prepare(0.35f);
        Assert.Equal(SheetTexture.Side * 0.35f, seen.Image!.Width, 1f);

        static byte[] Pixels(Texture texture)
        {
            using var bitmap = SKBitmap.FromImage(texture.Image!);
            return bitmap.Bytes;
        }
    }

    [Fact]
    public void Pictures_that_join_leave_no_gap()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.33f);
        using var picture = new Picture(360, 640);
        // Six by six squares, 0.76 units apart, which is just their own width. The centres run
        // from -1.9 to 1.9, so the block covers 4.56 units around the middle.
        for (int i = 0; i < 36; i++) Show(sheets.Find("red")!).Object.LocalPosition = new Vector3(i % 6 - 2.5f, i / 6 - 2.5f, 0) * 0.76f;
        using var bitmap = picture.Paint();
        // The colour must match exactly, as a seam would show as a red mixed with the background.
        // The 220 pixels each way stay inside the block's outer edge.
        for (int y = 320 - 110; y < 320 + 110; y++)
            for (int x = 180 - 110; x < 180 + 110; x++) Assert.Equal(SKColors.Red, bitmap.GetPixel(x, y));
    }

    [Fact]
    public void A_part_lies_on_the_whole_picture_when_its_pivot_does()
    {
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(0.33f);
        using var picture = new Picture();
        Show(sheets.Find("bear")!);
        const float unit = 0.76f / 128;
        // The ear is placed by its pivot (32, 40), measured from the bear's middle (64, 64). SVG
        // counts y downwards and the scene upwards, hence 64 - 40 for the height but 32 - 64
        // across.
        Show(sheets.Find("bear#ear")!).Object.LocalPosition = new Vector3((32 - 64) * unit, (64 - 40) * unit, 0);
        // The ear covers (16, 8) to (48, 40) in the drawing. The first two points lie just inside
        // opposite corners; the last two lie just right of it and just below it, where the white
        // bear shows.
        Assert.Equal("#00ff00", picture.At((20 - 64) * unit, (64 - 12) * unit));
        Assert.Equal("#00ff00", picture.At((44 - 64) * unit, (64 - 36) * unit));
        Assert.Equal("#ffffff", picture.At((54 - 64) * unit, (64 - 24) * unit));
        Assert.Equal("#ffffff", picture.At((32 - 64) * unit, (64 - 48) * unit));
    }

    [Fact]
    public void Broken_pictures_are_named_in_the_log_and_show_a_placeholder()
    {
        var lines = WholeLog.Lines;
        var sheets = new SpriteSheets(new AssetFolder(Assets));
        sheets.Prepare(1);
        foreach (string name in new[] { "broken", "sizeless" })
        {
            var sprite = sheets.Find(name)!;
            using var bitmap = SKBitmap.FromImage(sprite.Texture.Image!);
            // At scale 1 the sprite's area is measured in pixels of the image, so this reads a
            // point 5 pixels inside the placeholder.
            Assert.Equal(new SKColor(0xffff2bd6), bitmap.GetPixel((int)sprite.Area.X + 5, (int)sprite.Area.Y + 5));
            Assert.Contains(lines, line => line.StartsWith($"assets/{name}.svg: "));
        }
        // A name without a file gives null and no placeholder.
        Assert.Null(sheets.Find("missing"));
    }

    [Fact]
    public void Baked_drawings_in_a_file_that_was_cut_off_are_baked_anew()
    {
        string file = Path.Combine(folder, "drawings");
        BakedDrawings.Bake(Assets, file);
        byte[] whole = File.ReadAllBytes(file);
        // Baked drawings are looked up by the hash of their file's bytes, not by name.
        ulong red = Hash.Of(File.ReadAllBytes(Path.Combine(Assets, "red.svg")));
        foreach (int length in (int[])[0, 6, 100, whole.Length - 1])
        {
            File.WriteAllBytes(file, whole[..length]);
            // Closed before the next baking writes to the same file. Even with only the last byte
            // missing, nothing may be found in it.
            using (var cut = new BakedDrawings(file)) Assert.Null(cut.Find(red));
            BakedDrawings.Bake(Assets, file);
            Assert.Equal(whole, File.ReadAllBytes(file));
        }
    }

    [Fact]
    public void A_baked_drawing_holds_until_its_file_changes()
    {
        string file = Path.Combine(folder, "drawings");
        BakedDrawings.Bake(Assets, file);
        Svg("red", """<rect width="128" height="128" fill="#0f0"/>""");
        BakedDrawings.Bake(Assets, file); // takes over what is still right
        // Disposed at the end of the test and so before the folder with its file is deleted.
        using var baked = new BakedDrawings(file);

        byte[] bear = Content("bear");
        Assert.Equal(SvgFile.Parts(bear), baked.Find(Hash.Of(bear))!);
        // This is the middle of the ear. Asked for by its name, the part is drawn although the
        // bear itself keeps it hidden.
        Assert.Equal(new SKColor(0xff00ff00), Middle(baked.Read(Hash.Of(bear), "ear"), 32, 24));
        Assert.Equal(new SKColor(0xff00ff00), Middle(baked.Read(Hash.Of(Content("red")), ""), 64, 64));
        // Changed without baking again, so the new bytes have a hash that the baked file does not
        // know.
        Svg("red", """<rect width="128" height="128" fill="#ff0"/>""");
        Assert.Null(baked.Find(Hash.Of(Content("red"))));
        // A drawing that cannot be read is left out of the baked file.
        Assert.Null(baked.Find(Hash.Of(Content("broken"))));

        byte[] Content(string name) => File.ReadAllBytes(Path.Combine(Assets, name + ".svg"));

        static SKColor Middle(SKPicture picture, int x, int y)
        {
            using var bitmap = new SKBitmap(128, 128);
            using var canvas = new SKCanvas(bitmap);
            canvas.DrawPicture(picture);
            return bitmap.GetPixel(x, y);
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
