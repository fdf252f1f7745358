namespace EliminateModule;

/// <summary>A wave that only tells of an obstacle is written for the board as it begins. What the player has hit since is another thing: it lights those that are left.</summary>
public sealed partial class EliminateTutoral
{
    /// <summary>For each wave what all its bright cells held when the page began.</summary>
    private Told?[] told = [];

    private readonly record struct Told(EliminateItemType Type, int LifeIndex);

    private Told? ToldBy(EliminateTutoralData.TutoralWave wave)
    {
        if (wave.uiProp != PropType.None || wave.target >= 0 || wave.interactGridsH.Length > 0) return null;
        return Cells(wave.showGridsH, wave.showGridsW).Select(Obstacle).Distinct().ToArray() is [{ } only] ? only : null;
    }

    private static Told? Obstacle(EliminateGrid cell) =>
        (cell.GetTopCoverItem() ?? cell.GetMatchItem()) is { dying: false } item && !item.itemType.IsColour() ? new Told(item.itemType, item.LifeIndex) : null;

    /// <summary>False when there is nothing left to tell of.</summary>
    private bool FollowObstacle()
    {
        if (waveCount >= told.Length || told[waveCount] is not { } thing || showGrids is not [var home, ..]) return true;
        var left = Array.FindAll(showGrids, cell => Obstacle(cell) == thing);
        if (left.Length == 0)
        {
            left = [.. manager.GetCurrentGrids()!.OfType<EliminateGrid>().Where(cell => Obstacle(cell) == thing)
                .OrderBy(cell => Math.Abs(cell.hIndex - home.hIndex) + Math.Abs(cell.wIndex - home.wIndex)).Take(showGrids.Length)];
            if (left.Length == 0) return false;
            rowsMoved = left.Max(static cell => cell.hIndex) - home.hIndex;
        }
        showGrids = left;
        return true;
    }
}
