/*
 * The outcome of an archive download, which NimbrelSdk fills from the reply's headers and
 * Deserialize would read from MessagePack.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.response;

public sealed class Res_DownloadArchive : ICustomDeserialize
{
    public int code;

    /// <summary>To be sent with the next upload.</summary>
    public string? uploadCode;

    public void Deserialize(ref MessagePackReader reader)
    {
        // Any other code leaves uploadCode null.
        if (reader.HasMore(out code) && code == Constants.code_200) uploadCode = reader.ReadString();
    }
}
