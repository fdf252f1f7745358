/*
 * Reads two awards that stand one behind the other, first the group's and then the leaderboard's.
 * Without code 200 and a body the dictionary stays empty, so a lookup by key must allow for a
 * missing entry.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_SeniorGroupAward : ICustomDeserialize
{
    public int code;

    /// <summary>Under "group" and "top".</summary>
    public Dictionary<string, SeniorGroupAwardInfo> awardInfoDict = [];

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        awardInfoDict["group"] = SeniorGroupAwardInfo.Read(ref reader);
        awardInfoDict["top"] = SeniorGroupAwardInfo.Read(ref reader);
    }
}
