/*
 * Reads the reply with a user's team data; unless the code is 200 and a body follows, userTeamData
 * stays a blank object rather than null.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_QueryUserTeamData : ICustomDeserialize
{
    public int code;
    public UserTeamData userTeamData = new();

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) userTeamData = UserTeamData.Read(ref reader);
    }
}
