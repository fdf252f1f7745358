using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public abstract class TeamListReply : ICustomDeserialize
{
    public int code;
    public List<TeamBaseInfo> teamBaseInfoList = [];

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) teamBaseInfoList = reader.ReadList(TeamBaseInfo.Read);
    }
}
