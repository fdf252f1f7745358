using MessagePack;
using Nimbrel.config;
using Nimbrel.request;

internal sealed record Req_WeChatQuerySession(string code) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(code);
}
