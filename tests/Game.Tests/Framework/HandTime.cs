namespace UIFramework.Tests;

/// <summary>A computer's time, moved by hand.</summary>
/// <param name="zone">Null for this computer's own.</param>
internal sealed class HandTime(string utc, string? zone = "Europe/Berlin") : TimeProvider
{
    private DateTimeOffset clock = DateTimeOffset.Parse(utc + "Z");
    private TimeSpan running = TimeSpan.FromHours(1);
    private readonly List<Limit> limits = [];
    private readonly TimeZoneInfo? place = zone is null ? null : TimeZoneInfo.FindSystemTimeZoneById(zone);

    public override TimeZoneInfo LocalTimeZone => place ?? base.LocalTimeZone;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => clock;

    public override long GetTimestamp() => running.Ticks;

    public void Pass(double seconds)
    {
        running += TimeSpan.FromSeconds(seconds);
        clock += TimeSpan.FromSeconds(seconds);
    }

    /// <summary>
    /// What waits for another machine waits as long as that takes, however busy this one is. Until the test says: now it has been too long.
    /// </summary>
    public void EndPatience()
    {
        Limit[] over;
        lock (limits) over = [.. limits];
        foreach (var limit in over) limit.End();
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) => new Limit(limits, () => callback(state));

    /// <summary>Somebody puts the device's clock to another time.</summary>
    public void SetClock(string utc) => clock = DateTimeOffset.Parse(utc + "Z");

    /// <summary>The same, by so much. Real time goes on as it does.</summary>
    public void TurnClock(TimeSpan by) => clock += by;

    private sealed class Limit : ITimer
    {
        private readonly List<Limit> limits;
        private readonly Action end;

        public Limit(List<Limit> limits, Action end)
        {
            (this.limits, this.end) = (limits, end);
            lock (limits) limits.Add(this);
        }

        public void End()
        {
            Dispose();
            end();
        }

        public bool Change(TimeSpan dueTime, TimeSpan period) => true;

        public void Dispose()
        {
            lock (limits) limits.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
