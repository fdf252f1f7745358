using System.Numerics;
using Engine;
using Nimbrel;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

/// <summary>
/// Plays the whole game without a window, from the loading form on. The test moves the one clock that game and server have, and presses
/// buttons by their names. The game can be killed at any moment and started again on the same files.
/// </summary>
internal sealed class GamePlayer : IDisposable
{
    private const double StepTime = 1 / 60d;

    /// <summary>Copies of a template share its materials, and games run side by side.</summary>
    private static readonly ThreadLocal<Assets> assets = new(() => new Assets { AtOnce = true });

    private readonly string folder = Directory.CreateTempSubdirectory("game").FullName;
    private readonly bool testMode, dailyBonus;
    private readonly int seed;
    private string language;
    private int starts;
    private int writesToLive;
    private byte[]? remains; // the record as the dead process has left it, until the next start
    private Action? died;
    private readonly Log.Capture log = Log.Collect();
    private SdkSession session = null!;

    /// <param name="level">The highest level that is open; those before it are won.</param>
    /// <param name="utc">What the clocks of game and server say at the start.</param>
    /// <param name="dailyBonus">Whether today's gift still waits for whoever has played before.</param>
    /// <param name="seed">Of the dice of game and server.</param>
    public GamePlayer(int level = 1, string utc = "2026-03-04 10:00", string zone = "Europe/Berlin", string language = "en", bool testMode = false, bool dailyBonus = false, int seed = 7)
    {
        (this.language, this.testMode, this.dailyBonus, this.seed) = (language, testMode, dailyBonus, seed);
        Time = new HandTime(utc, zone);
        Server = new GameServer(Path.Combine(folder, "server.db"), Time, seed);
        OpenLevels(level);
        Start();
    }

    public Scene Scene { get; private set; } = null!;

    public HandTime Time { get; }

    public GameServer Server { get; }

    /// <summary>All warnings and errors of the game so far.</summary>
    public List<string> LogLines => log.Lines;

    public IEnumerable<string> Errors => log.Lines.Where(static line => line.StartsWith("Error", StringComparison.Ordinal));

    public Eliminate Board => Eliminate.instance;

    /// <summary>The form that the back key would close; empty for none.</summary>
    public string Top => UIMgr.GetInstance().CurrentShowUIFormsTopName();

    /// <summary>The form, if it is on the screen.</summary>
    public T? Form<T>() where T : BaseUIForm => UIMgr.GetInstance().GetCurrentShowUIForm(typeof(T).Name) is T { Object.ActiveInHierarchy: true } form ? form : null;

    /// <summary>Called after each step.</summary>
    public Action? Stepped { get; set; }

    /// <summary>Called before each start, when the scene stands.</summary>
    public Action? Starting { get; set; }

    /// <summary>Called after each write of the record, with the whole file.</summary>
    public Action<byte[]>? Written { get; set; }

    private string RecordFile => Path.Combine(folder, "preferences.json");

    /// <summary>Steps of the game, each a sixtieth of a second for all clocks.</summary>
    public void Step(int count = 1) => Run(() =>
    {
        for (int i = 0; i < count; i++)
        {
            Time.Pass(StepTime);
            Scene.Step();
            if (remains is not null)
            {
                Start();
                NimbrelSdk.Session = session;
                Scene.Step(); // before that there is no game
            }
            Stepped?.Invoke();
        }
    });

    public void Play(double seconds) => Step((int)Math.Round(seconds / StepTime));

    /// <summary>The computer sleeps so long with the game open. Timers that came due meanwhile fire afterwards.</summary>
    public void Sleep(TimeSpan time)
    {
        Time.Pass(time.TotalSeconds);
        Step();
    }

    /// <summary>Plays on until then; a minute of game time is too long.</summary>
    public void Until(Func<bool> condition, string what = "What the test waits for", double seconds = 60)
    {
        for (int left = (int)(seconds / StepTime); !condition(); left--)
        {
            if (left == 0) Assert.Fail($"{what} does not happen. On top: '{Top}'. Log:\n{string.Join('\n', log.Lines.TakeLast(10))}");
            Step();
        }
    }

