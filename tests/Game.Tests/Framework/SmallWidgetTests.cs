using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework.Tests;

public class SmallWidgetTests
{
    private readonly Scene scene = new() { Assets = new Assets { AtOnce = true } };

    private void Step(int count)
    {
        for (int i = 0; i < count; i++) scene.Step();
    }

    [Fact]
    public void An_object_shrinks_under_the_finger()
    {
        var item = new SceneObject("item") { LocalScale = new Vector3(2) };
        var effect = item.Add(new ButtomEffects { obj = item });
        Step(1);
        effect.OnPointerDown(null!);
        Step(6);
        Assert.Equal(1.95f, item.LocalScale.X, 3);
        effect.OnPointerUp(null!);
        Step(6);
        Assert.Equal(2, item.LocalScale.X, 3);
    }

    [Theory]
    [InlineData(25, "one line", new[] { 2f })]
    [InlineData(8, "one line", new[] { 1f })]
    [InlineData(30, "two\nlines", new[] { 3f, 3f })]
    public void A_link_is_underlined_line_by_line(float size, string words, float[] thickness)
    {
        var item = new SceneObject("link", Canvas.CreateRoot("canvas").Object);
        item.Add<RectArea>().SizeDelta = new Vector2(400, 100);
        var text = item.Add(new Text { Content = words, FontSize = size, Alignment = TextAlignment.MiddleLeft });
        int clicks = 0;
        item.Add(new MultipleLinkButton { ClickEvent = () => clicks++ });
        Step(2);
        var lines = item.Children.Select(child => child.Area!).ToArray();
        Assert.Equal(thickness, lines.Select(line => line.Height));
        Assert.Equal(text.Lines.Select(line => (line.X, line.Width)), lines.Select(line => (line.AnchoredPosition.X, line.Width)));
        Assert.Equal(-text.PreferredHeight / 2, lines[^1].AnchoredPosition.Y, 2);
        item.Get<Button>()!.OnPointerClick(null!);
        Assert.Equal(1, clicks);

        text.Content = "another";
        Step(2);
        Assert.Single(item.Children);
    }

    [Theory]
    [InlineData(1080f / 2340, 0.8205f)]
    [InlineData(1080f / 1920, 1)]
    [InlineData(0.75f, 1)]
    public void Effects_shrink_on_narrow_screens(float aspect, float scale) => Assert.Equal(scale, UIParticleScale.ScaleFor(aspect), 3);

    // A full circle of 200 pixels in 1.1 s, and strokes that are none.
    [Theory]
    [InlineData(true, 360, 1)]
    [InlineData(false, 360, 0)]
    [InlineData(true, 180, 0)]
    public void Testers_open_their_panel_with_a_circle(bool testMode, float degrees, int opened)
    {
        TestModeInEditor.GetInstance()._TestModeInEditor = testMode;
        using var log = Log.Collect();
        new SceneObject("judge").Add<JudgeDraw>();
        scene.Input.PointerDown(0, At(0));
        Step(1);
        for (int i = 1; i <= 66; i++)
        {
            scene.Input.PointerMoved(0, At(degrees * i / 66));
            Step(1);
        }
        scene.Input.PointerUp(0, At(degrees));
        Step(2);
        // Nobody has told this scene where its forms are, so the panel is looked for in vain.
        Assert.Equal(opened, log.Lines.Count(line => line.Contains("GMUIForm")));

        static Vector2 At(float degrees) => new(500 + 100 * MathF.Cos(degrees * MathF.PI / 180), 900 + 100 * MathF.Sin(degrees * MathF.PI / 180));
    }
}
