using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The world of scene objects, advanced in fixed steps. It needs neither window nor screen: the host steps it sixty
/// times a second, tests step it by hand.
/// </summary>
public sealed class Scene
{
    [ThreadStatic] private static Scene? current;
    private static readonly AsyncLocal<Scene?> worksFor = new();
    private readonly ConcurrentQueue<Action> posted = new();
    private readonly Dictionary<Type, object> singletons = [];
    private long lastMove;
    private (int Steps, Func<bool> Needed) skipped;

    /// <summary>What goes wrong in a task that nobody awaits would never be heard of.</summary>
    static Scene() => TaskScheduler.UnobservedTaskException += static (_, fault) =>
    {
        foreach (var error in fault.Exception.InnerExceptions) Log.Error(error);
        fault.SetObserved();
    };

    public Scene(int seed = 1)
    {
        worksFor.Value = current = this;
        Random = new RandomSource((ulong)seed);
        ShowRandom = new RandomSource((ulong)seed + 1);
        Routines = new RoutineRunner(Clock);
        Graveyard = new Graveyard(Clock);
        Root = SceneObject.RootOf(this);
        DrawList = new DrawList(this);
        Pointers = new Pointers(this);
        Labels = new ScreenLabels(this);
    }

    /// <summary>The scene of this thread: the one made or stepped last. Only singletons and new root objects ask for it.</summary>
    public static Scene Current => current ??= new Scene();

    internal static Scene? CurrentIfAny => current;

    /// <summary>
    /// The scene that started this thread, task or timer, or whose own thread this is. What works beside the scene may only
    /// <see cref="Post"/> to it.
    /// </summary>
    public static Scene WorksFor => worksFor.Value ?? Current;

    public SceneObject Root { get; }

    public SceneClock Clock { get; } = new();

    /// <summary>Decides the game. Nothing that is only seen or heard may draw from it, or replays differ.</summary>
    public RandomSource Random { get; set; }

    /// <summary>For particles, idle shows and everything else that changes only the picture.</summary>
    public RandomSource ShowRandom { get; }

    public Input Input { get; } = new();

    public Pointers Pointers { get; }

    internal Layouts Layouts { get; } = new();

    public ScreenLabels Labels { get; }

    public Assets Assets { get; set; } = new();

    public AudioMix Audio { get; } = new();

    public Application Application { get; } = new();

    /// <summary>Anything seen may have changed since the picture was last drawn.</summary>
    public bool NeedsDrawing { get; set; } = true;

    /// <summary>Ambience is seen to move in every so many steps, all of it in the same one: fifteen times a second.</summary>
    public const int AmbiencePace = 4;

    /// <summary>The same for figures that act, and for other shows that go on while the player thinks: thirty times a second.</summary>
    public const int ShowPace = 2;

    /// <summary>Something has changed that only enlivens the picture, like fireflies: it is drawn now and then, which spares the computer.</summary>
    public bool Stirs { get; internal set; }

    /// <summary>Set while ambience changes things: they then need no picture of their own in every step.</summary>
    public bool Calm { get; set; }

    /// <summary>How many pictures were drawn one right after the other, and how long they took in real seconds.</summary>
    public (long Count, double Seconds) Pictures { get; private set; }

    internal RoutineRunner Routines { get; }

    internal StepCalls Calls { get; } = new();

    internal Graveyard Graveyard { get; }

    internal TweenRunner Tweens { get; } = new();

    /// <summary>The one object of its class in this scene, made when first asked for.</summary>
    public T Singleton<T>() where T : class, new()
    {
        if (!singletons.TryGetValue(typeof(T), out var item)) singletons[typeof(T)] = item = new T();
        return (T)item;
    }

    /// <summary>Runs the call on the scene's thread in its next step; the one member that other threads may use.</summary>
    public void Post(Action call) => posted.Enqueue(call);

    /// <summary>What is seen, in drawing order; hit tests walk it from the top.</summary>
    public DrawList DrawList { get; }

    /// <summary>
    /// The camera through which places are brought from the world to the screen and back: the one tagged "MainCamera", or else the one
    /// that draws first. Null while there is none.
    /// </summary>
    public Camera? MainCamera
    {
        get
        {
            foreach (var camera in DrawList.Cameras)
                if (camera.Object.Tag == "MainCamera") return camera;
            return DrawList.Cameras.FirstOrDefault();
        }
    }

    /// <summary>Who draws this scene; none while nobody looks.</summary>
    internal Painter? Painter { get; set; }

    /// <summary>What may lie beside the screen, in the order in which it came.</summary>
    internal List<Beside> Besides { get; } = [];

    internal int OrderVersion { get; private set; }

    /// <summary>The last step that changed the picture right after another had: figures and ambience, which may go on for ever, leave steps out.</summary>
    public long LastHurry { get; private set; }

    public void Changed()
    {
        if (Calm) Stirs = true;
        else
        {
            Layouts.Stale = true;
            Move();
        }
    }

    /// <summary>Something has moved in its place: nothing else gives way to it.</summary>
    internal void Move()
    {
        NeedsDrawing = true;
        if (lastMove == Clock.Steps - 1) LastHurry = Clock.Steps;
        lastMove = Clock.Steps;
    }

    /// <summary>The same for what goes on and on by itself: see <see cref="Stirs"/>.</summary>
    internal void Stir() => Stirs = true;

    internal bool AmbienceMoves => Clock.Steps % AmbiencePace == 0;

    public bool ShowsMove => Clock.Steps % ShowPace == 0;

    /// <summary>Something seen came, went or changed its place in the drawing order.</summary>
    internal void OrderChanged()
    {
        OrderVersion++;
        Layouts.Stale = true;
        Move();
    }

    /// <summary>The host tells of each drawn picture how long after the one before it came; pauses are not told.</summary>
    public void ReportPicture(double seconds) => Pictures = (Pictures.Count + 1, Pictures.Seconds + seconds);

    /// <summary>Lets up to so many further steps follow this one at once, with no picture in between, as long as they are needed.</summary>
    public void Skip(int steps, Func<bool> needed) => skipped = (steps, needed);

    public void Step()
    {
        OneStep();
        for (; skipped.Steps > 0 && skipped.Needed(); skipped.Steps--) OneStep();
        skipped = default;
    }

    private void OneStep()
    {
        current = this;
        if (worksFor.Value != this) worksFor.Value = this;
        Calm = false; // even if ambience failed on its way
        Clock.Advance();
        Labels.BeginStep();
        Input.BeginStep();
        Pointers.Step();
        for (int waiting = posted.Count; waiting > 0 && posted.TryDequeue(out var call); waiting--) Guard.Run(call);
        Calls.Start();
        Calls.Update();
        Routines.Step();
        Tweens.Step(Clock.StepTime);
        Calls.Animate(Clock.StepTime);
        Calls.LateUpdate();
        Layouts.Step();
        Routines.EndStep();
        Labels.EndStep();
        Graveyard.Close();
    }

    public SceneObject? FindByName(string name) => Root.Walk(includeInactive: false).FirstOrDefault(item => item.Name == name);

    /// <summary>All active objects with that tag, in tree order.</summary>
    public List<SceneObject> FindByTag(string tag) => [.. Root.Walk(includeInactive: false).Where(item => item.Tag == tag)];
}
