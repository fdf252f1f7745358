/*
 * Requests about a player's account, each of which writes its values through one chain of calls
 * that begins with the project. The order of the calls is the order on the wire, so moving one
 * changes what the server finds in that place. NimbrelSdk checks the arguments first, and its Call
 * serializes only what was accepted.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

internal sealed record Req_UserRegister : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Country().Platform().Channel().Version().UserCategory().Source();
}

internal sealed record Req_UserUidLogin(string? uid, string? uidCategory) : ICustomSerialize
{
    /// <summary>
    /// The uid goes before the user category, and its own category goes last.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) =>
        writer.Project().Country().Platform().Channel().Version().Text(uid).UserCategory().Source().Text(uidCategory);
}

internal sealed record Req_UserLogin(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Version().Platform();
}

internal sealed record Req_UserSaveData(string? userId, string? data) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(data).Platform();
}

internal sealed record Req_UserOverrideData(string? userId, string? data) : ICustomSerialize
{
    /// <summary>
    /// Writes the same values as Req_UserSaveData; only the path that NimbrelSdk calls tells the
    /// two apart.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(data).Platform();
}

internal sealed record Req_UserUidBind(string? userId, string? uidCategory, string? uid) : ICustomSerialize
{
    /// <summary>
    /// Category before uid, the reverse of Req_UserUidLogin. Both are strings, so the compiler
    /// would not notice a swap.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(uidCategory).Text(uid).Version().Platform().Channel();
}

internal sealed record Req_UserDelete(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Platform();
}

internal sealed record Req_QueryUserData(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Platform();
}
