using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A canvas of 4 × 4 world units in the middle of the picture, 400 units wide. Colours are read at places of the world.</summary>
public sealed class InterfacePictureTests : IDisposable
{
    private readonly Picture picture = new();
    private readonly SceneObject form;

    public InterfacePictureTests()
    {
        form = new SceneObject("form") { LocalScale = new Vector3(Canvas.Unit, Canvas.Unit, 1) };
        form.Add<RectArea>().SizeDelta = new Vector2(400);
        form.Add<Canvas>().SortingOrder = 100;
    }

    public void Dispose() => picture.Dispose();

    private sealed class Redden : Component, IMeshEffect
    {
        public void Modify(GraphicMesh mesh)
        {
            for (int i = 0; i < mesh.Quads.Count; i++) mesh.Quads[i] = mesh.Quads[i] with { Color = new Color(1, 0, 0) };
        }
    }

    /// <summary>Green 20 units wide, as outline effects ask for it.</summary>
    private sealed class GreenOutline : Component, IMeshEffect
    {
        public void Modify(GraphicMesh mesh)
        {
            for (int i = 0; i < mesh.Quads.Count; i += 4)
            {
                var (first, third) = (mesh.Quads[i], mesh.Quads[i + 2]);
                var (size, middle) = (first.Position - third.Position, (first.Position + third.Position) / 2);
                var uv = first.Uv0 - third.Uv0;
                for (int j = i; j < i + 4; j++)
                {
                    var vertex = mesh.Quads[j];
                    var growth = new Vector2(vertex.Position.X > middle.X ? 20 : -20, vertex.Position.Y > middle.Y ? 20 : -20);
                    vertex.Position += new Vector3(growth, 0);
                    vertex.Uv0 += new Vector4(growth.X * uv.X / size.X, growth.Y * uv.Y / size.Y, 0, 0);
                    vertex.Uv1 = new Vector4(third.Uv0.X + Math.Min(uv.X, 0), third.Uv0.Y, first.Uv0.X + Math.Max(-uv.X, 0), first.Uv0.Y);
                    vertex.Normal = new Vector3(0, 0, 20);
                    vertex.Uv3 = new Vector4(0, 1, 0, 1);
                    mesh.Quads[j] = vertex;
                }
            }
        }
    }

    /// <summary>The sprite is a white frame, a quarter of its side thick, round a blue middle; left of it on the sheet all is red.</summary>
    private Image Framed(float width, float height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(80, 40));
        surface.Canvas.Clear(SKColors.Red);
        surface.Canvas.DrawRect(40, 0, 40, 40, new SKPaint { Color = SKColors.White });
        surface.Canvas.DrawRect(50, 10, 20, 20, new SKPaint { Color = SKColors.Blue });
        var image = new SceneObject("image", form).Add<RectArea>().Object.Add<Image>();
        image.Object.Area!.SetSize(new Vector2(width, height));
        image.Sprite = new Sprite
        {
            Name = "frame", Texture = new ImageTexture(surface.Snapshot()), Area = new Rect(40, 0, 40, 40), Size = new Vector2(0.4f), Border = new Vector4(0.25f),
        };
        return image;
    }

    private string Seen(params (float X, float Y)[] places) => string.Join(' ', places.Select(place => picture.At(place.X, place.Y) switch
    {
        "#ff0000" => "red", "#00ff00" => "green", "#0000ff" => "blue", "#ffffff" => "white", "#000000" => "-", var other => other,
    }));

    [Fact]
    public void Borders_keep_their_size_under_mesh_effects_and_when_partly_filled()
    {
        var image = Framed(320, 320);
        image.DrawMode = SpriteDrawMode.Sliced; // borders of 10 units
        (float, float)[] places = [(-1.4f, 0), (-1.55f, 0), (1.4f, 0), (1.55f, 0)];
        Assert.Equal("blue white blue white", Seen(places));
        image.FillAmount = 0.75f;
        Assert.Equal("blue white - -", Seen(places));
        image.FillDirection = FillDirection.Clockwise; // the upper left quarter is empty
        Assert.Equal("blue blue white -", Seen((1.4f, 1), (-1.4f, -1), (-1.55f, -1), (-1.4f, 1)));
        image.FillAmount = 1;
        image.Object.Add<Redden>();
        Assert.Equal("- red - red", Seen(places)); // red on blue is black
    }

    [Theory]
    [InlineData(SpriteDrawMode.Simple)]
    [InlineData(SpriteDrawMode.Sliced)]
    public void An_outlined_image_stays_in_place_and_shows_nothing_of_its_neighbours_on_the_sheet(SpriteDrawMode mode)
    {
        var image = Framed(200, 200);
        image.DrawMode = mode;
        image.Material = new Material("UI/OutlineEx");
        image.Object.Add<GreenOutline>();
        Assert.Equal("blue white green green green -", Seen((0, 0), (-0.96f, 0), (-1.1f, 0), (1.1f, 0), (0, 1.1f), (-1.3f, 0)));
    }

    [Fact]
    public void Masks_and_fading_groups_hold_for_sprites_in_a_form()
    {
        var window = new SceneObject("window", form);
        window.Add<RectArea>().SetSize(new Vector2(200));
        window.Add<RectMask>();
        var bear = picture.Square("#ff0000", 300, window);
        Assert.Equal("red -", Seen((0, 0), (1.3f, 0)));
        window.Add<CanvasGroup>().Alpha = 0.5f;
        Assert.InRange(Color.Parse(picture.At(0, 0)).R, 0.45f, 0.55f);
        bear.Object.SetParent(null);
        Assert.Equal("red red", Seen((0, 0), (1.3f, 0)));
    }

    [Fact]
    public void A_button_that_stands_out_stays_when_its_window_fades()
    {
        var window = new SceneObject("window", form).Add<CanvasGroup>();
        var button = new SceneObject("button", window.Object).Add<CanvasGroup>();
        picture.Square("#ff0000", 300, button.Object);
        window.Alpha = 0;
        Assert.Equal("-", Seen((0, 0)));
        button.StandsOut = true;
        Assert.Equal("red", Seen((0, 0)));
        button.Alpha = 0;
        Assert.Equal("-", Seen((0, 0)));
    }

    [Fact]
    public void A_golden_text_runs_from_light_to_deep_wherever_its_form_stands()
    {
        var text = new SceneObject("name", form).Add<RectArea>().Object.Add<Text>();
        (text.Content, text.FontSize, text.Wraps) = ("■", 300, false);
        var area = text.Object.Area!;
        area.SetSize(new Vector2(200));
        picture.Paint();
        var gold = new Material("gold name");
        gold.SetVector("_Border", new Vector4(0, 200, -100, 100));
        gold.SetFloat("_Range", 1);
        gold.SetFloat("_ExtraRange", 0.01f);
        text.Material = gold;
        string here = Blues();
        form.LocalPosition = new Vector3(1, 2, 0);
        Assert.Equal(here, Blues());
        Assert.NotEqual(here.Split(' ')[0], here.Split(' ')[1]);

        string Blues()
        {
            var middle = form.Position;
            return $"{picture.At(middle.X, middle.Y + 0.5f)} {picture.At(middle.X, middle.Y - 0.5f)}";
        }
    }
}
