using MessagePack;

namespace Nimbrel.response;

internal static class ReplyReading
{
    public delegate T Entry<out T>(ref MessagePackReader reader);

    /// <summary>Reads the head of a reply. Returns whether something stands behind the code.</summary>
    public static bool HasMore(this ref MessagePackReader reader, out int code)
    {
        reader.ReadArrayHeader();
        code = reader.ReadInt32();
        return !reader.TryReadNil();
    }

    // The lists grow as their entries come in: a count alone reserves nothing.
    public static List<T> ReadList<T>(this ref MessagePackReader reader, Entry<T> entry)
    {
        List<T> list = [];
        for (int left = reader.ReadArrayHeader(); left > 0; left--) list.Add(entry(ref reader));
        return list;
    }

    /// <summary>For lists in which an empty array stands for an entry that is gone.</summary>
    public static List<T> ReadRows<T>(this ref MessagePackReader reader, Entry<T> row)
    {
        List<T> list = [];
        for (int left = reader.ReadArrayHeader(); left > 0; left--)
            if (reader.ReadArrayHeader() > 0) list.Add(row(ref reader));
        return list;
    }

    public static List<string?> ReadTexts(this ref MessagePackReader reader) => reader.ReadList(static (ref reader) => reader.ReadString());

    public static OrderedDictionary<string, string?> ReadTextMap(this ref MessagePackReader reader)
    {
        OrderedDictionary<string, string?> map = [];
        for (int left = reader.ReadMapHeader(); left > 0; left--) map[reader.ReadString()!] = reader.ReadString();
        return map;
    }
}
