using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.request;

internal sealed record Req_TeamCreate(string? userId, CreateTeamParams team) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId)
        .Text(team.logo).Text(team.name).Text(team.description).Int(team.status).Int(team.minJoinLevel).Text(team.data);
}

internal sealed record Req_TeamEdit(string? userId, EditTeamParams team) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId)
        .Text(team.logo).Text(team.description).Int(team.status).Int(team.minJoinLevel);
}

internal sealed record Req_TeamJoin(string? userId, string? teamId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(teamId);
}

internal sealed record Req_TeamLeave(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId);
}

internal sealed record Req_TeamKickMember(string? userId, string? kickMd5UserId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(kickMd5UserId);
}

internal sealed record Req_TeamQuery(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId);
}

internal sealed record Req_TeamQueryInfo(string? teamId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(teamId);
}

internal sealed record Req_TeamSearch(string? searchName) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Text(searchName);
}

internal sealed record Req_TeamAddAdmin(string? userId, string? selectedUserId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(selectedUserId);
}

internal sealed record Req_TeamRemoveAdmin(string? userId, string? selectedUserId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(selectedUserId);
}
