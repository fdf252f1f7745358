/*
 * Shifts only the date, by an offset fixed at construction; timestamps come from RealTime
 * unchanged, so measured spans do not depend on the chosen start.
 */
namespace Engine;

/// <summary>The system's time, put to another date.</summary>
public sealed class OtherTime(DateTimeOffset start) : TimeProvider
{
    private readonly TimeSpan ahead = start - RealTime.Provider.GetUtcNow();

    public override long TimestampFrequency => RealTime.Provider.TimestampFrequency;

    public override long GetTimestamp() => RealTime.Provider.GetTimestamp();

    public override DateTimeOffset GetUtcNow() => RealTime.Provider.GetUtcNow() + ahead;
}
