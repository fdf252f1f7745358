/*
 * Plays three small clips on a skeleton of one square and checks which clip each track holds, when
 * the Completed event comes and what is painted. The constructor registers the sprite, builds the
 * skeleton and writes each completion to a list as track and clip. Tests then set or queue clips
 * and step the scene, at 60 steps a second. Middle paints the scene and reads the pose back from
 * pixels, so it needs a camera in the scene.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class SkeletonTests
{
    /// <summary>
    /// The lengths are 12, 18 and 30 steps. Two clips move only x and one only scaleY, so that
    /// overriding on one track can be told from keeping what another does.
    /// </summary>
    private const string Square = """
        <skeleton>
          <part name="square" sprite="square" />
          <clip name="left" length="0.2"><x of="square" keys="0:-300" /></clip>
          <clip name="right" length="0.3"><x of="square" keys="0:300" /></clip>
          <clip name="tall" length="0.5"><scaleY of="square" keys="0:3" /></clip>
        </skeleton>
        """;

    private readonly Scene scene = new();
    private readonly Skeleton skeleton;
    private readonly List<string> completed = [];

    public SkeletonTests()
    {
        // Any sprite name gives the same white square, one unit wide. It is registered before the
        // skeleton that refers to it is built.
        scene.Assets.Register(_ => new Sprite { Name = "square", Texture = Texture.White, Area = new Rect(0, 0, 1, 1), Size = Vector2.One }, _ => true);
        skeleton = new SceneObject("skeleton").Add(new Skeleton { Data = SkeletonData.Parse("test", Square, "test.xml") });
        skeleton.Completed += (track, clip) => completed.Add($"{track} {clip}");
    }

    private void Step(int steps)
    {
        for (int i = 0; i < steps; i++) scene.Step();
    }

    [Fact]
    public void A_clip_queued_on_an_empty_higher_track_comes_after_its_delay_and_leaves_with_a_new_clip_on_track_0()
    {
        skeleton.Set(0, "left", false);
        skeleton.Queue(1, "right", true, 0.2f);
        Step(11);
        Assert.Null(skeleton.Current(1));
        Step(1);
        // The clip on track 0 has completed, but as it doesn't loop it stays the current one.
        Assert.Equal(("left", "right"), (skeleton.Current(0), skeleton.Current(1)));
        Assert.Equal(["0 left"], completed);
        // 36 steps are two rounds of 0.3 seconds, hence two more completions.
        Step(36);
        Assert.Equal(["0 left", "1 right", "1 right"], completed);
        skeleton.Set(0, "tall", false);
        Assert.Null(skeleton.Current(1));
    }

    [Fact]
    public void What_is_set_before_it_is_first_shown_plays_then()
    {
        var hidden = new SceneObject("hidden");
        hidden.SetActive(false);
        // The starting clip is a decoy: activating the object must not put it in place of what was
        // set before.
        var late = hidden.Add(new Skeleton { Data = skeleton.Data, StartingClip = "left" });
        late.Set(0, "right", true);
        hidden.SetActive(true);
        Assert.Equal("right", late.Current(0));
    }

    [Theory]
    [InlineData(false, 0, 12, "0 left")] // after the clip's end
    [InlineData(true, 0, 12, "0 left")] // after the round in progress
    [InlineData(true, 0.5f, 30, "0 left, 0 left")]
    [InlineData(false, 0.1f, 6, "")]
    public void A_clip_queued_on_its_own_track_takes_over(bool loop, float delay, int steps, string ended)
    {
        // With no delay the queued clip waits for step 12, the end of the clip or round. A delay
        // of 0.5 gives step 30, after the rounds ending at 12 and 24 and within a third that is
        // never reported; 0.1 gives step 6, before any end.
        skeleton.Set(0, "left", loop);
        skeleton.Queue(0, "right", false, delay);
        Step(steps - 1);
        Assert.Equal("left", skeleton.Current(0));
        Step(1);
        Assert.Equal("right", skeleton.Current(0));
        Assert.Equal(ended, string.Join(", ", completed));
    }

    [Fact]
    public void A_callback_may_set_the_skeleton_up_anew()
    {
        skeleton.StartingClip = "right";
        // Sets the skeleton up again from within its own event. The subscribers survive that, as
        // the completion of the starting clip 18 steps later is still recorded.
        skeleton.Completed += (_, clip) => { if (clip == "left") skeleton.Initialize(); };
        skeleton.Set(0, "left", false);
        Step(12);
        Assert.Equal("right", skeleton.Current(0));
        Step(18);
        Assert.Equal(["0 left", "0 right"], completed);
    }

    /// <summary>
    /// No step lies between setting and painting, so each change has to show without time passing.
    /// Clearing track 2 uncovers the x of track 0, and clearing all returns to the pose without
    /// clips.
    /// </summary>
    [Fact]
    public void Higher_tracks_override_only_what_they_move_and_a_new_clip_shows_at_once()
    {
        new SceneObject("camera").Add<Camera>();
        Assert.Equal((0, 0), Middle());
        skeleton.Set(0, "left", false);
        Assert.Equal((-1, 0), Middle());
        skeleton.Set(1, "tall", false);
        Assert.Equal((-1, 1), Middle());
        skeleton.Set(2, "right", false);
        Assert.Equal((1, 1), Middle());
        skeleton.ClearTrack(2);
        Assert.Equal((-1, 1), Middle());
        skeleton.ClearTracks();
        Assert.Equal((0, 0), Middle());
    }

    /// <summary>Which side the square stands on, and whether it is tall.</summary>
    private (int Side, int Tall) Middle()
    {
        using var surface = SKSurface.Create(new SKImageInfo(90, 160));
        using var painter = new Painter();
        painter.Paint(scene, surface.Canvas, 90, 160);
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels();
        // 16 pixels are a unit; a clip moves the square by 300 units of the drawing, 1.78 in the world.
        int side = Array.FindIndex([45 - 28, 45, 45 + 28], x => pixels.GetPixelColor(x, 80).Red > 128) - 1;
        // The square reaches 8 pixels above the middle, or 24 when scaled by 3, so a sample 18
        // pixels up is lit only when it is tall.
        return (side, pixels.GetPixelColor(45 + 28 * side, 80 - 18).Red > 128 ? 1 : 0);
    }
}
