using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The time that is left of the season pass, for all forms that show it.</summary>
internal static class PassCheckTime
{
    /// <param name="timer">The countdown that this one takes the place of.</param>
    /// <param name="ended">Called when the pass ends; not for one that is over already.</param>
    /// <returns>The countdown's tag.</returns>
    public static int Show(Text text, int timer, Action? ended)
    {
        TimeMgr.GetInstance().ClearTimer(timer);
        double left = ServiceMgr.Get<PassCheckServices>().GetTime();
        return TimeMgr.GetInstance().SetCountdown(left, text, CountdownEnum.UpperLimitDay, _ =>
        {
            if (left > 0) ended?.Invoke();
        });
    }
}
