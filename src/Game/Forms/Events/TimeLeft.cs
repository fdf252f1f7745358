using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The time left of an event, with a word in its place once it is over.</summary>
internal static class TimeLeft
{
    /// <param name="end">UTC.</param>
    /// <param name="tag">The countdown that was shown there before.</param>
    /// <returns>The new countdown's tag; -1 for none.</returns>
    public static int Show(Text time, SceneObject finished, DateTime end, int tag, Action? ended = null)
    {
        var clock = TimeMgr.GetInstance();
        clock.ClearTimer(tag);
        double left = clock.GetSubSeconds(end, clock.GetUtcDateTime()).TotalSeconds;
        time.Object.SetActive(left > 0);
        finished.SetActive(left <= 0);
        return left > 0 ? clock.SetCountdown(left, time, CountdownEnum.UpperLimitDay, _ => ended?.Invoke()) : -1;
    }
}
