/*
 * Exercises the life cycle of scene objects through Probe components, which log their calls to the
 * static list Probe.Calls, and checks their place in the world. xUnit builds a new instance for
 * each test, so each gets its own scene, and the constructor empties the shared list. Objects are
 * made without naming the scene; scene.Step() then drives them, and the tests compare the log
 * before and after. Copies are made from templates, which Below puts together.
 */
using System.Numerics;

namespace Engine.Tests;

public class SceneObjectTests
{
    private readonly Scene scene = new();

    public SceneObjectTests() => Probe.Calls.Clear();

    [Fact]
    public void Copying_a_template_creates_and_enables_the_active_part_and_starts_it_in_the_next_step()
    {
        var template = SceneObject.Template("form");
        template.Add<Probe>();
        Below(template, "shown").Add<Probe>();
        var hidden = Below(template, "hidden");
        hidden.SetActive(false);
        // This Probe is added after its object was switched off, so copying gives no call for it.
        // Its create call comes only at line-up with enable, when the copy's object is first
        // activated.
        hidden.Add<Probe>();
        Assert.Empty(Probe.Calls);

        var copy = template.Copy();
        // The order is checked too: creation is finished for the whole copy, parent before child,
        // before anything is enabled.
        Assert.Equal(["create form", "create shown", "enable form", "enable shown"], Probe.Calls);

        Probe.Calls.Clear();
        scene.Step();
        Assert.Equal(["start form", "start shown"], Probe.Calls);

        Probe.Calls.Clear();
        copy.Find("hidden")!.SetActive(true);
        Assert.Equal(["create hidden", "enable hidden"], Probe.Calls);
    }

    [Fact]
    public void Nothing_is_updated_before_its_start_call_whoever_made_it()
    {
        var maker = new SceneObject("maker").Add<Probe>();
        maker.OnStarting = () => Make("by start");
        maker.OnUpdate = () =>
        {
            // Cleared before Make, so that a single object comes from the update, however many
            // steps follow.
            maker.OnUpdate = null;
            Make("by update");
        };
        scene.Step();
        Assert.DoesNotContain(Probe.Calls, call => call.StartsWith("update") || call.StartsWith("late"));
        Probe.Calls.Clear();
        scene.Step();
        // Both newcomers wait for the second step, where all starts come before all updates, and
        // those before all late calls. The update and late entries come from the callbacks set in
        // Make.
        Assert.Equal(["start by start", "start by update", "update by start", "update by update", "late by start", "late by update"], Probe.Calls);

        static void Make(string name)
        {
            var made = new SceneObject(name).Add<Probe>();
            made.OnUpdate = () => Probe.Calls.Add($"update {name}");
            made.OnLate = () => Probe.Calls.Add($"late {name}");
        }
    }

    [Fact]
    public void What_is_hung_below_a_dying_object_never_comes_to_life()
    {
        var form = new SceneObject("form");
        var row = new SceneObject("row", form).Add<Probe>();
        // Runs while form is already being destroyed. The first step carries out the destruction;
        // the second would start burst if it had been taken in.
        row.OnDestroying = () => new SceneObject("burst", form).Add<Probe>();
        form.Destroy();
        scene.Step();
        scene.Step();
        Assert.DoesNotContain(Probe.Calls, call => call.EndsWith("burst"));
    }

    [Fact]
    public void A_copy_refers_into_itself_and_owns_its_lists()
    {
        var template = SceneObject.Template("piece");
        var probe = template.Add<Probe>();
        probe.Reference = Below(template, "show");
        probe.Numbers = [1, 2];

        var copy = template.Copy().Get<Probe>()!;
        copy.Numbers[0] = 9;
        Assert.Same(copy.Object.Find("show"), copy.Reference);
        Assert.Equal([1, 2], probe.Numbers);

        // Restoring brings back the template's numbers, undoing the 9, but the reference must
        // still lead to the copy's own child and not to the template's.
        ComponentValues.Restore(probe, copy);
        Assert.Equal([1, 2], copy.Numbers);
        Assert.Same(copy.Object.Find("show"), copy.Reference);
    }

