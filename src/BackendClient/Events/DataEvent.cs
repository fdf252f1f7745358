namespace Nimbrel.entry;

public sealed class DataEvent
{
    public string? projectId;
    public string? userId;

    /// <summary>Who plays what where; see <see cref="SdkConfig.baseLabel"/>.</summary>
    public string? baseData;

    public string? eventData;
}
