using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Carries everything on its cells one cell further after each move. What leaves the last cell comes back on the first one: a ring simply
/// goes on; on a line it shrinks away at the end and grows again at the beginning. The cells change at once, the pictures follow.
/// </summary>
public sealed class EliminateConveyerBelt : Component, IUpdate
{
    /// <summary>Cells a second.</summary>
    private const float speed = 1.5f;

    private readonly List<SceneObject> arrowList = [];
    private readonly List<Load> moveItems = [];
    private EliminateManager manager = null!;
    private EliminateGrid[] moveGrids = [];
    private EliminateConveyerBeltSegment[] moveSegments = [];
    private bool isLoop;
    private int conveyCount;
    private float rate;

    /// <param name="manager">The level manager.</param>
    /// <param name="grids">The cells in the order in which the belt runs; each touches the next one.</param>
    /// <param name="root">Where the arrows hang.</param>
    public void Initialize(EliminateManager manager, EliminateGrid[] grids, SceneObject root)
    {
        (this.manager, moveGrids) = (manager, grids);
        isLoop = grids.Length > 2 && Distance(grids[0], grids[^1]) == 1;
        foreach (var grid in grids) grid.SetConveryBelt(true);
        InitializeArrow(root);
    }

    private static int Distance(EliminateGrid one, EliminateGrid other) => Math.Abs(one.hIndex - other.hIndex) + Math.Abs(one.wIndex - other.wIndex);

    private void InitializeArrow(SceneObject root)
    {
        var segments = new List<EliminateConveyerBeltSegment>();
        for (int i = 0; i < moveGrids.Length; i++)
        {
            if (manager.GetInstance(EliminateConstant.CONVEYER_BELT_MOVE_ARROW) is not { } arrow || arrow.Get<EliminateConveyerBeltMove>() is not { } move) continue;
            arrow.SetParent(root, keepWorld: false);
            arrow.Position = moveGrids[i].Object.Position;
            // The ends of a line run straight on.
            var outgoing = Way(i < moveGrids.Length - 1 || isLoop ? i : i - 1);
            var incoming = i > 0 || isLoop ? Way(i - 1) : outgoing;
            segments.AddRange(move.SetMoveSegments(incoming, outgoing));
        }
        if (!isLoop)
        {
            EliminatePortal.Exit(moveGrids[0], Way(0));
            EliminatePortal.Entrance(moveGrids[^1], Way(moveGrids.Length - 2));
        }
        moveSegments = [.. segments];
        foreach (var segment in moveSegments)
        {
            segment.Initialize();
            arrowList.Add(segment.arrow!);
        }
        InitializeArrowPositionAndAngle();
    }

    /// <summary>From the cell with that number to the next one.</summary>
    private EliminateDirection Way(int index) => moveGrids[(index + moveGrids.Length) % moveGrids.Length].SideTo(moveGrids[(index + 1) % moveGrids.Length]);

    private void InitializeArrowPositionAndAngle()
    {
        for (int i = 0; i < arrowList.Count; i++) moveSegments[i].Rest(arrowList[i]);
    }

    /// <summary>Starts a step, or adds one to those under way.</summary>
    public void Convey()
    {
        if (++conveyCount == 1) ConveyItemsToNextGrid();
    }

    void IUpdate.Update()
    {
        if (conveyCount == 0) return;
        if (rate > 1)
        {
            PutDown();
            MoveArrowOneRound();
            rate = --conveyCount > 0 ? rate - 1 : 0;
            if (conveyCount == 0)
            {
                Finish();
                return;
            }
            ConveyItemsToNextGrid();
        }
        MoveArrow();
        MoveItems();
        rate += Scene.Clock.StepTime * speed;
    }

