using System.Numerics;

namespace Engine.Tests;

public sealed class InputFieldTests
{
    private readonly Scene scene = new();
    private readonly InputField field;
    private readonly List<string> changes = [];

    public InputFieldTests()
    {
        var item = new SceneObject("field", scene.Root);
        item.Add<RectArea>();
        field = item.Add<InputField>();
        field.Text = item.Add<Text>();
        field.Changed += changes.Add;
        scene.Pointers.Select(item);
    }

    [Fact]
    public void Typing_editing_and_ending()
    {
        string? ended = null;
        field.Ended += text => ended = text;
        scene.Input.Type("ab😀");
        scene.Step();
        Strike(Key.Backspace); // the whole sign, not half of it
        Strike(Key.Left);
        scene.Input.Type("1\n2");
        scene.Step();
        Strike(Key.Enter);
        Assert.Equal(["ab😀", "ab", "a12b"], changes);
        Assert.Equal("a12b", ended);
        scene.Input.Type("x");
        scene.Step();
        Assert.Equal("a12b", field.Content);
    }

    [Theory]
    [InlineData(null, "x")]
    [InlineData(Key.Backspace, "x")]
    [InlineData(Key.Left, "abxc")]
    public void Whatever_is_typed_replaces_a_marked_text_unless_the_caret_moves_first(Key? first, string left)
    {
        field.Content = "abc";
        field.SelectAll();
        if (first is { } key) Strike(key);
        scene.Input.Type("x");
        scene.Step();
        Assert.Equal(left, field.Content);
    }

    /// <summary>A press beside a sign of two places, and a limit in its middle.</summary>
    [Fact]
    public void No_sign_is_cut_in_half()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        field.Content = "😀a";
        var behind = field.Object.ToWorld(new Vector3(field.Text!.CaretAt(2), 0, 0));
        field.OnPointerDown(new PointerEvent { Position = camera.WorldToScreen(behind), Camera = camera });
        field.Limit = 6;
        scene.Input.Type("bc😀");
        scene.Step();
        Assert.Equal("😀bca", field.Content);
    }

    [Fact]
    public void Escape_ends_the_writing_and_nothing_else()
    {
        scene.Input.Press(Key.Escape);
        scene.Step();
        Assert.Null(scene.Pointers.Selected);
        Assert.False(scene.Input.WasPressed(Key.Escape));
    }

    [Fact]
    public void Hidden_with_its_form_it_has_ended()
    {
        string? ended = null;
        field.Ended += text => ended = text;
        scene.Input.Type("ab");
        scene.Step();
        field.Object.SetActive(false);
        Assert.Equal(("ab", false), (ended, scene.Input.TakesText));
    }

    [Fact]
    public void A_handler_that_corrects_the_text_is_told_again_but_not_for_ever()
    {
        field.Changed += text => field.Content = text.Replace("#", "");
        scene.Input.Type("a#");
        scene.Step();
        Assert.Equal(["a#", "a"], changes);
        field.Changed += text => field.Content = text + "!";
        field.Content = "b";
        Assert.InRange(changes.Count, 3, 30);
    }

    [Fact]
    public void A_handler_that_takes_one_letter_at_a_time_gets_through_a_long_paste()
    {
        field.Changed += text =>
        {
            if (text.EndsWith('#')) field.Content = text[..^1];
        };
        scene.Input.Type("abc" + new string('#', 13));
        scene.Step();
        Assert.Equal("abc", field.Content);

        field.Changed += text => field.Content = text == "x" ? "y" : "x";
        field.Content = "x";
        Assert.Equal(["x", "y"], changes[^2..]);
    }

    /// <summary>What is written next, here the x, goes on where the player was.</summary>
    [Theory]
    [InlineData("abc", 3, "!", "xabc")]
    [InlineData("abc", 1, "!d", "abdxc")]
    [InlineData("abc", 0, "d!", "abcdx")]
    [InlineData("a b", 2, " ", "ax b")]
    [InlineData("a-b", 1, "!", "a xb")] // and exchanges what stood there before
    [InlineData("abcdefgh", 5, "!i", "abcixdef")] // and cuts the end off
    public void A_corrected_text_keeps_its_caret(string before, int lefts, string typed, string after)
    {
        field.Content = before;
        field.Changed += text =>
        {
            string allowed = text.Replace("!", "").Replace('-', ' ').Replace("  ", " ");
            field.Content = allowed[..Math.Min(8, allowed.Length)];
        };
        for (int i = 0; i < lefts; i++) Strike(Key.Left);
        foreach (string part in (string[])[typed, "x"])
        {
            scene.Input.Type(part);
            scene.Step();
        }
        Assert.Equal(after, field.Content);
    }

    private void Strike(Key key)
    {
        scene.Input.Press(key);
        scene.Input.Release(key);
        scene.Step();
        scene.Step();
    }
}
