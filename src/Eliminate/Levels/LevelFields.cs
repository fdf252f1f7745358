/*
 * Splits a record's text at the separator for its depth and hands out the fields by index, parsed
 * and checked. A list inside a field is split at the next separator, and records in such a list
 * are read two levels deeper. Whatever fails throws the exception made by Refuse, and Child adds
 * the place to it on the way out. Nothing changes after construction, so fields may be read in any
 * order.
 */
using System.Globalization;

namespace EliminateModule;

/// <summary>The fields of one record's text. Whatever doesn't fit is refused in the record's name.</summary>
internal sealed class LevelFields
{
    // More than any board needs; keeps a garbled text from filling the memory with empty records.
    private const int MaxListLength = 1000;

    private readonly string record;
    private readonly string[] fields;
    private readonly int depth;

    public LevelFields(string record, string text, int depth, int required)
    {
        this.record = record;
        this.depth = depth;
        // Lists need the separator after the record's own, so both must exist before anything is
        // split. With four symbols, depth 2 passes and depth 3 is refused.
        if (depth + 1 >= EliminateConstant.SplitSymbol.Length)
            throw Refuse("nested too deeply");
        fields = text.Split(EliminateConstant.SplitSymbol[depth]);
        if (fields.Length < required)
            throw Refuse($"{fields.Length} fields where {required} belong");
    }

    public LevelDataException Refuse(string problem) => new(record, problem);

    /// <summary>
    /// A field beyond the end reads as empty, so optional trailing fields may be left out; the
    /// constructor only checks the required ones.
    /// </summary>
    public string Text(int field) => field < fields.Length ? fields[field] : "";

    public bool Flag(int field) => Text(field) == "1";

    public int Int(int field, string name) => ParseInt(Text(field), name);

    /// <summary>An integer that may be missing.</summary>
    public int Int(int field, string name, int missing) => Text(field).Length == 0 ? missing : Int(field, name);

    public int Count(int field, string name)
    {
        var count = Int(field, name);
        return count >= 0 ? count : throw Refuse($"{name} {count} is negative");
    }

    public long Long(int field, string name, long missing)
    {
        var text = Text(field);
        if (text.Length == 0)
            return missing;
        return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Refuse($"{name} \"{Shorten(text)}\" is no integer");
    }

    public float Float(int field, string name)
    {
        var text = Text(field);
        // Parsing accepts exponents, but also NaN, and too large a number becomes infinity; the
        // finite check turns these away.
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value
            : throw Refuse($"{name} \"{Shorten(text)}\" is no number");
    }

    public EliminateItemType ItemType(int field, string name) => ParseItemType(Text(field), name);

    public EliminateDirection Direction(int field, string name) => ParseDirection(Int(field, name), name);

    public EliminateDirection Direction(int field, string name, EliminateDirection missing) =>
        Text(field).Length == 0 ? missing : Direction(field, name);

    /// <summary>
    /// Relies on the directions being numbered from 0 without gaps, with None as the highest; None
    /// itself is accepted.
    /// </summary>
    public EliminateDirection ParseDirection(int value, string name) =>
        value is >= 0 and <= (int)EliminateDirection.None
            ? (EliminateDirection)value
            : throw Refuse($"{name} {value} is no direction");

    public int[] Ints(int field, string name) => List(field, name, text => ParseInt(text, name));

    public EliminateItemType[] ItemTypes(int field, string name) => List(field, name, text => ParseItemType(text, name));

    /// <summary>Weights for random draws, by type; types beyond the last one never come. They are summed, so none may be negative or huge.</summary>
    public int[] Rates(int field, string name, int types)
    {
        var rates = Ints(field, name);
        // Surplus rates are cut before the range check, so 5, 3, −1 for two types gives 5, 3 and
        // no refusal. Too few are returned as they are; the caller has to compare the lengths.
        if (rates.Length > types)
            Array.Resize(ref rates, types);
        foreach (var rate in rates)
            if (rate is < 0 or > 1_000_000)
                throw Refuse($"{name} hold {rate}");
        return rates;
    }

    /// <summary>Exactly <paramref name="length"/> integers; those the text doesn't give are 0.</summary>
    public int[] FixedInts(int field, string name, int length)
    {
        var given = Ints(field, name);
        if (given.Length > length)
            throw Refuse($"{given.Length} {name} where {length} belong");
        // Resizing fills up with zeros: 4, 7 at length 3 becomes 4, 7, 0.
        Array.Resize(ref given, length);
        return given;
    }

    public T[] Records<T>(int field, string name, Func<string, int, T> read)
    {
        // Entries are converted in order, so the counter gives each its position for the error's
        // place, such as H0[2].
        var index = 0;
        return List(field, name, text => Child(text, $"{name}[{index++}]", read));
    }

    public T Child<T>(string text, string name, Func<string, int, T> read)
    {
        try
        {
            return read(text, depth + 2);
        }
        catch (LevelDataException fault)
        {
            // Each level puts its own name in front, so a fault at b[1] inside a[0] is reported at
            // a[0].b[1]. Only level faults are caught; other exceptions pass unchanged.
            throw fault.Within(name);
        }
    }

    public T[] List<T>(int field, string name, Func<string, T> read)
    {
        var text = Text(field);
        // Splitting an empty text would give one empty entry, which the number parsers refuse, so
        // an empty field has to become an empty list here.
        if (text.Length == 0)
            return [];
        var entries = text.Split(EliminateConstant.SplitSymbol[depth + 1]);
        // Checked before any entry is read, so no records are built for an overlong list.
        if (entries.Length > MaxListLength)
            throw Refuse($"{entries.Length} {name}");
        return Array.ConvertAll(entries, entry => read(entry));
    }

    public int[] Rows(int field, string name) => Letters(Text(field), name, EliminateConstant.MAX_GRID_HEIGHT);

    public int[] Columns(int field, string name) => Letters(Text(field), name, EliminateConstant.MAX_GRID_WIDTH);

    public int Row(char letter, string name) => Letter(letter, name, EliminateConstant.MAX_GRID_HEIGHT);

    public int Column(char letter, string name) => Letter(letter, name, EliminateConstant.MAX_GRID_WIDTH);

    /// <summary>A row or column that may lie beside the board.</summary>
    public int Place(char letter, string name) => Letter(letter, name, int.MaxValue);

    private int[] Letters(string text, string name, int limit)
    {
        var numbers = new int[text.Length];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = Letter(text[i], name, limit);
        return numbers;
    }

    /// <summary>
    /// One letter stands for one number, counted from 0; the limit itself is already refused, so a
    /// limit of 9 allows 0 to 8.
    /// </summary>
    private int Letter(char letter, string name, int limit)
    {
        var number = EliminateUtility.WordToNumber(letter);
        return number >= 0 && number < limit ? number : throw Refuse($"{name} '{letter}' lies off the board");
    }

    private int ParseInt(string text, string name) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Refuse($"{name} \"{Shorten(text)}\" is no integer");

    private EliminateItemType ParseItemType(string text, string name)
    {
        var value = ParseInt(text, name);
        // A cast alone would accept any integer, so the value must also be a defined member.
        return Enum.IsDefined((EliminateItemType)value)
            ? (EliminateItemType)value
            : throw Refuse($"{name} {value} is no item type");
    }

    private static string Shorten(string text) => text.Length <= 20 ? text : text[..20] + "…";
}
