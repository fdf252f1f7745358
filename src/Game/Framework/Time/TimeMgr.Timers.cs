using Engine;

namespace UIFramework;

/// <summary>Timers count real time and fire at the first whole second at which theirs is over.</summary>
public sealed partial class TimeMgr
{
    private readonly List<TimerComponent> _components = [];
    private int _tagCount = 1000;

    /// <returns>The timer's tag, for <see cref="ClearTimer"/>.</returns>
    /// <param name="func">Gets the firings left: 0 at the last one.</param>
    /// <param name="times">-1 without end.</param>
    /// <param name="text">Shows the seconds left until the next firing.</param>
    public int SetInterval(double interval, Action<int>? func, int times = -1, Text? text = null, CountdownEnum countdownEnum = CountdownEnum.NORMAL)
    {
        var life = TimeSpan.FromSeconds(interval);
        return Add(new TimerComponent
        {
            tag = ++_tagCount, life = life, count = times, text = text, textEnum = countdownEnum, func = func,
            Due = device.GetElapsedTime(start) + life,
        });
    }

    public int SetTimeout(double delay, Action func) => SetInterval(delay, _ => func(), 1);

    public int SetCountdown(double interval, Text? text, CountdownEnum countdownEnum, Action<int>? func = null) =>
        SetInterval(interval, func, 1, text, countdownEnum);

    /// <summary>Waits for a moment of the calendar. A timeout would miss it when the clock is put right meanwhile.</summary>
    /// <param name="timer">The wait that this one takes the place of, and then its own tag.</param>
    public void WaitUntil(ref int timer, DateTime moment, Action func) => WaitUntil(ref timer, moment, func, null, CountdownEnum.NORMAL);

    /// <param name="longest">The longest wait for such a moment.</param>
    public void WaitUntil(ref int timer, DateTime moment, TimeSpan longest, Action func)
    {
        GetTimeLeft(moment, longest);
        WaitUntil(ref timer, moment, func);
    }

    /// <summary>Counts down to a moment of the calendar.</summary>
    /// <param name="timer">The countdown that this one takes the place of, and then its own tag.</param>
    /// <param name="ended">Called when the end comes; not for one that has passed before.</param>
    public void ShowTimeLeft(ref int timer, Text text, DateTime end, CountdownEnum countdownEnum, Action? ended = null)
    {
        if (GetTimeLeft(end) > TimeSpan.Zero)
        {
            WaitUntil(ref timer, end, ended, text, countdownEnum);
            return;
        }
        ClearTimer(timer);
        ShowTime(text, 0, countdownEnum);
    }

    public TimerComponent? GetTimer(int tag) => _components.Find(timer => timer.tag == tag);

    /// <summary>A tag that no timer has does nothing.</summary>
    public void ClearTimer(int tag) => _components.RemoveAll(timer => timer.tag == tag);

    public void ClearTimers() => _components.Clear();

    public void ShowTime(Text text, int num, CountdownEnum countdownEnum)
    {
        if (countdownEnum != CountdownEnum.NORMAL) Unit.ShowTime2(text, num);
    }

    private void WaitUntil(ref int timer, DateTime moment, Action? func, Text? text, CountdownEnum countdownEnum)
    {
        ClearTimer(timer);
        var left = GetTimeLeft(moment);
        timer = Add(new TimerComponent
        {
            tag = ++_tagCount, life = left, count = 1, text = text, textEnum = countdownEnum, func = _ => func?.Invoke(),
            Due = running + left, Moment = moment,
        });
    }

    private int Add(TimerComponent timer)
    {
        _components.Add(timer);
        if (timer.text is not null) ShowTime(timer.text, (int)timer.life.TotalSeconds, timer.textEnum);
        return timer.tag;
    }

    /// <summary>The clock was put right: what waits for a moment waits for the same one.</summary>
    private void FollowClock()
    {
        foreach (var timer in _components)
            if (timer.Moment is { } moment) timer.Due = running + GetTimeLeft(moment);
    }

    /// <summary>Calls whoever waits for a moment that has come. After a long sleep a timer fires once a second until it has caught up.</summary>
    public void RunTimers()
    {
        // Callbacks start and clear timers, sometimes all of them.
        foreach (var timer in _components.ToArray())
        {
            if (!_components.Contains(timer)) continue;
            // Only now the moment may be near enough to be believed.
            if (timer.Due <= running && timer.Moment is { } moment) timer.Due = running + GetTimeLeft(moment);
            var left = timer.Due - running;
            if (timer.text.Exists()) ShowTime(timer.text, (int)left.TotalSeconds, timer.textEnum);
            if (left > TimeSpan.Zero) continue;
            timer.Due += timer.life;
            if (--timer.count == 0) _components.Remove(timer);
            Guard.Run(timer, static timer => timer.func?.Invoke(timer.count));
        }
    }
}
