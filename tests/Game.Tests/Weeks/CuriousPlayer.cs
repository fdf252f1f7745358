using System.Globalization;
using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>
/// Somebody who lives with the game: starts it now and then, presses whatever lies on top, plays levels, loses the network, lets the
/// computer sleep. The store is slow, the clock is wrong at times, and the program dies at any moment and after any write of the record.
/// The same seed gives the same life.
/// </summary>
internal sealed class CuriousPlayer : IDisposable
{
    /// <summary>Seconds in which nothing at all can be pressed. The longest advert takes less.</summary>
    private const double Patience = 25;

    /// <summary>Touches in windows, after which the player wants to leave them, and after which they are a trap.</summary>
    private const int Enough = 25, TooMany = 60;

    private static readonly TimeSpan[] clocks = [TimeSpan.FromDays(-2400), TimeSpan.FromHours(-3), TimeSpan.FromHours(3), TimeSpan.FromDays(30)];

    private static readonly string[] languages = ["en", "de", "ja", "zh", "ru", "fr"];

    /// <summary>They lead into the next level, which is what most want most of the time, and some nearly always: only those win races.</summary>
    private static readonly string[] roads = ["MainUIForm/playButton", "LevelFrontUIForm/play", "LevelRestartUIForm/play"];

    private readonly RandomSource dice;
    private readonly GamePlayer player;
    private readonly Ledger ledger = new();
    private readonly Watcher watcher = new();
    private readonly Dictionary<string, int> pressed = [];
    private readonly HashSet<string> known = [];
    private readonly SlowNetwork network;
    private readonly Bookkeeper books = new();
    private readonly SlowStore store;
    private readonly int zeal;
    private double idle;
    private int inWindows;

    public CuriousPlayer(int seed, int level, string utc, string zone, string language)
    {
        dice = new RandomSource((ulong)seed + 5000);
        zeal = dice.Between(4, 10);
        player = new GamePlayer(level, utc, zone, language, seed: seed) { Stepped = Look, Written = books.Read };
        network = new SlowNetwork(player, new RandomSource((ulong)seed));
        player.Server.Between = network.Send;
        store = new SlowStore(player, new RandomSource((ulong)seed + 9000));
        player.Starting = store.Open;
        store.Open();
    }

    /// <summary>What was done when, and what was open then.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>Each with what led to it.</summary>
    public List<string> Faults { get; } = [];

    public Ledger Ledger => ledger;

    /// <summary>Without what a colour ball says on a board that has no colours left; it goes on all the same.</summary>
    private IEnumerable<string> Errors => player.Errors.Where(static line => !line.Contains("当前格子无可匹配元素", StringComparison.Ordinal));

    public void Live(int days)
    {
        var end = player.Time.GetUtcNow().AddDays(days);
        while (player.Time.GetUtcNow() < end)
        {
            Sit(dice.Between(15, 45));
            GoHome();
            Leave();
            if (dice.Below(6) == 0) StartWithWrongClock();
        }
    }

    public void Dispose() => player.Dispose();

    /// <summary>Some minutes with the game.</summary>
    private void Sit(int taps)
    {
        for (; taps > 0; taps--)
        {
            Act();
            player.Play(dice.Between(0.2f, 1.5f));
            if (dice.Below(30) == 0) SwitchNetwork();
            if (dice.Below(70) == 0) Kill();
            if (dice.Below(70) == 0) DieAtWrite();
            if (dice.Below(70) == 0) Doze();
            if (dice.Below(100) == 0) ChangeLanguage();
        }
    }

    private void Act()
    {
        if (player.Scene.Application.QuitAsked)
        {
            Note("is asked to leave");
            player.Restart();
            return;
        }
        if (TemporaryData.Current.IsInLevel && player.Top == "" && !TestCard.IsOpen)
        {
            PlayLevel();
            return;
        }
        if (++inWindows > TooMany) throw Fault($"{player.Top} can't be left");
        if (inWindows > Enough && PressSomething(IsClose)) return;
        int way = dice.Below(20);
        if (way == 0)
        {
            Note("back key");
            player.BackKey();
        }
        else if (way == 1)
        {
            var place = new Vector2(dice.Between(0, Screen.Width), dice.Between(0, Screen.Height));
            Note($"touches {place:0}");
            player.Tap(place);
        }
        else PressSomething(static _ => true);
    }

