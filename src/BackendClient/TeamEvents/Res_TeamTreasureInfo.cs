/*
 * Reads the reply for a current or past team treasure. Unless the code is 200 and a body follows,
 * the list and the id stay null and the numbers 0.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_TeamTreasureInfo : ICustomDeserialize
{
    public int code;
    public string? treasureId;
    public int validTime;
    public long endTime;
    public int level;
    public int sumItemCount;
    public List<TeamTreasureMemberInfo>? teamMemberList;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        // The members stand first here, but last in the battle reply; ReadRows leaves out empty
        // rows.
        teamMemberList = reader.ReadRows(TeamTreasureMemberInfo.Read);
        treasureId = reader.ReadString();
        endTime = reader.ReadInt64();
        validTime = reader.ReadInt32();
        level = reader.ReadInt32();
        sumItemCount = reader.ReadInt32();
    }
}
