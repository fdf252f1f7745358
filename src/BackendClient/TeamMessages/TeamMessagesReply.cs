using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

/// <summary>The team's messages after something was added to them.</summary>
public abstract class TeamMessagesReply : ICustomDeserialize
{
    public int code;
    public List<TeamMsg> teamMsgList = [];
    public long serverTime;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        serverTime = reader.ReadInt64();
        teamMsgList = reader.ReadList(TeamMsg.Read);
    }
}
