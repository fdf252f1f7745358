using Engine;
using EliminateModule;

namespace Levels;

/// <summary>Order.csv: the levels of the game, a line for each, with what play has set.</summary>
internal static class LevelOrder
{
    private const string Head = "difficulty,moves,three stars,idea";

    private static string File => Path.Combine(AssetFolder.Standard.Path!, "..", "tools", "Levels", "Book", "Order.csv");

    public static List<BookLevel> Read(IReadOnlyList<LevelDesign> designs)
    {
        if (designs.CountBy(design => design.Idea).FirstOrDefault(idea => idea.Value > 1).Key is { } same)
            throw new InvalidDataException($"{designs.Last(design => design.Idea == same).Place}: '{same}' is another design's name.");
        var ideas = designs.ToDictionary(design => design.Idea);
        var shown = new HashSet<Thing>();
        return [.. System.IO.File.ReadLines(File).Index().Skip(1).Select(line => Level(line.Item.Split(',', 4), $"tools/Levels/Book/Order.csv:{line.Index + 1}"))];

        BookLevel Level(string[] parts, string place)
        {
            if (parts.Length < 4 || !Enum.TryParse<LevelDifficulty>(parts[0], out var difficulty) || !int.TryParse(parts[1], out int moves) || !int.TryParse(parts[2], out int three))
                throw new InvalidDataException($"{place}: '{string.Join(',', parts)}' is not '{Head}'; difficulties are {string.Join(", ", Enum.GetNames<LevelDifficulty>())}.");
            if (!ideas.Remove(parts[3], out var design)) throw new InvalidDataException($"{place}: No design is called '{parts[3]}', or a line before has it.");
            return new(design, difficulty, moves, three, [.. Curriculum.ThingsOf(design).Where(shown.Add)]);
        }
    }

    public static void Write(IEnumerable<BookLevel> levels) =>
        System.IO.File.WriteAllLines(File, [Head, .. levels.Select(level => $"{level.Difficulty},{level.Moves},{level.Three},{level.Idea}")]);
}
