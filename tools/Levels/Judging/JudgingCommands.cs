using EliminateModule;

namespace Levels.Judging;

/// <summary>From designs to the order of the book.</summary>
internal static class JudgingCommands
{
    public static int Judge(int games, string[] words)
    {
        Figures.Play(Chosen(words), games);
        return Report(words);
    }

    public static int Report(string[] words)
    {
        var designs = Chosen(words);
        int kept = 0;
        Console.WriteLine(" normal hard super  hasty  luck  dry first last  idea");
        foreach (var design in designs)
        {
            if (Figures.Of(design) is not { } figures) continue;
            string[] faults = [.. Limits.FaultsOf(design, figures)];
            if (faults.Length == 0) kept++;
            if (figures.Games == 0)
            {
                Console.WriteLine($"{"",44}{design.Idea}   - {string.Join("; ", faults)}");
                continue;
            }
            int moves = Limits.Moves(figures, LevelDifficulty.Normal);
            Console.WriteLine($"{moves,6}{Limits.Moves(figures, LevelDifficulty.Hard),5}{Limits.Moves(figures, LevelDifficulty.SuperHard),6}{figures.WonHastilyWith(moves),7:0%}{figures.Luck,6:0.0}{figures.Driest,5:0.0}{figures.First,6:0.0}{figures.Last,5:0.0}  {design.Idea}{(faults.Length > 0 ? $"   - {string.Join("; ", faults)}" : "")}");
        }
        Console.WriteLine($"{kept} of {designs.Count} designs pass");
        return 0;
    }

    /// <summary>A file for each, named by its number among all designs.</summary>
    public static int Draw(string folder, string[] words)
    {
        Directory.CreateDirectory(folder);
        foreach (var design in Chosen(words))
            File.WriteAllText(Path.Combine(folder, $"{LevelBook.Designs.Index().First(one => one.Item == design).Index:000} {design.Idea.Replace('/', ' ')}.level"), design.ToText(20, [1, 2, 3]));
        return 0;
    }

    public static int Arrange(int levels)
    {
        LevelOrder.Write(new Arrangement(LevelBook.Designs).Arrange(levels));
        return 0;
    }

    /// <summary>By words of their ideas; "book" are those that have a place in it, "spare" the others.</summary>
    private static List<LevelDesign> Chosen(string[] words) => words switch
    {
        ["book"] => [.. LevelBook.Levels.Select(level => level.Design)],
        ["spare"] => [.. LevelBook.Designs.Except(LevelBook.Levels.Select(level => level.Design))],
        _ => [.. LevelBook.Designs.Where(design => words.Length == 0 || words.Any(word => design.Idea.Contains(word, StringComparison.OrdinalIgnoreCase)))],
    };
}
