/*
 * Pairs the digest and level by which boards are matched and sorted with a row packed in advance,
 * so that a kept board can be copied into many replies.
 */
using System.Buffers;
using MessagePack;

namespace MatchGame.Server;

/// <summary>A player on a leaderboard, with the row ready to be sent.</summary>
internal sealed record Place(string Digest, int Level, byte[] Row)
{
    public static Place Of(string digest, int level, string card) => new(digest, level, Pack(digest, InventedTeam.None, card));

    public static Place Of(InventedPlayer player, int level, DateTimeOffset now)
    {
        var card = player.Card(now);
        var fate = player.Fate();
        card["PlayerLevel"] = level;
        // The factor runs from 1.5 to just under 3: level 21 gives 30 to 59 stars, level 1 none.
        card["PlayerStars"] = (int)((level - 1) * (1.5 + 1.5 * fate.NextDouble())); // out of three for each level
        return new(player.Digest, level, Pack(player.Digest, InventedTeam.None, UserRecord.Write(card)));
    }

    /// <summary>
    /// The client gets the digest, the team's name, its id and the card, in this order.
    /// </summary>
    private static byte[] Pack(string digest, InventedTeam team, string card)
    {
        var row = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(row);
        writer.WriteArrayHeader(4);
        foreach (string text in new[] { digest, team.Name, team.Id, card }) writer.Write(text);
        writer.Flush();
        return row.WrittenSpan.ToArray();
    }
}