    /// <summary>Waits until the form is on the screen and has its place.</summary>
    public T WaitFor<T>(double seconds = 60) where T : BaseUIForm
    {
        Until(() => Form<T>() is not null, $"{typeof(T).Name}", seconds);
        Play(0.55); // what touches it earlier may be meant for what lay there before
        return Form<T>()!;
    }

    /// <summary>Presses what has that name, or that end of its path ("LevelFrontUIForm/play"): a finger on its middle. Fails when something lies above it.</summary>
    public void Press(string name) => Tap(Find(name));

    public void Press(Component button) => Tap(Reach(button.Object) ?? throw Unreachable(button.Object));

    /// <summary>All that a finger could press now, and where.</summary>
    public IEnumerable<(SceneObject Item, Vector2 Place)> Pressable() =>
        from item in Scene.Root.GetAll<IPointerClick>(includeInactive: false).Cast<Component>().Select(static component => component.Object).Distinct()
        let place = Reach(item)
        where place is { X: >= 0 and < Screen.Width, Y: >= 0 and < Screen.Height }
        select (item, place.Value);

    public void Tap(Vector2 place)
    {
        Scene.Input.PointerDown(0, place);
        Step(3);
        Scene.Input.PointerUp(0, place);
        Step(3);
    }

    /// <summary>Draws the finger from there over so many pixels of the game's screen, and lets go in motion.</summary>
    public void Drag(Vector2 from, Vector2 way, int steps = 12)
    {
        Scene.Input.PointerDown(0, from);
        Step();
        for (int i = 1; i <= steps; i++)
        {
            Scene.Input.PointerMoved(0, from + way * i / steps);
            Step();
        }
        Scene.Input.PointerUp(0, from + way);
        Step();
    }

    public void TurnWheel(Vector2 place, int notches)
    {
        Scene.Input.PointerMoved(Input.Mouse, place);
        Scene.Input.Wheel(notches);
        Step(2);
    }

    public void BackKey() => Strike(Key.Escape);

    public void Strike(Key key)
    {
        Scene.Input.Press(key);
        Step();
        Scene.Input.Release(key);
        Step();
    }

    /// <summary>All targets of the level are met at a stroke. One in which coins are collected ends with its moves.</summary>
    public void WinLevel()
    {
        var board = Board.GetManager();
        if (board.ExistCoinTarget()) board.AddInteractionCount(-board.GetInteractionCountDown());
        else
            foreach (var type in board.gamingUI!.GetTargetItemTypes()!) board.FreshTarget(type, -board.TargetCount(type, true), false);
    }

    /// <summary>The process dies at this moment, with whatever it had not written. What follows is the next start.</summary>
    public void Kill() => Start();

    /// <summary>
    /// The process dies right after so many more writes of the record. What it would have done in the rest of that step reaches neither the
    /// record nor the server.
    /// </summary>
    /// <param name="died">Called before the next start.</param>
    public void KillAtWrite(int writes, Action died) => (writesToLive, this.died) = (writes, died);

    /// <summary>The player closes the window and opens the game again.</summary>
    public void Restart()
    {
        Scene.Application.End();
        Device.Current.Preferences.Flush();
        Start();
    }

    /// <summary>The player tells the whole computer to speak another language, and comes back to the game.</summary>
    public void ChangeDeviceLanguage(string code) => Run(() =>
    {
        language = code;
        Scene.Application.Pause();
        Scene.Application.Locale = (code, "");
        Scene.Application.Resume();
    });

    /// <summary>Another device, on which somebody has come so far. The server stays.</summary>
    public void MoveToNewDevice(int level = 1)
    {
        foreach (string file in Directory.GetFiles(folder).Where(static file => !Path.GetFileName(file).StartsWith("server.db", StringComparison.Ordinal))) File.Delete(file);
        Server.ForgetDevice();
        OpenLevels(level);
        Start();
    }

