/*
 * Makes a fixed table of teams from a list of names and writes a team as an array of six values.
 * None stands in where a player has no team.
 */
using System.Globalization;
using MessagePack;

namespace MatchGame.Server;

/// <summary>A team that some of the invented players are in.</summary>
internal sealed record InventedTeam(string Id, string Name, string Logo, int Members, int Score)
{
    private const int seats = 30;

    /// <summary>
    /// The position decides id, logo, members and score: the last, at i = 11, becomes team12 with
    /// Item4, 14 members and a score of 1570. The list must stay above All, because static fields
    /// are set in the order of the text.
    /// </summary>
    private static readonly string[] names =
    [
        "Night Owls", "Berry Club", "Lucky Seven", "Tea Time", "Blue Comets", "Garden Gang", "Sweet Spot", "Slow Foxes", "Big Splash", "Rain Dogs", "Cloud Nine",
        "Last Move",
    ];

    public static readonly InventedTeam None = new("", "", "", 0, 0);

    /// <summary>The best first.</summary>
    public static readonly InventedTeam[] All =
    [
        .. names.Select((name, i) => new InventedTeam(
            string.Create(CultureInfo.InvariantCulture, $"team{i + 1}"), name, string.Create(CultureInfo.InvariantCulture, $"Item{1 + i % 8}"),
            seats - i * 3 / 2, 9600 - 730 * i)),
    ];

    public void Write(ref MessagePackWriter reply)
    {
        reply.WriteArrayHeader(6);
        reply.Write(Id);
        reply.Write(Name);
        reply.Write(Logo);
        reply.Write(Members);
        reply.Write(seats);
        reply.Write(Score);
    }
}
