/*
 * Holds one award, read from an array with the index first and the item's id second.
 */
using MessagePack;

namespace Nimbrel.entry;

public sealed class SeniorGroupAwardInfo
{
    public int index;
    public string? awardItemId;

    internal static SeniorGroupAwardInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new() { index = reader.ReadInt32(), awardItemId = reader.ReadString() };
    }
}
