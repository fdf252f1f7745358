/*
 * Reads a reply whose body is a map from a number to a list of members, and keeps the entries in a
 * list in their order of arrival. The list stays empty unless the code is 200 and a body follows.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_FameInfo : ICustomDeserialize
{
    public int code;
    public List<FameInfo> fameInfosList = [];

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        for (int left = reader.ReadMapHeader(); left > 0; left--)
            fameInfosList.Add(new() { index = reader.ReadInt32(), fameMemberInfoList = reader.ReadList(FameMemberInfo.Read) });
    }
}
