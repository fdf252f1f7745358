/*
 * Runs SavingPlayer.dll six times on one folder, reads the coins and level it prints, and kills
 * it. The last numbers read are carried into the next round, whose first line must not fall below
 * them.
 */
using System.Diagnostics;

namespace MatchGame.Tests;

public sealed class KilledGameTests
{
    [Fact]
    public void What_the_game_has_told_of_outlives_its_death()
    {
        string folder = Directory.CreateTempSubdirectory("killed").FullName;
        int coins = 0, levels = 1;
        for (int round = 1; round <= 6; round++)
        {
            using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "SavingPlayer.dll"), folder]) { RedirectStandardOutput = true })!;
            // One more line each round, 41 up to 46, so the kill does not come after the same
            // number of lines.
            for (int line = 0; line < 40 + round; line++)
            {
                int[] told = [.. game.StandardOutput.ReadLine()!.Split(' ').Select(int.Parse)];
                Assert.True(told[0] >= coins && told[1] >= levels, $"{coins} coins and level {levels} became {told[0]} and {told[1]}");
                (coins, levels) = (told[0], told[1]);
            }
            game.Kill();
            game.WaitForExit();
        }
        Directory.Delete(folder, recursive: true);
    }
}
