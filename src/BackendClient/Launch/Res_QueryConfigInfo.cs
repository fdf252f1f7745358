/*
 * Reads the reply with the configuration entries; the list is empty rather than null when the code
 * isn't 200 or nothing follows it.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_QueryConfigInfo : ICustomDeserialize
{
    public int code;
    public List<ConfigInfo> configInfoList = [];

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) configInfoList = reader.ReadList(ConfigInfo.Read);
    }
}
