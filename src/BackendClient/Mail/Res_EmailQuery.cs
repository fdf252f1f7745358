/*
 * Reads the mailbox reply. The list is also null when the code isn't 200 or nothing follows it, so
 * look at the code before taking null for an empty mailbox.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_EmailQuery : ICustomDeserialize
{
    public int code;

    /// <summary>Null for an empty mailbox.</summary>
    public List<UserEmail>? userEmailsList;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == Constants.code_200) userEmailsList = UserEmail.ReadAll(ref reader);
    }
}
