using Engine;

namespace EliminateModule.Tests;

/// <summary>
/// A page in play without the level around it: pieces fall, touches count, nothing matches by itself, and steps run when a test asks.
/// It is drawn as <see cref="BoardLegend"/> tells, the lowest row last.
/// </summary>
internal sealed class TestBoard
{
    private static readonly Dictionary<EliminateItemType, char> symbols =
        BoardLegend.Items.Where(entry => entry.Value is [not EliminateItemType.Random]).ToDictionary(entry => entry.Value[0], entry => entry.Key);

    private readonly Driver driver;

    public TestBoard(string drawing, Action<PageBuilder>? design = null, int seed = 1) : this(new LevelBuilder(20).Page(drawing, design).Build(), seed) { }

    public TestBoard(EliminateLevelData level, int seed = 1, int page = 0)
    {
        Scene = new Scene(seed) { Assets = BoardAssets.Shared };
        var root = new SceneObject(EliminateConstant.TAG_ELIMINATE);
        Manager = root.Add<EliminateManager>().InitialManager(null);
        Manager.currentLevelData = level;
        Manager.effectRoot = new SceneObject("effects", root);
        Manager.baseCamera = new SceneObject("camera", root).Add<Camera>();
        Manager.baseCamera.Size = 6.7f;
        Manager.reactions = root.Add<EliminateReact>().InitialReact(Manager);
        Manager.rules = root.Add<EliminateRule>().InitialRule(Manager);
        Manager.InitialUI();
        Manager.mover = BoardAssets.Shared.Load<SceneObject>("templates/e_mover")!.Copy(root).Get<EliminateMove>()!.InitialMove(Manager);
        Manager.interaction = root.Add<EliminateInteraction>().InitialInteraction(Manager);
        Page = Manager.currentPage = new SceneObject("page", root).Add<EliminatePage>();
        Page.InitialPage(level.pages[page], Manager, page);
        Manager.CheckFall(false);
        driver = root.Add(new Driver { Manager = Manager });
    }

    public Scene Scene { get; }

    public EliminateManager Manager { get; }

    public EliminatePage Page { get; }

    /// <summary>Off: whoever steps the board calls for gravity and touches too.</summary>
    public bool RunsItself { set => driver.Enabled = value; }

    public EliminateMove Mover => Manager.mover!;

    public EliminateRule Rules => Manager.rules!;

    public IEnumerable<EliminateGrid> Cells => Page.GetGrids().OfType<EliminateGrid>();

    public EliminateGrid this[int row, int column] => Page.GetGrids()[row, column]!;

    /// <summary>Takes the piece of a cell off the board, as if it had been matched.</summary>
    public void Clear(int row, int column)
    {
        var item = this[row, column].GetMatchItem()!;
        this[row, column].RemoveItem(item, true);
        Manager.ReleaseItemInstance(item.Object, item, item.itemType);
        Manager.CheckFall(false);
    }

    public void Step(int count = 1)
    {
        for (; count > 0; count--) Scene.Step();
    }

    /// <summary>Steps until nothing moves and nothing is about to; tells how many steps that took.</summary>
    public int Settle(int atMost = 2000)
    {
        for (int steps = 1; steps <= atMost; steps++)
        {
            Scene.Step();
            if (!Manager.shouldCheckFall && !Cells.Any(cell => cell.IsFallLocked() || cell.IsGridBusyWithNoMissleInfo())) return steps;
        }
        throw new InvalidOperationException($"The board still moves after {atMost} steps:\n{this}");
    }

    /// <summary>The pieces as they stand, whatever covers them.</summary>
    public override string ToString() => Draw(cell => cell.GetMatchItem() is { } piece ? symbols.GetValueOrDefault(piece.GetItemType(), '?') : '0');

    /// <summary>The pieces that nothing has destroyed yet.</summary>
    public string Living() => Draw(cell => cell.GetMatchItem() is { dying: false } piece ? symbols.GetValueOrDefault(piece.GetItemType(), '?') : '0');

    /// <summary>How many lives each piece has.</summary>
    public string Lives() => Draw(cell => cell.GetMatchItem() is { dying: false } piece ? (char)('1' + piece.lifeIndex) : '0');

    /// <summary>How often each stone was hit.</summary>
    public string Hits() => Draw(cell => cell.GetMatchItem() is { } stone && stone.totalLifeCount - 1 - stone.lifeIndex is > 0 and var hits ? (char)('0' + hits) : '.');

    /// <summary>Plays matches; all that the rules find unless told which.</summary>
    public void Play(List<EliminateReactInfo>? matches = null) => Manager.reactions!.SyntheticReactions(matches ?? Rules.MatchSynthetic(false), true, null);

    /// <summary>Drags the piece of one cell onto another, as a player does.</summary>
    public void Swap(int fromRow, int fromColumn, int toRow, int toColumn)
    {
        GiveMoves(10);
        Manager.TrySwitch(this[fromRow, fromColumn], this[toRow, toColumn], false);
    }

    public void GiveMoves(int count) => Manager.State.Moves = count;

    /// <summary>Nothing holds a piece or a cell, and every copy that flew is back in the pool.</summary>
    public void AssertAtRest()
    {
        Assert.Equal(Draw(_ => '.'), Draw(cell => cell.IsGridBusyWithNoMissleInfo() || cell.IsFallLocked() || cell.IsMissleLock() || cell.MissleLockCount() != 0 ? '!' : '.'));
        Assert.DoesNotContain(Manager.effectRoot!.Children, copy => copy.ActiveSelf);
    }

    /// <summary>A drawing of the board with one character for each cell.</summary>
    public string Draw(Func<EliminateGrid, char> symbol)
    {
        var (height, width) = (Cells.Max(cell => cell.hIndex) + 1, Cells.Max(cell => cell.wIndex) + 1);
        return string.Join('\n', Enumerable.Range(1, height).Select(line => string.Concat(Enumerable.Range(0, width)
            .Select(column => Page.GetGrids()[height - line, column] is { } cell ? symbol(cell) : BoardLegend.Hole))));
    }

    public void AssertShows(string drawing) =>
        Assert.Equal(string.Join('\n', drawing.Replace(" ", "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)), ToString());

    private sealed class Driver : Component, IUpdate
    {
        public EliminateManager Manager = null!;

        void IUpdate.Update()
        {
            Manager.mover!.CheckFalling();
            Manager.interaction!.Interaction();
        }
    }
}
