using MessagePack;

namespace Nimbrel.entry;

public sealed class ConfigInfo
{
    public int category;

    /// <summary>Whether the text differs from the one that the caller has.</summary>
    public bool isUpdate;

    public string? md5;
    public string? value;

    internal static ConfigInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new() { category = reader.ReadInt32(), isUpdate = reader.ReadBoolean(), md5 = reader.ReadString(), value = reader.ReadString() };
    }
}
