using System.Numerics;

namespace MatchGame;

/// <summary>
/// The way of the levels over the landscapes, which follow one another again and again without an end. A place is counted from the middle of
/// the lowest landscape's lower edge.
/// </summary>
/// <param name="landscapes">Where each of them has its levels, from its own middle.</param>
/// <param name="height">Of every landscape.</param>
public sealed class MapWay(IReadOnlyList<Vector2[]> landscapes, float height)
{
    /// <summary>Above the last level there is always at least half a landscape.</summary>
    private const float RoomAbove = 0.5f;

    public float Height => height;

    private readonly int levelsInRound = landscapes.Sum(levels => levels.Length);

    /// <summary>The levels on a landscape, counted from 0 upwards.</summary>
    public (int First, int Last) LevelsOn(int page)
    {
        int first = page / landscapes.Count * levelsInRound + landscapes.Take(page % landscapes.Count).Sum(levels => levels.Length) + 1;
        return (first, first + landscapes[page % landscapes.Count].Length - 1);
    }

    public Vector2 PlaceOf(int level)
    {
        int page = PageOf(level);
        var place = landscapes[page % landscapes.Count][level - LevelsOn(page).First];
        return new Vector2(place.X, place.Y + height * (page + 0.5f));
    }

    /// <summary>How many landscapes it takes for so many levels.</summary>
    public int PagesFor(int levels) => (int)(PlaceOf(Math.Max(levels, 1)).Y / height + RoomAbove) + 1;

    private int PageOf(int level)
    {
        int page = (level - 1) / levelsInRound * landscapes.Count;
        while (LevelsOn(page).Last < level) page++;
        return page;
    }
}
