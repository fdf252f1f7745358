using EliminateModule;

namespace Levels.Judging;

/// <summary>
/// Finds an order in which something new comes every six to eight levels and returns later in company, easy follows hard,
/// and neither goals nor pictures repeat soon.
/// </summary>
internal sealed class Arrangement
{
    public const int PictureApart = 60, GoalsApart = 4;

    private const int ShortGame = 10, LongGame = 36, LastLesson = 360, EnoughGames = 24, ManyGames = 50, Visits = 4;

    private readonly List<(LevelDesign Design, Figures? Figures, HashSet<Thing> Things, HashSet<EliminateItemType> Goals)> pool;
    private readonly List<(LevelDesign Design, HashSet<Thing> Things, HashSet<EliminateItemType> Goals)> placed = [];
    private readonly List<BoardLook> looks = []; // of those placed
    private readonly HashSet<Thing> known = [];
    private readonly List<BookLevel> standing;
    private readonly HashSet<int> open;

    /// <param name="standing">Levels that keep their places if they are good enough.</param>
    /// <param name="open">Numbers of those that leave the book in any case.</param>
    public Arrangement(IEnumerable<LevelDesign> designs, IEnumerable<BookLevel> standing, IEnumerable<int> open)
    {
        this.standing = [.. standing];
        this.open = [.. open];
        pool =
        [
            .. from design in designs.Except(this.standing.Select(level => level.Design))
               let figures = design.IsGold ? null : Figures.Of(design)
               where design.IsGold || (figures is not null && !Limits.FaultsOf(design, figures).Any())
               select (design, figures, Curriculum.ThingsOf(design), GoalsOf(design)),
        ];
    }

    /// <summary>As many levels as there are good ones for, up to a number.</summary>
    public List<BookLevel> Arrange(int count)
    {
        var levels = new List<BookLevel>();
        while (levels.Count < count)
        {
            int number = levels.Count + 1;
            if (number <= standing.Count && standing[number - 1] is var stands && !open.Contains(number) && (number <= 10 || Stays(stands.Design)))
            {
                levels.Add(number > 10 && Figures.Of(stands.Design) is { Games: >= EnoughGames } known ? Place(number, stands.Design, known, stands.Difficulty) : stands);
                Remember(stands.Design);
                continue;
            }
            var difficulty = DifficultyOf(number);
            var best = Best(number, difficulty, schedule: number);
            // Rather something new too early than no level.
            if (best.Worth is null) best = Best(number, difficulty, schedule: Curriculum.Things.Where(thing => !known.Contains(thing)).Select(thing => thing.From).DefaultIfEmpty(0).Min());
            if (best.Worth is null)
            {
                Console.WriteLine($"no design is left for level {number}");
                break;
            }
            var (design, figures, things, _) = pool[best.Index];
            pool.RemoveAt(best.Index);
            if (IsKnown(design)) continue;
            if (!things.IsSubsetOf(known)) difficulty = LevelDifficulty.Normal; // nobody fails at a lesson
            levels.Add(Place(number, design, figures, difficulty));
            Remember(design);
        }
        foreach (var late in Curriculum.Things.Where(thing => !known.Contains(thing) && thing.From <= levels.Count)) Console.WriteLine($"nothing shows {late.Name}, due in level {late.From}");
        return levels;
    }

    /// <summary>What many games have shown to be bad goes. What is like an earlier level goes too, unless it teaches something.</summary>
    private bool Stays(LevelDesign design) => !(Figures.Of(design) is { Games: >= ManyGames } figures && Limits.FaultsOf(design, figures).Any())
        && (!Curriculum.ThingsOf(design).IsSubsetOf(known) || !IsKnown(design));

    /// <summary>Somebody would say: I have played this one before.</summary>
    private bool IsKnown(LevelDesign design)
    {
        var look = new BoardLook(design);
        return looks.Exists(other => other.Likeness(look) >= BoardLook.TooAlike);
    }

    private void Remember(LevelDesign design)
    {
        var things = Curriculum.ThingsOf(design);
        placed.Add((design, things, GoalsOf(design)));
        looks.Add(new BoardLook(design));
        known.UnionWith(things);
    }

    public static HashSet<EliminateItemType> GoalsOf(LevelDesign design) => [.. design.Plain.targets.Select(target => target.targetType)];

