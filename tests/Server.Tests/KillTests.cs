/*
 * Starts the server as a process of its own five times over one database file, lets eight players
 * save rising counts, and kills it in the middle. The array answered outlives each process: it
 * holds the count last confirmed for each user, and the next life compares it with what the file
 * has kept. Users are registered only in the first life.
 */
using System.Diagnostics;
using MatchGame.Server;
using Nimbrel;
using static Nimbrel.NimbrelSdk;

namespace ServerTests;

public sealed class KillTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Several players save as fast as they can while the server's process is killed, again and again.</summary>
    [Fact]
    public async Task A_save_that_was_answered_survives_the_servers_death()
    {
        var random = new Random(1);
        string[] users = [];
        int[] answered = new int[8];
        for (int life = 0; life < 5; life++)
        {
            string[] words = ["exec", typeof(BackendServer).Assembly.Location, "0", $"{folder}/server.db"];
            using var server = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
            try
            {
                // Waits for the first line the server prints, so no call is sent before then, and
                // takes the port from the address after " at ".
                string address = (await server.StandardOutput.ReadLineAsync())!.Split(" at ")[^1];
                Init(new SdkConfig { hostName = "127.0.0.1", port = new Uri(address).Port, projectId = "matchgame", userCategory = "", requestTimeOutSecond = 60 });
                if (life == 0) users = await Task.WhenAll(answered.Select(async _ => (await UserUidRegister())!.serverUserInfo!.userId!));
                for (int i = 0; i < users.Length; i++)
                {
                    string record = (await UserLogin(users[i]))!.serverUserInfo!.data!;
                    // The text "Count":12} gives 12, and a record that has no count yet gives 0.
                    int kept = record.Split("\"Count\":") is [_, var rest] ? int.Parse(rest.Split('}')[0]) : 0;
                    Assert.InRange(kept, answered[i], answered[i] + 1); // the last one may have been kept without an answer
                    answered[i] = kept;
                }

                int[] before = [.. answered];
                // Each player sends one more than the last confirmed count and raises its own
                // element only after a 200. The first other reply, or none, ends the loop.
                var players = users.Select((user, i) => Task.Run(async () =>
                {
                    while (await UserSaveData(user, $$"""{"userData":{"Count":{{answered[i] + 1}} } }""") is { code: 200 }) answered[i]++;
                })).ToArray();
                while (!players.Any(player => player.IsCompleted) && before.Zip(answered).Any(counts => counts.First == counts.Second)) await Task.Delay(10);
                // By now each player has had a save confirmed in this life. The random wait lets
                // the kill fall at a different point of the work.
                await Task.Delay(random.Next(100));
                Assert.DoesNotContain(players, player => player.IsCompleted);
                server.Kill();
                // The players must be finished before the next life reads answered and points the
                // client at a new port.
                await Task.WhenAll(players);
            }
            finally
            {
                // Reached after a failed check too, so that no process stays behind with the file
                // open. It does nothing to one that has ended.
                server.Kill();
            }
        }
    }
}
