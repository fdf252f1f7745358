/*
 * Reads and writes one level target as two fields, an item type's number and a count, split at the
 * symbol for the given depth. Reading refuses undefined types and negative counts; writing checks
 * neither.
 */
namespace EliminateModule;

public sealed class EliminateTargetData
{
    public EliminateItemType targetType;
    public int Count;

    public static EliminateTargetData ToTargetData(string targetString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminateTargetData), targetString, symbolIndex, required: 2);
        return new()
        {
            targetType = fields.ItemType(0, nameof(targetType)),
            Count = fields.Count(1, nameof(Count)),
        };
    }

    public static string ToTargetString(EliminateTargetData targetData, int symbolIndex) =>
        LevelText.Record(symbolIndex, ((int)targetData.targetType).ToString(), targetData.Count.ToString());
}
