using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class MaterialTests
{
    /// <summary>The left half filled, the right half clear.</summary>
    private static ImageTexture LeftHalf(SKColor color)
    {
        var bitmap = new SKBitmap(64, 64);
        bitmap.Erase(SKColors.Transparent);
        for (int y = 0; y < 64; y++)
            for (int x = 0; x < 32; x++) bitmap.SetPixel(x, y, color);
        return new ImageTexture(SKImage.FromBitmap(bitmap));
    }

    // A red square, 4 wide about (1, 0), and what is seen at (-0.5, 0), (0.5, 0), (1.5, 0) and (2.5, 0). The screen's middle is at 0,
    // the square's at 1.
    [Theory]
    [InlineData("plain", "red red red red")]
    [InlineData("mask", "red red black black")]
    [InlineData("cut out", "black black red red")]
    [InlineData("screen mask", "red black black black")]
    [InlineData("screen fill", "blue red red red")]
    [InlineData("screen window", "blue black black black")]
    [InlineData("grey", "grey grey grey grey")]
    [InlineData("unknown", "red red red red")]
    public void Colours_by_its_textures(string shader, string seen)
    {
        using var log = Log.Collect();
        using var picture = new Picture();
        var square = picture.Square("#ff0000", 4, at: new Vector3(1, 0, 0));
        square.Material = new Material(shader);
        square.Material.SetTexture("_MaskTex", LeftHalf(SKColors.White));
        if (shader is "screen fill" or "screen window") square.Material.SetTexture("_CoverTex", LeftHalf(SKColors.Blue));
        square.Color = Color.White;
        square.Sprite = new Sprite { Name = "red", Texture = Red, Area = new Rect(0, 0, 8, 8), Size = new Vector2(4) };
        Assert.Equal(seen, string.Join(' ', new[] { -0.5f, 0.5f, 1.5f, 2.5f }.Select(x => Name(picture.At(x, 0)))));
        Assert.Equal(shader == "unknown" ? 1 : 0, log.Lines.Count);
    }

    // The object is turned by a quarter and twice as large; the hole lies 1 to the right of its middle, so 2 above it in the world.
    [Theory]
    [InlineData("circle hole")]
    [InlineData("rectangle hole")]
    public void Cuts_holes_measured_in_the_objects_units(string shader)
    {
        using var picture = new Picture();
        var square = picture.Square("#ff0000", 3);
        square.Object.LocalAngle = 90;
        square.Object.LocalScale = new Vector3(2);
        var material = square.Material = new Material(shader);
        Assert.Equal("#ff0000", picture.At(0, 2)); // all zero: no hole

        material.SetVector("_Center", new Vector4(1, 0, 0, 0));
        material.SetFloat("_CircleDiameter", 0.8f);
        material.SetFloat("_RectWidth", 0.4f);
        material.SetFloat("_RectHeight", 0.4f);
        Assert.Equal("#000000 #000000 #ff0000 #ff0000", string.Join(' ', picture.At(0, 2), picture.At(0.7f, 2), picture.At(0.9f, 2), picture.At(2, 0)));
        material.SetFloat("_SliderBorder", 0.2f);
        Assert.InRange(Color.Parse(picture.At(1, 2)).R, 0.4f, 0.6f);
    }

    [Fact]
    public void Darkens_the_screen_around_holes_drawn_by_a_camera()
    {
        using var picture = new Picture();
        picture.Square("#ffffff", 20);
        var hole = picture.Square("#ff0000", 2, at: new Vector3(1, 3, 0));
        hole.Object.Layer = "EHole";
        var camera = new SceneObject("mask camera").Add<Camera>();
        (camera.Size, camera.Layers, camera.Target) = (6.4f, ["EHole"], new RenderTexture(Screen.Width, Screen.Height));
        camera.Render();
        hole.Object.SetActive(false);

        var dark = new SceneObject("dark") { LocalScale = new Vector3(7.2f, 12.8f, 0) }.Add<QuadRenderer>();
        dark.Material = new Material("holes") { MainTexture = camera.Target };
        dark.Color = Color.Black.WithAlpha(0.8f);
        Assert.Equal("#ffffff #333333 #333333", string.Join(' ', picture.At(1, 3), picture.At(-1, 3), picture.At(3, -6)));
    }

    [Fact]
    public void Scrolls_a_repeated_texture()
    {
        using var picture = new Picture();
        var quad = new SceneObject("belt") { LocalScale = new Vector3(4) }.Add<QuadRenderer>();
        using var half = SKBitmap.FromImage(LeftHalf(SKColors.Red).Image!);
        quad.Material = new Material("plain") { MainTexture = new ImageTexture(SKImage.FromBitmap(half)) { Repeats = true } };
        Assert.Equal("red black", $"{Name(picture.At(-1, 0))} {Name(picture.At(1, 0))}");
        quad.Material.MainTextureOffset = new Vector2(1.5f, 0.25f);
        Assert.Equal("black red", $"{Name(picture.At(-1, 0))} {Name(picture.At(1, 0))}");
    }

    private static Texture Red
    {
        get
        {
            using var bitmap = new SKBitmap(8, 8);
            bitmap.Erase(SKColors.Red);
            return new ImageTexture(SKImage.FromBitmap(bitmap));
        }
    }

    private static string Name(string color) => color switch
    {
        "#ff0000" => "red", "#0000ff" => "blue", "#000000" => "black", "#4c4c4c" or "#4d4d4d" => "grey", _ => color,
    };
}
