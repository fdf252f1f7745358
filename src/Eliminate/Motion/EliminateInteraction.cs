using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Turns touches into moves. A drag that leaves the cell where it began asks for a swap with the neighbour in its direction;
/// a tap fires a special. Whether a move is allowed and what it does decides the level manager.
/// </summary>
public sealed class EliminateInteraction : Component
{
    private EliminateGrid? currentSelectedGrid;
    private EliminateManager manager = null!;
    private Vector3 startPosition;

    private enum InteractType { none, begin, move, end }

    public EliminateInteraction InitialInteraction(EliminateManager manager)
    {
        this.manager = manager;
        return this;
    }

    public void ClearInteractInfo() => currentSelectedGrid = null;

    public void Interaction()
    {
        foreach (var touch in Scene.Input.Touches)
            if (touch is { OnInterface: true, Phase: TouchPhase.Began }) manager.DismissInformation();
        GetInteractInfo(out var interactType, out var position);
        if (interactType == InteractType.none) return;
        var world = ToWorld(position);
        var touched = GetRaycastGrid(world);
        if (interactType == InteractType.begin) Begin(touched, position);
        else if (currentSelectedGrid is not { } selected) return;
        else if (touched != selected)
        {
            TrySwitch(selected, position, world);
            ClearInteractInfo();
        }
        else if (interactType == InteractType.end) Tap(selected);
    }

    private void Begin(EliminateGrid? touched, Vector3 position)
    {
        manager.InteractionBegin(true);
        if (touched is not null && !manager.IsUIPropSelected())
        {
            (currentSelectedGrid, startPosition) = (touched, position);
            return;
        }
        manager.OnlyClickOneGrid(touched);
        ClearInteractInfo();
    }

    private void Tap(EliminateGrid selected)
    {
        if (selected.CanDoubleTap())
        {
            manager.TryDoubleTap(selected);
            return;
        }
        selected.Clicked();
        manager.PlaySound(EliminateSoundType.ItemSelected, selected.Object.Position);
        manager.InteractionFailed();
        ClearInteractInfo();
    }

    private void TrySwitch(EliminateGrid from, Vector3 position, Vector3 world)
    {
        var target = SwitchDirectionGrid(from, (position - startPosition).AsVector2());
        if (target is not null && IsSwitch(from, target))
        {
            manager.TrySwitch(from, target, false);
            return;
        }
        from.SwitchFail(target?.Object.Position ?? world, target);
        foreach (var side in new[] { from, target }) side?.ShowHeld();
        manager.PlaySound(EliminateSoundType.ItemSelected, from.Object.Position);
        manager.InteractionFailed();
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

    /// <summary>The cell whose square holds the point.</summary>
    private EliminateGrid? GetRaycastGrid(Vector3 position)
    {
        if (manager.GetCurrentPage() is not { } page) return null;
        var place = (position - page.GetGridPosition(0, 0)) / EliminateConstant.GRID_SIDE_SIZE;
        var (h, w) = ((int)MathF.Round(place.Y), (int)MathF.Round(place.X));
        const float reach = EliminateConstant.GRID_COLLIDER_SIZE / EliminateConstant.GRID_SIDE_SIZE / 2;
        return MathF.Abs(place.X - w) <= reach && MathF.Abs(place.Y - h) <= reach ? page.GridAt(h, w) : null;
    }

    /// <summary>The neighbour in the drag's main direction, whatever cell the finger has reached. A tie goes up or down.</summary>
    private static EliminateGrid? SwitchDirectionGrid(EliminateGrid startGrid, Vector2 way) =>
        MathF.Abs(way.X) > MathF.Abs(way.Y) ? startGrid.Neighbor(0, way.X > 0 ? 1 : -1) : startGrid.Neighbor(way.Y > 0 ? 1 : -1, 0);

    public bool IsSwitch(EliminateGrid gridA, EliminateGrid gridB) => manager.IsSwitch(gridA, gridB);
}
