using EliminateModule;

namespace Levels;

/// <summary>A level of the book, with the idea behind it.</summary>
internal sealed class LevelDesign
{
    public LevelDesign(string idea, LevelDifficulty difficulty, int moves, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null)
    {
        Idea = idea;
        Difficulty = difficulty;
        var first = Build(design);
        Text = secondTime is null ? first.ToText() : first.ToText((2, Build(secondTime)));

        LevelBuilder Build(Action<LevelBuilder> design)
        {
            var level = new LevelBuilder(moves).Scores(Stars(difficulty, moves));
            design(level);
            return level;
        }
    }

    public string Idea { get; }

    /// <summary>The level table of the game names it too.</summary>
    public LevelDifficulty Difficulty { get; }

    public string Text { get; }

    // A move earns about 120 points, and one that is left over 3,000. So the first star comes with any win,
    // and the others with moves to spare. Hard levels have a second row of three.
    private static int[] Stars(LevelDifficulty difficulty, int moves)
    {
        var played = moves * 60;
        int[] spare = difficulty == LevelDifficulty.Normal ? [0, 2, 5] : [0, 1, 2, 4, 6, 8];
        return spare.Select(left => played + left * 3000).ToArray();
    }
}
