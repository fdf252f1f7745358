using EliminateModule;
using Engine;
using Levels;
using Levels.Judging;
using Levels.Playing;

int[] all;
try
{
    all = [.. Enumerable.Range(1, LevelBook.Levels.Count)];
}
catch (TypeInitializationException fault) when (fault.InnerException is InvalidDataException)
{
    Console.Error.WriteLine(fault.InnerException.Message);
    return 1;
}
(string Name, int Count, int[] Levels, Func<int, int[], int> Run)[] commands =
[
    ("play", 100, all, (games, levels) => Commands.Play(games, levels)),
    ("begin", 100, all, (games, levels) => Commands.Play(games, levels, beginner: true)),
    ("tune", 100, all, Commands.Tune),
    ("strategies", 100, [12, 15, 18, 20, 24, 25, 29, 30], Commands.Strategies),
    ("swaps", 10000, all, Commands.Swaps),
];
switch (args)
{
    case []:
        return Write();
    case ["trace"]:
        return Trace.Run();
    case ["judge", var number, .. var names] when Numbers([number]) is [var games]:
        return JudgingCommands.Judge(games, names);
    case ["report", .. var names]:
        return JudgingCommands.Report(names);
    case ["things"]:
        return JudgingCommands.Things();
    case ["draw", var folder, .. var names]:
        return JudgingCommands.Draw(folder, names);
    case ["settle", .. var places] when Numbers(places) is { } numbers:
        return JudgingCommands.Settle(numbers);
    case ["alike"]:
        return JudgingCommands.Alike();
    case ["publish", var folder, .. { Length: > 0 } levels] when Numbers(levels) is { } numbers:
        return Publishing.Publish(folder, numbers);
    case ["replay", var level, var seed, "good" or "random"] when Numbers([level, seed]) is { } numbers:
        return Commands.Replay(numbers[0], numbers[1], args[3] == "good");
    case [var name, .. var rest] when Array.Find(commands, command => command.Name == name) is { Name: not null } command && Numbers(rest) is { } numbers:
        return command.Run(numbers is [var count, ..] ? count : command.Count, numbers is [_, _, ..] ? numbers[1..] : command.Levels);
    default:
        Console.Error.WriteLine("""
            dotnet run --project tools/Levels                            writes all levels and their rows to assets/ and checks them
            ... play [GAMES=100 [LEVEL...]]                              how often a good player wins each level
            ... begin [GAMES=100 [LEVEL...]]                             how often a beginner does
            ... tune [GAMES=100 [LEVEL...]]                              how many moves it needs
            ... strategies [GAMES=100 [LEVEL...]]                        how often it wins when the board leans towards or against it
            ... swaps [MOVES=10000 [LEVEL...]]                           games by random and good players, and whether the board keeps its promises
            ... trace                                                    sums of all that is seen and heard in some games: the same before and after a change that only tidies
            ... judge GAMES [WORD...]                                    plays all designs, or those whose idea has such a word, and tells what is wrong with them;
                                                                         "book 229 400" are those levels
            ... report [WORD...]                                         the same without playing
            ... things                                                   in how many levels each obstacle stands
            ... draw FOLDER [WORD...]                                    their level texts, for tools/Sheet
            ... settle LEVEL...                                          sets their moves and stars by what judge has found
            ... alike                                                    levels whose boards and goals are nearly the same, and goals that come again too soon
            ... publish FOLDER LEVEL...                                  puts these levels into a web server's folder, for games of this version
            ... replay LEVEL SEED good|random                            one of these games again, move by move
            """);
        return 2;
}

static int[]? Numbers(string[] texts)
{
    var numbers = texts.Select(text => int.TryParse(text, out int number) && number > 0 ? number : 0).ToArray();
    return numbers.Contains(0) ? null : numbers;
}

int Write()
{
    var folder = Path.Combine(AssetFolder.Standard.Path!, "eliminate", "level", "main");
    Directory.CreateDirectory(folder);

    var faults = 0;
    foreach (int number in all)
    {
        var design = LevelBook.Levels[number - 1];
        File.WriteAllText(Path.Combine(folder, $"{number}.txt"), design.Text);
        var found = design.Faults.ToList();
        faults += found.Count;
        Console.WriteLine($"{number,3}  {design.Difficulty,-9}  {design.Idea}{(found.Count == 0 ? $" ({LevelCheck.OpeningMoves(design.Text):0} moves to choose from)" : "")}");
        foreach (var fault in found)
            Console.WriteLine($"     FAULT: {design.Design.Place}: {fault}");
    }
    for (int number = all.Length + 1; File.Exists(Path.Combine(folder, $"{number}.txt")); number++) File.Delete(Path.Combine(folder, $"{number}.txt"));
    foreach (var design in LevelBook.Designs.Except(LevelBook.Levels.Select(level => level.Design)))
    {
        faults++;
        Console.WriteLine($"     FAULT: {design.Place}: '{design.Idea}' has no line in tools/Levels/Book/Order.csv");
    }
    File.WriteAllText(Path.Combine(folder, "..", "care.txt"), CareLevel.Text());
    LevelRows.Write(AssetFolder.Standard.Path!);
    return faults == 0 ? 0 : 1;
}