    private (int Index, double? Worth) Best(int number, LevelDifficulty difficulty, int schedule) =>
        pool.Select((one, index) => (index, Worth(number, difficulty, schedule, one.Design, one.Figures, one.Things, one.Goals))).OrderByDescending(one => one.Item2 ?? double.MinValue).FirstOrDefault();

    public static BookLevel Place(int number, LevelDesign design, Figures? figures, LevelDifficulty difficulty)
    {
        if (figures is null) return new(design, LevelDifficulty.Normal, 20, 2, 3, []);
        int moves = Limits.Moves(figures, difficulty, number <= Limits.FirstLevels);
        int two = figures.ScoreOf(0.8, moves) / 1000, three = figures.ScoreOf(0.4, moves) / 1000;
        return new(design, difficulty, moves, Math.Max(2, two), Math.Max(three, Math.Max(2, two) + 1), []);
    }

    private double? Worth(int number, LevelDifficulty difficulty, int schedule, LevelDesign design, Figures? figures, HashSet<Thing> things, HashSet<EliminateItemType> goals)
    {
        // The first ten teach the game itself.
        if (number <= 10) return design == LevelBook.Designs[number - 1] ? 1 : null;
        var fresh = things.Where(thing => !known.Contains(thing)).ToList();
        bool isGold = IsGoldPlace(number) && known.Any(thing => thing.Name == "coins");
        if (fresh.Count > 0)
        {
            if ((difficulty != LevelDifficulty.Normal && schedule == number) || fresh.Exists(thing => thing.From > schedule) || !(IsLesson(design) || fresh is [{ Lesson: not null }])) return null;
            return 1000 - fresh.Min(thing => thing.From) - things.Count * 0.1 - Likeness(design, goals);
        }
        if (design.IsGold != isGold || figures is null) return design.IsGold && isGold ? 500 : null;
        var near = placed.TakeLast(PictureApart).Select(one => one.Design).Concat(standing.Skip(number).Take(PictureApart).Select(level => level.Design));
        if (near.Any(other => other.Picture == design.Picture) || placed.TakeLast(GoalsApart).Any(one => one.Goals.SetEquals(goals))) return null;

        int moves = Limits.Moves(figures, difficulty, number <= Limits.FirstLevels);
        double hasty = figures.WonHastilyWith(moves);
        if (number > Limits.FirstLevels && hasty > Limits.WonHastily(difficulty)) return null;
        double worth = -Likeness(design, goals);
        // What is new wants practice, what is old comes back.
        foreach (var thing in things)
        {
            int last = placed.FindLastIndex(one => one.Things.Contains(thing)), first = placed.FindIndex(one => one.Things.Contains(thing));
            if (number - first < 30 || placed.Count(one => one.Things.Contains(thing)) < Visits) worth += 2;
            worth += Math.Min(2, (number - last) / 15.0) - (number - last <= 2 ? 2 : 0);
        }
        worth -= Crowd(number, things.Count) + placed.Count(one => one.Design.Picture == design.Picture) * 1.5 + Limits.Faintness(design) * 3;
        if (moves is < ShortGame or > LongGame) worth -= 3;
        // An easy one after a hard one; hard ones are no matter of luck.
        if (number % 10 is 6 or 0) worth += hasty * 4 - figures.Median / 10.0;
        if (difficulty != LevelDifficulty.Normal) worth += Crowd(number, things.Count) - hasty * 10 - figures.Luck * 2;
        return worth;
    }

    /// <summary>Few things at a time while there is something to learn, then three old friends.</summary>
    private static double Crowd(int number, int things) => 0.8 * (number > LastLesson ? Math.Abs(things - 3) : things);

    private double Likeness(LevelDesign design, HashSet<EliminateItemType> goals) =>
        placed.TakeLast(GoalsApart).Sum(one => 2.0 * one.Goals.Intersect(goals).Count() / goals.Count);

    /// <summary>It has words of its own for what is new.</summary>
    private static bool IsLesson(LevelDesign design) => design.Plain.pages.Any(page => page.tutoralData.waves.Length > 0);

    private static bool IsGoldPlace(int number) => number % 30 == 0 && number > 60;

    private static LevelDifficulty DifficultyOf(int number) => (number % 10, number / 10 % 2) switch
    {
        _ when number <= Limits.FirstLevels => number % 10 == 0 ? LevelDifficulty.Hard : LevelDifficulty.Normal,
        (9, 1) => LevelDifficulty.SuperHard,
        (5 or 9, _) => LevelDifficulty.Hard,
        _ => LevelDifficulty.Normal,
    };
}
