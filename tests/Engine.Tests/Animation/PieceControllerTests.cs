using System.Numerics;

namespace Engine.Tests;

/// <summary>The board waits for these events: a piece whose clip lacks one hangs in the air or never leaves.</summary>
public class PieceControllerTests
{
    private readonly Scene scene = new() { Assets = new Assets() };
    private readonly Relay relay;
    private readonly Animator animator;

    public PieceControllerTests()
    {
        var item = new SceneObject("show");
        relay = item.Add<Relay>();
        animator = item.Add<Animator>();
        animator.Controller = scene.Assets.Load<AnimatorController>("animations/piece")!;
        scene.Step();
        relay.Events.Clear();
    }

    [Theory]
    [InlineData("itemshow", "free to fall, born, idle")]
    [InlineData("propshow", "free to fall, born, idle")]
    [InlineData("bonus_time_prop_show", "free to fall, born, idle")]
    [InlineData("bubble_show", "bubble, idle")]
    [InlineData("click", "idle")]
    [InlineData("switchLeft", "idle")]
    [InlineData("jump", "idle")]
    public void What_is_played_ends_at_rest(string state, string events)
    {
        animator.Play(state);
        Assert.Equal(events, Run());
        Assert.Equal("item_idle", animator.CurrentClip?.Name);
        Assert.Equal((Vector3.Zero, Vector3.One, 0f), (animator.Object.LocalPosition, animator.Object.LocalScale, animator.Object.LocalAngle));
    }

    [Theory]
    [InlineData("fall fallFinish", "landed, idle")]
    [InlineData("fall", "")]
    [InlineData("destroy", "destroyed")]
    [InlineData("destroy fall fallFinish", "destroyed")]
    [InlineData("syntheticdestroy", "destroyed")]
    public void What_happens_to_a_piece_raises_its_events(string triggers, string events)
    {
        foreach (string trigger in triggers.Split(' '))
        {
            animator.SetTrigger(trigger);
            animator.Enabled = true;
            scene.Step();
        }
        Assert.Equal(events, Run());
    }

    private string Run()
    {
        animator.Enabled = true;
        for (int i = 0; i < 40; i++) scene.Step();
        return string.Join(", ", relay.Events);
    }
}
