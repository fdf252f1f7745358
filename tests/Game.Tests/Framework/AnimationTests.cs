using System.Numerics;
using Engine;

namespace UIFramework.Tests;

public class AnimationTests
{
    private readonly Scene scene = new();
    private readonly SceneObject item = new("item");

    [Fact]
    public void Each_step_of_a_sequence_takes_its_own_time_from_where_the_last_one_ended()
    {
        var times = new List<long>();
        item.LocalScale = new Vector3(1.08f);
        new SequenceAnimation()
            .Append(ToolsAnimation.DOLocalScale(item, Vector3.One, 0.5f)).AppendCallback(() => times.Add(scene.Clock.Steps))
            .AppendInterval(0.1f).AppendCallback(() => times.Add(scene.Clock.Steps))
            .Append(ToolsAnimation.DOLocalScale(item, new Vector3(2), 1)).OnComplete(() => times.Add(scene.Clock.Steps));
        Step(30);
        Assert.Equal(Vector3.One, item.LocalScale);
        Step(6 + 30);
        Assert.Equal(1.5f, item.LocalScale.X, 3);
        Step(30);
        Assert.Equal(new Vector3(2), item.LocalScale);
        Step(60);
        Assert.Equal([30, 36, 96], times);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_killed_and_leaves_everything_where_it_is()
    {
        int passes = 0;
        var drift = new SequenceAnimation()
            .Append(ToolsAnimation.DOLocalMove(item, new Vector3(0, 20, 0), 1))
            .Append(ToolsAnimation.DOLocalMove(item, default, 1))
            .OnComplete(() => passes++).Loop();
        Step(240 + 30);
        Assert.Equal((2, 10f), (passes, MathF.Round(item.LocalPosition.Y, 2)));
        drift.Kill();
        Step(60);
        Assert.Equal(10, item.LocalPosition.Y, 2);
    }

    [Theory]
    [InlineData("10", 25)]
    [InlineData("25", 10)]
    [InlineData("671", 681)]
    [InlineData("700", 710)]
    [InlineData("", 10)]
    public void A_text_counts_to_its_number(string from, int to)
    {
        var text = item.Add<Text>();
        text.Content = from;
        ToolsAnimation.DOScrollText(item, to, 0.5f);
        var shown = new List<int>();
        for (int i = 0; i < 30; i++)
        {
            Step(1);
            shown.Add(int.Parse(text.Content));
        }
        Assert.Equal(to > 10 ? shown.Order() : shown.OrderDescending(), shown);
        Assert.Equal(to, shown[^1]);
        Assert.Null(ToolsAnimation.DOScrollText(new SceneObject("no text"), 5, 1));
    }

    [Fact]
    public void A_curve_is_pulled_towards_its_points_and_ends_on_the_last()
    {
        ToolsAnimation.DOLocalCurveMove(item, [new Vector3(0, 100, 0), new Vector3(100, 100, 0)], 1);
        Step(30);
        Assert.True(Vector3.Distance(new Vector3(25, 75, 0), item.LocalPosition) < 0.01f);
        Step(30);
        Assert.Equal(new Vector3(100, 100, 0), item.LocalPosition);
    }

    [Fact]
    public void Callbacks_may_fail_and_end_everything()
    {
        var called = new List<string>();
        ToolsAnimation.DO(null, _ => { }, 0, 1, 0.1f).SetCallback(() => called.Add("older"));
        new SequenceAnimation().AppendInterval(0.1f).AppendCallback(() => throw new InvalidOperationException("on purpose")).OnComplete(() => called.Add("after the failure"));
        using (Log.Collect()) Step(6);
        Assert.Equal(["older", "after the failure"], called);

        called.Clear();
        new SequenceAnimation().AppendInterval(0.1f).AppendCallback(() => called.Add("too late"));
        new SequenceAnimation().AppendInterval(0.1f).AppendCallback(AnimationMrg.GetInstance().RemoveAll).OnComplete(() => called.Add("ended already"));
        ToolsAnimation.DOLocalMove(item, Vector3.One, 1);
        Step(60);
        Assert.Empty(called);
        Assert.NotEqual(Vector3.One, item.LocalPosition);
    }

    [Fact]
    public void A_tween_ends_silently_with_its_target()
    {
        int called = 0;
        ToolsAnimation.DOLocalMove(item, Vector3.One, 0.1f).SetCallback(() => called++);
        new SequenceAnimation().Append(ToolsAnimation.DOLocalMove(item, Vector3.One, 0.1f)).OnComplete(() => called++);
        item.Destroy();
        Step(10);
        Assert.Equal(0, called);
    }

    private void Step(int count)
    {
        for (int i = 0; i < count; i++) scene.Step();
    }
}
