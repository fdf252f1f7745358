using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

/// <summary>A reply that says nothing but whether it worked.</summary>
public abstract class CodeReply : ICustomDeserialize
{
    public int code;

    public void Deserialize(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        code = reader.ReadInt32();
    }
}
