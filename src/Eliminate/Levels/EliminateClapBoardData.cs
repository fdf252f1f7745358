namespace EliminateModule;

/// <summary>A wall on one side of a cell, written as five characters.</summary>
public sealed class EliminateClapBoardData
{
    public EliminateDirection direction = EliminateDirection.None;
    public int gridH;
    public int gridW;

    /// <summary>The cell beyond the wall; it may lie off the board.</summary>
    public int nextGridH;

    public int nextGridW;

    public static EliminateClapBoardData ToClapboardData(string clapboardString)
    {
        var fields = new LevelFields(nameof(EliminateClapBoardData), clapboardString, 0, required: 1);
        if (clapboardString.Length < 5)
            throw fields.Refuse($"\"{clapboardString}\" is too short");
        return new()
        {
            direction = fields.ParseDirection(clapboardString[0] - '0', nameof(direction)),
            gridH = fields.Row(clapboardString[1], nameof(gridH)),
            gridW = fields.Column(clapboardString[2], nameof(gridW)),
            nextGridH = EliminateUtility.WordToNumber(clapboardString[3]),
            nextGridW = EliminateUtility.WordToNumber(clapboardString[4]),
        };
    }

    public static string ToClapboardString(EliminateClapBoardData clapboardData) =>
        $"{(int)clapboardData.direction}" + LevelText.Letters(
        [
            clapboardData.gridH,
            clapboardData.gridW,
            // No letter stands for −1, and its neighbour in the alphabet is a separator.
            clapboardData.nextGridH < 0 ? EliminateConstant.MAX_GRID_HEIGHT : clapboardData.nextGridH,
            clapboardData.nextGridW < 0 ? EliminateConstant.MAX_GRID_WIDTH : clapboardData.nextGridW,
        ]);
}
