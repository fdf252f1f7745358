using EliminateModule;

namespace Levels.Judging;

/// <summary>What a level has to show in play to be kept.</summary>
internal static class Limits
{
    /// <summary>So many cells hold something, and at least such a share of all.</summary>
    private const int FewestThings = 10;
    private const double ThinnestBoard = 0.12;

    /// <summary>Behind these, haste seldom wins, and no level begins with a colour ball.</summary>
    private const int FirstLevels = 40;

    /// <summary>Between the share that is won and what the curve wants: some moves decide for many games at once.</summary>
    private const double Tolerance = 0.12;

    private const double MostLuck = 0.9;

    /// <summary>With so many the average player wins as often as the place asks for.</summary>
    public static int Moves(Figures figures, int number)
    {
        double wanted = Curve.Won(number);
        return figures.Needed.Distinct().Where(moves => moves < int.MaxValue).MinBy(moves => Math.Abs(figures.WonWith(moves) - wanted));
    }

    private static int FewestMoves(LevelDifficulty difficulty) => difficulty switch { LevelDifficulty.SuperHard => 18, LevelDifficulty.Hard => 13, _ => 9 };

    /// <summary>How many games the hasty player may win where the average one is meant to win so many.</summary>
    private static double WonHastily(double wanted) => Math.Max(0.1, wanted - 0.3);

    /// <summary>What no player may meet, however hard a level is meant to be.</summary>
    public static IEnumerable<string> FaultsOf(Figures figures) =>
        [.. figures.Faults.Select(fault => fault.Split('\n')[0]), .. figures.IsEverWon ? Array.Empty<string>() : ["never won"]];

    /// <summary>These, and what makes it a poor one at its place, with the moves that it has.</summary>
    public static IEnumerable<string> FaultsOf(int number, BookLevel level, Figures figures)
    {
        var design = level.Design;
        foreach (string fault in FaultsOf(figures)) yield return fault;
        if (!figures.IsEverWon) yield break;
        // Plain boards teach to match.
        if (Busy(design) is var (there, all) && there < Math.Max(FewestThings, ThinnestBoard * all) && (there > 0 || number > FirstLevels)) yield return $"only {there} of {all} cells hold anything";
        if (LiesBelow(design)) yield return "its picture lies below the pieces, where nobody sees it";
        if (figures.Luck > MostLuck) yield return $"luck {figures.Luck:0.00}, and {MostLuck} is allowed";
        if (figures.Skill < 1) yield return $"luck decides: a good player needs {1 / figures.Skill:0.00} times the moves of an average one";
        // A jigsaw counts as one, though each of its nine boxes brings it on.
        bool puzzle = design.Plain.targets.Any(target => target.targetType == EliminateItemType.Jigsaw), few = puzzle || design.Plain.targets.Sum(target => target.Count) < 8;
        if (TooMany(figures.Driest, few ? 8 : 5.5, "moves without progress") is { } dry) yield return dry;
        if (TooMany(figures.First, 4, "moves until the first progress") is { } first) yield return first;
        // The last one of what keeps coming is no brick that hides somewhere; a lawn's last cells are scattered.
        bool keepsComing = design.Plain.targets.Any(target => target.targetType == EliminateItemType.Grass || LevelCheck.Count(design.Plain.pages, target.targetType) is null);
        if (TooMany(figures.Last, puzzle ? 6 : keepsComing ? 5 : 4, "moves for the last tenth") is { } last) yield return last;
        if (figures.Narrow > 0.1) yield return $"{figures.Narrow:0%} of the moves without a choice, and 10 % are allowed";

        double won = figures.WonWith(level.Moves), wanted = Curve.Won(number);
        if (Math.Abs(won - wanted) > Tolerance)
            yield return $"{won:0%} win, and {wanted:0%} should: {(Moves(figures, number) is var moves && moves != level.Moves ? $"settle {number}" : "one move more or less changes too much")}";
        if (level.Moves < FewestMoves(level.Difficulty)) yield return $"hard by few moves alone: {level.Moves}, at least {FewestMoves(level.Difficulty)}";
        if (level.Moves > 35) yield return $"{level.Moves} moves, and 35 are long enough";
        if (number <= FirstLevels) yield break;
        if (figures.WonHastilyWith(level.Moves) is var hasty && hasty > WonHastily(wanted)) yield return $"won by haste {hasty:0%}, and {WonHastily(wanted):0%} are allowed";
        if (LevelCheck.BeginsWithBall(design.Plain)) yield return "one swap makes a colour ball at every try";

        static string? TooMany(double moves, double most, string what) => moves > most ? $"{moves:0.0} {what}, and {most:0.0} are allowed" : null;
    }

    /// <summary>Cells with an obstacle, cover or floor, of all.</summary>
    private static (int There, int All) Busy(LevelDesign design)
    {
        var cells = design.Plain.pages.SelectMany(page => page.grids).ToList();
        if (design.Plain.targets.Any(target => target.targetType == EliminateItemType.Grass)) return (cells.Count, cells.Count); // it will be everywhere
        return (cells.Count(cell => cell.items.Any(item => item.itemType is not EliminateItemType.Random and not (>= EliminateItemType.Match1 and <= EliminateItemType.Match6)))
            + cells.SelectMany(cell => cell.items).Where(item => Curriculum.Of(item.itemType)?.Name == "sweets").Sum(item => item.lifeCount) // each is as long as it has lives
            + design.Plain.pages.SelectMany(page => page.itemControllers).Sum(block => block.itemListeners.Length), cells.Count);
    }

    /// <summary>Carpets and tiles are for grounds and second goals.</summary>
    private static bool LiesBelow(LevelDesign design)
    {
        var cells = design.Plain.pages.SelectMany(page => page.grids).Select(grid => grid.items.Select(item => item.itemType).ToList()).ToList();
        int floors = cells.Count(items => items.Exists(type => type is EliminateItemType.UnderGrass1 or EliminateItemType.UnderGrass2 or EliminateItemType.CeramicTile or EliminateItemType.Jam) && items.Contains(EliminateItemType.Random));
        // What lies on carpets, or wants them.
        if (design.Plain.targets.Any(target => target.targetType == EliminateItemType.Letter) || cells.Exists(items => items.Exists(type => type is EliminateItemType.Collector or EliminateItemType.Phonograph or EliminateItemType.PhonographLeft))) return false;
        int solid = cells.Count(items => items.Exists(type => type > EliminateItemType.Exchange && Curriculum.Of(type) is not null) && !items.Contains(EliminateItemType.Random))
            + cells.Count(items => items.Exists(type => type is EliminateItemType.Tile or EliminateItemType.CoverGrass or EliminateItemType.CoverGrass2 or EliminateItemType.CoverIce1 or EliminateItemType.CoverIce2))
            + design.Plain.pages.SelectMany(page => page.itemControllers).Sum(block => block.itemListeners.Length);
        return floors > solid * 3 / 2;
    }
}