    [Fact]
    public void Destroying_takes_effect_at_the_end_of_the_step_and_twice_is_harmless()
    {
        var item = new SceneObject("item");
        item.Add<Probe>();
        item.Destroy();
        item.Destroy();
        Assert.True(item.Exists());
        scene.Step();
        Assert.False(item.Exists());
        // The start call still comes in the step that ends the object, and the second Destroy adds
        // no second disable or destroy call.
        Assert.Equal(["create item", "enable item", "start item", "disable item", "destroy item"], Probe.Calls);
    }

    /// <summary>
    /// The chain is form, then the sound component, then effect. Each link is destroyed only by the
    /// callback of the one before, so a single pass over what was marked at first would not reach
    /// the end.
    /// </summary>
    [Fact]
    public void What_a_destruction_call_destroys_goes_in_the_same_step()
    {
        var (form, effect, sound) = (new SceneObject("form"), new SceneObject("effect"), new SceneObject("sound").Add<Probe>());
        form.Add<Probe>().OnDestroying = sound.Destroy;
        sound.OnDestroying = () => effect.Destroy();
        form.Destroy();
        scene.Step();
        Assert.True(sound.Destroyed && effect.Destroyed);
    }

    [Fact]
    public void What_is_destroyed_or_moved_by_a_callback_during_the_walk_does_not_disturb_the_others()
    {
        var probes = Enumerable.Range(0, 5).Select(i => new SceneObject($"{i}").Add<Probe>()).ToArray();
        int updates = 0;
        foreach (var probe in probes) probe.OnUpdate = () => updates++;
        probes[1].OnUpdate = () =>
        {
            updates++;
            probes[2].Object.SetActive(false);
            probes[3].Object.SetParent(probes[4].Object);
            probes[1].Object.Destroy();
        };
        scene.Step();
        // Probes 0, 1, 3 and 4 count: 2 was switched off before its turn, and 3 is neither skipped
        // nor updated twice for its move below 4. The next step adds 0, 3 and 4, which makes 7.
        Assert.Equal(4, updates);
        scene.Step();
        Assert.Equal(7, updates);
    }

    [Fact]
    public void A_change_of_parent_keeps_the_place_in_the_world_unless_told_otherwise()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(3, 1, 0), LocalAngle = 90, LocalScale = new(2, 2, 1) };
        var item = new SceneObject("item") { LocalPosition = new(5, 5, 1), LocalAngle = 10 };
        item.SetParent(parent);
        Near(new(5, 5, 1), item.Position);
        Assert.Equal(10, item.Angle, 3);
        Near(new(0.5f, 0.5f, 1), item.LocalScale);
        // The offset in the world is (2, 4, 1). Turned back by 90 degrees it is (4, -2, 1), and
        // divided by the scale (2, 2, 1) it is (2, -1, 1).
        Near(new(2, -1, 1), item.LocalPosition);

        var other = new SceneObject("other") { LocalPosition = new(1, 0, 0) };
        other.SetParent(parent, keepWorld: false);
        Near(new(1, 0, 0), other.LocalPosition);
        // The other way round: (1, 0, 0) is scaled to (2, 0, 0), turned to (0, 2, 0) and moved by
        // (3, 1, 0).
        Near(new(3, 3, 0), other.Position);
    }

    /// <summary>
    /// A half turn about the y axis swaps left and right, so 30 degrees below the fish are seen as
    /// -30 in the world.
    /// </summary>
    [Fact]
    public void Below_a_mirrored_parent_turns_run_the_other_way()
    {
        var fish = new SceneObject("fish") { LocalAngles = new(0, 180, 0) };
        var fin = new SceneObject("fin", fish) { LocalPosition = new(1, 0, 0), LocalAngle = 30 };
        Near(new(-1, 0, 0), fin.Position);
        Assert.Equal(-30, fin.Angle, 3);
    }

    /// <summary>
    /// The child is a template as well, so that its components stay silent until a copy is made.
    /// </summary>
    private static SceneObject Below(SceneObject parent, string name)
    {
        var child = SceneObject.Template(name);
        child.SetParent(parent, keepWorld: false);
        return child;
    }

    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"expected {expected}, got {actual}");
}
