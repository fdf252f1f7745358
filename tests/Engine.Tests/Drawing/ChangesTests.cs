using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A window that keeps its last picture gets only what differs painted over it.</summary>
public sealed class ChangesTests
{
    [Fact]
    public void Painting_only_what_differs_shows_the_same_as_painting_all()
    {
        using var kept = new Picture();
        kept.Painter.KeepsPicture = true;
        var random = new Random(5);
        var things = Fill(kept, random);
        var screen = new RenderTexture(Screen.Width, Screen.Height);
        Assert.True(screen.DrawScreen(kept.Scene));
        var last = kept.Square("#ffffff", 1, null, 1, new Vector3(0.3f, -1, 0)); // hides the squares below it
        last.Sprite = new Sprite { Name = "screen", Texture = screen, Area = new Rect(0, 0, screen.Width, screen.Height), Size = new Vector2(4.05f, 7.2f) };
        using var all = new Painter();
        using var surface = SKSurface.Create(new SKImageInfo(270, 480, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (int round = 0; round < 60; round++)
        {
            Change(things[random.Next(things.Count)], random);
            if (round % 7 == 0) things[random.Next(things.Count)].Object.SetActive(round % 2 == 0);
            kept.Scene.Step();
            using var changed = kept.Paint();
            all.Paint(kept.Scene, surface.Canvas, 270, 480);
            using var image = surface.Snapshot();
            using var whole = SKBitmap.FromImage(image);
            Assert.True(whole.Pixels.AsSpan().SequenceEqual(changed.Pixels), $"round {round} of seed 5 differs");
        }
    }

    [Fact]
    public void What_stays_the_same_is_not_painted_again()
    {
        using var surface = SKSurface.Create(new SKImageInfo(270, 480, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var painter = new Painter { KeepsPicture = true };
        using var world = new Picture();
        var moving = world.Square("#ff0000", 0.5f);
        painter.Paint(world.Scene, surface.Canvas, 270, 480);

        surface.Canvas.Clear(SKColors.Blue); // shows where it is painted
        Assert.False(painter.Paint(world.Scene, surface.Canvas, 270, 480));
        moving.Object.LocalPosition = new Vector3(0.3f, 0, 0);
        Assert.True(painter.Paint(world.Scene, surface.Canvas, 270, 480));
        Assert.Equal((SKColors.Red, SKColors.Blue), (At(140, 240), At(20, 20)));

        painter.Forget();
        painter.Paint(world.Scene, surface.Canvas, 270, 480);
        Assert.Equal((SKColors.Red, SKColors.Black), (At(140, 240), At(20, 20)));

        SKColor At(int x, int y)
        {
            using var image = surface.Snapshot();
            using var bitmap = SKBitmap.FromImage(image);
            return bitmap.GetPixel(x, y);
        }
    }

    [Fact]
    public void Small_things_apart_from_each_other_take_few_calls()
    {
        using var picture = new Picture();
        picture.Painter.KeepsPicture = true;
        var light = new Material("additive");
        for (int order = 0; order < 10; order++)
        {
            var place = new Vector3(0, order - 5, 0);
            picture.Square("#800000", 0.5f, null, order, place);
            picture.Square("#000080", 0.5f, null, order, place).Material = light;
        }
        Assert.Equal("#800080", picture.At(0, 1));
        Assert.Equal(2, picture.Painter.Runs);
    }

    /// <summary>Squares of all kinds upon each other: plain, in a group, blended, coloured by programs that ask for their place, behind a mask.</summary>
    private static List<SpriteRenderer> Fill(Picture picture, Random random)
    {
        var canvas = new SceneObject("canvas") { LocalScale = new Vector3(0.01f) };
        canvas.Add<RectArea>().SizeDelta = new Vector2(720, 1280);
        canvas.Add<Canvas>().SortingOrder = 5;
        var window = new SceneObject("window", canvas);
        window.Add<RectArea>().SizeDelta = new Vector2(200, 300);
        window.Add<RectMask>();
        var group = new SceneObject("group");
        group.Add<SortingGroup>().SortingOrder = 2;
        var hole = new Material("circle hole");
        hole.SetFloat("_CircleDiameter", 0.4f);
        hole.SetFloat("_SliderBorder", 0.2f);
        Material?[] materials = [null, null, new Material("additive"), new Material("multiply"), hole];

        var things = new List<SpriteRenderer>();
        for (int i = 0; i < 60; i++)
        {
            var thing = picture.Square("#ffffff", 1, (i % 4) switch { 1 => group, 2 => window, _ => null }, random.Next(4));
            if (i % 4 == 2) thing.Object.LocalScale = new Vector3(100);
            thing.Material = materials[random.Next(materials.Length)];
            Change(thing, random);
            things.Add(thing);
        }
        return things;
    }

    private static void Change(SpriteRenderer thing, Random random)
    {
        float unit = thing.Object.Parent?.Name == "window" ? 100 : 1;
        thing.Object.LocalPosition = new Vector3(random.NextSingle() * 6 - 3, random.NextSingle() * 10 - 5, 0) * unit;
        thing.Object.LocalAngle = random.Next(3) * 20;
        thing.Color = new Color(random.NextSingle(), random.NextSingle(), random.NextSingle(), random.Next(1, 4) / 3f);
    }
}
