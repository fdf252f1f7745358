using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The lock over what only the paid pass brings.</summary>
internal static class PassCheckLock
{
    /// <summary>Swings as long as the pass is not paid. Then it springs open.</summary>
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
        picture.Play("An_lock_big");
        new Sequence(picture.Object).Interval(picture.StateLength).Call(opened);
    }
}