    /// <summary>What was pressed less often is more interesting.</summary>
    private bool PressSomething(Func<string, bool> wanted)
    {
        var choices = player.Pressable().Select(static choice => (Name: PathOf(choice.Item), choice.Place)).ToList();
        if (choices.Count == 0)
        {
            const double moment = 0.5;
            player.Tap(new Vector2(dice.Between(0, Screen.Width), dice.Between(0, Screen.Height)));
            player.Play(moment);
            idle += moment;
            if (idle > Patience) throw Fault($"nothing can be pressed for {Patience} s");
            return false;
        }
        idle = 0;
        choices.RemoveAll(choice => !wanted(choice.Name));
        if (choices.Count == 0) return false;
        if (dice.Below(10) < zeal && choices.FindAll(static choice => roads.Contains(choice.Name)) is { Count: > 0 } leadOn) choices = leadOn;
        int least = choices.Min(choice => pressed.GetValueOrDefault(choice.Name));
        var (name, place) = dice.Pick(choices.FindAll(choice => pressed.GetValueOrDefault(choice.Name) <= least + 2));
        pressed[name] = pressed.GetValueOrDefault(name) + 1;
        if (dice.Below(8) == 0) PressBoth(name, place);
        else
        {
            Note($"presses {name}");
            player.Tap(place);
        }
        return true;
    }

    /// <summary>Children have two hands.</summary>
    private void PressBoth(string name, Vector2 place)
    {
        var other = dice.Pick(player.Pressable().ToList());
        Note($"presses {name} and {PathOf(other.Item)} at once");
        var input = player.Scene.Input;
        input.PointerDown(1, place);
        input.PointerDown(2, other.Place);
        player.Step(3);
        input.PointerUp(1, place);
        input.PointerUp(2, other.Place);
        player.Step(3);
    }

    private void PlayLevel()
    {
        if (watcher.OpenedThemselves.Count > 0) Note($"saw by themselves {string.Join(", ", watcher.OpenedThemselves)}");
        watcher.OpenedThemselves.Clear();
        int way = dice.Below(20);
        var host = ServiceMgr.Get<EliminateServices>();
        if (way == 0) PlayMoves(dice.Between(3, 12));
        else if (way == 1 || (way == 18 && player.Board.GetManager().ShouldTutoral())) PressSomething(static _ => true); // nobody wins in the middle of a lesson
        else if (way < 15)
        {
            Note("wins");
            host.GameWinned(dice.Between(10, 60), 3);
        }
        else if (way < 18)
        {
            Note("loses");
            host.GameLosed([], []);
        }
        else if (way == 18)
        {
            Note("meets all targets");
            player.WinLevel();
            if (dice.Below(2) == 0) player.Until(() => player.Top != "", "The end of a won level");
            else
            {
                player.Step(dice.Below(400));
                End();
            }
        }
        else
        {
            Note("gives up");
            host.BackButtonClick();
        }
        player.Step(5);
    }

    /// <summary>Real moves with a finger on the board: those that the game itself would point at.</summary>
    private void PlayMoves(int count)
    {
        Note($"plays {count} moves");
        player.Board.StepBack(); // an open panel or a chosen booster has the board wait
        for (; count > 0; count--)
        {
            var board = player.Board.GetManager();
            for (int wait = 0; wait < 60 * 60 && player.Top == "" && !board.IsPlayersTurn(); wait++) player.Step();
            if (player.Top != "" || !TemporaryData.Current.IsInLevel) return;
            if (!board.IsPlayersTurn()) throw Fault("a move doesn't end");
            if (board.ShouldTutoral() || board.rules!.FindMostHint() is not { switchFromGrid: { } from, switchToGrid: { } to }) return;
            player.Drag(board.baseCamera!.WorldToScreen(from.Object.Position), board.baseCamera.WorldToScreen(to.Object.Position) - board.baseCamera.WorldToScreen(from.Object.Position), 2);
            player.Scene.Input.PointerLeft();
            player.Play(0.5);
        }
    }

    /// <summary>From wherever the player is, there is a way to the free main screen that anybody finds.</summary>
    private void GoHome()
    {
        if (!player.Server.Online) SwitchNetwork();
        int presses = 0;
        for (int still = 0; still < 4 || player.Top != nameof(MainUIForm);)
        {
            if (presses++ > 150) throw Fault("there is no way home");
            if (player.Top == nameof(MainUIForm) && !TestCard.IsOpen)
            {
                still++;
                player.Play(1);
                continue;
            }
            still = 0;
            if (presses % 4 == 0 || !PressSomething(IsClose)) Act();
            player.Play(0.7);
        }
        Note($"is home, {player.Scene.Root.Walk().Count()} objects");
        watcher.FindLeftovers();
        watcher.ReadCounters(player.Form<MainUIForm>()!);
        Judge();
    }

    private void Leave()
    {
        double hours = dice.Below(4) == 0 ? dice.Between(0.1f, 2) : dice.Between(5f, 20f);
        var before = Running.Now().FindAll(static each => each.What != Running.Lives); // some end with the paid season
        int way = dice.Below(10);
        if (way < 4)
        {
            Note($"sleeps {hours:0.0} h with the game open");
            player.Sleep(TimeSpan.FromHours(hours));
        }
        else
        {
            Note($"leaves for {hours:0.0} h");
            player.Time.Pass(hours * 3600);
            player.Restart();
        }
        player.Play(1);
        FindLost(before, $"{hours:0.0} h", othersWentOn: true);
    }

