using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Turns touches into moves. A drag that leaves the cell where it began asks for a swap with the neighbour in its direction;
/// a tap fires a special. Whether a move is allowed and what it does decides the level manager. A touch that comes a moment early, while
/// its pieces still fall, is remembered.
/// </summary>
public sealed class EliminateInteraction : Component
{
    /// <summary>Seconds for which a piece may still fall, or the board be busy, before a touch is refused.</summary>
    private const float Patience = 0.8f;

    private readonly List<Wish> wishes = [];
    private EliminateGrid? currentSelectedGrid;
    private EliminateManager manager = null!;
    private Vector3 startPosition;

    private enum InteractType { none, begin, move, end }

    public EliminateInteraction InitialInteraction(EliminateManager manager)
    {
        this.manager = manager;
        return this;
    }

    /// <summary>Forgets the touch that is still down, and what could not be done yet.</summary>
    public void ClearInteractInfo()
    {
        currentSelectedGrid = null;
        wishes.Clear();
    }

    public void Interaction()
    {
        foreach (var touch in Scene.Input.Touches)
            if (touch is { OnInterface: true, Phase: TouchPhase.Began }) manager.DismissInformation();
        DoWishes();
        Follow(Begin);
    }

    /// <summary>For steps in which the board can't be played yet but looks as if it could: what is asked for now is done once it can.</summary>
    public void Listen() => Follow((touched, position) => (currentSelectedGrid, startPosition) = (touched, position));

    private void Follow(Action<EliminateGrid?, Vector3> begin)
    {
        GetInteractInfo(out var interactType, out var position);
        if (interactType == InteractType.none) return;
        var world = ToWorld(position);
        var touched = GetRaycastGrid(world);
        if (interactType == InteractType.begin) begin(touched, position);
        else if (currentSelectedGrid is not { } selected) return;
        else if (touched != selected)
        {
            if (!manager.BoosterTakesTouches) TrySwitch(selected, position, world); // else the player wanted a swap and has forgotten the booster in hand
            currentSelectedGrid = null;
        }
        else if (interactType == InteractType.end) Tap(selected);
    }

    private void Begin(EliminateGrid? touched, Vector3 position)
    {
        manager.InteractionBegin(true);
        if (touched is not null)
        {
            (currentSelectedGrid, startPosition) = (touched, position);
            return;
        }
        manager.OnlyClickOneGrid(manager.CellForDice(ToWorld(position)));
        ClearInteractInfo();
        if (!manager.IsLastTouchSpent()) manager.InteractionFailed();
    }

    private void Tap(EliminateGrid selected)
    {
        if (manager.BoosterTakesTouches)
        {
            manager.OnlyClickOneGrid(selected);
            ClearInteractInfo();
            return;
        }
        if (selected.CouldDoubleTap())
        {
            if (!manager.IsLastTouchSpent() && !Scene.Pointers.IsHasty) Do(new Wish(selected, null));
            return;
        }
        selected.Clicked();
        manager.PlaySound(EliminateSoundType.ItemSelected, selected.Object.Position);
        manager.InteractionFailed();
        currentSelectedGrid = null;
    }

    private void TrySwitch(EliminateGrid from, Vector3 position, Vector3 world)
    {
        var target = SwitchDirectionGrid(from, (position - startPosition).AsVector2());
        if (target is null || !manager.CouldSwitch(from, target)) Refuse(from, target?.Object.Position ?? world, target);
        else if (!manager.LessonAllows(from, target)) Refuse(from, target.Object.Position, null);
        else Do(new Wish(from, target));
    }

    private void Refuse(EliminateGrid from, Vector3 towards, EliminateGrid? target)
    {
        var wall = target is null ? null : from.Walls.Intersect(target.Walls).FirstOrDefault();
        if (wall is null) target?.TryRattle();
        else wall.Rattle();
        if (!from.TryRattle()) from.SwitchFail(towards, wall is null ? target : null);
        manager.PlayRefusal(from);
        manager.InteractionFailed();
    }

    /// <summary>At once if possible. Another wish for the same piece means that the player has changed their mind.</summary>
    private void Do(Wish wish)
    {
        wishes.RemoveAll(wish.Replaces);
        if (!TryDo(wish)) wishes.Add(wish);
    }

