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
        var ideas = designs.ToDictionary(design => design.Idea);
        var shown = new HashSet<Thing>();
        return [.. from line in System.IO.File.ReadLines(File).Skip(1)
                   let parts = line.Split(',', 4)
                   select Place(ideas.GetValueOrDefault(parts[3]) ?? throw new InvalidDataException($"Order.csv: no design is called '{parts[3]}'."),
                       Enum.Parse<LevelDifficulty>(parts[0]), [.. parts[1..3].Select(int.Parse)])];

        BookLevel Place(LevelDesign design, LevelDifficulty difficulty, int[] numbers) =>
            new(design, difficulty, numbers[0], numbers[1], [.. Curriculum.ThingsOf(design).Where(shown.Add)]);
    }

    public static void Write(IEnumerable<BookLevel> levels) =>
        System.IO.File.WriteAllLines(File, [Head, .. levels.Select(level => $"{level.Difficulty},{level.Moves},{level.Three},{level.Idea}")]);
}