    public void Dispose()
    {
        log.Dispose();
        Server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private void Run(Action action)
    {
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null); // answers go on at once, on this thread
        NimbrelSdk.Session = session;
        action();
        SynchronizationContext.SetSynchronizationContext(outside);
    }

    private void Start()
    {
        Bury();
        OpenScene();
        session = Server.NewSession();
        starts++; // other dice the next time
        writesToLive = 0;
        Starting?.Invoke();
        StartGame.Open(Scene, testMode);
    }

    private void Saved()
    {
        if (remains is not null || (Written is null && writesToLive == 0)) return;
        byte[] record = File.ReadAllBytes(RecordFile);
        Written?.Invoke(record);
        if (--writesToLive != 0) return;
        remains = record;
        Server.Hears = false;
    }

    private void Bury()
    {
        if (remains is null) return;
        File.WriteAllBytes(RecordFile, remains);
        remains = null;
        Server.Hears = true;
        died!();
    }

    private void OpenLevels(int level)
    {
        if (level == 1) return;
        OpenScene();
        DataMgr.Init();
        DataMgr.SaveObjectData("EnterGameNum", 1);
        if (!dailyBonus) DataMgr.SaveObjectData(ProConst.DAILY_BOUNS, new DailyBonusData { Wheel = 1, SignInTime = DateOnly.FromDateTime(Time.GetLocalNow().Date) });
        new AllLevelData().OpenUpTo(level);
    }

    private void OpenScene()
    {
        Scene = new Scene(seed + starts) { Assets = assets.Value! };
        Scene.Application.Locale = (language, "");
        Scene.Application.Reachability = () => Server.Online ? Reachability.Local : Reachability.None;
        var device = Device.Current;
        (device.Folder, device.CacheFolder, device.Time) = (folder, Path.Combine(folder, "cache"), Time);
        device.Preferences = new PreferencesFile(RecordFile);
        device.Preferences.Written += Saved;
        device.Server = static () => Task.FromResult<Uri?>(new Uri("http://game.test:1"));
    }

    public Vector2 Find(string name)
    {
        string[] path = name.Split('/');
        SceneObject? covered = null;
        foreach (var item in Scene.Root.GetAll<IPointerClick>(includeInactive: false).Cast<Component>().Select(static component => component.Object).Distinct())
        {
            if (!Fits(item)) continue;
            if (Reach(item) is { } place) return place;
            covered = item;
        }
        throw covered is not null ? Unreachable(covered)
            : new ArgumentException($"There is no '{name}' to press. There are: {string.Join(", ", Scene.Root.GetAll<IPointerClick>(includeInactive: false).Cast<Component>().Select(static component => component.Object.Name).Distinct())}.");

        bool Fits(SceneObject? item)
        {
            if (item!.Name != path[^1]) return false;
            for (int i = path.Length - 2; i >= 0; i--)
            {
                do item = item.Parent;
                while (item is not null && item.Name != path[i]);
                if (item is null) return false;
            }
            return true;
        }
    }

    /// <summary>The middle of the object on the screen, if a touch there reaches it.</summary>
    private Vector2? Reach(SceneObject item)
    {
        if (item.Area is not { } area) return null;
        var corners = area.WorldCorners();
        foreach (var camera in Scene.DrawList.Cameras)
        {
            var place = camera.WorldToScreen((corners[0] + corners[2]) / 2);
            if (Scene.Pointers.Find(place) is { } hit && hit.Camera == camera && IsIn(hit.Item, item)) return place;
        }
        return null;
    }

    private Exception Unreachable(SceneObject item)
    {
        var corners = item.Area!.WorldCorners();
        var above = Scene.DrawList.Cameras.Select(camera => Scene.Pointers.Find(camera.WorldToScreen((corners[0] + corners[2]) / 2))?.Item).OfType<SceneObject>().Distinct();
        return new InvalidOperationException($"'{item}' can't be pressed: above it lies {string.Join(" or ", above)}.");
    }

    private static bool IsIn(SceneObject? item, SceneObject outer)
    {
        while (item is not null && item != outer) item = item.Parent;
        return item is not null;
    }
}
