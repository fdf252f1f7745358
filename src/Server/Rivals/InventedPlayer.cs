using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>
/// Somebody to play against. The same seed always makes the same player, so nothing about them has to be kept.
/// </summary>
internal sealed class InventedPlayer
{
    /// <summary>The game has one more, for a rival who would look like the player.</summary>
    private const int pictures = 7;

    private static readonly string[] names =
    [
        "Ada", "Aiko", "Alma", "Amir", "Anouk", "Arlo", "Bea", "Bruno", "Carla", "Chidi", "Clara", "Dario", "Dora", "Edith", "Elif", "Emil", "Enzo", "Esme", "Fatou",
        "Felix", "Finn", "Freya", "Gita", "Greta", "Hana", "Hugo", "Ida", "Ines", "Ivan", "Jade", "Joao", "Juna", "Kaito", "Karim", "Kira", "Lars", "Leila", "Lena",
        "Luca", "Maeve", "Malik", "Mara", "Marta", "Mateo", "Mika", "Nadia", "Nico", "Noor", "Olga", "Oscar", "Otto", "Pablo", "Petra", "Priya", "Quinn", "Rania",
        "Remy", "Rosa", "Sana", "Selma", "Soren", "Tala", "Tariq", "Theo", "Tomas", "Uma", "Vera", "Viktor", "Wanda", "Yara", "Yusuf", "Zoe",
    ];

    private readonly byte[] dice;

    public InventedPlayer(string seed)
    {
        dice = MD5.HashData(Encoding.UTF8.GetBytes(seed));
        string name = FirstName = names[BinaryPrimitives.ReadUInt16LittleEndian(dice) % names.Length];
        Name = (dice[2] % 4) switch
        {
            0 => name,
            1 => string.Create(CultureInfo.InvariantCulture, $"{name} {(char)('A' + dice[3] % 26)}"),
            _ => string.Create(CultureInfo.InvariantCulture, $"{name}{dice[3] % 100}"),
        };
        Head = Picture(dice[4]);
        HasPass = dice[5] % 5 == 0;
    }

    /// <summary>Looks like a user's.</summary>
    public string Digest => Convert.ToHexStringLower(dice);

    public string Name { get; }

    /// <summary>Without what makes it special.</summary>
    public string FirstName { get; }

    /// <summary>One of the game's pictures.</summary>
    public string Head { get; private set; }

    /// <summary>Whether they bought the season pass.</summary>
    public bool HasPass { get; }

    /// <summary>Two look alike only when all pictures are taken. What the users look like counts for nothing: they may change it at any time.</summary>
    public static void ChoosePictures(IEnumerable<InventedPlayer> rivals)
    {
        var taken = new HashSet<string>();
        foreach (var rival in rivals)
        {
            if (taken.Count == pictures) taken.Clear();
            rival.Head = Enumerable.Range(rival.dice[4], pictures).Select(Picture).First(picture => !taken.Contains(picture));
            taken.Add(rival.Head);
        }
    }

    /// <summary>The same for the same player, every time.</summary>
    public Random Fate() => new(BinaryPrimitives.ReadInt32LittleEndian(dice.AsSpan(8)));

    private static string Picture(int number) => string.Create(CultureInfo.InvariantCulture, $"head{1 + number % pictures}");

    /// <summary>When the pass ends, as the game writes moments; long ago for those without.</summary>
    public string PassEnd(DateTimeOffset now) => string.Create(CultureInfo.InvariantCulture, $"{(HasPass ? Season.At(now).End : DateTimeOffset.MinValue).UtcDateTime:s}Z");

    /// <summary>What a user's record would show of them.</summary>
    public JsonObject Card(DateTimeOffset now)
    {
        var card = new JsonObject { ["UserNickName"] = Convert.ToBase64String(Encoding.UTF8.GetBytes(Name)), ["HeadName"] = Head };
        if (HasPass) card["PassCheckVip"] = PassEnd(now);
        return card;
    }
}
