using System.Diagnostics;
using Xunit.Abstractions;

namespace MatchGame.Tests;

/// <summary>
/// Four weeks of a player's life. WEEKS=1-40 lives as many of them; WEEKS_DIARY=/tmp/diary writes down what each of these players did. After larger
/// changes some hundred are worth it, in a few processes at once:
/// <c>WEEKS=41-80 WEEKS_DIARY=/tmp/diary dotnet test -c Release --no-build tests/Game.Tests --filter Nothing_freezes</c>
/// </summary>
public sealed class FourWeeksTests(ITestOutputHelper output)
{
    private static readonly (int Level, string Utc, string Zone, string Language)[] lives =
    [
        (1, "2026-03-09 16:00", "Europe/Berlin", "de"), // summer time begins
        (38, "2026-10-12 20:00", "America/Los_Angeles", "es"), // summer time ends
        (12, "2026-12-14 08:00", "Pacific/Auckland", "en"), // the year ends, summer time lasts
        (6, "2027-02-15 03:00", "Pacific/Kiritimati", "ja"), // a day ahead of the others
    ];

    public static TheoryData<int> Seeds
    {
        get
        {
            int[] range = [.. (Environment.GetEnvironmentVariable("WEEKS") ?? "1-2").Split('-').Select(int.Parse)];
            return [.. Enumerable.Range(range[0], range[^1] - range[0] + 1)];
        }
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Nothing_freezes_and_nothing_is_lost(int seed)
    {
        var clock = Stopwatch.StartNew();
        using var player = Begin(seed);
        try
        {
            player.Live(days: 28);
            Assert.Empty(player.Faults);
        }
        finally
        {
            output.WriteLine($"{clock.Elapsed.TotalSeconds:0} s\n{string.Join('\n', player.Ledger.Statement)}");
            if (Environment.GetEnvironmentVariable("WEEKS_DIARY") is { } file) File.WriteAllLines($"{file}{seed}", [.. player.Diary, .. player.Ledger.Statement, .. player.Faults]);
        }
    }

    [Fact]
    public void The_same_seed_gives_the_same_days()
    {
        using var first = Begin(3);
        first.Live(days: 2);
        using var second = Begin(3);
        second.Live(days: 2);
        Assert.Equal(first.Diary, second.Diary);
        Assert.Equal(first.Ledger.Statement, second.Ledger.Statement);
    }

    private static CuriousPlayer Begin(int seed)
    {
        var (level, utc, zone, language) = lives[(seed - 1) % lives.Length];
        return new CuriousPlayer(seed, level, utc, zone, language);
    }
}
