/*
 * Requests about groups, which write the project and the platform first and then their own values
 * in the order of the wire. Joining and querying by code hold the caller's parameter object and
 * read its fields only in Serialize, which NimbrelSdk.Call runs before it first waits.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.request;

internal sealed record Req_GroupJoin(JoinGroupParams joined) : ICustomSerialize
{
    /// <summary>
    /// A null object would throw here, so the call must be refused before this runs.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform()
        .Text(joined.userId).Long(joined.startTime).Long(joined.endTime).Text(joined.data).Int(joined.category).Int(joined.level);
}

internal sealed record Req_GroupQuery(string? groupId, int category) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(groupId).Int(category);
}

internal sealed record Req_GroupQueryByCode(QueryGroupByCodeParams asked) : ICustomSerialize
{
    /// <summary>
    /// The order of Req_GroupJoin without the data.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform()
        .Text(asked.userId).Long(asked.startTime).Long(asked.endTime).Int(asked.category).Int(asked.level);
}

internal sealed record Req_GroupSaveData(string? userId, string? groupId, string? data, int category) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(userId).Text(groupId).Text(data).Int(category);
}
