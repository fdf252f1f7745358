using EliminateModule;

namespace Levels;

/// <summary>The boards and targets of a level. Where it stands in the book, and with how many moves, tells <see cref="LevelOrder"/>.</summary>
/// <param name="idea">What is new or special: its name in the order.</param>
/// <param name="draw">The boards and the targets. Of the thing given, the level holds the first lesson.</param>
internal sealed class LevelDesign(string idea, Action<LevelBuilder, Thing?> draw)
{
    private readonly Lazy<EliminateLevelData> plain = new(() => Build(new(1), level => draw(level, null)).Build());

    public string Idea => idea;

    /// <summary>With one move and without the lessons that depend on its place.</summary>
    public EliminateLevelData Plain => plain.Value;

    /// <summary>It can't be lost: all coins collected until the last move are the player's.</summary>
    public bool IsGold => Plain.targets.Any(target => target.targetType == EliminateItemType.Coin);

    public string ToText(int moves, int[] scores, Thing? taught = null) => Build(new LevelBuilder(moves).Scores(scores), level => draw(level, taught)).ToText();

    private static LevelBuilder Build(LevelBuilder level, Action<LevelBuilder> design)
    {
        design(level);
        return level;
    }
}
