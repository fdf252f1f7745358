using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A way from one cell to another. It stands a cell's side beyond the inner cell, where a falling piece vanishes.</summary>
public sealed class EliminatePortal : Component
{
    private const float PieceOffset = 0.1f;

    private EliminateDirection direction;
    private EliminateGrid innerGrid = null!;
    private Vector3 freightStation;
    private EliminateGrid outterGrid = null!;
    private EliminateDirection outDirection;
    private SceneObject? inGO;
    private SceneObject? outGO;

    /// <summary>It takes the directions in which its two cells let pieces fall now, and keeps them.</summary>
    public void InitialPortal(EliminateGrid innerGrid, EliminateGrid outterGrid, bool visible)
    {
        (this.innerGrid, this.outterGrid) = (innerGrid, outterGrid);
        (direction, outDirection) = (innerGrid.GetCurrentDirection(), outterGrid.GetCurrentDirection());
        if (direction != EliminateDirection.None) Object.Position = innerGrid.Object.Position + EliminateGrid.Step(direction);
        if (outDirection != EliminateDirection.None) freightStation = outterGrid.Object.Position - EliminateGrid.Step(outDirection);
        if (!visible) return;
        inGO = Entrance(innerGrid, direction);
        outGO = Exit(outterGrid, outDirection);
    }

    internal bool IsVisible => inGO is not null || outGO is not null;

    public void GetPortalInfo(out Vector3 freightPosition, out EliminateGrid outterGrid) => (freightPosition, outterGrid) = (freightStation, this.outterGrid);

    /// <summary>What pieces vanish into that leave the cell on that side.</summary>
    internal static SceneObject? Entrance(EliminateGrid grid, EliminateDirection way) => Piece(EliminateConstant.GRID_PORTALIN, grid, way, 1);

    /// <summary>What pieces come out of that enter the cell in that direction.</summary>
    internal static SceneObject? Exit(EliminateGrid grid, EliminateDirection way) => Piece(EliminateConstant.GRID_PORTALOUT, grid, way, -1);

    /// <summary>Where new pieces enter the cell in that direction.</summary>
    internal static SceneObject? Spout(EliminateGrid grid, EliminateDirection way) => Piece(EliminateConstant.GRID_SPOUT, grid, way, -1);

    /// <summary>The same in the board's frame.</summary>
    internal static SceneObject? Hatch(EliminateGrid grid, EliminateDirection way) => Piece(EliminateConstant.GRID_HATCH, grid, way, -1);

    private static SceneObject? Piece(string template, EliminateGrid grid, EliminateDirection side, int sign)
    {
        if (grid.manager.GetInstance(template) is not { } piece) return null;
        piece.SetParent(grid.Object);
        piece.Position = grid.Object.Position + sign * PieceOffset / EliminateConstant.GRID_SIDE_SIZE * EliminateGrid.Step(side);
        piece.Angle = Turn(side);
        return piece;
    }

    /// <summary>Turns a picture that points down to that side.</summary>
    internal static float Turn(EliminateDirection side) => side switch
    {
        EliminateDirection.Up => 180,
        EliminateDirection.Left => -90,
        EliminateDirection.Right => 90,
        _ => 0,
    };
}
