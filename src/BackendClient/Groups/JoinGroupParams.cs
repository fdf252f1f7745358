namespace Nimbrel.entry;

/// <summary>Times are milliseconds since 1970.</summary>
public sealed class JoinGroupParams
{
    public string? userId;
    public long startTime;
    public long endTime;

    /// <summary>What the other members will see of this one.</summary>
    public string? data;

    public int category;
    public int level;
}
