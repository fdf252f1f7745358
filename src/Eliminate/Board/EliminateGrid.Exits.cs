using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The portal that pieces fall into and the exits through which they leave the board.</summary>
public sealed partial class EliminateGrid
{
    public void InitialPortal(EliminatePortalData portalData, EliminateGrid?[,] grids)
    {
        if (portalData.direction == EliminateDirection.None) return;
        if (grids[portalData.outterGridH, portalData.outterGridW] is not { } outter)
        {
            Log.Error($"The portal of cell {hIndex},{wIndex} leads to {portalData.outterGridH},{portalData.outterGridW}, where there is no cell.");
            return;
        }
        portal = new SceneObject("portal", Object.Parent).Add<EliminatePortal>();
        portal.InitialPortal(this, outter, portalData.visible);
    }

    /// <summary>Where pieces vanish, where they come back, and the cell they then fall into.</summary>
    public bool ExistPortal(out Vector3 portalPosition, out Vector3 freightPosition, out EliminateGrid? outterGrid)
    {
        (portalPosition, freightPosition, outterGrid) = (default, default, null);
        if (portal is null || isPortalRemoved) return false;
        portalPosition = portal.Object.Position;
        portal.GetPortalInfo(out freightPosition, out outterGrid);
        return true;
    }

    /// <summary>The cell to which pieces get through a portal that isn't seen.</summary>
    internal EliminateGrid? HiddenWayOut => portal is { IsVisible: false } && ExistPortal(out _, out _, out var far) ? far : null;

    public void RemovePortal() => isPortalRemoved = true;

    public void InitialExits(EliminateExitData[] exitDatas)
    {
        for (int i = 0; i < exitDatas.Length; i++)
        {
            if (exitDatas[i].direction is var side && side == EliminateDirection.None) continue;
            exits[(int)side] = new SceneObject($"exit_{i}", Object) { LocalPosition = Step(side) }.Add<EliminateExit>();
            exits[(int)side]!.InitialExit(manager, this, exitDatas[i]);
        }
    }

    /// <summary>The exit on the side to which pieces fall now.</summary>
    internal EliminateExit? WayOut => direction == EliminateDirection.None ? null : exits[(int)direction];

    /// <summary>Whether the item may leave through the exit on the side to which pieces fall now.</summary>
    public bool Exit(EliminateItem exitItem, out Vector3 exitPosition) => Exit(exit => exit.Exit(exitItem), out exitPosition);

    public bool Exit(EliminateItemType itemType, out Vector3 exitPosition) => Exit(exit => exit.Exit(itemType), out exitPosition);

    private bool Exit(Func<EliminateExit, bool> accepts, out Vector3 exitPosition)
    {
        exitPosition = default;
        if (WayOut is not { } exit || !accepts(exit)) return false;
        exitPosition = exit.Object.Position;
        return true;
    }

    public void SetGridBackground(EliminateGridBackground background) => this.background = background;

    public void ShowGridEffect() => background?.ShowGridEffect();
}
