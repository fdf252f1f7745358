using EliminateModule;

namespace Levels;

/// <summary>The two tables in assets/Excel that need a row for each level.</summary>
internal static class LevelRows
{
    /// <summary>How difficult a level is comes from the book; its extra moves are left as they are.</summary>
    public static void Write(string assets)
    {
        string kinds = Path.Combine(assets, "Excel", "Level_Sheet1.csv"), moves = Path.Combine(assets, "Excel", "Level_Control.csv");
        File.WriteAllLines(kinds, [.. File.ReadLines(kinds).Take(2), .. LevelBook.Levels.Select((level, index) => $"{index + 1},{Kind(level)}")]);

        string[] rows = [.. File.ReadLines(moves).Where(row => !int.TryParse(row.Split(',')[0], out int level) || level <= LevelBook.Levels.Count)];
        var known = rows.Select(row => row.Split(',')[0]).ToHashSet();
        File.WriteAllLines(moves, [.. rows, .. Enumerable.Range(1, LevelBook.Levels.Count).Where(level => !known.Contains($"{level}")).Select(level => $"{level},0")]);
    }

    /// <summary>As in the level table.</summary>
    public static int Kind(BookLevel level) => level.Difficulty switch { LevelDifficulty.Hard => 2, LevelDifficulty.SuperHard => 3, _ => level.IsGold ? 4 : 1 };
}
