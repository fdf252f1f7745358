using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

/// <summary>A reply that brings a user with one of its codes.</summary>
public abstract class UserReply(int userComesWith) : ICustomDeserialize
{
    public int code;
    public ServerUserInfo? serverUserInfo;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (reader.HasMore(out code) && code == userComesWith) serverUserInfo = ServerUserInfo.Read(ref reader);
    }
}
