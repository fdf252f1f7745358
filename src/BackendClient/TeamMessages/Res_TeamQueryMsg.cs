using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_TeamQueryMsg : ICustomDeserialize
{
    public int code;

    /// <summary>Empty unless the messages have changed.</summary>
    public List<TeamMsg> teamMsgList = [];

    public long serverTime;

    /// <summary>To be sent with the next query.</summary>
    public string? teamMsgMd5;

    public bool isUpdate;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        serverTime = reader.ReadInt64();
        teamMsgMd5 = reader.ReadString();
        isUpdate = reader.ReadBoolean();
        if (isUpdate) teamMsgList = reader.ReadList(TeamMsg.Read);
    }
}
