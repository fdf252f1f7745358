/*
 * Writes the bodies of the senior group requests as bare values. All begin with project, platform
 * and user id and end with the category; the group id and the data, where sent, stand between. A
 * null text makes Text throw.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

/// <summary>
/// There is no group id to send yet, so the data follows the user directly.
/// </summary>
internal sealed record Req_SeniorGroupJoin(string? userId, string? data, int category) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(userId).Text(data).Int(category);
}

internal sealed record Req_SeniorGroupQuery(string? userId, string? groupId, int category) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(userId).Text(groupId).Int(category);
}

internal sealed record Req_SeniorGroupSaveData(string? userId, string? groupId, string? data, int category) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(userId).Text(groupId).Text(data).Int(category);
}

internal sealed record Req_SeniorGroupAward(string? userId, string? groupId, int category) : ICustomSerialize
{
    /// <summary>
    /// Has the same layout as the query, so only the path tells the two apart.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(userId).Text(groupId).Int(category);
}
