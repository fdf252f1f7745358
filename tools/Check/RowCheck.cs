/// <summary>Tells what is wrong with one row of a table, or with a whole one.</summary>
internal sealed class RowCheck(List<string> faults, string place)
{
    /// <param name="value">What stands there.</param>
    /// <param name="right">Whether that leads somewhere.</param>
    /// <param name="fault">Ends a sentence that begins with the column and the value.</param>
    public void Cell(string column, object value, bool right, string fault)
    {
        if (!right) Row($"{column} {value} {fault}.");
    }

    public void Row(string fault) => faults.Add($"{place}: {fault}");
}
