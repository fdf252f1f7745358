using System.Collections;
using System.Reflection;
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>Looks over the player's shoulder at what must hold at every moment.</summary>
internal sealed class Watcher
{
    private static readonly string[] underneath = [nameof(MainUIForm), nameof(OccludeUIForm), nameof(LoagingUIForm)];

    private HashSet<string> shown = [];
    private int waiting;

    public List<string> Faults { get; } = [];

    /// <summary>After each step: what opens by itself opens one at a time, and only over the free main screen.</summary>
    public void Look(GamePlayer player)
    {
        if (player.Form<MainUIForm>() is null)
        {
            (shown, waiting) = ([], 0);
            return;
        }
        int left = ServiceMgr.Get<PopUpServices>().GetPrepareList();
        HashSet<string> now = [.. Shown()];
        if (left < waiting && now.Except(shown).Except(underneath).ToArray() is { Length: > 0 } opened)
        {
            var open = shown.Intersect(now).Except(underneath).ToArray();
            if (open.Length > 0) Faults.Add($"{string.Join(", ", opened)} opened by itself over {string.Join(", ", open)}");
            // A lesson begins with the present that it is about.
            if (opened.Count(static name => !name.StartsWith("Guide", StringComparison.Ordinal)) > 1) Faults.Add($"{string.Join(", ", opened)} opened by themselves at the same time");
        }
        (shown, waiting) = (now, left);
    }

    /// <summary>Nobody who has gone is still called, and nobody twice.</summary>
    public void FindLeftovers()
    {
        var listeners = ((IEnumerable)typeof(MessageCenter).GetProperty("Current", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!)
            .Cast<KeyValuePair<string, MessageCenter.DelMessageDelivery?>>().SelectMany(static entry => (entry.Value?.GetInvocationList() ?? []).Select(call => (Of: entry.Key, Call: call)));
        var timers = ((IEnumerable<TimerComponent>)typeof(TimeMgr).GetField("_components", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(TimeMgr.GetInstance())!)
            .Where(static timer => timer.func is not null).Select(static timer => (Of: "a timer", Call: (Delegate)timer.func!));
        foreach (var (of, call) in listeners.Concat(timers))
            if (Owners(call.Target, 3).FirstOrDefault(static owner => !owner.Exists()) is { } gone) Faults.Add($"{gone.GetType().Name} has gone, but {call.Method.Name} still waits for {of}");
        foreach (var twice in listeners.GroupBy(static entry => (entry.Of, entry.Call)).Where(static group => group.Count() > 1))
            Faults.Add($"{twice.Key.Call.Target?.GetType().Name}.{twice.Key.Call.Method.Name} hears {twice.Key.Of} {twice.Count()} times");
    }

    private static IEnumerable<string> Shown() =>
        ((IEnumerable)typeof(UIMgr).GetField("_DicCurrentShowUIForms", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(UIMgr.GetInstance())!)
            .Cast<KeyValuePair<string, BaseUIForm>>().Select(static entry => entry.Key);

    /// <summary>The components that a call works for, also through what the compiler has made of a lambda.</summary>
    private static IEnumerable<Component> Owners(object? target, int depth)
    {
        if (target is Component component) return [component];
        if (depth == 0 || target is null || !(target is Delegate || target.GetType().Name.StartsWith('<'))) return [];
        if (target is Delegate call) return call.GetInvocationList().SelectMany(each => Owners(each.Target, depth - 1));
        return target.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance).Where(static field => field.Name.EndsWith("__this", StringComparison.Ordinal) || typeof(Delegate).IsAssignableFrom(field.FieldType))
            .SelectMany(field => Owners(field.GetValue(target), depth - 1));
    }
}
