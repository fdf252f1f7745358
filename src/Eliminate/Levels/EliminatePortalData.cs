/*
 * Converts a portal to and from a text without separators, in which the position of a character
 * alone tells its meaning: entry direction, exit direction, row, column, visibility. Both methods
 * have to keep that order.
 */
namespace EliminateModule;

/// <summary>A way from one cell to another, written as five characters.</summary>
public sealed class EliminatePortalData
{
    /// <summary>
    /// None means that the cell has no portal; ToGridString then writes an empty field.
    /// </summary>
    public EliminateDirection direction = EliminateDirection.None;
    public EliminateDirection outDirection = EliminateDirection.None;

    /// <summary>The cell where pieces come out.</summary>
    public int outterGridH;

    public int outterGridW;
    public bool visible;

    public static EliminatePortalData ToPortalData(string portalString)
    {
        var fields = new LevelFields(nameof(EliminatePortalData), portalString, 0, required: 1);
        // Characters after the fifth are ignored.
        if (portalString.Length < 5)
            throw fields.Refuse($"\"{portalString}\" is too short");
        // Subtracting '0' turns a digit into its number, so '3' gives 3. Each direction therefore
        // has to fit into one digit.
        return new()
        {
            direction = fields.ParseDirection(portalString[0] - '0', nameof(direction)),
            outDirection = fields.ParseDirection(portalString[1] - '0', nameof(outDirection)),
            outterGridH = fields.Row(portalString[2], nameof(outterGridH)),
            outterGridW = fields.Column(portalString[3], nameof(outterGridW)),
            visible = portalString[4] == '1',
        };
    }

    public static string ToPortalString(EliminatePortalData portalData) =>
        $"{(int)portalData.direction}{(int)portalData.outDirection}"
        + LevelText.Letters([portalData.outterGridH, portalData.outterGridW])
        + LevelText.Flag(portalData.visible);
}
