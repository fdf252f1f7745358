using EliminateModule;

namespace Levels;

/// <summary>Four cells of a drawn board that hold a move whatever falls around them: 1 2 1 beside a 1. Rows count from above.</summary>
internal sealed record FirstMove((int Row, int Column) From, (int Row, int Column) To, (int Row, int Column) Left, (int Row, int Column) Right)
{
    /// <summary>Where it touches most of what is to be broken, near the middle.</summary>
    public static FirstMove? Find(char[][] rows, Func<char, bool> isPlain)
    {
        var found = from row in Enumerable.Range(0, rows.Length)
                    from column in Enumerable.Range(1, Math.Max(0, rows[row].Length - 2))
                    from aside in (int[])[1, -1]
                    let move = new FirstMove((row + aside, column), (row, column), (row, column - 1), (row, column + 1))
                    where Plain(move.From) && Plain(move.To) && Plain(move.Left) && Plain(move.Right)
                    let touched = ((int, int)[])[(row - aside, column), (row - aside, column - 1), (row - aside, column + 1), (row, column - 2), (row, column + 2), (row + aside, column - 1), (row + aside, column + 1)]
                    orderby touched.Count(Counts) * 10 - Math.Abs(column - (rows[row].Length - 1) / 2.0) * 2 + row * 0.5 descending
                    select move;
        return found.FirstOrDefault();

        char At((int Row, int Column) cell) => cell.Row >= 0 && cell.Row < rows.Length && cell.Column >= 0 && cell.Column < rows[cell.Row].Length ? rows[cell.Row][cell.Column] : '-';

        bool Plain((int, int) cell) => isPlain(At(cell));

        bool Counts((int, int) cell) => At(cell) != '-' && !Plain(cell);
    }

    /// <summary>Gives its pieces two of the level's colours.</summary>
    public void Put(char[][] rows, EliminateItemType[] colours, Random dice)
    {
        int choice = Math.Min(colours.Length, 4);
        int same = dice.Next(choice), other = dice.Next(choice);
        if (other == same) other = (same + 1) % choice;
        foreach (var (row, column) in ((int, int)[])[From, Left, Right]) rows[row][column] = Digit(colours[same]);
        rows[To.Row][To.Column] = Digit(colours[other]);

        static char Digit(EliminateItemType colour) => (char)('0' + (int)colour);
    }
}
