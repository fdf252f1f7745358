using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace MatchGame;

/// <summary>
/// The table of contents at the head of a bundle. It is stored in the binary format of .NET's old formatter, of which only
/// these two classes are ever read or written.
/// </summary>
public sealed partial class FileCombineHeader
{
    private const string HeaderName = "MatchGame.FileCombineHeader", FileName = "MatchGame.FileInfo", LibraryName = "MatchGame";

    /// <summary>An entry of the list takes at least this many bytes, so a short header cannot promise millions.</summary>
    private const int SmallestEntry = 5;

    public FileInfo[] files { get; init; } = [];

    /// <summary>Of the whole bundle; known once it is written, so 0 in the bundle itself.</summary>
    public long length { get; internal set; }

    /// <summary>CRC32 of the whole bundle; null in the bundle itself.</summary>
    public string? hash { get; internal set; }

    /// <summary>Throws a <see cref="SerializationException"/> when the bytes hold anything else.</summary>
    public static FileCombineHeader Read(byte[] bytes)
    {
        var header = NrbfDecoder.DecodeClassRecord(new MemoryStream(bytes));
        if (header.TypeName.FullName != HeaderName) throw new SerializationException($"A bundle's header cannot be a {header.TypeName.FullName}.");
        if (header.GetArrayRecord(nameof(files)) is not SZArrayRecord<SerializationRecord> array || array.Length > bytes.Length / SmallestEntry)
            throw new SerializationException("The bundle's header has no list of files.");
        return new FileCombineHeader
        {
            files = [.. array.GetArray().Select(ReadFile)],
            length = header.GetInt64(nameof(length)),
            hash = header.GetString(nameof(hash)),
        };
    }

    private static FileInfo ReadFile(SerializationRecord? record) =>
        record is ClassRecord file && file.TypeName.FullName == FileName
            ? new FileInfo(file.GetString("name") ?? "", file.GetString("hash"), file.GetInt64("length"))
            : throw new SerializationException("The bundle's list of files holds something else.");
}