    private void DoWishes()
    {
        for (int i = wishes.Count - 1; i >= 0; i--)
        {
            var wish = wishes[i];
            if (TryDo(wish)) wishes.Remove(wish);
            else if (!manager.IsHammerUp && (wish.Patience -= Scene.Clock.StepTime) <= 0)
            {
                wishes.Remove(wish);
                if (wish.From is { } from) Refuse(from, wish.Towards, null);
            }
        }
    }

    /// <summary>False while a piece still moves, or the board with all its pieces can't be played. Pieces that are gone need nothing more.</summary>
    private bool TryDo(Wish wish)
    {
        if (wish.From is not { } from) return true;
        if (!wish.IsSwap)
        {
            if (!from.CanDoubleTap() || manager.LessonWaits() || manager.IsHammerUp) return false;
            manager.TryDoubleTap(from);
            return true;
        }
        if (wish.To is not { } to || !IsSwitch(from, to) || manager.IsOccupied() || manager.LessonWaits()) return false;
        manager.TrySwitch(from, to, false);
        return true;
    }

    /// <summary>In bonus time: whether a touch ended in this step.</summary>
    public bool WinInteraction()
    {
        GetInteractInfo(out var interactType, out _);
        return interactType == InteractType.end;
    }

    /// <summary>The first touch over a cell counts, else the last one. Touches that began on a button are none of the board's.</summary>
    private void GetInteractInfo(out InteractType interType, out Vector3 position)
    {
        (interType, position) = (InteractType.none, Vector3.Zero);
        foreach (var touch in Scene.Input.Touches)
        {
            if (touch.OnInterface) continue;
            position = new Vector3(touch.Position, 0);
            interType = touch.Phase switch
            {
                TouchPhase.Began => InteractType.begin,
                TouchPhase.Moved => InteractType.move,
                TouchPhase.Ended => InteractType.end,
                _ => interType,
            };
            if (GetRaycastGrid(ToWorld(position)) is not null) return;
        }
    }

    private Vector3 ToWorld(Vector3 position) => manager.baseCamera!.ScreenToWorld(position.AsVector2());

    /// <summary>The cell whose square holds the point. The line between two cells belongs to one of them.</summary>
    private EliminateGrid? GetRaycastGrid(Vector3 position)
    {
        if (manager.GetCurrentPage() is not { } page) return null;
        var place = (position - page.GetGridPosition(0, 0)) / EliminateConstant.GRID_SIDE_SIZE;
        return page.GridAt((int)MathF.Round(place.Y), (int)MathF.Round(place.X));
    }

    /// <summary>The neighbour in the drag's main direction, whatever cell the finger has reached. A tie goes up or down.</summary>
    private static EliminateGrid? SwitchDirectionGrid(EliminateGrid startGrid, Vector2 way) =>
        MathF.Abs(way.X) > MathF.Abs(way.Y) ? startGrid.Neighbor(0, way.X > 0 ? 1 : -1) : startGrid.Neighbor(way.Y > 0 ? 1 : -1, 0);

    public bool IsSwitch(EliminateGrid gridA, EliminateGrid gridB) => manager.IsSwitch(gridA, gridB);

    /// <summary>A swap, or without a second cell a tap, of the pieces that the player saw there. They may fall on meanwhile.</summary>
    private sealed class Wish(EliminateGrid from, EliminateGrid? to)
    {
        private readonly HeldItem piece = new(from.GetMatchItem()!);
        private readonly HeldItem? other = to is null ? null : new(to.GetMatchItem()!);
        private readonly Vector3 way = (to ?? from).Object.Position - from.Object.Position;

        public float Patience = EliminateInteraction.Patience;

        public bool IsSwap => other is not null;

        public EliminateGrid? From => piece.Alive ? piece.Item.GetContainGrid() : null;

        public EliminateGrid? To => other is { Alive: true } held ? held.Item.GetContainGrid() : null;

        public Vector3 Towards => From!.Object.Position + way;

        public bool Replaces(Wish before) => before.piece.Item == piece.Item;
    }
}
