namespace UIFramework.Tests;

/// <summary>A computer's time, moved by hand.</summary>
internal sealed class HandTime(string utc, string zone = "Europe/Berlin") : TimeProvider
{
    private DateTimeOffset clock = DateTimeOffset.Parse(utc + "Z");
    private TimeSpan running = TimeSpan.FromHours(1);

    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.FindSystemTimeZoneById(zone);

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => clock;

    public override long GetTimestamp() => running.Ticks;

    public void Pass(double seconds)
    {
        running += TimeSpan.FromSeconds(seconds);
        clock += TimeSpan.FromSeconds(seconds);
    }

    /// <summary>Somebody puts the device's clock to another time.</summary>
    public void SetClock(string utc) => clock = DateTimeOffset.Parse(utc + "Z");
}
