/*
 * Tests what is painted in the room left and right of the screen when the window is wide. Beside
 * components supply the landscape, its light and a shade; the tests paint, let steps pass until
 * the fade is over, and then read single pixels as colour names. The checks of a test share one
 * scene, so each builds on the state that the one before has left.
 */
using SkiaSharp;

namespace Engine.Tests;

public class SideBarsTests
{
    [Fact]
    public void A_wide_window_shows_the_landscape_mirrored_at_both_sides_and_darkens_with_it()
    {
        using var picture = new Picture(1440, 480); // the screen fills 270 pixels in the middle
        using var drawing = new SKBitmap(90, 160);
        drawing.Erase(SKColors.Blue);
        drawing.Erase(SKColors.Red, SKRectI.Create(45, 160));
        var texture = new ImageTexture(SKImage.FromBitmap(drawing));
        var land = new SceneObject("land").Add<Beside>();
        land.Sprite = new Sprite { Name = "land", Texture = texture, Area = new Rect(0, 0, 90, 160), Size = new(7.2f, 12.8f) };
        // The landscape is 270 pixels wide here, so 25 pixels left of the screen's edge at 585 the
        // mirror image shows its column 8, red, and 225 pixels out its column 75, blue.
        Assert.Equal("red blue | blue red", Sides());

        land.Light = Color.Parse("#0000ff");
        Assert.Equal("blue blue | blue blue", Sides());
        land.Light = Color.White;

        var dark = new SceneObject("dark").Add<Beside>();
        dark.Shade = Color.Parse("#00ff00");
        Assert.Equal("green green | green green", Sides());
        dark.Object.SetActive(false);
        Assert.Equal("red blue | blue red", Sides());

        string Sides()
        {
            picture.Paint().Dispose();
            for (int i = 0; i < 30; i++) picture.Scene.Step(); // it fades over
            using var bitmap = picture.Paint();
            return $"{At(560)} {At(360)} | {At(880)} {At(1080)}"; // beside the screen and farther out, where the mirror image has its other half

            // Blue is also the answer for black, which is what a blue light leaves of the red
            // half.
            string At(int x) => bitmap.GetPixel(x, 240) is var pixel && pixel.Red > Math.Max(pixel.Green, pixel.Blue) ? "red" : pixel.Green > pixel.Blue ? "green" : "blue";
        }
    }

    [Fact]
    public void The_sides_scroll_with_a_landscape_that_goes_on_above()
    {
        using var picture = new Picture(1440, 480);
        var land = new SceneObject("land").Add<Beside>();
        (land.Sprite, land.Above, land.Sunk) = (Plain(SKColors.Red), Plain(SKColors.Blue), 0.75f);
        for (int i = 0; i < 30; i++) picture.Scene.Step();
        picture.Paint().Dispose();
        for (int i = 0; i < 30; i++) picture.Scene.Step();
        Assert.Equal("blue red", Column());
        // Read without further steps: a changed Sunk shows in the next painting. The edge rises
        // from 0.75 × 480 = 360 to 0.25 × 480 = 120, above both points.
        land.Sunk = 0.25f;
        Assert.Equal("red red", Column());

        string Column()
        {
            using var bitmap = picture.Paint();
            return $"{At(300)} {At(440)}"; // the edge lies at 360, then at 120

            string At(int y) => bitmap.GetPixel(400, y) is var pixel && pixel.Red > pixel.Blue ? "red" : "blue";
        }
    }

    private static Sprite Plain(SKColor color)
    {
        using var drawing = new SKBitmap(90, 160);
        drawing.Erase(color);
        return new Sprite { Name = color.ToString(), Texture = new ImageTexture(SKImage.FromBitmap(drawing)), Area = new Rect(0, 0, 90, 160), Size = new(7.2f, 12.8f) };
    }
}
