using Nimbrel.entry;
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    private const int fullBatch = 3;

    // Guards itself.
    private static readonly List<DataEvent> dataEventList = [];

    /// <summary>Keeps an analytics event until a batch is full. Any thread may call. A batch that can't be sent is lost.</summary>
    /// <param name="isFlush">Sends what has gathered, this event included.</param>
    public static void AddDataEvent(string userId, string eventData, bool isFlush)
    {
        if (!Ready()) return;
        var added = new DataEvent { projectId = config!.projectId, userId = userId, baseData = config.baseLabel, eventData = eventData };
        var batch = new Req_DataEvent();
        lock (dataEventList)
        {
            dataEventList.Add(added);
            if (!isFlush && dataEventList.Count < fullBatch) return;
            batch.dataEventList.AddRange(dataEventList);
            dataEventList.Clear();
        }
        _ = Send(batch);
    }

    public static Task<Res_DataEvent?> SendDataEvent(Req_DataEvent reqDataEvent) => Call<Res_DataEvent>("v1/dataEvent", true, reqDataEvent);

    private static async Task Send(Req_DataEvent batch)
    {
        try
        {
            await SendDataEvent(batch);
        }
        catch (Exception failure)
        {
            Log($"### AddDataEvent error...{failure}");
        }
    }
}
