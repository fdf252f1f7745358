using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.request;

/// <summary>A batch of events. The only request that does not begin with the project: each event names it.</summary>
public sealed class Req_DataEvent : ICustomSerialize
{
    public List<DataEvent> dataEventList = [];

    public void Serialize(ref MessagePackWriter writer)
    {
        writer.Count(dataEventList.Count);
        foreach (var sent in dataEventList) writer.Count(4).Text(sent.projectId).Text(sent.userId).Text(sent.baseData).Text(sent.eventData);
    }
}
