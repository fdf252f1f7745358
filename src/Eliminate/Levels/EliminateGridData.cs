/*
 * Holds one cell of a page and converts it to and from a text record of eleven fields. Reading
 * first fills the plain fields, then the tables by side, whose records carry their own direction
 * and are put into the slot with that number. Next cells come as two parallel fields, rows and
 * columns, and are checked against the cell's own place, so that place has to be known before
 * them. Writing leaves out empty slots, which reading restores from the defaults.
 */
namespace EliminateModule;

/// <summary>One cell. Tables by direction have an entry for each side, from Up to Right.</summary>
public sealed class EliminateGridData
{
    /// <summary>
    /// None doubles as the number of real sides, so it has to follow directly after them in the
    /// enum. The tables that Slots builds are indexed up to this number and need as many entries.
    /// </summary>
    private const int Directions = (int)EliminateDirection.None;

    /// <summary>Column, 0 at the left.</summary>
    public int wIndex;

    /// <summary>Row, 0 at the bottom.</summary>
    public int hIndex;

    /// <summary>Where a piece may go from here, for each direction it may fall in.</summary>
    public DirectionNextGrids[] nextGridsW = NoNextGrids();

    /// <summary>
    /// Rows that go with the columns in nextGridsW: the same side and slot in both tables name one
    /// cell.
    /// </summary>
    public DirectionNextGrids[] nextGridsH = NoNextGrids();

    /// <summary>The direction in which pieces fall through the cell.</summary>
    public EliminateDirection direction = EliminateDirection.Down;

    /// <summary>What stands in the cell at the start, in any layer.</summary>
    public EliminateItemData[] items = [];

    /// <summary>
    /// The index is the side. A slot whose direction is None is empty and is not written; the same
    /// holds for exits and clapBoards.
    /// </summary>
    public EliminateSpwanData[] spawners = Slots(() => new EliminateSpwanData { direction = EliminateDirection.None });
    public EliminateExitData[] exits = Slots(() => new EliminateExitData());
    public EliminatePortalData portal = new();
    public EliminateClapBoardData[] clapBoards = Slots(() => new EliminateClapBoardData());

    /// <summary>The colour that the cell dyes its pieces, or None.</summary>
    public EliminateItemType varyType;

    public int weight;

    /// <summary>The straight next cell and the two diagonal ones, −1 where there is none.</summary>
    public sealed class DirectionNextGrids
    {
        public int[] nexts = [-1, -1, -1];
    }

