using System.Numerics;
using Engine;
using EliminateModule;

namespace Levels.Playing;

/// <summary>A level with the game's own assets in a scene without a window. Whoever holds it steps it and touches its cells.</summary>
internal sealed class LevelInPlay : IDisposable
{
    /// <summary>Steps in which every move has to end. Bonus time now and then goes on for a minute by itself.</summary>
    private const int LongestMove = 180 * 60;

    /// <summary>A quick player can bring these about; the board says so and goes on.</summary>
    private static readonly string[] harmlessErrors = ["当前格子无可匹配元素", "生成多格元素无法消除覆盖格子元素", "居然找不到刷新的三个槽"];

    /// <summary>Copies of a template share its materials, and games run side by side.</summary>
    private static readonly ThreadLocal<Assets> assets = new(() => new Assets());

    private readonly Log.Capture log = Log.Collect();
    private readonly int attempt;

    /// <param name="level">From 1.</param>
    /// <param name="seed">Of the board's dice.</param>
    /// <param name="attempt">Lessons are given at the first one only.</param>
    /// <param name="prepare">Gets the scene before anything is in it.</param>
    /// <param name="strategy">How the board leans, and how much, as if it had leant so in the attempt before.</param>
    public LevelInPlay(int level, int seed, int attempt = 2, Action<Scene>? prepare = null, (DynamicStrategy, int) strategy = default) : this(seed, attempt, prepare)
    {
        Board.SetDynamicStrategy(strategy.Item1, strategy.Item2, null);
        Show(level);
    }

    /// <summary>Plays a level of one's own.</summary>
    public LevelInPlay(string text, int seed, Action<Scene>? prepare = null) : this(seed, 2, prepare)
    {
        Board.SetLoadLevelABData(_ => text);
        Show(1);
    }

    private LevelInPlay(int seed, int attempt, Action<Scene>? prepare)
    {
        this.attempt = attempt;
        Scene = new Scene(seed) { Assets = assets.Value! };
        prepare?.Invoke(Scene);
        Board = Eliminate.instance;
        Board.InitialEliminate(null);
        Board.AddBonusTimeEvent(() => Heard.BonusTimes++);
        Board.AddGameWinnedEvent(coins => (Heard.Wins, Heard.Coins) = (Heard.Wins + 1, coins));
        Board.AddGameLosedEvent((_, _) => Heard.Losses++);
        Board.AddRefreshTooManyEvent(() => Heard.TooManyReshuffles++);
    }

    public Scene Scene { get; }

    public Eliminate Board { get; }

    public EliminateManager Manager => Board.GetManager();

    /// <summary>How often the host heard of each event since the level was shown.</summary>
    public Events Heard { get; private set; } = new();

    /// <summary>Called after each step: to draw it, for example.</summary>
    public Action? Stepped { get; set; }

    public IEnumerable<EliminateGrid> Cells => Manager.GetCurrentGrids()?.OfType<EliminateGrid>() ?? [];

    public EliminateGrid? CellAt(int row, int column) =>
        row is >= 0 and < EliminateConstant.MAX_GRID_HEIGHT && column is >= 0 and < EliminateConstant.MAX_GRID_WIDTH ? Manager.GetCurrentGrids()?[row, column] : null;

    public bool HasEnded => Heard.Wins + Heard.Losses + Heard.TooManyReshuffles > 0 || (SkipsBonusTime && Heard.BonusTimes > 0);

    public bool SkipsBonusTime { get; init; }

    /// <summary>Nothing moves and nothing is about to: the player's turn.</summary>
    public bool IsWaiting => Manager.IsPlayersTurn();

    private bool HasLesson => Manager.ShouldTutoral();

    public void Show(int level)
    {
        Heard = new();
        var state = Board.Show(level, attempt, level <= LevelBook.Levels.Count ? LevelBook.Levels[level - 1].Difficulty : LevelDifficulty.Normal);
        if (state != LoadingState.OK) throw new PlayFault($"the level does not start: {state}");
        Board.AddOnOneInteractionDoneListener(() => Heard.Moves++);
    }

    public void Step(int count = 1)
    {
        for (; count > 0; count--)
        {
            Scene.Step();
            Stepped?.Invoke();
        }
        log.Lines.RemoveAll(line => Array.Exists(harmlessErrors, line.Contains));
        if (log.Lines.Count > 0) throw new PlayFault($"the log says\n{string.Join('\n', log.Lines.Distinct())}");
    }

    /// <summary>The longest time that the player had to wait, in steps. Bonus time ends with a tap, so it doesn't count.</summary>
    public int LongestWait { get; private set; }

    /// <summary>Goes on until the player may move or the host has heard how the game ended.</summary>
    public void Settle()
    {
        for (int steps = 0; !IsWaiting && !HasEnded; steps++)
        {
            if (steps == LongestMove) throw new PlayFault($"still busy after {LongestMove / 60} s:\n{BoardReport.Busy(this)}");
            Step();
            if (Heard.BonusTimes == 0) LongestWait = Math.Max(LongestWait, steps);
        }
    }

    /// <summary>Plays a move with a finger on the glass, and waits for its end.</summary>
    public void Play(Move move)
    {
        Touch(move);
        Settle();
    }

    /// <summary>Only the finger's way: what it sets off has just begun.</summary>
    public void Touch(Move move)
    {
        var (from, to) = (ScreenPlace(move.From), ScreenPlace(move.To ?? move.From));
        Scene.Input.PointerDown(0, from);
        Step();
        if (to != from)
        {
            Scene.Input.PointerMoved(0, to);
            Step();
        }
        Scene.Input.PointerUp(0, to);
        Step();
        Scene.Input.PointerLeft(); // or the scene would look in every step for what lies under it
    }

    /// <summary>Does what the lessons of the page ask for.</summary>
    public void Learn()
    {
        for (int touches = 0; HasLesson && !HasEnded; touches++)
        {
            if (touches == 100) throw new PlayFault("a lesson never ends");
            var swap = Manager.tutoral!.TutoralHintInfo();
            Play(new Move(swap?.switchFromGrid ?? Cells.First(), swap?.switchToGrid));
            Step(10);
            Settle();
        }
    }

    /// <summary>All that decides the rest of the game, as one number.</summary>
    public ulong Digest()
    {
        ulong digest = 14695981039346656037;
        Add(Board.GetCurrentStepCount());
        foreach (var cell in Cells)
            for (int layer = 0; layer < cell.items.Length; layer++)
                if (cell.items[layer] is { } item)
                {
                    Add((cell.hIndex * 16 + cell.wIndex) * 16 + layer);
                    Add((int)item.GetItemType() * 16 + item.LifeIndex);
                }
        Add(Scene.Clock.Steps);
        return digest;

        void Add(long value) => digest = (digest ^ (ulong)value) * 1099511628211;
    }

    public void Dispose() => log.Dispose();

    private Vector2 ScreenPlace(EliminateGrid cell) => Manager.baseCamera!.WorldToScreen(cell.Object.Position);

    internal sealed class Events
    {
        public int Moves, BonusTimes, Wins, Losses, TooManyReshuffles, Coins;
    }
}
