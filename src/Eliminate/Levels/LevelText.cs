/*
 * Builds the texts that LevelFields takes apart, by the same depth rule: fields are joined with
 * the symbol at the depth, list entries with the next, and records in a list are written two
 * levels deeper. Nothing is escaped, so a separator inside a field would split it on reading.
 */
using System.Text;

namespace EliminateModule;

/// <summary>What the writers of the level records share.</summary>
internal static class LevelText
{
    public static string Record(int depth, params string[] fields) => string.Join(Symbol(depth), fields);

    /// <summary>
    /// No records give an empty text, which the reader turns back into an empty list.
    /// </summary>
    public static string List<T>(int depth, IEnumerable<T> records, Func<T, int, string> write) =>
        string.Join(Symbol(depth + 1), records.Select(record => write(record, depth + 2)));

    public static string Ints(int depth, IEnumerable<int> numbers) => string.Join(Symbol(depth + 1), numbers);

    public static string ItemTypes(int depth, IEnumerable<EliminateItemType> types) =>
        Ints(depth, types.Select(type => (int)type));

    public static string Letters(IEnumerable<int> numbers)
    {
        var text = new StringBuilder();
        foreach (var number in numbers)
            text.Append(EliminateUtility.NumberToWord(number));
        return text.ToString();
    }

    public static string Flag(bool value) => value ? "1" : "0";

    public static char Symbol(int depth) =>
        depth < EliminateConstant.SplitSymbol.Length
            ? EliminateConstant.SplitSymbol[depth]
            : throw new InvalidOperationException("The level text has no separators for records nested this deeply.");
}
