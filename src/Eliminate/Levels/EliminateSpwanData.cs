namespace EliminateModule;

/// <summary>Where new pieces come from, and which. The lists by type run parallel to <see cref="itemTypes"/>.</summary>
public sealed class EliminateSpwanData
{
    /// <summary>These come first, in this order.</summary>
    public EliminateItemType[] centernTypes = [];

    /// <summary>The direction in which pieces enter the cell.</summary>
    public EliminateDirection direction = EliminateDirection.Down;

    public EliminateItemType[] itemTypes = [];
    public int[] rates = [];

    /// <summary>Never the same colour three times running.</summary>
    public bool breakTripple = true;

    /// <summary>While fewer than this stand on the page, the type comes at once; −1 for no such limit.</summary>
    public int[] mustExistThresholds = [];

    /// <summary>While as many as this stand on the page, the type doesn't come; −1 for no such limit.</summary>
    public int[] sameTimeThresholds = [];

    /// <summary>The type comes only while the level needs more than stand on the page.</summary>
    public bool[] lessThanTargetCounts = [];

    /// <summary>One or two types pictured on the spawner.</summary>
    public EliminateItemType[] showSpawnTypes = [];

    public static EliminateSpwanData ToSpawnData(string spawnString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminateSpwanData), spawnString, symbolIndex, required: 5);
        var spawner = new EliminateSpwanData
        {
            centernTypes = fields.ItemTypes(0, nameof(centernTypes)),
            direction = fields.Direction(1, nameof(direction)),
            itemTypes = fields.ItemTypes(2, nameof(itemTypes)),
            breakTripple = fields.Flag(4),
        };
        if (spawner.itemTypes.Length == 0)
            return spawner;

        spawner.rates = fields.Rates(3, nameof(rates), spawner.itemTypes.Length);
        if (spawner.rates.Length < spawner.itemTypes.Length)
            throw fields.Refuse($"{spawner.rates.Length} rates for {spawner.itemTypes.Length} types");
        spawner.mustExistThresholds = fields.Ints(5, nameof(mustExistThresholds));
        spawner.sameTimeThresholds = fields.Ints(6, nameof(sameTimeThresholds));
        spawner.lessThanTargetCounts = Array.ConvertAll(fields.Text(7).ToCharArray(), flag => flag == '1');
        spawner.showSpawnTypes = fields.ItemTypes(8, nameof(showSpawnTypes));
        // The spawner itself makes up for short threshold lists, but not for missing ones.
        if (spawner.mustExistThresholds.Length == 0 || spawner.sameTimeThresholds.Length == 0)
            throw fields.Refuse("no thresholds");
        return spawner;
    }

    public static string ToSpawnString(EliminateSpwanData spawnData, int symbolIndex) => LevelText.Record(symbolIndex,
        LevelText.ItemTypes(symbolIndex, spawnData.centernTypes),
        ((int)spawnData.direction).ToString(),
        LevelText.ItemTypes(symbolIndex, spawnData.itemTypes),
        LevelText.Ints(symbolIndex, spawnData.rates),
        LevelText.Flag(spawnData.breakTripple),
        LevelText.Ints(symbolIndex, spawnData.mustExistThresholds),
        LevelText.Ints(symbolIndex, spawnData.sameTimeThresholds),
        string.Concat(spawnData.lessThanTargetCounts.Select(LevelText.Flag)),
        LevelText.ItemTypes(symbolIndex, spawnData.showSpawnTypes));
}
