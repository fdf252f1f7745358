using MessagePack;
using Nimbrel;
using Nimbrel.config;
using Nimbrel.response;

public sealed class Res_QueryTransaction : ICustomDeserialize
{
    public int code;
    public string? transactionId;
    public string? productId;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) (transactionId, productId) = (reader.ReadString(), reader.ReadString());
    }
}
