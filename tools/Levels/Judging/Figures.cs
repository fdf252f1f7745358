using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using EliminateModule;
using Levels.Playing;

namespace Levels.Judging;

/// <summary>What games with a design have shown. They are kept in the temporary folder, by the design's text.</summary>
internal sealed class Figures
{
    private const int GoodPatience = 60;

    private readonly string text, file;
    private readonly string[] flaws;
    private readonly Trial[] good, hasty;

    private readonly int skipped; // seeds whose games were thrown away

    private Figures(string text, string file, Kept kept) =>
        (this.text, this.file, flaws, good, hasty, skipped) = (text, file, kept.Flaws ?? [], kept.Good, kept.Hasty, kept.Skipped);

    private static string Folder => Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "level-figures")).FullName;

    public int Games => good.Length;

    public int[] Needed => [.. good.Select(trial => trial.Needed ?? int.MaxValue).Order()];

    public int Median => good.Length == 0 ? int.MaxValue : Needed[good.Length / 2];

    /// <summary>The spread of the needed moves: how much depends on luck.</summary>
    public double Luck => (double)(Math.Min(Needed[good.Length * 4 / 5], 99) - Needed[good.Length / 5]) / Math.Min(99, Median);

    public double Driest => good.Average(trial => trial.Driest);

    public double First => good.Average(trial => trial.First);

    public double Last => good.Average(trial => trial.Last);

    public double Narrow => (double)good.Sum(trial => trial.Narrow) / Math.Max(1, good.Sum(trial => trial.Moves));

    public IEnumerable<string> Faults => flaws.Concat(good.Concat(hasty).Select(trial => trial.Fault).OfType<string>()).Distinct();

    public double WonHastilyWith(int moves) => (double)hasty.Count(trial => trial.Needed <= moves) / hasty.Length;

    /// <summary>What so large a share of the good player's wins with so many moves will have as a score: each move left is worth 3,000, and a trial has a hundred moves.</summary>
    public int ScoreOf(double share, int moves)
    {
        int[] scores = [.. good.Where(trial => trial.Needed <= moves).Select(trial => trial.Score - 3000 * (100 - moves)).OrderDescending()];
        return scores.Length == 0 ? 0 : scores[Math.Min(scores.Length - 1, (int)(scores.Length * share))];
    }

    /// <summary>Null when nobody has played it yet.</summary>
    public static Figures? Of(LevelDesign design)
    {
        var figures = Load(design);
        return figures.Games > 0 || figures.flaws.Length > 0 ? figures : null;
    }

    /// <summary>
    /// Plays what is missing of so many games; all, if something was wrong, since that may have been mended in the board. Several processes
    /// may do so at once: each begins elsewhere, and takes what none has done yet.
    /// </summary>
    public static void Play(IReadOnlyCollection<LevelDesign> designs, int games)
    {
        var waiting = designs.AsParallel().Select(Load).Select(OnlyIfFaultless).Where(figures => figures.Games < games).ToList();
        int done = 0;
        Workers.ForEach(waiting.OrderBy(_ => Random.Shared.Next()).ToList(), before =>
        {
            var figures = OnlyIfFaultless(Load(before.text));
            if (figures.Games >= games) return;
            string[] flaws = figures.Games > 0 ? [] : [.. LevelCheck.FaultsOf(figures.text)];
            var good = figures.good.ToList();
            // Whoever can't win its first games won't be kept: no need for more.
            while (flaws.Length == 0 && good.Count < games && (good.Count < 4 || good.Exists(trial => trial.IsWon)))
                good.Add(Trial.Play(figures.text, figures.skipped + good.Count + 1, hasty: false, GoodPatience));
            int patience = good.Select(trial => trial.Needed ?? GoodPatience).Order().ElementAtOrDefault(good.Count * 9 / 10);
            var hasty = figures.hasty.ToList();
            while (hasty.Count < good.Count / 2)
                hasty.Add(Trial.Play(figures.text, figures.skipped + hasty.Count + 1, hasty: true, patience));
            string half = $"{figures.file}.{Environment.ProcessId}"; // others may read at any moment
            File.WriteAllText(half, JsonSerializer.Serialize(new Kept(flaws, [.. good], [.. hasty], figures.skipped)));
            File.Move(half, figures.file, overwrite: true);
            if (Interlocked.Increment(ref done) % 20 == 0) Console.Error.WriteLine($"{done} of {waiting.Count} designs played");
        });
    }

    private static Figures OnlyIfFaultless(Figures figures) =>
        figures.Faults.Any() || !Array.Exists(figures.good, trial => trial.IsWon) ? new(figures.text, figures.file, new([], [], [], figures.skipped)) : figures;

    private static Figures Load(LevelDesign design) => Load(design.ToText(1, [1, 2, 3]));

    private static Figures Load(string text)
    {
        string file = Path.Combine(Folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..16] + ".json");
        var kept = File.Exists(file) ? JsonSerializer.Deserialize<Kept>(File.ReadAllText(file))! : new([], [], []);
        return new(text, file, kept);
    }

    private sealed record Kept(string[] Flaws, Trial[] Good, Trial[] Hasty, int Skipped = 0);
}
