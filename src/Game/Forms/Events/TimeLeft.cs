using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The time left of an event, with a word in its place once it is over.</summary>
internal static class TimeLeft
{
    /// <param name="timer">The countdown that was shown there before, and then the new one.</param>
    /// <param name="ended">Called when the end comes, and not for one that has passed before.</param>
    public static void Show(ref int timer, Text time, SceneObject finished, DateTime end, Action? ended = null)
    {
        var clock = TimeMgr.GetInstance();
        Switch(clock.GetTimeLeft(end) > TimeSpan.Zero);
        clock.ShowTimeLeft(ref timer, time, end, CountdownEnum.UpperLimitDay, () =>
        {
            Switch(false);
            ended?.Invoke();
        });

        void Switch(bool runs)
        {
            time.Object.SetActive(runs);
            finished.SetActive(!runs);
        }
    }
}
