using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>What the characters of a drawn board stand for.</summary>
public static class BoardLegend
{
    /// <summary>No cell here.</summary>
    public const char Hole = '-';

    private const EliminateItemType Piece = EliminateItemType.Random;

    /// <summary>The items of a cell by its character. A page may add characters of its own.</summary>
    public static readonly IReadOnlyDictionary<char, EliminateItemType[]> Items = new Dictionary<char, EliminateItemType[]>
    {
        ['0'] = [],
        ['.'] = [Piece],

        ['1'] = [Match1],
        ['2'] = [Match2],
        ['3'] = [Match3],
        ['4'] = [Match4],
        ['5'] = [Match5],
        ['6'] = [Match6],
        ['w'] = [WaterBalloon],

        ['m'] = [Missle],
        ['v'] = [Vertical],
        ['h'] = [Horizon],
        ['b'] = [Bomb],
        ['x'] = [Exchange],

        // Stones, by how many hits they take.
        ['A'] = [ObstacleOne],
        ['B'] = [ObstacleTwo],
        ['C'] = [ObstacleThree],
        ['D'] = [ObstacleFour],
        ['E'] = [ObstacleFive],

        ['c'] = [Cookie1],
        ['k'] = [Cookie2],
        ['K'] = [Cookie3],
        ['n'] = [Coconut1],
        ['N'] = [Coconut2],
        ['d'] = [DoughNut],

        // Covered random pieces.
        ['i'] = [Piece, CoverIce1],
        ['I'] = [Piece, CoverIce2],
        ['l'] = [Piece, Locker],
        ['r'] = [Piece, Locker1],
        ['R'] = [Piece, Locker2],
        ['g'] = [Piece, CoverGrass],
        ['G'] = [Piece, CoverGrass2],

        // Random pieces on something.
        ['u'] = [Piece, UnderGrass1],
        ['U'] = [Piece, UnderGrass2],
        ['s'] = [Piece, Grass],
    };
}
