using EliminateModule;

namespace Levels;

/// <summary>A level of the book, with the idea behind it.</summary>
internal sealed class LevelDesign
{
    private const int AnyWin = 1500;

    /// <param name="idea">What is new or special.</param>
    /// <param name="difficulty">How it is announced.</param>
    /// <param name="moves">As tools/Levels play and tune recommend.</param>
    /// <param name="stars">Thousands of points for the second and the third: of the good player's wins four and two fifths have as many, in the first levels more.</param>
    /// <param name="design">The boards and the targets.</param>
    /// <param name="secondTime">Others for the second attempt.</param>
    public LevelDesign(string idea, LevelDifficulty difficulty, int moves, (int Two, int Three) stars, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null)
    {
        Idea = idea;
        Difficulty = difficulty;
        var first = Build(design);
        IsGold = first.Build().targets.Any(target => target.targetType == EliminateItemType.Coin);
        Text = secondTime is null ? first.ToText() : first.ToText((2, Build(secondTime)));

        LevelBuilder Build(Action<LevelBuilder> design)
        {
            var level = new LevelBuilder(moves).Scores(Scores(difficulty, stars));
            design(level);
            return level;
        }
    }

    public string Idea { get; }

    /// <summary>The level table of the game names it too.</summary>
    public LevelDifficulty Difficulty { get; }

    /// <summary>It can't be lost: all coins collected until the last move are the player's.</summary>
    public bool IsGold { get; }

    public string Text { get; }

    // Any win earns the first star. A move that is left is worth 3,000 points. Hard levels have a second row of three stars.
    private static int[] Scores(LevelDifficulty difficulty, (int Two, int Three) stars)
    {
        var (two, three) = (stars.Two * 1000, stars.Three * 1000);
        return difficulty == LevelDifficulty.Normal ? [AnyWin, two, three] : [AnyWin, two, three, three + 3000, three + 6000, three + 9000];
    }
}