    /// <summary>
    /// Every cell is emptied before the first one is filled again. An item of several cells would be torn apart: while one lies on the belt,
    /// the belt slips below everything.
    /// </summary>
    private void ConveyItemsToNextGrid()
    {
        if (Array.Exists(moveGrids, grid => grid.GetMatchItem()?.GetItemController() is not null)) return;
        for (int i = 0; i < moveGrids.Length; i++)
        {
            var (from, to) = (moveGrids[i], moveGrids[(i + 1) % moveGrids.Length]);
            foreach (var item in from.items)
            {
                if (item is null || item.GetItemType() is EliminateItemType.CoverGrass or EliminateItemType.CoverGrass2 or EliminateItemType.Tile) continue;
                item.StartConvey();
                var start = item.Object.Position;
                moveItems.Add(new Load(new HeldItem(item), to, start, to.Object.Position - start, !isLoop && i == moveGrids.Length - 1));
            }
        }
        foreach (var load in moveItems) load.Item.GetContainGrid()!.LeaveFrom(load.Item, 0);
        foreach (var load in moveItems) load.To.FallTo(load.Item);
    }

    private void MoveItems()
    {
        moveItems.RemoveAll(load => !load.Lives);
        foreach (var load in moveItems)
        {
            if (!load.Returns) load.Item.Object.Position = load.Start + load.Way * rate;
            else
            {
                load.Item.Object.Position = rate < 0.5f ? load.Start : load.Start + load.Way;
                load.Item.Object.LocalScale = ReturnScale();
            }
        }
    }

    /// <summary>Gone in the middle of the step.</summary>
    private Vector3 ReturnScale()
    {
        float scale = MathF.Abs(1 - 2 * rate);
        return new Vector3(scale, scale, 1);
    }

    private void PutDown()
    {
        foreach (var load in moveItems)
        {
            if (!load.Lives) continue;
            load.Item.FinishConvey();
            (load.Item.Object.LocalPosition, load.Item.Object.LocalScale) = (Vector3.Zero, Vector3.One);
        }
        moveItems.Clear();
    }

    private void Finish()
    {
        InitializeArrowPositionAndAngle();
        foreach (var grid in moveGrids)
        {
            manager.TryExitMove(grid);
            if (grid.DyeItem() is { } dyed) manager.GridDye(dyed);
        }
        manager.OnOneItemFallFinish();
        manager.CheckFall();
    }

    /// <summary>Each arrow travels to the segment of the next one.</summary>
    private void MoveArrow()
    {
        for (int i = 0; i < arrowList.Count; i++)
        {
            if (i < arrowList.Count - 1 || isLoop) MoveOneArrow(arrowList[i], moveSegments[i], moveSegments[(i + 1) % moveSegments.Length]);
            else
            {
                moveSegments[rate < 0.5f ? i : 0].Rest(arrowList[i]);
                arrowList[i].LocalScale = ReturnScale();
            }
        }
    }

    private void MoveOneArrow(SceneObject arrow, EliminateConveyerBeltSegment start, EliminateConveyerBeltSegment end)
    {
        float seam = start.stayToEndDistance / (start.stayToEndDistance + end.startToStayDistance);
        if (rate < seam) start.Place(arrow, start.StartToStayRate + rate / seam * start.StayToEndRate);
        else end.Place(arrow, (rate - seam) / (1 - seam) * end.StartToStayRate);
    }

    /// <summary>Every arrow belongs to the segment that it has reached.</summary>
    private void MoveArrowOneRound()
    {
        if (arrowList is not [.., var last]) return;
        last.LocalScale = Vector3.One;
        arrowList.RemoveAt(arrowList.Count - 1);
        arrowList.Insert(0, last);
    }

    /// <summary>An item under way.</summary>
    /// <param name="Held">The item, which may be destroyed on the way.</param>
    /// <param name="To">Its new cell.</param>
    /// <param name="Start">Where it stood.</param>
    /// <param name="Way">From there to the new cell.</param>
    /// <param name="Returns">From the end of a line to its beginning.</param>
    private readonly record struct Load(HeldItem Held, EliminateGrid To, Vector3 Start, Vector3 Way, bool Returns)
    {
        public EliminateItem Item => Held.Item;

        public bool Lives => Held.Same && Item.Object.ActiveSelf;
    }
}
