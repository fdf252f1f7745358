using System.Security.Cryptography;
using System.Text;

namespace MatchGame.Server;

/// <param name="Id">Whoever knows it is that user, so it goes to nobody else.</param>
/// <param name="Record">A JSON object; see <see cref="UserRecord"/>.</param>
/// <param name="Card">The part of the record that others may see.</param>
/// <param name="Revision">Counts the changes of the record.</param>
/// <param name="Device">Which one made the last change.</param>
internal sealed record User(string Id, string Country, string Record, string Card, int Level, long Revision, string? Device)
{
    private const int idLength = 40;

    /// <summary>By this the others know the user.</summary>
    public string Digest => DigestOf(Id);

    public static string DigestOf(string id) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(id)));

    /// <summary>Whether ids look so.</summary>
    public static bool IsId(string text) => text.Length == idLength && text.All(char.IsAsciiHexDigitLower);

    public static string NewId() => RandomNumberGenerator.GetHexString(idLength, lowercase: true);
}
