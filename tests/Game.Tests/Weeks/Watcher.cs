using System.Collections;
using System.Reflection;
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>Looks over the player's shoulder at what must hold at every moment.</summary>
internal sealed class Watcher
{
    private static readonly string[] underneath = [nameof(MainUIForm), nameof(OccludeUIForm), nameof(LoagingUIForm), nameof(ErrorPromptUIForm)];

    /// <summary>Steps in which a counter may still count, or something may fly to it.</summary>
    private const int Patience = 3 * 60;

    private readonly Dictionary<string, int> wrong = [];
    private HashSet<string> shown = [];
    private int waiting;

    public List<string> Faults { get; } = [];

    public void Look(GamePlayer player)
    {
        CompareCounters(player);
        LookAtPopUps(player);
    }

    /// <summary>What opens by itself opens one at a time, and only over the free main screen.</summary>
    private void LookAtPopUps(GamePlayer player)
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
            OpenedThemselves.AddRange(opened);
            var open = shown.Intersect(now).Except(underneath).ToArray();
            if (open.Length > 0) Faults.Add($"{string.Join(", ", opened)} opened by itself over {string.Join(", ", open)}");
            // A lesson begins with the present that it is about.
            if (opened.Count(static name => !name.StartsWith("Guide", StringComparison.Ordinal)) > 1) Faults.Add($"{string.Join(", ", opened)} opened by themselves at the same time");
        }
        (shown, waiting) = (now, left);
    }

    /// <summary>What opened by itself since the player was last in a level.</summary>
    public List<string> OpenedThemselves { get; } = [];

    /// <summary>Coins on the free map, and boosters below the free board, are as many as the player owns.</summary>
    private void CompareCounters(GamePlayer player)
    {
        if (TestCard.IsOpen) return;
        if (player.Form<MainUIForm>() is { } home && player.Top == nameof(MainUIForm))
        {
            int coins = GameData.GetInstance().GetData(GameDataEnum.CION);
            foreach (var counter in home.Object.GetAll<CionColumn>(includeInactive: false)) Compare("coins on the map", counter._Text.Content, coins);
        }
        else if (TemporaryData.Current.IsInLevel && player.Top == "" && player.Board.GetManager() is { gamingUI: { } bar } board && board.IsPlayersTurn())
        {
            foreach (var (kind, button) in new[] { (GameDataEnum.HAMMER, bar.hammerGO), (GameDataEnum.HORIZ, bar.horizonGO), (GameDataEnum.VERT, bar.verticalGO), (GameDataEnum.DICE, bar.shuffleGO) })
            {
                bool counts = button!.Find("numberBG")!.ActiveSelf;
                if (counts || button.Find("add")!.ActiveSelf) Compare($"{kind} on the board", counts ? button.Find("numberBG/num")!.Get<Text>()!.Content : "0", GameData.GetInstance().GetData(kind));
            }
        }
    }

    private void Compare(string what, string told, int owned)
    {
        int steps = wrong[what] = told == $"{owned}" ? 0 : wrong.GetValueOrDefault(what) + 1;
        if (steps == Patience) Faults.Add($"{what}: {told}, the player has {owned}");
    }

    /// <summary>The counters on the free main screen tell the truth.</summary>
    public void ReadCounters(MainUIForm home)
    {
        string coins = $"{GameData.GetInstance().GetData(GameDataEnum.CION)}";
        foreach (var counter in home.Object.GetAll<CionColumn>(includeInactive: false))
            if (counter._Text.Content != coins) Faults.Add($"a counter shows {counter._Text.Content} coins, the player has {coins}");
        string lives = LifeColumn.GetUnlimitedLife() > 0 ? "" : $"{GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num}";
        foreach (var counter in home.Object.GetAll<LifeColumn>(includeInactive: false))
            if (counter._Text.Content != lives) Faults.Add($"a counter shows '{counter._Text.Content}' lives, the player has '{lives}'");
    }

    /// <summary>Nobody who has gone is still called, and nobody twice.</summary>
    public void FindLeftovers()
    {
        var listeners = MessageCenter.Listeners.Select(static listener => (Of: listener.Message, Call: listener.Handler));
        var running = (IEnumerable<TimerComponent>)typeof(TimeMgr).GetField("_components", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(TimeMgr.GetInstance())!;
        foreach (var text in running.Select(static timer => timer.text).OfType<Text>().GroupBy(static text => text))
        {
            if (!text.Key.Exists()) Faults.Add("a countdown goes on for a text that has gone");
            else if (text.Count() > 1) Faults.Add($"{text.Count()} countdowns write into {Place(text.Key.Object)}");
        }
        var timers = running.Where(static timer => timer.func is not null).Select(static timer => (Of: "a timer", Call: (Delegate)timer.func!)).ToArray();
        foreach (var (of, call) in listeners.Concat(timers))
            if (Owners(call.Target, 3).FirstOrDefault(static owner => !owner.Exists()) is { } gone) Faults.Add($"{gone.GetType().Name} has gone, but {call.Method.Name} still waits for {of}");
        foreach (var twice in listeners.Concat(timers).GroupBy(static entry => (entry.Of, entry.Call)).Where(static group => group.Count() > 1))
            Faults.Add($"{twice.Key.Call.Target?.GetType().Name}.{twice.Key.Call.Method.Name} hears {twice.Key.Of} {twice.Count()} times");
    }

    private static string Place(SceneObject? item) => item is null || item.Get<BaseUIForm>() is not null ? item?.Name ?? "" : $"{Place(item.Parent)}/{item.Name}";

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
