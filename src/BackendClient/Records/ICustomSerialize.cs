using MessagePack;

namespace Nimbrel.config;

/// <summary>A request: its values stand one behind the other, without names or a frame.</summary>
public interface ICustomSerialize
{
    void Serialize(ref MessagePackWriter writer);
}
