using EliminateModule;

namespace Levels;

/// <summary>A design at its place in the book.</summary>
/// <param name="Difficulty">How it is announced.</param>
/// <param name="Moves">Set by play.</param>
/// <param name="Two">Thousands of points for the second star: four fifths of the good player's wins have as many, in the first levels more.</param>
/// <param name="Three">For the third one: two fifths have as many, in the first nine levels four fifths of a beginner's wins.</param>
/// <param name="New">What no level before it has shown.</param>
internal sealed record BookLevel(LevelDesign Design, LevelDifficulty Difficulty, int Moves, int Two, int Three, IReadOnlyList<Thing> New)
{
    private const int AnyWin = 1500;

    private readonly Lazy<string> text = new(() => Design.ToText(Moves, Scores(Difficulty, Two * 1000, Three * 1000), New.LastOrDefault(thing => thing.Lesson is not null)));

    public string Idea => Design.Idea;

    public bool IsGold => Design.IsGold;

    public string Text => text.Value;

    // Any win earns the first star. A move that is left is worth 3,000 points. Hard levels have a second row of three stars.
    private static int[] Scores(LevelDifficulty difficulty, int two, int three) =>
        difficulty == LevelDifficulty.Normal ? [AnyWin, two, three] : [AnyWin, two, three, three + 3000, three + 6000, three + 9000];
}
