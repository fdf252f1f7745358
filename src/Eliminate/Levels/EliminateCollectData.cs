/*
 * Converts a collector between its record in the level text and an object. Reading and writing use
 * the same order, type, count, width, height, so a change to one needs the same change in the
 * other.
 */
namespace EliminateModule;

/// <summary>What a collector takes, and its size in cells.</summary>
public sealed class EliminateCollectData
{
    public EliminateItemType collectType;
    /// <summary>
    /// These defaults serve objects made in code; parsing overwrites them all.
    /// </summary>
    public int count = 1;
    public int width = 2;
    public int height = 2;

    public static EliminateCollectData ToCollectData(string collectString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminateCollectData), collectString, symbolIndex, required: 4);
        var collect = new EliminateCollectData
        {
            collectType = fields.ItemType(0, nameof(collectType)),
            count = fields.Int(1, nameof(count)),
            width = fields.Count(2, nameof(width)),
            height = fields.Count(3, nameof(height)),
        };
        // Tests each side alone, and a side equal to the board's maximum still passes.
        if (collect.width > EliminateConstant.MAX_GRID_WIDTH || collect.height > EliminateConstant.MAX_GRID_HEIGHT)
            throw fields.Refuse($"{collect.width} × {collect.height} cells don't fit the board");
        return collect;
    }

    /// <summary>
    /// The type is written as its enum number, so renumbering the enum would change what saved
    /// levels mean.
    /// </summary>
    public static string ToCollectString(EliminateCollectData collectData, int symbolIndex) => LevelText.Record(symbolIndex,
        ((int)collectData.collectType).ToString(),
        collectData.count.ToString(),
        collectData.width.ToString(),
        collectData.height.ToString());
}
