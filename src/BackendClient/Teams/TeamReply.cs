using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

/// <summary>A reply that brings a team with some of its codes, and an empty one with the others.</summary>
public abstract class TeamReply(params int[] teamComesWith) : ICustomDeserialize
{
    public int code;
    public Team team = new();

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && teamComesWith.Contains(code)) team = Team.Read(ref reader);
    }
}
