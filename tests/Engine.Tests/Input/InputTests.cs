using System.Numerics;

namespace Engine.Tests;

public sealed class InputTests
{
    private readonly Input input = new();

    /// <summary>What the host reports before each step (d = down, m = moved, u = up, c = cancelled, at that x), and the phases seen.</summary>
    [Theory]
    [InlineData("d1|u1|", "Began1|Ended1|")]
    [InlineData("d1 u1||", "Began1|Ended1|")] // a quick tap: nobody may miss the press
    [InlineData("d1 m2 m3 u4||", "Began1|Ended4|")]
    [InlineData("d1|m2 m3||m3|m2 m3|c3", "Began1|Moved3|Stationary3|Stationary3|Stationary3|Cancelled3")]
    [InlineData("d1 u1 d5 u5||||", "Began1|Ended1|Began5|Ended5|")]
    [InlineData("d1 u1 d2 u2 d3 u3 d4 u4 d5 u5 d6 u6||||||||||", "Began1|Ended1|Began4|Ended4|Began5|Ended5|Began6|Ended6|||")] // what comes too fast is not played out later
    [InlineData("m1|u1", "|")]
    [InlineData("d1|u1 m2 u2|m3|", "Began1|Ended1||")] // a mouse that moves on touches nothing
    public void One_phase_a_step(string reports, string phases)
    {
        var seen = new List<string>();
        foreach (var step in reports.Split('|'))
        {
            foreach (var report in step.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var place = new Vector2(report[1] - '0', 0);
                if (report[0] == 'd') input.PointerDown(7, place);
                else if (report[0] == 'm') input.PointerMoved(7, place);
                else input.PointerUp(7, place, cancelled: report[0] == 'c');
            }
            input.BeginStep();
            seen.Add(string.Join(' ', input.Touches.Select(touch => $"{touch.Phase}{touch.Position.X}")));
        }
        Assert.Equal(phases, string.Join('|', seen));
    }

    [Fact]
    public void A_key_struck_between_two_steps_is_pressed_then_released()
    {
        input.Press(Key.G);
        input.Release(Key.G);
        input.BeginStep();
        Assert.True(input.WasPressed(Key.G) && input.IsHeld(Key.G) && !input.WasReleased(Key.G));
        input.BeginStep();
        Assert.True(!input.WasPressed(Key.G) && !input.IsHeld(Key.G) && input.WasReleased(Key.G));
        input.BeginStep();
        Assert.False(input.WasReleased(Key.G));
    }

    [Fact]
    public void A_repeating_key_is_pressed_once()
    {
        input.Press(Key.Backspace);
        input.BeginStep();
        input.Press(Key.Backspace);
        input.BeginStep();
        Assert.True(input.WasStruck(Key.Backspace));
        Assert.False(input.WasPressed(Key.Backspace));
    }
}
