using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public sealed class Res_QueryServerTime : ICustomDeserialize
{
    public int code;

    /// <summary>Milliseconds since 1970, UTC.</summary>
    public long curServerTime;

    // The time comes with every code.
    public void Deserialize(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        code = reader.ReadInt32();
        curServerTime = reader.ReadInt64();
    }
}
