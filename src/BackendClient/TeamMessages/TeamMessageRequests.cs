using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

internal sealed record Req_TeamQueryMsg(string? userId, string? teamMsgMd5) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(teamMsgMd5);
}

internal sealed record Req_TeamChat(string? userId, string? content) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(content);
}

internal sealed record Req_TeamApplyHelps(string? userId, int helpLimit) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Int(helpLimit);
}

internal sealed record Req_TeamGivingLife(string? userId, string? teamMsgId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(teamMsgId);
}
