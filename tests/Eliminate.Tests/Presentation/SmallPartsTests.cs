using System.Numerics;
using Engine;
using Levels.Playing;

namespace EliminateModule.Tests;

/// <summary>Parts that templates may use, and what the device is asked for.</summary>
public class SmallPartsTests
{
    private readonly TestBoard board = new("121\n343");

    [Fact]
    public void The_screen_is_grabbed_only_while_somebody_uses_the_picture()
    {
        var grab = new SceneObject("grab");
        grab.Add(new EliminateGrabPass { isGrabPass = true });
        var user = new SceneObject("user");
        user.Add(new EliminateGrabPass());
        board.Step(2);
        Assert.True(grab.ActiveSelf);
        user.SetActive(false);
        board.Step(2);
        Assert.False(grab.ActiveSelf);
    }

    [Fact]
    public void Water_and_ice_show_their_own_corners()
    {
        var corner = new SceneObject("corner");
        var (water, ice) = (Surface("water"), Surface("ice"));
        var show = corner.Add(new EliminateUnderWaterShow { water = water, ice = ice });
        show.SetUnderWater(15);
        show.SetUnderIce(5);
        show.SetUnderIce(3);
        Assert.Equal("water/fill ice/up", Shown());
        show.HideUnderWater();
        Assert.Equal("ice/up", Shown());

        EliminateUnderWaterShow.Surface Surface(string name)
        {
            var surface = new SceneObject(name, corner).Add(new EliminateUnderWaterShow.Surface());
            foreach (var field in typeof(CornerShow).GetFields()) field.SetValue(surface, new SceneObject(field.Name, surface.Object));
            surface.HideAll();
            return surface;
        }

        string Shown() => string.Join(' ', corner.Children.SelectMany(surface => surface.Children.Where(part => part.ActiveSelf).Select(part => $"{surface.Name}/{part.Name}")));
    }

    [Fact]
    public void The_device_trembles_unless_that_is_switched_off()
    {
        var trembled = new List<int>();
        board.Scene.Application.Vibrate = trembled.Add;
        foreach (var kind in Enum.GetValues<VibrationKind>()) board.Manager.Vibrate(kind);
        board.Manager.enableVibration = false;
        board.Manager.Vibrate(VibrationKind.Long);
        Assert.Equal([7, 50, 100], trembled);
    }

    [Fact]
    public void Short_of_memory_the_board_keeps_few_spare_copies()
    {
        board.Scene.Application.ReportLowMemory();
        Assert.Equal(DevicePerformanceLevel.Low, board.Manager.GetDevicePerformanceLevel());
    }

    [Fact]
    public void A_piece_for_the_baby_flies_with_its_tail_and_both_go_back()
    {
        using var game = new LevelInPlay(1, 1);
        game.Settle();
        game.Manager.reactions!.FlyToBaby(EliminateItemType.Match2, new Vector3(1, -2, 0), 0.1f);
        game.Step(20);
        Assert.Equal(["eb_match2", "eb_tail"], Flying());
        game.Step(400);
        Assert.Empty(Flying());

        IEnumerable<string> Flying() => game.Manager.effectRoot!.Children.Where(copy => copy.ActiveSelf && copy.Name.StartsWith("eb_")).Select(copy => copy.Name).Order();
    }

    /// <summary>One that stands still costs nothing.</summary>
    [Fact]
    public void A_pieces_skeleton_moves_until_the_last_clip_of_a_sequence_has_ended()
    {
        using var game = new LevelInPlay(1, 1);
        var show = new SceneObject("show");
        var skeleton = show.Add(new Skeleton
        {
            Data = SkeletonData.Parse("test", """
                <skeleton><part name="a" /><clip name="still" length="0.1" /><clip name="short" length="0.2" /><clip name="round" length="0.1" /><clip name="long" length="0.3" /></skeleton>
                """, "test.xml"),
        });
        var piece = show.Add(new EliminateSkeleton { indexMap = [0, 2, 3], loopMap = [false, true, false] });
        var ended = new List<int>();
        piece.InitialSkeleton(game.Manager);
        piece.AddOnCompleteEvent(ended.Add);

        piece.Play([1, 3], [false, false]);
        piece.ActiveAnimator(true);
        game.Step(28); // the second begins when the first ends
        Assert.Equal(("short", "long", true), (skeleton.Current(0), skeleton.Current(1), piece.IsSkeletonPlaying()));
        game.Step(4);
        Assert.Equal([0, 1], ended);
        Assert.False(piece.IsSkeletonPlaying());

        Assert.True(piece.LifeChanged(0, isDying: false));
        piece.ActiveAnimator(false);
        Assert.Equal(("round", true), (skeleton.Current(0), piece.IsSkeletonPlaying())); // it loops, so it goes on
        Assert.False(piece.LifeChanged(2, isDying: false));
    }
}
