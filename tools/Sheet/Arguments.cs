/*
 * Takes a command's arguments apart by removing each option from one shared list as it is asked
 * for, so that what remains are the names. A command must therefore ask for its flags and options
 * before it calls Names, which takes a leftover that starts with -- for an unknown option. Bad
 * input ends in a UsageException, which the program prints together with the command's usage.
 */
using System.Globalization;
using System.Text.Json;

sealed class UsageException(string message) : Exception(message);

// What follows the command's name. A command takes its options first; what is left are names.
sealed class Arguments(IEnumerable<string> args)
{
    readonly List<string> _left = [.. args];

    public bool Flag(string name) => _left.Remove(name);

    public string Option(string name, string otherwise)
    {
        // Takes the first occurrence, so asking again for the same name finds the next one; --save
        // is repeated in this way.
        int i = _left.IndexOf(name);
        if (i < 0) return otherwise;
        if (i + 1 == _left.Count) throw new UsageException($"{name} needs a value");
        string value = _left[i + 1];
        _left.RemoveRange(i, 2);
        return value;
    }

    public int Option(string name, int otherwise)
    {
        string text = Option(name, otherwise.ToString(CultureInfo.InvariantCulture));
        // The default goes through the same check, so it must be above 0 too.
        return int.TryParse(text, CultureInfo.InvariantCulture, out int value) && value > 0 ? value : throw new UsageException($"{name} needs a number above 0, not '{text}'");
    }

    // Whatever the reader can't make sense of is a wrong use.
    public T Option<T>(string name, string otherwise, Func<string, T> read) => Read(name, Option(name, otherwise), read);

    public static T Read<T>(string name, string text, Func<string, T> read)
    {
        try
        {
            return read(text);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or ArgumentException or InvalidCastException or IndexOutOfRangeException or JsonException)
        {
            throw new UsageException($"{name} '{text}': {fault.Message}");
        }
    }

    public IReadOnlyList<string> Names(int atLeast)
    {
        if (_left.Find(a => a.StartsWith("--", StringComparison.Ordinal)) is { } unknown) throw new UsageException($"unknown option {unknown}");
        return _left.Count >= atLeast ? _left : throw new UsageException("too few names");
    }
}
