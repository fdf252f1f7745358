using EliminateModule;

namespace Levels;

/// <summary>The boards and targets of a level. Where it stands in the book, and with how many moves, tells <see cref="LevelOrder"/>.</summary>
/// <param name="idea">What is new or special: its name in the order.</param>
/// <param name="place">File and line, for whoever looks for a fault.</param>
/// <param name="draw">The boards and the targets. Of the thing given, the level holds the first lesson.</param>
internal sealed class LevelDesign(string idea, string place, Action<LevelBuilder, Thing?> draw)
{
    private EliminateLevelData? plain;

    public string Idea => idea;

    public string Place => place;

    /// <summary>With one move and without the lessons that depend on its place.</summary>
    public EliminateLevelData Plain => plain ??= Draw(new LevelBuilder(1), null).Build();

    /// <summary>It can't be lost: all coins collected until the last move are the player's.</summary>
    public bool IsGold => Plain.targets.Any(target => target.targetType == EliminateItemType.Coin);

    public string ToText(int moves, int[] scores, Thing? taught = null) => Draw(new LevelBuilder(moves).Scores(scores), taught).ToText();

    private LevelBuilder Draw(LevelBuilder level, Thing? taught)
    {
        try
        {
            draw(level, taught);
            return level;
        }
        catch (Exception fault)
        {
            throw new InvalidDataException($"{place}: {fault.Message}", fault);
        }
    }
}
