/*
 * Writes the bodies of the mailbox requests as bare values: the project id, the user id, then what
 * the operation needs. A null id makes Text throw.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

internal sealed record Req_UserEmailRead(string? userId, string? emailId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(emailId);
}

internal sealed record Req_UserEmailComplete(string? userId, string? emailId, string data) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(emailId).Text(data);
}

internal sealed record Req_UserEmailMultiComplete(string? userId, List<string>? emailIdlList, string data) : ICustomSerialize
{
    /// <summary>
    /// Texts needs a list to count, so a null one goes out as a count of 0.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Texts(emailIdlList ?? []).Text(data);
}

internal sealed record Req_EmailQuery(string? userId) : ICustomSerialize
{
    /// <summary>
    /// The language goes out in lower case here, while the launch requests send it as configured.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).LowerLanguage();
}
