using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public abstract class AdminListReply : ICustomDeserialize
{
    public int code;
    public List<string?>? adminList;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) adminList = reader.ReadTexts();
    }
}
