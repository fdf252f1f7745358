/*
 * Extends the MessagePack writer with the steps from which requests are built. Each step takes the
 * writer by reference and returns the same reference, so a chain of calls fills one writer; a copy
 * of the struct would lose track of what was written. Some steps fetch their value from the SDK's
 * configuration, the others get it from the caller, and they end in Text, Int, Long or Count.
 */
using MessagePack;

namespace Nimbrel.request;

/// <summary>The forms in which values are sent: whole numbers always in full width, texts and lists with the shortest head.</summary>
internal static class RequestWriting
{
    /// <summary>
    /// Fetched anew at each use. The ! only quiets the compiler: if there is no configuration yet,
    /// the step that asks for it throws a NullReferenceException.
    /// </summary>
    private static SdkConfig Config => NimbrelSdk.GetSDKConfig()!;

    public static ref MessagePackWriter Project(this ref MessagePackWriter writer) => ref writer.Text(Config.projectId);

    public static ref MessagePackWriter Platform(this ref MessagePackWriter writer) => ref writer.Int(Config.platformId);

    public static ref MessagePackWriter Channel(this ref MessagePackWriter writer) => ref writer.Int(Config.channelId);

    public static ref MessagePackWriter Version(this ref MessagePackWriter writer) => ref writer.Text(Config.version);

    /// <summary>
    /// The invariant culture keeps the result the same on every device; under Turkish rules "i"
    /// would become a dotted capital. A null country passes through ?. and then fails in Text.
    /// </summary>
    public static ref MessagePackWriter Country(this ref MessagePackWriter writer) => ref writer.Text(Config.country?.ToUpperInvariant());

    public static ref MessagePackWriter UserCategory(this ref MessagePackWriter writer) => ref writer.Text(Config.userCategory);

    /// <summary>
    /// Writes two values, first the origin and then the campaign, so it fills two places in a
    /// request.
    /// </summary>
    public static ref MessagePackWriter Source(this ref MessagePackWriter writer) => ref writer.Text(Config.origin).Text(Config.campaign);

    public static ref MessagePackWriter Language(this ref MessagePackWriter writer) => ref writer.Text(Config.language);

    public static ref MessagePackWriter LowerLanguage(this ref MessagePackWriter writer) => ref writer.Text(Config.language?.ToLowerInvariant());

    /// <summary>The server has no form for a missing text: the request fails here, before anything is sent.</summary>
    public static ref MessagePackWriter Text(this ref MessagePackWriter writer, string? text)
    {
        writer.Write(text ?? throw new ArgumentNullException(nameof(text), "A text of the request is missing."));
        return ref writer;
    }

    public static ref MessagePackWriter Int(this ref MessagePackWriter writer, int value)
    {
        // Write(int) would choose the shortest form; WriteInt32 takes five bytes for any number,
        // so 1 goes out as D2 00 00 00 01.
        writer.WriteInt32(value);
        return ref writer;
    }

    public static ref MessagePackWriter Long(this ref MessagePackWriter writer, long value)
    {
        // Takes nine bytes whatever the number, one for the type and eight for the value.
        writer.WriteInt64(value);
        return ref writer;
    }

    public static ref MessagePackWriter Count(this ref MessagePackWriter writer, int count)
    {
        // Writes only the head; the caller must write exactly this many values behind it.
        writer.WriteArrayHeader(count);
        return ref writer;
    }

    public static ref MessagePackWriter Ints(this ref MessagePackWriter writer, List<int>? values)
    {
        // Null and empty both go out as a count of 0. The list [3, 7] becomes 92, then D2 00 00 00
        // 03 and D2 00 00 00 07.
        writer.Count(values?.Count ?? 0);
        foreach (int value in values ?? []) writer.Int(value);
        return ref writer;
    }

    public static ref MessagePackWriter Texts(this ref MessagePackWriter writer, List<string> texts)
    {
        writer.Count(texts.Count);
        foreach (string text in texts) writer.Text(text);
        return ref writer;
    }

    public static ref MessagePackWriter Pairs(this ref MessagePackWriter writer, OrderedDictionary<int, string> pairs)
    {
        writer.Count(pairs.Count);
        // Each pair is an array of two inside the outer array, not an entry of a MessagePack map,
        // and the pairs keep the dictionary's order. For 5 with "ab" the bytes are 91 92 D2 00 00
        // 00 05 A2 61 62.
        foreach (var (number, text) in pairs) writer.Count(2).Int(number).Text(text);
        return ref writer;
    }
}
