namespace EliminateModule;

/// <summary>A side of a cell through which some pieces leave the board.</summary>
public sealed class EliminateExitData
{
    public EliminateDirection direction = EliminateDirection.None;
    public EliminateItemType[] outTypes = [];

    /// <remarks>A single type of one digit reads as none: a lone such type is written twice.</remarks>
    public static EliminateExitData ToExitData(string exitString, int symbolIndex)
    {
        if (exitString.Length == 0)
            return new();
        var fields = new LevelFields(nameof(EliminateExitData), exitString, symbolIndex, required: 1);
        return new()
        {
            direction = fields.Direction(0, nameof(direction)),
            outTypes = fields.Text(1).Length > 1 ? fields.ItemTypes(1, nameof(outTypes)) : [],
        };
    }

    public static string ToExitString(EliminateExitData exitData, int symbolIndex) =>
        exitData.direction == EliminateDirection.None
            ? ""
            : LevelText.Record(symbolIndex, ((int)exitData.direction).ToString(), LevelText.ItemTypes(symbolIndex, exitData.outTypes));
}
