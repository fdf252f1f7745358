using MessagePack;
using Nimbrel;
using Nimbrel.config;
using Nimbrel.response;

public sealed class Res_WeChatQuerySession : ICustomDeserialize
{
    public int code;
    public string? openId;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) openId = reader.ReadString();
    }
}
