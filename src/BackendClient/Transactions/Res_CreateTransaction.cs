using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public sealed class Res_CreateTransaction : ICustomDeserialize
{
    public int code;
    public string? transactionInfo;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) transactionInfo = reader.ReadString();
    }
}
