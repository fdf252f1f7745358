using Engine;

namespace EliminateModule;

/// <summary>The pieces that fill a page's random cells, with their weights.</summary>
public sealed class EliminateRandomItemData
{
    public EliminateItemType[] randomTypes = [];
    public int[] randomRates = [];

    public static EliminateRandomItemData ToRandomItemData(string randomString, int symbolIndex)
    {
        if (randomString.Length <= 1)
            return new();
        var fields = new LevelFields(nameof(EliminateRandomItemData), randomString, symbolIndex, required: 2);
        var types = fields.ItemTypes(0, nameof(randomTypes));
        var rates = fields.Rates(1, nameof(randomRates), types.Length);
        return new() { randomTypes = types, randomRates = rates };
    }

    public static string ToRandomItemString(EliminateRandomItemData randomData, int symbolIndex) => LevelText.Record(symbolIndex,
        LevelText.ItemTypes(symbolIndex, randomData.randomTypes),
        LevelText.Ints(symbolIndex, randomData.randomRates));

    /// <summary>Draws one of the types that are no key of <paramref name="freezedTypes"/>.</summary>
    /// <param name="freezedTypes">The excluded types. Its values mean nothing.</param>
    /// <param name="random">The board's random source.</param>
    public EliminateItemType GetRandomType(IReadOnlyDictionary<EliminateItemType, bool> freezedTypes, RandomSource random) =>
        GetRandomType(freezedTypes, random.Below);

    internal EliminateItemType GetRandomType(IReadOnlyDictionary<EliminateItemType, bool> freezedTypes, Func<int, int> drawBelow)
    {
        if (randomTypes.Length == 0)
            return EliminateItemType.None;

        var total = 0;
        for (var i = 0; i < randomRates.Length; i++)
            if (!freezedTypes.ContainsKey(randomTypes[i]))
                total += randomRates[i];

        // The draw may equal the total, so the first free type comes once more often than its rate says.
        var draw = drawBelow(total + 1);
        var sum = 0;
        for (var i = 0; i < randomRates.Length; i++)
        {
            if (freezedTypes.ContainsKey(randomTypes[i]))
                continue;
            sum += randomRates[i];
            if (sum >= draw)
                return randomTypes[i];
        }
        return randomTypes[0];
    }
}
