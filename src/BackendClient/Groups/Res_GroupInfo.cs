using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public sealed class Res_GroupInfo : ICustomDeserialize
{
    public int code;
    public string? groupId;

    /// <summary>What each member last sent, by the MD5 digest of its user id.</summary>
    public OrderedDictionary<string, string?>? memberInfoDict;

    public int level;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        groupId = reader.ReadString();
        memberInfoDict = reader.ReadTextMap();
        level = reader.ReadInt32();
    }
}
