using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A wall on the side of a cell. It falls when a blast covers both sides of it.</summary>
public sealed class EliminateClapBoard : Component
{
    // Set by the template.
    public Animator? animator;

    private EliminateDirection direction;
    private EliminateGrid grid = null!;
    private EliminateDirection nextDirection;
    private EliminateGrid? nextGrid;

    /// <summary>Stands the wall on its cell's edge. At the board's edge or beside a hole it has no next cell.</summary>
    public bool InitialClapBoard(EliminateClapBoardData clapBoardData, EliminateGrid?[,] grids)
    {
        direction = clapBoardData.direction;
        if (grids[clapBoardData.gridH, clapBoardData.gridW] is not { } owner) return false;
        grid = owner;
        nextDirection = EliminateUtility.OppositeDirection(direction);
        nextGrid = owner.GetParentPage().GridAt(clapBoardData.nextGridH, clapBoardData.nextGridW);
        Object.Position = owner.Object.Position + EliminateGrid.Step(direction) / 2;
        Object.Angles = new Vector3(0, 0, direction is EliminateDirection.Left or EliminateDirection.Right ? 90 : 0);
        return true;
    }

    public EliminateGrid? GetNextGrid() => nextGrid;

    public EliminateDirection GetNextDirection() => nextDirection;

    /// <param name="outOfRangeMap">The blast's area with a border of one position: cell (h, w) is at [h + 1, w + 1].</param>
    public bool IsDestroyCoverd(bool[,] outOfRangeMap)
    {
        int h = grid.hIndex + 1, w = grid.wIndex + 1;
        var (dh, dw) = EliminateGrid.Offset(direction);
        return outOfRangeMap[h, w] && outOfRangeMap[h + dh, w + dw];
    }

    /// <summary>A piece is pushed against it.</summary>
    public void Rattle() => animator?.Play("pushed");

    /// <summary>Both its cells forget it.</summary>
    public bool RemoveClapBoard()
    {
        grid.RemoveClapBoard(direction);
        nextGrid?.RemoveClapBoard(nextDirection);
        return true;
    }
}
