/*
 * Describes one group in the launch reply, read from an array whose head is consumed without a
 * check of its count.
 */
using MessagePack;

namespace Nimbrel.entry;

/// <summary>A senior group that the player can join.</summary>
public sealed class SeniorGroupInfo
{
    public int category;
    public string? code;
    public int status;
    public int validTimeInSecond;
    public int calculateTimeInSecond;

    internal static SeniorGroupInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        // Initializers run in the order in which they are written, and that is the order on the
        // wire: moving one gives its field another field's value.
        return new()
        {
            category = reader.ReadInt32(),
            code = reader.ReadString(),
            status = reader.ReadInt32(),
            validTimeInSecond = reader.ReadInt32(),
            calculateTimeInSecond = reader.ReadInt32(),
        };
    }
}
