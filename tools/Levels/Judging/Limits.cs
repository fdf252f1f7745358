using EliminateModule;

namespace Levels.Judging;

/// <summary>What a level has to show in play to be kept.</summary>
internal static class Limits
{
    /// <summary>In these nearly everybody wins, also where a hard one is announced.</summary>
    public const int FirstLevels = 40;

    private static readonly EliminateItemType[] faint =
    [
        EliminateItemType.CoverGrass, EliminateItemType.CoverGrass2, EliminateItemType.Locker, EliminateItemType.Locker1, EliminateItemType.Locker2,
        EliminateItemType.UnderGrass1, EliminateItemType.UnderGrass2, EliminateItemType.CeramicTile, EliminateItemType.Jam,
    ];

    /// <summary>The moves with which the good player's share of wins comes next to what the place asks for; in the first levels hardly any game may be lost.</summary>
    public static int Moves(Figures figures, LevelDifficulty difficulty, bool first = false)
    {
        int[] needed = figures.Needed;
        if (first) return needed.Where(moves => moves < int.MaxValue).Take((int)Math.Ceiling(needed.Length * 0.98)).Last();
        double share = difficulty switch { LevelDifficulty.SuperHard => 0.52, LevelDifficulty.Hard => 0.72, _ => 0.91 };
        return needed.Distinct().MinBy(moves => Math.Abs((double)needed.Count(one => one <= moves) / needed.Length - share));
    }

    /// <summary>How many games the hasty player may win there.</summary>
    public static double WonHastily(LevelDifficulty difficulty) => difficulty switch { LevelDifficulty.SuperHard => 0.10, LevelDifficulty.Hard => 0.20, _ => 0.42 };

    /// <summary>What no player may meet, however hard a level is meant to be.</summary>
    public static IEnumerable<string> FaultsOf(Figures figures) =>
        [.. figures.Faults.Select(fault => fault.Split('\n')[0]), .. figures.Median > 99 ? ["never won"] : Array.Empty<string>()];

    /// <summary>These, and what makes it a poor one. Whatever its place.</summary>
    public static IEnumerable<string> FaultsOf(LevelDesign design, Figures figures)
    {
        foreach (string fault in FaultsOf(figures)) yield return fault;
        if (figures.Median > 99) yield break;
        if (Busy(design) is var (there, all) && there < Math.Max(10, 0.12 * all)) yield return $"only {there} of {all} cells hold anything";
        if (LiesBelow(design)) yield return "its picture lies below the pieces, where nobody sees it";
        if (figures.Median is < 7 or > 27) yield return $"{figures.Median} moves needed";
        if (figures.Luck > 0.7) yield return $"luck {figures.Luck:0.0}";
        // A jigsaw counts as one, though each of its nine boxes brings it on.
        bool puzzle = design.Plain.targets.Any(target => target.targetType == EliminateItemType.Jigsaw), few = puzzle || design.Plain.targets.Sum(target => target.Count) < 8;
        if (figures.Driest > (few ? 8 : 6)) yield return $"{figures.Driest:0.0} moves without progress";
        if (figures.First > 4) yield return $"first progress with move {figures.First:0.0}";
        // The last one of what keeps coming is no brick that hides somewhere.
        bool keepsComing = design.Plain.targets.Any(target => LevelCheck.Count(design.Plain.pages, target.targetType) is null);
        if (figures.Last > (puzzle ? 6 : keepsComing ? 4.5 : 3.5)) yield return $"{figures.Last:0.0} moves for the last tenth";
        if (figures.Narrow > 0.1) yield return $"{figures.Narrow:0%} of the moves without a choice";
        int moves = Moves(figures, LevelDifficulty.Normal);
        if (figures.WonHastilyWith(moves) > 0.45) yield return $"won by haste {figures.WonHastilyWith(moves):0%}";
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

    /// <summary>The share of the picture that is drawn with covers through which the pieces show: hard to read at a glance.</summary>
    public static double Faintness(LevelDesign design)
    {
        var cells = design.Plain.pages.SelectMany(page => page.grids).Select(grid => grid.items.Select(item => item.itemType).Where(type => Curriculum.Of(type) is not null).ToList()).Where(items => items.Count > 0).ToList();
        return cells.Count == 0 ? 0 : (double)cells.Count(items => items.TrueForAll(type => faint.Contains(type))) / cells.Count;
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
