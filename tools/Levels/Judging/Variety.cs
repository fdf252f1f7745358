using EliminateModule;

namespace Levels.Judging;

/// <summary>Whether players meet again what they got to know, and don't collect the same thing or see the same colours all the time.</summary>
internal static class Variety
{
    /// <summary>Levels after which something new has come a second time, and after which anything comes again.</summary>
    private const int FirstReturn = 10, Return = 50;

    private const int Window = 40, MostOfOneGoal = Window / 5;

    private const int MostOfSameColours = 4;

    public static IEnumerable<string> Faults(IReadOnlyList<BookLevel> levels) => [.. Absences(levels), .. Repetitions(levels), .. Monotony(levels)];

    private static IEnumerable<string> Absences(IReadOnlyList<BookLevel> levels)
    {
        foreach (var (name, places) in Places(levels, level => Curriculum.ThingsOf(level.Design).Select(thing => thing.Name)))
            foreach (var (meeting, (before, next)) in places.Zip(places.Skip(1).Append(levels.Count + 1)).Index())
                if (next - before > (meeting == 0 ? FirstReturn : Return))
                    yield return $"{name}: in {before}{(meeting == 0 ? " for the first time" : "")}, then not before {(next > levels.Count ? "the end" : next)}";
    }

    private static IEnumerable<string> Repetitions(IReadOnlyList<BookLevel> levels)
    {
        foreach (var (goal, places) in Places(levels, level => level.Design.Plain.targets.Select(target => GoalOf(target.targetType))))
        {
            var (from, count) = places.Select(first => (first, places.Count(place => place >= first && place < first + Window))).MaxBy(found => found.Item2);
            if (count > MostOfOneGoal) yield return $"{goal}: the goal of {count} levels from {from} to {from + Window - 1}, and of {places.Length} in all";
        }
    }

    private static IEnumerable<string> Monotony(IReadOnlyList<BookLevel> levels)
    {
        int first = 0;
        for (int next = 1; next <= levels.Count; next++)
        {
            if (next < levels.Count && ColoursOf(levels[next]).SetEquals(ColoursOf(levels[first]))) continue;
            if (next - first > MostOfSameColours) yield return $"{string.Join(", ", ColoursOf(levels[first]))}: the colours of all levels from {first + 1} to {next}";
            first = next;
        }
    }

    private static HashSet<EliminateItemType> ColoursOf(BookLevel level) => [.. level.Design.Plain.pages.SelectMany(page => page.randomItem.randomTypes)];

    /// <summary>Chests of all colours are one.</summary>
    private static string GoalOf(EliminateItemType type) => Curriculum.Of(type)?.Name ?? $"{type}";

    private static IEnumerable<(string Name, int[] Levels)> Places(IReadOnlyList<BookLevel> levels, Func<BookLevel, IEnumerable<string>> names) =>
        levels.Index().SelectMany(level => names(level.Item).Distinct().Select(name => (name, number: level.Index + 1)))
            .GroupBy(found => found.name, found => found.number).Select(found => (found.Key, found.ToArray()));
}
