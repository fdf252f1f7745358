using System.Numerics;

namespace Engine.Tests;

public class AnimatorTests
{
    private readonly Scene scene = new();
    private readonly SceneObject item = new("item");
    private readonly Relay relay;
    private readonly Animator animator;

    public AnimatorTests()
    {
        relay = item.Add<Relay>();
        animator = item.Add<Animator>();
    }

    private void Use(string content) => animator.Controller = AnimatorController.Parse("test", $"<controller>{content}</controller>", "test.xml");

    [Theory]
    [InlineData("no", 10f, "One Two Three")]
    [InlineData("no", 0.1f, "One")]
    [InlineData("no", 0.25f, "One Two")]
    [InlineData("yes", 2.3f, "One Two Three One Two Three One Two")]
    [InlineData("yes", 1f, "One Two Three")]
    public void A_step_raises_every_event_that_it_reaches_or_jumps_over_once_a_pass_and_in_order(string loop, float step, string expected)
    {
        Use($"""<state name="a" loop="{loop}"><event at="1" call="Three"/><event at="0" call="One"/><event at="0.25" call="Two"/></state>""");
        animator.Advance(step);
        Assert.Equal(expected, string.Join(' ', relay.Events));
        animator.Advance(0);
        Assert.Equal(expected, string.Join(' ', relay.Events));
    }

    [Fact]
    public void An_event_that_plays_another_state_ends_the_pass()
    {
        Use("""<state name="a"><event at="0" call="One"/><event at="0.1" call="Two"/></state><state name="b"><event at="0" call="Three"/></state>""");
        relay.OnEvent = name => { if (name == "One") animator.Play("b"); };
        animator.Advance(1);
        Assert.Equal(["One"], relay.Events);
        animator.Advance(1);
        Assert.Equal(["One", "Three"], relay.Events);
    }

    [Fact]
    public void Played_at_its_end_a_state_shows_the_last_pose_at_once_and_raises_nothing()
    {
        Use("""<state name="a"/><state name="b"><x keys="0:0 1:5"/><event at="1" call="One"/></state>""");
        animator.Play("b", 1);
        Assert.Equal(5, item.LocalPosition.X);
        scene.Step();
        Assert.Empty(relay.Events);
    }

