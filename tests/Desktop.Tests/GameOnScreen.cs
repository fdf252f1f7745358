using EliminateModule;
using Engine;
using Engine.Desktop;
using MatchGame;
using SDL;
using UIFramework;

namespace Desktop.Tests;

/// <summary>The whole game in a real window. Everything a player does comes from outside, through the screen.</summary>
internal sealed class GameOnScreen : IDisposable
{
    private const int Left = 30, Top = 20;
    private readonly string file = Path.GetTempFileName();
    private readonly Thread program;
    private Scene? scene;
    private List<string>? problems;
    private Exception? fault;

    public GameOnScreen(int level)
    {
        var preferences = new PreferencesFile(file);
        program = new Thread(() => Run(level, preferences));
        program.Start();
        WaitFor(() => fault is not null || (scene is not null && Ask(board => board is { isShowing: true, startForbidCountDown: <= 0, lastStateIsIdle: true })), "the level does not begin");
        Place(540, 960);
    }

    public VirtualScreen Screen { get; } = new(1000, 1100);

    public (int Width, int Height) Size { get; private set; }

    /// <summary>Steps that the game has made.</summary>
    public long Steps => scene!.Clock.Steps;

    public void Place(int width, int height)
    {
        Size = (width, height);
        Screen.PlaceWindow(Left, Top, width, height);
    }

    /// <summary>Looks at the board in one of its steps.</summary>
    public T Ask<T>(Func<EliminateManager, T> question)
    {
        var answer = new TaskCompletionSource<T>();
        scene!.Post(() => answer.SetResult(question(Eliminate.instance.GetManager())));
        Assert.True(answer.Task.Wait(20_000), "the game stands still");
        return answer.Task.Result;
    }

    /// <summary>Acts in every step of the game, however busy the computer is, until the action says that it is done.</summary>
    public void InEachStep(Func<EliminateManager, bool> goesOn)
    {
        var done = new TaskCompletionSource();
        scene!.Post(Next);
        Assert.True(done.Task.Wait(60_000), "the game never gets there");

        void Next()
        {
            if (goesOn(Eliminate.instance.GetManager())) scene.Post(Next);
            else done.SetResult();
        }
    }

    /// <summary>Swaps the two pieces that the board would hint at, and tells whether that cost a move.</summary>
    public void Play()
    {
        WaitFor(() => Ask(board => board is { lastStateIsIdle: true, isPageMove: false } && board.rules!.FindMostHint() is not null), "the board never comes to rest");
        var (from, to, moves) = Ask(board =>
        {
            var hint = board.rules!.FindMostHint()!;
            var first = hint.switchFromGrid ?? hint.otherGrids![0];
            return (OnScreen(board, first), OnScreen(board, hint.switchToGrid ?? first), board.GetInteractionCountDown());
        });
        Screen.Drag(from.X, from.Y, to.X, to.Y);
        WaitFor(() => Ask(board => board.GetInteractionCountDown()) < moves, "the swap has no effect");
    }

    private (int X, int Y) OnScreen(EliminateManager board, EliminateGrid cell)
    {
        var place = board.baseCamera!.WorldToScreen(cell.Object.Position);
        float scale = Math.Min(Size.Width / (float)Engine.Screen.Width, Size.Height / (float)Engine.Screen.Height);
        return ((int)(Left + Size.Width / 2f + (place.X - Engine.Screen.Width / 2f) * scale), (int)(Top + Size.Height / 2f - (place.Y - Engine.Screen.Height / 2f) * scale));
    }

    /// <summary>Closes the window with whatever is going on, as its button does. Nothing may have gone wrong until then.</summary>
    public void Close()
    {
        Screen.CloseWindow();
        Assert.True(program.Join(20_000), "the game does not end");
        Assert.Null(fault);
        Assert.Empty(problems!);
    }

    public void Dispose()
    {
        // Before the screen goes, which would end the whole process.
        scene?.Application.Quit();
        program.Join(20_000);
        Screen.Dispose();
        File.Delete(file);
        File.Delete(file + ".previous");
    }

    private void Run(int level, PreferencesFile preferences)
    {
        using var log = Log.Collect();
        problems = log.Lines;
        try
        {
            SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "x11");
            using var window = new GameWindow("Game", (540, 960));
            var made = new Scene(level);
            var host = new Host(made, window);
            made.Application.Quitting += preferences.Flush;
            Device.Current.Preferences = preferences;
            EliminateDemo.Open(made, level, times: 2); // the first time begins with a lesson
            scene = made;
            host.Run(HostOptions.Parse([]));
        }
        catch (Exception caught)
        {
            fault = caught;
        }
    }

    public static void WaitFor(Func<bool> condition, string otherwise)
    {
        for (int tries = 0; !condition(); tries++)
        {
            Assert.True(tries < 1500, otherwise);
            Thread.Sleep(20);
        }
    }
}
