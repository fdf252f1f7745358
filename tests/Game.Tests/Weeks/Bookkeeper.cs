using System.Text.Json;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>
/// Reads the record after each write, for the program may die there. What the player owns changes in one write with the reason: the price with the
/// goods, a present with the mark that it was taken, a life with the level that it is for or the time at which it came back.
/// </summary>
internal sealed class Bookkeeper
{
    private static readonly string[] owned =
    [
        ProConst.GAME_DATA_GOLD, ProConst.DATA_LEVEL_FRONT_1, ProConst.DATA_LEVEL_FRONT_2, ProConst.DATA_LEVEL_FRONT_3, ProConst.DATA_LEVEL_HAMMER,
        ProConst.DATA_LEVEL_HORIZ, ProConst.DATA_LEVEL_VERT, ProConst.DATA_LEVEL_DICE,
    ];

    /// <summary>For the statistics.</summary>
    private static readonly string[] copies = ["PlayerCoin", "PlayerLife"];

    private Dictionary<string, string> before = [];

    public List<string> Faults { get; } = [];

    public void Read(byte[] record)
    {
        using var document = JsonDocument.Parse(record);
        var now = document.RootElement.EnumerateObject().Where(static entry => !entry.Name.EndsWith("_KEYS_", StringComparison.Ordinal))
            .ToDictionary(static entry => entry.Name[(entry.Name.IndexOf('.') + 1)..], static entry => entry.Value.ToString());
        if (before.Count > 0)
        {
            string[] changed = [.. now.Keys.Except(copies).Where(key => before.GetValueOrDefault(key) != now[key])];
            var (old, lives) = (LivesIn(before), LivesIn(now));
            if (changed.Length > 0 && changed.All(key => owned.Contains(key) || (key == ProConst.GAME_DATA_Life && lives.num != old.num && lives.tiem == old.tiem)))
                Faults.Add($"one write changes {string.Join(", ", changed)} and nothing else");
        }
        before = now;
    }

    private static LifeData LivesIn(Dictionary<string, string> record) => record.GetValueOrDefault(ProConst.GAME_DATA_Life) is { Length: > 0 } text ? Json.Read<LifeData>(text)! : new LifeData();
}
