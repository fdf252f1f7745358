using Engine;

namespace EliminateModule;

/// <summary>Walls between cells. One falls when an area covers the cells on both its sides.</summary>
public sealed partial class EliminateReact
{
    // The page with a border of one position, since a wall on the page's edge has its other side out there.
    private readonly bool[,] propCoveredOutRangeArea = new bool[EliminateConstant.MAX_GRID_HEIGHT + 2, EliminateConstant.MAX_GRID_WIDTH + 2];
    private readonly float[,] propCoveredOutRangeDelay = new float[EliminateConstant.MAX_GRID_HEIGHT + 2, EliminateConstant.MAX_GRID_WIDTH + 2];

    /// <param name="coverMap">A row (up, right) for each cell of the area, from its centre.</param>
    /// <param name="delays">Seconds until each is hit.</param>
    /// <param name="centerH">The centre's row.</param>
    /// <param name="centerW">The centre's column.</param>
    public void DestroyCoveredClapBoards(int[,] coverMap, float[] delays, int centerH, int centerW)
    {
        Array.Clear(propCoveredOutRangeArea);
        for (int i = 0; i < coverMap.GetLength(0); i++)
        {
            int h = centerH + coverMap[i, 0] + 1, w = centerW + coverMap[i, 1] + 1;
            if (h < 0 || h >= propCoveredOutRangeArea.GetLength(0) || w < 0 || w >= propCoveredOutRangeArea.GetLength(1)) continue;
            (propCoveredOutRangeArea[h, w], propCoveredOutRangeDelay[h, w]) = (true, delays[i]);
        }
        var walls = new List<(EliminateGrid Grid, List<int> Sides, float Delay)>();
        foreach (var cell in manager.Cells)
            if (propCoveredOutRangeArea[cell.hIndex + 1, cell.wIndex + 1] && cell.CoveredClapBoard(propCoveredOutRangeArea) is { Count: > 0 } sides)
                walls.Add((cell, sides, propCoveredOutRangeDelay[cell.hIndex + 1, cell.wIndex + 1]));
        if (walls.Count > 0) StartRoutine(DelayDestroyClapboard(walls));
    }

    private IEnumerator<Wait> DelayDestroyClapboard(List<(EliminateGrid Grid, List<int> Sides, float Delay)> walls)
    {
        for (float time = 0; ; time += Scene.Clock.StepTime)
        {
            foreach (var wall in walls)
                if (wall.Delay <= time) wall.Grid.RemoveClapBoard(wall.Sides, OnOneClapboardDestroyed);
            walls.RemoveAll(wall => wall.Delay <= time);
            if (walls.Count == 0) yield break;
            yield return Wait.Step;
        }
    }

    private void OnOneClapboardDestroyed(SceneObject clapboard) => ShowBaseParticle(EliminateConstant.PARTICLE_CLAPBOARD, clapboard.Position);
}
