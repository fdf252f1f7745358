using System.Diagnostics;
using Nimbrel;

namespace MatchGame.Server.Benchmarks;

/// <summary>Many players at once, in this process too: what is measured includes writing the calls and reading the answers.</summary>
internal static class Load
{
    /// <param name="rate">Calls a second; a call that has to wait for its turn is as late as its player sees it. Null for no pause.</param>
    /// <returns>The calls answered in a second, and the milliseconds within which 99 of 100 were.</returns>
    public static async Task<(double Rate, double Wait)> Measure(string name, int players, int? rate, TimeSpan duration, Func<string, Task<int?>> call)
    {
        var users = await Task.WhenAll(Enumerable.Range(0, players).Select(static async _ => (await NimbrelSdk.UserUidRegister())!.serverUserInfo!.userId!));
        foreach (string user in users) await call(user);

        int next = -1;
        long start = Stopwatch.GetTimestamp();
        var waits = (await Task.WhenAll(users.Select(user => Task.Run(() => Play(user))))).SelectMany(own => own).Order().ToArray();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;

        var (done, wait) = (waits.Length / seconds, waits[waits.Length * 99 / 100]);
        Console.WriteLine($"{name}: {done:0} a second; half within {waits[waits.Length / 2]:0.0} ms, 99 % within {wait:0.0} ms, all within {waits[^1]:0.0} ms");
        return (done, wait);

        async Task<List<double>> Play(string user)
        {
            List<double> own = [];
            while (true)
            {
                var due = rate is { } calls ? TimeSpan.FromSeconds((double)Interlocked.Increment(ref next) / calls) : Stopwatch.GetElapsedTime(start);
                if (due >= duration) return own;
                if (due - Stopwatch.GetElapsedTime(start) is var early && early > TimeSpan.Zero) await Task.Delay(early);
                if (await call(user) is not 200) throw new InvalidOperationException($"{name}: a call failed.");
                own.Add((Stopwatch.GetElapsedTime(start) - due).TotalMilliseconds);
            }
        }
    }
}
