namespace Nimbrel.entry;

/// <summary>Times are milliseconds since 1970.</summary>
public sealed class QueryGroupByCodeParams
{
    public string? userId;
    public long startTime;
    public long endTime;
    public int category;
    public int level;
}
