namespace MatchGame;

/// <summary>What is left of the treasure, and until when.</summary>
public sealed class EndlessTreasureItemData
{
    /// <summary>The chains by number. The first of each is the one on offer.</summary>
    public Dictionary<int, List<EndlessTreasureData>> dic { get; set; } = [];

    public DateTime startDataTime { get; set; }

    public DateTime endDataTime { get; set; }

    /// <summary>The day on which the player last saw it.</summary>
    public DateOnly popUpTime { get; set; }

    /// <summary>Adverts seen for the present that needs them now.</summary>
    public int ADNum { get; set; }

    public EndlessTreasureItemDataEnum endlessTreasureItemDataEnum { get; set; }
}
