using Engine;

namespace UIFramework;

/// <summary>A running timer of <see cref="TimeMgr"/>.</summary>
public sealed class TimerComponent
{
    public required int tag { get; init; }

    public required TimeSpan life { get; init; }

    /// <summary>Firings left; a timer that starts with -1 never ends.</summary>
    public required int count { get; set; }

    public Text? text { get; init; }

    public CountdownEnum textEnum { get; init; }

    /// <summary>Gets the firings left.</summary>
    public Action<int>? func { get; init; }

    /// <summary>The next firing, in the clock's running time.</summary>
    internal TimeSpan Due { get; set; }

    /// <summary>For one that waits for a moment of the calendar.</summary>
    internal DateTime? Moment { get; init; }
}
