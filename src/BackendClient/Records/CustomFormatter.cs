/*
 * Connects MessagePack to the types that lay out their own bytes: requests write themselves
 * through ICustomSerialize, and replies are created empty and then fill themselves through
 * ICustomDeserialize.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Nimbrel.config;

/// <summary>Lets a record write and read itself.</summary>
public sealed class CustomFormatter<T> : IMessagePackFormatter<T>
{
    public void Serialize(ref MessagePackWriter writer, T value, MessagePackSerializerOptions options)
    {
        // Any other value, null included, writes no bytes at all, not even nil.
        if (value is not ICustomSerialize request) return;
        NimbrelSdk.Log($"### {request.GetType().Name} Serialize");
        request.Serialize(ref writer);
    }

    public T Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        // Needs a public parameterless constructor, so a record with parameters can be written but
        // not read.
        var value = Activator.CreateInstance<T>();
        if (value is not ICustomDeserialize reply) return value;
        NimbrelSdk.Log($"### {typeof(T).Name} Deserialize");
        reply.Deserialize(ref reader);
        return value;
    }
}