    /// <summary>Whatever is open, a level or a window of an event that ends meanwhile.</summary>
    private void Doze()
    {
        double hours = dice.Between(0.5f, 60);
        Note($"the computer sleeps {hours:0.0} h");
        player.Sleep(TimeSpan.FromHours(hours));
    }

    /// <summary>At any moment of what the last touch has set off.</summary>
    private void Kill()
    {
        Act();
        player.Step(dice.Below(90));
        End();
    }

    private void End()
    {
        if (dice.Below(2) == 0)
        {
            Note("the program dies");
            player.Kill();
        }
        else
        {
            Note("closes the window");
            player.Restart();
        }
        player.Step(); // before that there is no game
    }

    /// <summary>Soon, in the middle of whatever then happens.</summary>
    private void DieAtWrite()
    {
        int writes = dice.Between(1, 30);
        player.KillAtWrite(writes, () =>
        {
            Note("the program dies after a write");
            ledger.Reopen();
        });
    }

    /// <summary>An empty battery, another system that writes its own time, a slip in the settings, or several; and then it is right again.</summary>
    private void StartWithWrongClock()
    {
        network.IsGood = true; // the game hears what the others have done meanwhile
        player.Restart();
        player.Play(15);
        network.IsGood = false;
        var before = Running.Now();
        var (wrong, furthest) = (TimeSpan.Zero, TimeSpan.Zero);
        do
        {
            var slip = dice.Pick(clocks);
            player.Time.TurnClock(slip);
            wrong += slip;
            if (wrong > furthest) furthest = wrong;
            player.Restart();
            Note($"starts with the clock wrong by {wrong.TotalHours} h");
            player.Play(dice.Between(1, 25));
        }
        while (dice.Below(3) == 0);
        player.Time.TurnClock(-wrong);
        network.IsGood = true;
        player.Restart();
        player.Play(15);
        network.IsGood = false;
        FindLost(before, "a wrong clock", othersWentOn: furthest > TimeSpan.Zero);
    }

    private void FindLost(List<Running> before, string after, bool othersWentOn)
    {
        var now = Running.Now();
        foreach (var lost in before.Where(each => !each.GoesOnIn(now) && !each.IsDecidedByOthers(othersWentOn)))
            Faults.Add(Fault($"After {after}, {lost} became {now.Find(each => each.What == lost.What)?.ToString() ?? "nothing"}").Message);
    }

    /// <summary>Wherever the player is: the game begins anew from inside, but never out of a level.</summary>
    private void ChangeLanguage()
    {
        string language = dice.Pick(languages);
        Note($"the computer speaks {language}");
        player.ChangeDeviceLanguage(language);
    }

    private void SwitchNetwork()
    {
        player.Server.Online = !player.Server.Online;
        Note($"network {(player.Server.Online ? "back" : "gone")}");
    }

    private void Look()
    {
        if (player.Top is "" or nameof(MainUIForm)) inWindows = 0;
        ledger.Listen();
        watcher.Look(player);
        network.Step();
        store.Step();
    }

    /// <summary>Writes down what is new, and goes on: the next fault may be a worse one.</summary>
    private void Judge()
    {
        ledger.Check();
        foreach (string fault in Errors.Concat(watcher.Faults).Concat(ledger.Faults).Concat(store.Faults).Concat(books.Faults).Concat(player.Server.Failures).Distinct().ToArray())
            if (known.Add(fault)) Faults.Add(Fault(fault).Message);
    }

    private void Note(string what)
    {
        Diary.Add(string.Create(CultureInfo.InvariantCulture, $"{TimeZoneInfo.ConvertTime(player.Time.GetUtcNow(), player.Time.LocalTimeZone):MM-dd HH:mm:ss} {player.Top}: {what}"));
        if (Errors.Count() > known.Count) Judge();
    }

    private InvalidOperationException Fault(string what) => new($"{what}\n\nBefore:\n{string.Join('\n', Diary.TakeLast(25))}\non top now: '{player.Top}', in a level: {TemporaryData.Current.IsInLevel}");

    private static bool IsClose(string name) => name.EndsWith("close", StringComparison.OrdinalIgnoreCase);

    private static string PathOf(SceneObject item)
    {
        string name = item.Name;
        for (var at = item.Parent; at is not null; at = at.Parent)
            if (at.Get<BaseUIForm>() is not null || at.Get<EntranceSlot>() is not null || at.Get<TestCard>() is not null) name = $"{at.Name}/{name}";
        return name;
    }
}
