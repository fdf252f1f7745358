using System.Collections.Concurrent;
using System.Diagnostics;
using EliminateModule;

namespace Levels.Playing;

/// <summary>Many games at once, and one again in slow motion.</summary>
internal static class Commands
{
    private const int MovesBetweenNews = 50_000;

    /// <summary>Whole games by the good player or by a beginner: how often each level is won.</summary>
    public static int Play(int games, int[] levels, bool beginner = false)
    {
        var clock = Stopwatch.StartNew();
        var (played, faults) = Run(levels.SelectMany(level => Enumerable.Range(1, games).Select(seed => new Game(level, seed, good: true, beginner: beginner))));
        Console.WriteLine("level  difficulty  won  left at a win  1 / 2 / 3 stars of the wins  all, four, three, two fifths and one of them score  coins a win  seconds a game, and of the longest wait  cells empty on average, in the worst game");
        foreach (var level in played.GroupBy(game => game.Level).OrderBy(level => level.Key))
        {
            var wins = level.Where(game => game.Won).ToList();
            string Share(int stars) => $"{100.0 * wins.Count(game => Math.Min(3, game.Stars) == stars) / Math.Max(1, wins.Count),3:0}";
            int Best(int share) => wins.Select(game => game.Score).OrderDescending().ElementAtOrDefault(wins.Count * share / 100);
            Console.WriteLine($"{level.Key,5}  {LevelBook.Levels[level.Key - 1].Difficulty,-10} {100.0 * wins.Count / level.Count(),3:0}%  {(wins.Count > 0 ? wins.Average(game => game.MovesLeft) : 0),13:0.0}"
                + $"  {Share(1),14} /{Share(2)} /{Share(3)} %  {Best(97),12} {Best(80),6} {Best(60),6} {Best(40),6} {Best(20),6}             {(wins.Count > 0 ? wins.Average(game => game.Coins) : 0),11:0}  {level.Average(game => game.Steps) / 60,14:0}  {level.Average(game => game.LongestWait) / 60,23:0}"
                + $"  {level.Average(game => game.Empty.Average()),20:0%}  {level.Max(game => game.Empty.Average()),16:0%}");
        }
        return Sum(played, faults, clock);
    }

    /// <summary>The same games with the board leaning each way: how many of them are won.</summary>
    public static int Strategies(int games, int[] levels)
    {
        var clock = Stopwatch.StartNew();
        (DynamicStrategy Kind, int Level)[] strategies = [default, (DynamicStrategy.Hard, 0), (DynamicStrategy.Easy, 0), (DynamicStrategy.Easy, 1), (DynamicStrategy.AlmostWin, 0)];
        var (played, faults) = Run(from strategy in strategies
                                   from level in levels
                                   from seed in Enumerable.Range(1, games)
                                   select new Game(level, seed, good: true, strategy: strategy));
        Console.WriteLine($"level      {string.Join("", strategies.Select(strategy => $"{strategy.Kind,9} {strategy.Level}"))}");
        foreach (int level in levels) Tell($"{level,5} won", game => game.Level == level);
        Tell("all levels", _ => true);
        Console.WriteLine($"specials   {string.Join("", strategies.Select(strategy => Share(Of(strategy).SelectMany(game => game.Wishes), wish => wish.generateState == DynamicStrategyGeneratePropInfor.GenerateState.Whole)))}   of the wishes came true");
        return Sum(played, faults, clock);

        IEnumerable<Game> Of((DynamicStrategy, int) strategy) => played.Where(game => game.Strategy == strategy);

        void Tell(string label, Func<Game, bool> counts) =>
            Console.WriteLine($"{label,-11}{string.Join("", strategies.Select(strategy => Share(Of(strategy).Where(counts), game => game.Won)))}");

        static string Share<T>(IEnumerable<T> all, Func<T, bool> counts) => all.Any() ? $"{100.0 * all.Count(counts) / all.Count(),10:0}%" : $"{"-",11}";
    }

    /// <summary>Games over all levels, until so many moves are played. Faults are told as they come.</summary>
    public static int Swaps(int moves, int[] levels)
    {
        var clock = Stopwatch.StartNew();
        var (made, found) = (0, 0);
        var (played, faults) = Run(Mixed(levels).TakeWhile(_ => made < moves && found < 20), (game, fault) =>
        {
            int now = Interlocked.Add(ref made, game.Moves);
            if (now / MovesBetweenNews > (now - game.Moves) / MovesBetweenNews) Console.Error.WriteLine($"{now} moves after {clock.Elapsed.TotalMinutes:0} minutes");
            if (fault is null) return;
            Interlocked.Increment(ref found);
            Console.WriteLine($"{fault}after {made} moves\n");
        });
        return Sum(played, faults, clock, isTold: true);
    }

    /// <summary>Endless games: two in three by random players, the others by good ones. Any part of them goes all over the levels.</summary>
    public static IEnumerable<Game> Mixed(int[] levels)
    {
        int[] order = [.. levels.OrderBy(level => level * 271 % 1009)];
        for (int seed = 1; ; seed++)
            foreach (int level in order) yield return new Game(level, seed, good: (level + seed) % 3 == 0);
    }

    /// <summary>Plays a game again and tells each move. A board is drawn before the last ones.</summary>
    public static int Replay(int level, int seed, bool good)
    {
        var game = new Game(level, seed, good);
        try
        {
            game.Play((board, move) => Console.WriteLine($"\n{BoardReport.Drawing(board)}\nstep {board.Scene.Clock.Steps}, move {game.LastMove}"));
            Console.WriteLine($"\n{(game.Won ? "won" : "lost")} after {game.Moves} moves");
            return 0;
        }
        catch (Exception fault)
        {
            Console.WriteLine($"\n{Text(fault)}");
            return 1;
        }
    }

    /// <summary>Plays on all cores. A fault comes with the command that shows it again.</summary>
    /// <param name="ended">Told of each game at its end, with its fault if it has one. Several threads call.</param>
    public static (List<Game> Played, List<string> Faults) Run(IEnumerable<Game> games, Action<Game, string?>? ended = null)
    {
        var played = new ConcurrentBag<Game>();
        var faults = new ConcurrentBag<string>();
        Workers.ForEach(games, game =>
        {
            string? wrong = null;
            try
            {
                played.Add(game.Play());
            }
            catch (Exception fault)
            {
                faults.Add(wrong = $"FAULT in level {game.Level}, seed {game.Seed}, move {game.LastMove}\n{Text(fault)}\n"
                    + $"again: dotnet run --project tools/Levels replay {game.Level} {game.Seed} {(game.IsGood ? "good" : "random")}\n");
            }
            ended?.Invoke(game, wrong);
        });
        return ([.. played], [.. faults]);
    }

    private static string Text(Exception fault) => fault is PlayFault ? fault.Message : fault.ToString();

    private static int Sum(List<Game> played, List<string> faults, Stopwatch clock, bool isTold = false)
    {
        if (!isTold) faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{played.Count} games with {played.Sum(game => game.Moves)} moves, {faults.Count} faults; "
            + $"{played.Sum(game => game.Steps) / 3600} minutes of play in {clock.Elapsed.TotalSeconds:0} s");
        if (played.MaxBy(game => game.LongestWait) is { } longest)
            Console.WriteLine($"The longest wait was {longest.LongestWait / 60} s, in level {longest.Level}, seed {longest.Seed}.");
        return faults.Count == 0 ? 0 : 1;
    }
}
