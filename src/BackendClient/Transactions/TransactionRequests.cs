using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

internal sealed record Req_CreateTransaction(string userId, string productId, int payType) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(productId).Int(payType);
}

internal sealed record Req_QueryTransaction(string userId, string transactionId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(transactionId);
}

internal sealed record Req_QueryMultiTransaction(string userId, List<string> transactionIdList) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Texts(transactionIdList);
}
