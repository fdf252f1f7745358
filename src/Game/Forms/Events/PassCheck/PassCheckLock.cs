using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The lock over what only the paid pass brings.</summary>
internal static class PassCheckLock
{
    /// <summary>Seconds from the first lock that springs open at the top of the screen to the last one at its bottom.</summary>
    private const float FromTopToBottom = 1;

    /// <summary>Swings as long as the pass is not paid. Then it springs open, once the golden player has made room.</summary>
    /// <param name="opened">Called when it is gone.</param>
    public static void Show(Animator picture, Action opened)
    {
        if (!picture.Object.ActiveInHierarchy) return;
        picture.Object.KillTweens();
        if (!ServiceMgr.Get<VipServices>().GetVip())
        {
            picture.Play("An_lock_wait");
            return;
        }
        float below = 0.5f - picture.Object.Position.Y / (Canvas.Size.Y * Canvas.Unit);
        new Sequence(picture.Object).Interval(PassCheckGoldenPlayer.Seconds + below * FromTopToBottom).Call(() =>
        {
            picture.Play("An_lock_big");
            new Sequence(picture.Object).Interval(picture.StateLength).Call(opened);
        });
    }
}
