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
}
