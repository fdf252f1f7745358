using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The system's time, with timestamps that go on while the computer sleeps. Outside Windows the usual ones rest then.</summary>
public sealed class RealTime : TimeProvider
{
    private static readonly int clock = OperatingSystem.IsMacOS() ? 6 : 7; // CLOCK_MONOTONIC there, CLOCK_BOOTTIME here

    private RealTime() { }

    public static TimeProvider Provider { get; } = OperatingSystem.IsWindows() ? System : new RealTime();

    public override long TimestampFrequency => 1_000_000_000;

    public override long GetTimestamp() =>
        clock_gettime(clock, out var time) == 0 ? time.Seconds * TimestampFrequency + time.Nanoseconds : throw new NotSupportedException("This system has no clock that counts sleep.");

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out Moment time);

    private struct Moment
    {
        public nint Seconds;
        public nint Nanoseconds;
    }
}
