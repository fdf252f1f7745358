/*
 * Reads the reply to the version check, four values in a fixed order behind the code. Unless the
 * code is 200 and a body follows, isUpdate stays false and the texts stay null.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public sealed class Res_QueryVersionUpdateInfo : ICustomDeserialize
{
    public int code;
    public bool isUpdate;
    public int mode;
    public string? title;
    public string? content;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        isUpdate = reader.ReadBoolean();
        mode = reader.ReadInt32();
        title = reader.ReadString();
        content = reader.ReadString();
    }
}
