namespace EliminateModule;

/// <summary>
/// A wave is written for the cell where the match before it leaves its special. When more pieces tumble, it goes where the special went,
/// or to another one of its kind.
/// </summary>
public sealed partial class EliminateTutoral
{
    private HeldItem? taught;
    private EliminateItemType taughtType;

    /// <summary>How many rows the current wave stands away from where it was written for.</summary>
    private int rowsMoved;

    /// <summary>The first one is what the player's match has made. It may fall to where the next wave has the player tap it.</summary>
    public void OnSpecialBorn(EliminateItem special, EliminateGrid cell)
    {
        if (taught is not null || waveCount + 1 >= waves.Length || waves[waveCount + 1] is not { interactGridsH: [var h, ..], interactGridsW: [var w, ..] } next) return;
        if (next.enableTap || (h, w) == (cell.hIndex, cell.wIndex)) (taught, taughtType) = (new(special), special.itemType);
    }

    private void FollowSpecial()
    {
        rowsMoved = 0;
        if (taught is not { } special || interGrids is not [var home, ..]) return;
        taught = null;
        IEnumerable<EliminateGrid> places = special.Alive ? [special.Item.GetContainGrid()!]
            : manager.GetCurrentGrids()!.OfType<EliminateGrid>().Where(cell => cell.GetMatchItem()?.itemType == taughtType)
                .OrderBy(cell => Math.Abs(cell.hIndex - home.hIndex) + Math.Abs(cell.wIndex - home.wIndex));
        foreach (var place in places)
        {
            var (up, right) = (place.hIndex - home.hIndex, place.wIndex - home.wIndex);
            var played = Array.ConvertAll(interGrids, cell => cell.Neighbor(up, right));
            if (!Array.TrueForAll(played, cell => cell?.CanSwitch() == true)) continue;
            rowsMoved = up;
            interGrids = played!;
            showGrids = [.. showGrids.Select(cell => cell.Neighbor(up, right)).OfType<EliminateGrid>()];
            return;
        }
    }
}
