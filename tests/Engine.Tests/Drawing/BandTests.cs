using System.Numerics;

namespace Engine.Tests;

public class BandTests
{
    [Fact]
    public void A_line_shows_up_to_its_alpha_keys_whatever_its_points()
    {
        using var picture = new Picture();
        var line = new SceneObject("line") { LocalPosition = new Vector3(0, 1, 0) }.Add<LineRenderer>();
        line.Points = [new Vector3(-3, 0, 0), new Vector3(3, 0, 0)];
        line.Width = 1;
        line.Gradient = new Gradient([(0, Color.Parse("#ff0000")), (1, Color.Parse("#ff0000"))], [(0, 1)]);
        string Seen() => string.Concat(new[] { -2.5f, -0.5f, 0.5f, 2.5f }.Select(x => picture.At(x, 1.2f) switch { "#ff0000" => 'r', "#000000" => '.', _ => '?' }));
        Assert.Equal("rrrr", Seen());
        line.SetAlphas([(0, 1), (0.5f, 1), (0.501f, 0), (1, 0)]);
        Assert.Equal("rr..", Seen());
        Assert.Equal("#000000", picture.At(-2, 1.6f));
    }

    [Fact]
    public void A_trail_follows_fades_and_can_be_cleared()
    {
        using var picture = new Picture();
        var item = new SceneObject("comet");
        var trail = item.Add<TrailRenderer>();
        trail.Width = Curve.Constant(1);
        trail.Gradient = new Gradient([(0, Color.White)], [(0, 1)]);
        void Fly(float to)
        {
            for (int i = 0; i < 10; i++)
            {
                item.Position += new Vector3((to - item.Position.X) / (10 - i), 0, 0);
                picture.Scene.Step();
            }
        }

        Fly(3);
        Assert.Equal("#ffffff #ffffff", $"{picture.At(0.4f, 0)} {picture.At(2.8f, 0)}");
        for (int i = 0; i < 25; i++) picture.Scene.Step();
        Assert.Equal("#000000 #ffffff", $"{picture.At(0.4f, 0)} {picture.At(2.8f, 0)}");
        for (int i = 0; i < 10; i++) picture.Scene.Step();
        picture.Paint().Dispose();
        picture.Scene.Step();
        Assert.False(picture.Scene.NeedsDrawing);

        trail.Clear();
        item.Position = new Vector3(-3, 2, 0);
        Fly(0);
        Assert.Equal("#000000", picture.At(1, 0.7f));
        Assert.Equal("#ffffff", picture.At(-1, 2));
    }
}
