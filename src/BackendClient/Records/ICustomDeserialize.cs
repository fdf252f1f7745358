using MessagePack;

namespace Nimbrel.config;

/// <summary>A reply: an array that begins with the server's code.</summary>
public interface ICustomDeserialize
{
    void Deserialize(ref MessagePackReader reader);
}
