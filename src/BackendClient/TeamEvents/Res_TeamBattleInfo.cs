/*
 * Reads the reply for a current or past team battle. Unless the code is 200 and a body follows,
 * the lists and the id stay null. The fields are read in wire order, which differs from their
 * declaration.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_TeamBattleInfo : ICustomDeserialize
{
    public int code;
    public string? battleId;
    public int validTime;
    public long endTime;
    public List<TeamBattleMemberInfo>? teamMemberList;
    public List<string?>? globalList;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        battleId = reader.ReadString();
        endTime = reader.ReadInt64();
        validTime = reader.ReadInt32();
        globalList = reader.ReadTexts();
        // ReadRows leaves out members sent as an empty array.
        teamMemberList = reader.ReadRows(TeamBattleMemberInfo.Read);
    }
}
