using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The time left of an event, with a word in its place once it is over.</summary>
internal static class TimeLeft
{
    /// <param name="timer">The countdown that was shown there before, and then the new one.</param>
    public static void Show(ref int timer, Text time, SceneObject finished, DateTime end, Action? ended = null)
    {
        var clock = TimeMgr.GetInstance();
        bool runs = clock.GetTimeLeft(end) > TimeSpan.Zero;
        time.Object.SetActive(runs);
        finished.SetActive(!runs);
        clock.ShowTimeLeft(ref timer, time, end, CountdownEnum.UpperLimitDay, ended);
    }
}
