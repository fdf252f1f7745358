using EliminateModule;

namespace Levels.Judging;

/// <summary>How many of its games the average player is meant to win, by where a level stands.</summary>
internal static class Curve
{
    /// <summary>What a level is easier than its neighbours after a hard one or when it brings something new, and what the others are harder for that.</summary>
    private const double Relief = 0.07, Price = 0.02;

    /// <summary>Between two of these the share changes evenly.</summary>
    private static readonly (int Level, double Won)[]
        normal = [(15, 0.98), (16, 0.93), (25, 0.93), (26, 0.88), (40, 0.88), (41, 0.82), (400, 0.74)],
        hard = [(20, 0.75), (60, 0.60), (400, 0.48)],
        superHard = [(59, 0.40), (400, 0.25)];

    public static double Won(int number)
    {
        var level = LevelBook.Levels[number - 1];
        return level.Difficulty switch
        {
            LevelDifficulty.SuperHard => At(superHard, number),
            LevelDifficulty.Hard => At(hard, number),
            _ when number <= normal[0].Level => normal[0].Won,
            _ => Math.Min(normal[0].Won, At(normal, number) + (IsRelief(number) ? Relief : -Price)),
        };
    }

    private static bool IsRelief(int number) => LevelBook.Levels[number - 1].New.Count > 0 || LevelBook.Levels[number - 2].Difficulty != LevelDifficulty.Normal;

    private static double At((int Level, double Won)[] points, int number)
    {
        int next = Array.FindIndex(points, point => point.Level >= number);
        if (next <= 0) return next == 0 ? points[0].Won : points[^1].Won;
        var (before, after) = (points[next - 1], points[next]);
        return before.Won + (after.Won - before.Won) * (number - before.Level) / (after.Level - before.Level);
    }
}
