namespace Engine;

/// <summary>
/// Plays the states of a controller on this object and its children. Parameters and triggers take while it is switched off;
/// switched off it keeps the pose; when its object is activated it starts again in the default state.
/// </summary>
public sealed class Animator : Component, IAnimated, IChecked
{
    private const int MostHops = 8; // transitions in one step; more would be a ring without clips

    private AnimatorController? controller;
    private AnimatorState? state;
    private AnimatedPart?[]? parts;
    private Dictionary<AnimationEvent, Action[]>? calls;
    private int[] parameters = [];
    private float time;
    private int passes; // whole rounds of a looping clip
    private bool fresh; // events at exactly this time are still to come
    private int entries;
    private bool shown; // its object's activation has come to this component
    private bool playedEarly; // before that, by a component that it came to first

    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            if (controller == value) return;
            controller = value;
            parameters = value is null ? [] : new int[value.Parameters.Count];
            parts = null;
            calls = null;
            Enter(value?.Start, 0);
            if (Running) Pose();
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>The state it is in; empty without a controller.</summary>
    public string CurrentState => state?.Name ?? "";

    /// <summary>The clip being played; null when the state has none.</summary>
    public AnimationClip? CurrentClip => state?.Clip;

    /// <summary>Seconds that the current state's clip lasts.</summary>
    public float StateLength => CurrentClip?.Length ?? 0;

    /// <summary>How far the current state's clip has come, from 0 to 1.</summary>
    public float NormalizedTime => StateLength > 0 ? time / StateLength : 1;

    public bool HasState(string state) => controller?.States.ContainsKey(state) ?? false;

    /// <summary>Takes effect at once: the pose of that moment is set before this returns. 0 is the state's start, 1 its end.</summary>
    public void Play(string state, float normalizedTime = 0)
    {
        if (controller is null) return;
        if (!controller.States.TryGetValue(state, out var next))
        {
            controller.Tell($"Animator on '{Object}': '{controller.Name}' has no state '{state}'.");
            return;
        }
        playedEarly = !shown && Object.ActiveInHierarchy;
        Enter(next, normalizedTime);
        Pose();
    }

    public void SetBool(string parameter, bool value) => Set(parameter, 'b', value ? 1 : 0);

    public void SetInt(string parameter, int value) => Set(parameter, 'i', value);

    public void SetTrigger(string parameter) => Set(parameter, 't', 1);

    public void ResetTrigger(string parameter) => Set(parameter, 't', 0);

    public void Advance(float step)
    {
        for (int hops = 0; hops < MostHops && NextState() is { } next; hops++) Enter(next, 0);
        if (state is not null) Move(step * Speed * state.Speed);
    }

    /// <summary>What the controller would miss on this object; see <see cref="AnimatorController.Check"/>.</summary>
    public IEnumerable<string> Check(Assets assets) => controller?.Check(Object, assets) ?? [];

    protected override void OnEnable() => Pose();

    internal override void ObjectSwitched(bool active)
    {
        if (!active) Array.Clear(parameters);
        if (!active || !playedEarly) Enter(controller?.Start, 0);
        (shown, playedEarly) = (active, false);
    }

    private void Set(string parameter, char kind, int value)
    {
        if (controller is null) return;
        if (controller.Parameters.TryGetValue(parameter, out var found) && found.Kind == kind) parameters[found.Index] = value;
        else controller.Tell($"Animator on '{Object}': '{controller.Name}' has no such parameter '{parameter}'.");
    }

    private void Enter(AnimatorState? next, float normalizedTime)
    {
        state = next;
        time = normalizedTime * StateLength;
        passes = 0;
        fresh = normalizedTime < 1;
        entries++;
    }

    private AnimatorState? NextState()
    {
        if (state is null || state.Final) return null;
        var way = Open(controller!.FromAny) ?? Open(state.Transitions);
        if (way is null) return null;
        foreach (var condition in way.Conditions)
            if (condition.Trigger) parameters[condition.Parameter] = 0;
        return controller.States[way.To];
    }

    private AnimatorTransition? Open(AnimatorTransition[] ways)
    {
        foreach (var way in ways)
        {
            if (way.To == state!.Name && !way.MayRepeat && way.After is null) continue;
            if (way.After is { } after && (fresh || time + passes * StateLength < after * StateLength)) continue;
            if (Hold(way.Conditions)) return way;
        }
        return null;
    }

    private bool Hold(AnimatorCondition[] conditions)
    {
        foreach (var condition in conditions)
            if (!condition.Holds(parameters[condition.Parameter])) return false;
        return true;
    }

    private void Move(float step)
    {
        float from = time, length = StateLength;
        int rounds = 0;
        time += step;
        if (length > 0 && time > length && CurrentClip!.Loop)
        {
            rounds = (int)(time / length);
            time -= rounds * length;
            passes += rounds;
        }
        else time = Math.Min(time, length);
        bool including = fresh;
        fresh = false;
        if (from == time && !including && rounds == 0) return;
        Scene.Calm = CurrentClip is { Loop: true };
        Pose();
        Scene.Calm = false;
        if (CurrentClip is { Events.Count: > 0 } clip) RaiseEvents(clip, from, including, rounds);
    }

    private void RaiseEvents(AnimationClip clip, float from, bool including, int rounds)
    {
        int entered = entries;
        float to = time;
        for (int round = 0; round <= rounds; round++)
        {
            float start = round == 0 ? from : 0, end = round == rounds ? to : clip.Length;
            for (int i = 0; i < clip.Events.Count; i++)
            {
                var call = clip.Events[i];
                if (call.Time > end || call.Time < start || call.Time == start && round == 0 && !including) continue;
                Raise(call);
                if (entries != entered) return; // the callback plays something else
            }
        }
    }

    private void Raise(AnimationEvent call)
    {
        calls ??= [];
        if (!calls.TryGetValue(call, out var methods))
        {
            calls[call] = methods = [.. EventCalls.Find(Object, call.Method)];
            if (methods.Length == 0) controller!.Tell($"{call.Place}: No component on '{Object}' has a method {call.Method}().");
        }
        foreach (var method in methods) Guard.Run(method);
    }

    /// <summary>Shows the clip's moment; what this clip leaves alone but another of the controller moves goes back to rest.</summary>
    private void Pose()
    {
        if (controller is null || state is null) return;
        parts ??= Bind(controller);
        foreach (var part in parts) part?.Clear();
        if (state.Clip is { } clip)
            foreach (var track in clip.Tracks)
                if (parts[track.Part] is { } part) track.Apply(part, time);
        foreach (var part in parts) part?.Show(Scene.Assets);
    }

    private AnimatedPart?[] Bind(AnimatorController controller)
    {
        var found = new AnimatedPart?[controller.Children.Length];
        for (int i = 0; i < found.Length; i++)
        {
            var child = controller.Children[i];
            if (child.FindOn(Object) is { } item) found[i] = new AnimatedPart(item, child.Touched, child.Values);
            else controller.Tell($"{child.Place}: '{Object}' has no child '{child.Path}'.");
        }
        return found;
    }
}
