/*
 * Tests what a scene decides for itself: how long a label stays on the screen, which must be asked
 * for again in each step, and which camera is the main one. The first test counts green pixels
 * before and after the asking stops; the second compares camera objects and paints nothing.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class ScreenLabelTests
{
    [Fact]
    public void A_label_is_seen_over_everything_as_long_as_it_is_shown()
    {
        using var picture = new Picture();
        picture.Square("#0000ff", 20, order: 30000);
        var counter = new SceneObject("counter").Add<Probe>();
        counter.OnUpdate = () => picture.Scene.Labels.Show(new Vector2(540, 960), new Vector2(300, 200), "<color=#00ff00><size=150>■■</size></color>", new LabelStyle(50, Bold: true, Border: 10));
        picture.Scene.Step();
        Assert.True(Green() > 100);

        // Cleared by hand, so that only the next step could set it again.
        picture.Scene.NeedsDrawing = false;
        picture.Scene.Step();
        Assert.False(picture.Scene.NeedsDrawing); // the same label needs no new picture
        // Without a call to Show in the next step the label goes, and that change does need a new
        // picture.
        counter.OnUpdate = null;
        picture.Scene.Step();
        Assert.True(picture.Scene.NeedsDrawing);
        Assert.Equal(0, Green());

        // In the quarter right of and below the middle of the screen, where it was put.
        int Green()
        {
            using var bitmap = picture.Paint();
            var green = Enumerable.Range(0, bitmap.Width * bitmap.Height).Where(i => bitmap.GetPixel(i % bitmap.Width, i / bitmap.Width) is { Green: > 200, Blue: < 80 }).ToList();
            Assert.All(green, i => Assert.True(i % bitmap.Width >= bitmap.Width / 2 && i / bitmap.Width >= bitmap.Height / 2));
            return green.Count;
        }
    }

    [Fact]
    public void The_main_camera_is_the_one_with_the_tag_or_else_the_lowest()
    {
        var scene = new Scene();
        Assert.Null(scene.MainCamera);
        var upper = new SceneObject("interface").Add<Camera>();
        upper.Depth = 50;
        var board = new SceneObject("board").Add<Camera>();
        // Nothing has the tag yet, so the depth decides: the board's own lies below 50.
        Assert.Same(board, scene.MainCamera);
        upper.Object.Tag = "MainCamera";
        Assert.Same(upper, scene.MainCamera);
    }
}
