/*
 * Reads the reply to joining or querying a senior group: an array with the group first and its
 * leaderboard second. Both stay null unless the code is 200 and a body follows.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_SeniorGroup : ICustomDeserialize
{
    public int code;
    public SeniorGroup? seniorGroup;
    public SeniorGroupTop? seniorGroupTop;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        reader.ReadArrayHeader();
        seniorGroup = SeniorGroup.Read(ref reader);
        seniorGroupTop = SeniorGroupTop.Read(ref reader);
    }
}
