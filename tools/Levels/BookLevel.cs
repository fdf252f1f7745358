using EliminateModule;

namespace Levels;

/// <summary>A design at its place in the book.</summary>
/// <param name="Difficulty">How it is announced.</param>
/// <param name="Moves">Set by play.</param>
/// <param name="Three">Thousands of points for the third star: two fifths of the good player's wins have as many, in the first nine levels four fifths of a beginner's.</param>
/// <param name="New">What no level before it has shown.</param>
internal sealed record BookLevel(LevelDesign Design, LevelDifficulty Difficulty, int Moves, int Three, IReadOnlyList<Thing> New)
{
    // Points for each of the level's moves. Whoever uses them all has more than the first, and about the second with good ones.
    private const int AnyPlay = 80, GoodPlay = 300;

    private readonly Lazy<string> text = new(() => Design.ToText(Moves, Scores(Difficulty, Moves * AnyPlay, Moves * GoodPlay, Three * 1000), New.LastOrDefault(thing => thing.Lesson is not null)));

    public string Idea => Design.Idea;

    public bool IsGold => Design.IsGold;

    public string Text => text.Value;

    public IEnumerable<string> Faults => [.. Curriculum.Untaught(Design).Select(type => $"{type} is missing in tools/Levels/Curriculum.cs, so nobody is taught what it does"), .. LevelCheck.FaultsOf(Text)];

    // The bar fills while one plays, up to the second star; the third is for moves that are left. Hard levels have a second row of three stars.
    private static int[] Scores(LevelDifficulty difficulty, int one, int two, int three) =>
        difficulty == LevelDifficulty.Normal ? [one, two, three] : [one, two, three, three + EliminateScore.ScoreStep, three + 2 * EliminateScore.ScoreStep, three + 3 * EliminateScore.ScoreStep];
}