    /// <summary>
    /// Fields 0 to 9 have to be there. Only the weight, field 10, may be missing and then counts as
    /// 0.
    /// </summary>
    public static EliminateGridData ToGridData(string gridString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminateGridData), gridString, symbolIndex, required: 10);
        var place = fields.Text(0);
        // The place has the column first and the row second, the other way round from items and
        // portals, which put the row first.
        if (place.Length < 2)
            throw fields.Refuse("no place");
        var grid = new EliminateGridData
        {
            wIndex = fields.Column(place[0], nameof(wIndex)),
            hIndex = fields.Row(place[1], nameof(hIndex)),
            direction = fields.Direction(3, nameof(direction)),
            items = Long(4) ? fields.Records(4, nameof(items), EliminateItemData.ToItemData) : [],
            portal = Long(7) ? fields.Child(fields.Text(7), nameof(portal), (text, _) => EliminatePortalData.ToPortalData(text)) : new(),
            varyType = fields.ItemType(9, nameof(varyType)),
            weight = fields.Int(10, nameof(weight), 0),
        };
        // When the field of next rows is empty, the one of next columns is not looked at either,
        // and all slots keep their −1.
        if (Long(1))
            ReadNextGrids();
        if (Long(5))
            Place(fields.Records(5, nameof(spawners), EliminateSpwanData.ToSpawnData), grid.spawners, spawner => spawner.direction);
        if (Long(6))
            Place(fields.Records(6, nameof(exits), EliminateExitData.ToExitData), grid.exits, exit => exit.direction);
        if (Long(8))
            Place(fields.Records(8, nameof(clapBoards), (text, _) => EliminateClapBoardData.ToClapboardData(text)), grid.clapBoards, wall => wall.direction);
        return grid;

        // A field of no more than one character holds no record, so the default made with the cell
        // stays.
        bool Long(int field) => fields.Text(field).Length > 1;

        void Place<T>(T[] records, T[] slots, Func<T, EliminateDirection> side)
        {
            foreach (var record in records)
            {
                // None is the number behind the last side and therefore no index into the slots.
                // Of two records for the same side, the later one stays.
                if (side(record) == EliminateDirection.None)
                    throw fields.Refuse($"an {typeof(T).Name} without a direction");
                slots[(int)side(record)] = record;
            }
        }

        void ReadNextGrids()
        {
            var rows = fields.List(1, nameof(nextGridsH), text => text);
            var columns = fields.List(2, nameof(nextGridsW), text => text);
            // Even a side that leads nowhere needs its entry, though an empty one, because the
            // position in the list is the side.
            if (rows.Length != Directions || columns.Length != Directions)
                throw fields.Refuse($"next cells for {rows.Length} and {columns.Length} directions");
            for (var side = 0; side < Directions; side++)
            {
                // There are three slots for a side, and each row letter needs its column letter.
                // With fewer than three letters, the slots left over stay at −1.
                if (rows[side].Length > 3 || rows[side].Length != columns[side].Length)
                    throw fields.Refuse($"{rows[side].Length} next rows and {columns[side].Length} next columns");
                for (var slot = 0; slot < rows[side].Length; slot++)
                {
                    var row = fields.Row(rows[side][slot], nameof(nextGridsH));
                    var column = fields.Column(columns[side][slot], nameof(nextGridsW));
                    // A next cell may differ by at most one row and one column. From row 4, column
                    // 2, the cell at row 3, column 1 passes, while row 2 is refused because it is
                    // two rows away.
                    if (Math.Abs(row - grid.hIndex) > 1 || Math.Abs(column - grid.wIndex) > 1)
                        throw fields.Refuse($"the next cell at row {row}, column {column} is no neighbour");
                    grid.nextGridsH[side].nexts[slot] = row;
                    grid.nextGridsW[side].nexts[slot] = column;
                }
            }
        }
    }

    /// <summary>
    /// The order of the arguments is the field numbering that ToGridData reads by, so a new field
    /// belongs at the end. Slots without a direction are filtered out because the reader refuses
    /// such records. The next cells are joined by the separator one level below that of the record,
    /// so they stay within their field.
    /// </summary>
    public static string ToGridString(EliminateGridData gridData, int symbolIndex) => LevelText.Record(symbolIndex,
        LevelText.Letters([gridData.wIndex, gridData.hIndex]),
        NextGrids(gridData, gridData.nextGridsH, symbolIndex),
        NextGrids(gridData, gridData.nextGridsW, symbolIndex),
        ((int)gridData.direction).ToString(),
        LevelText.List(symbolIndex, gridData.items.Where(item => item.itemType != EliminateItemType.None), EliminateItemData.ToItemString),
        LevelText.List(symbolIndex, gridData.spawners.Where(spawner => spawner.direction != EliminateDirection.None), EliminateSpwanData.ToSpawnString),
        LevelText.List(symbolIndex, gridData.exits.Where(exit => exit.direction != EliminateDirection.None), EliminateExitData.ToExitString),
        gridData.portal.direction == EliminateDirection.None ? "" : EliminatePortalData.ToPortalString(gridData.portal),
        LevelText.List(symbolIndex, gridData.clapBoards.Where(wall => wall.direction != EliminateDirection.None), (wall, _) => EliminateClapBoardData.ToClapboardString(wall)),
        ((int)gridData.varyType).ToString(),
        gridData.weight.ToString());

    /// <summary>Rows or columns of the next cells; a slot counts only when it has both.</summary>
    private static string NextGrids(EliminateGridData gridData, DirectionNextGrids[] written, int symbolIndex) =>
        string.Join(LevelText.Symbol(symbolIndex + 1), written.Select((next, side) => LevelText.Letters(
            next.nexts.Where((_, slot) => gridData.nextGridsH[side].nexts[slot] != -1 && gridData.nextGridsW[side].nexts[slot] != -1))));

    private static DirectionNextGrids[] NoNextGrids() => Slots(() => new DirectionNextGrids());

    /// <summary>
    /// Calls the factory once for each of the four sides, so that every slot has an object of its
    /// own. A single shared object would make a change to one side, such as a next cell filled in
    /// by ToGridData, show up on all four.
    /// </summary>
    private static T[] Slots<T>(Func<T> empty) => [empty(), empty(), empty(), empty()];
}