    [Fact]
    public void Switched_off_it_keeps_the_pose_and_takes_triggers()
    {
        Use("""
            <parameters trigger="go" bool="ready" int="life"/>
            <go to="b" when="go ready life=2"/>
            <state name="a"><x keys="0:0 1:1:linear"/></state><state name="b"/>
            """);
        for (int i = 0; i < 30; i++) scene.Step();
        animator.Enabled = false;
        animator.SetTrigger("go");
        animator.SetBool("ready", true);
        animator.SetInt("life", 2);
        scene.Step();
        Assert.Equal("a", animator.CurrentState);
        Assert.Equal(0.5f, item.LocalPosition.X, 3);
        animator.Enabled = true;
        Assert.Equal(0.5f, item.LocalPosition.X, 3);
        scene.Step();
        Assert.Equal("b", animator.CurrentState);
        Assert.Equal(0, item.LocalPosition.X);

        animator.Play("a");
        scene.Step();
        Assert.Equal("a", animator.CurrentState); // the trigger was used up
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Activated_again_it_starts_in_its_first_state_even_if_it_was_switched_off_meanwhile(bool enabled)
    {
        Use("""<parameters bool="on"/><state name="a"/><state name="b"><scale keys="0:1 0.1:0"/><go to="a" when="on"/></state>""");
        animator.Play("b", 1);
        animator.SetBool("on", true);
        animator.Enabled = enabled;
        item.SetActive(false);
        item.SetActive(true);
        animator.Enabled = true;
        Assert.Equal("a", animator.CurrentState);
        Assert.Equal(Vector3.One, item.LocalScale);
        animator.Play("b");
        scene.Step();
        Assert.Equal("b", animator.CurrentState); // parameters are forgotten too
    }

    private sealed class Starter : Component
    {
        protected override void OnEnable() => Get<Animator>()!.Play("b");
    }

    [Fact]
    public void What_another_component_plays_as_it_is_enabled_holds_whichever_comes_first()
    {
        var hidden = new SceneObject("hidden");
        hidden.SetActive(false);
        hidden.Add<Starter>();
        var late = hidden.Add<Animator>();
        late.Controller = AnimatorController.Parse("test", "<controller><state name='a'/><state name='b'/></controller>", "test.xml");
        for (int i = 0; i < 2; i++)
        {
            hidden.SetActive(true);
            Assert.Equal("b", late.CurrentState);
            hidden.SetActive(false);
            Assert.Equal("a", late.CurrentState);
        }
    }

    [Fact]
    public void What_others_set_while_a_clip_plays_is_kept_below_the_motion()
    {
        var light = new SceneObject("light", item);
        var sprite = light.Add<SpriteRenderer>();
        sprite.Color = new Color(1, 0, 0, 0.5f);
        Use("""
            <state name="a" next="b"><scale keys="0:2"/><x keys="0:1 0.05:1"/><alpha of="light" keys="0:0.5"/><value name="Relay.Brightness" keys="0:1"/></state>
            <state name="b"/>
            """);
        Assert.Equal((1, 2, 0.25f, 1), (item.LocalPosition.X, item.LocalScale.X, sprite.Color.A, relay.Brightness));
        item.LocalPosition = new Vector3(10, 0, 0);
        scene.Step();
        Assert.Equal(11, item.LocalPosition.X);
        for (int i = 0; i < 4; i++) scene.Step();
        Assert.Equal((10, 1, 0.5f, 0.5f), (item.LocalPosition.X, item.LocalScale.X, sprite.Color.A, relay.Brightness));
    }

    [Fact]
    public void A_controller_that_builds_on_another_replaces_what_it_names()
    {
        var below = AnimatorController.Parse("below", """
            <controller><state name="a" next="b"/><state name="b"><event at="0" call="One"/></state><state name="c"><event at="0" call="Two"/></state></controller>
            """, "below.xml");
        animator.Controller = AnimatorController.Parse("above", """
            <controller base="below" start="c"><state name="b"><event at="0" call="Three"/></state></controller>
            """, "above.xml", _ => below);
        scene.Step();
        animator.Play("a");
        for (int i = 0; i < 3; i++) scene.Step();
        Assert.Equal(["Two", "Three"], relay.Events);
    }

    [Fact]
    public void Scaled_about_a_pivot_the_pivot_stands_still()
    {
        item.LocalAngle = 30;
        item.LocalPosition = new Vector3(3, 4, 0);
        var foot = item.ToWorld(new Vector3(0, -2, 0));
        Use("""<state name="a"><scale keys="0:1.5,0.5" pivot="0,-2"/><angle keys="0:20"/></state>""");
        Assert.Equal(0.5f, item.LocalScale.Y);
        Assert.True(Vector3.Distance(foot, item.ToWorld(new Vector3(0, -2, 0))) < 1e-4f);
    }

    [Fact]
    public void The_check_names_file_and_line_of_what_an_object_lacks()
    {
        new SceneObject("light", item);
        Use("""
            <state name="a">
            <x of="none" keys="0:0"/>
            <alpha of="light" keys="0:0"/>
            <value name="Relay.Nothing" keys="0:0"/>
            <event at="0" call="Nobody"/>
            <event at="0" call="One"/></state>
            """);
        Assert.Equal(["test.xml:2", "test.xml:3", "test.xml:4", "test.xml:5"], animator.Check(scene.Assets).Select(line => line[..10]));
    }

    [Theory]
    [InlineData("<state name='a' next='b'/>", "no state 'b'")]
    [InlineData("<state name='a'><scale keys='0:1 0:2'/></state>", "'0:2' does not come after")]
    [InlineData("<state name='a'><scale keys='0:1 1:2:quick'/></state>", "no ease 'quick'")]
    [InlineData("<state name='a'><scael keys='0:1'/></state>", "<scael>")]
    [InlineData("<state name='a'><go to='a' when='x'/></state>", "no parameter 'x'")]
    [InlineData("<state name='a' lop='yes'/>", "no 'lop'")]
    public void What_is_written_wrongly_is_refused_with_its_line(string content, string complaint)
    {
        var fault = Assert.Throws<AssetException>(() => Use("\n" + content));
        Assert.Equal(2, fault.Line);
        Assert.Contains(complaint, fault.Message);
    }
}
