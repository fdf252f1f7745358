using MessagePack;
using Nimbrel;
using Nimbrel.config;
using Nimbrel.response;

public sealed class Res_QueryMultiTransaction : ICustomDeserialize
{
    public int code;
    public List<TransactionInfo>? transactionInfos;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) transactionInfos = reader.ReadList(TransactionInfo.Read);
    }
}
