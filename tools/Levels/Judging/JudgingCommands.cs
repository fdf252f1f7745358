using EliminateModule;

namespace Levels.Judging;

/// <summary>What automatic players think of designs.</summary>
internal static class JudgingCommands
{
    private const int GoalsApart = 4;

    public static int Judge(int games, string[] words)
    {
        Figures.Play(Chosen(words), games);
        return Report(words);
    }

    public static int Report(string[] words)
    {
        var designs = Chosen(words);
        int kept = 0;
        Console.WriteLine(" normal hard super  hasty  luck  dry first last narrow  idea");
        foreach (var design in designs)
        {
            if (design.IsGold)
            {
                kept++;
                Console.WriteLine($"{"",55}{design.Idea}   (coins: it can't be lost)");
                continue;
            }
            if (Figures.Of(design) is not { } figures) continue;
            string[] faults = [.. Limits.FaultsOf(design, figures)];
            if (faults.Length == 0) kept++;
            if (figures.Games == 0)
            {
                Console.WriteLine($"{"",55}{design.Idea}   - {string.Join("; ", faults)}");
                continue;
            }
            int moves = Limits.Moves(figures, LevelDifficulty.Normal);
            Console.WriteLine($"{moves,6}{Limits.Moves(figures, LevelDifficulty.Hard),5}{Limits.Moves(figures, LevelDifficulty.SuperHard),6}{figures.WonHastilyWith(moves),7:0%}{figures.Luck,6:0.0}{figures.Driest,5:0.0}{figures.First,6:0.0}{figures.Last,5:0.0}{figures.Narrow,7:0%}  {design.Idea}{(faults.Length > 0 ? $"   - {string.Join("; ", faults)}" : "")}");
        }
        Console.WriteLine($"{kept} of {designs.Count} designs pass");
        return 0;
    }

    /// <summary>For each thing that players get to know: how many levels have it. Then what no level has.</summary>
    public static int Things()
    {
        Console.WriteLine("from levels  thing");
        foreach (var found in LevelBook.Levels.Index().SelectMany(level => Curriculum.ThingsOf(level.Item.Design).Select(thing => (thing.Name, Number: level.Index + 1))).GroupBy(thing => thing.Name))
            Console.WriteLine($"{found.First().Number,4}{found.Count(),7}  {found.Key}");
        var used = LevelBook.Levels.SelectMany(level => Curriculum.TypesOf(level.Design)).ToHashSet();
        var missing = Enum.GetValues<EliminateItemType>().Where(type => Obstacles.Of(type).Template.Length > 0 && !used.Contains(type) && !$"{type}".Contains("Listener"));
        Console.WriteLine($"in no level: {string.Join(", ", missing)}");
        string[] faults = [.. Variety.Faults(LevelBook.Levels)];
        foreach (string fault in faults) Console.WriteLine($"FAULT: {fault}");
        return faults.Length == 0 ? 0 : 1;
    }

    /// <summary>A file for each, named by its number among all designs.</summary>
    public static int Draw(string folder, string[] words)
    {
        Directory.CreateDirectory(folder);
        foreach (var design in Chosen(words))
            File.WriteAllText(Path.Combine(folder, $"{LevelBook.Designs.Index().First(one => one.Item == design).Index:000} {design.Idea.Replace('/', ' ')}.level"), design.ToText(20, [1, 2, 3]));
        return 0;
    }

    /// <summary>These levels get the moves and stars that their places ask for. Tells which of them a hasty player wins too often.</summary>
    public static int Settle(int[] numbers)
    {
        LevelOrder.Write([.. LevelBook.Levels.Index().Select(level => numbers.Contains(level.Index + 1) ? Settled(level.Index + 1, level.Item) : level.Item)]);
        return 0;
    }

    private static BookLevel Settled(int number, BookLevel level)
    {
        if (level.IsGold) return level;
        if (Figures.Of(level.Design) is not { Games: > 0 } figures)
        {
            Console.WriteLine($"{number} {level.Idea}: judge hasn't played it yet");
            return level;
        }
        int moves = Limits.Moves(figures, level.Difficulty, number <= Limits.FirstLevels);
        var settled = level with { Moves = moves, Three = figures.ScoreOf(0.4, moves) / 1000 };
        double hasty = figures.WonHastilyWith(settled.Moves);
        if (number > Limits.FirstLevels && hasty > Limits.WonHastily(level.Difficulty)) Console.WriteLine($"{number} {level.Idea}: {settled.Moves} moves, won by haste {hasty:0%}");
        return settled;
    }

    /// <summary>Levels that somebody would take for one another, and goals that come again too soon.</summary>
    public static int Alike()
    {
        var looks = LevelBook.Levels.Select(level => new BoardLook(level.Design)).ToList();
        var pairs = (from one in Enumerable.Range(0, looks.Count).AsParallel()
                     from other in Enumerable.Range(0, one)
                     let likeness = looks[one].Likeness(looks[other])
                     where likeness >= BoardLook.TooAlike
                     orderby likeness descending
                     select $"{likeness:0.00}  {other + 1} {LevelBook.Levels[other].Idea}  /  {one + 1} {LevelBook.Levels[one].Idea}").ToList();
        var goals = LevelBook.Levels.Select(level => level.Design.Plain.targets.Select(target => target.targetType).ToHashSet()).ToList();
        pairs.AddRange(from one in Enumerable.Range(0, goals.Count)
                       from other in Enumerable.Range(0, one)
                       where one - other <= GoalsApart && goals[one].SetEquals(goals[other])
                       select $"{other + 1} and {one + 1} want the same: {string.Join(", ", goals[one])}");
        foreach (string pair in pairs) Console.WriteLine(pair);
        return pairs.Count == 0 ? 0 : 1;
    }

    /// <summary>By their whole ideas or by words in them; "book" are all levels, or those from one number to another.</summary>
    private static List<LevelDesign> Chosen(string[] words) => [.. (words switch
    {
        ["book", .. var places] => LevelBook.Levels.Select(level => level.Design).Take(places is [_, var last] ? int.Parse(last) : int.MaxValue).Skip(places is [var first, ..] ? int.Parse(first) - 1 : 0),
        _ when words.All(word => LevelBook.Designs.Any(design => design.Idea == word)) && words.Length > 0 => LevelBook.Designs.Where(design => words.Contains(design.Idea)),
        _ => LevelBook.Designs.Where(design => words.Length == 0 || words.Any(word => design.Idea.Contains(word, StringComparison.OrdinalIgnoreCase))),
    }).Where(CanBeDrawn)];

    private static bool CanBeDrawn(LevelDesign design)
    {
        try
        {
            return design.Plain.pages.Length > 0;
        }
        catch (ArgumentException fault)
        {
            Console.Error.WriteLine($"{design.Idea}: {fault.Message}");
            return false;
        }
    }
}
