using System.Runtime.CompilerServices;
using Engine;

namespace UIFramework;

/// <summary>Plays the clips of a skeleton one after another.</summary>
public static class SkeletonAnimCommon
{
    private static readonly ConditionalWeakTable<Skeleton, List<Action>> m_UnRegisterEventActionsDic = [];

    /// <summary>Plays the clip at that place of the list; with <paramref name="loop"/> also those behind it, and then all of them again and again.</summary>
    public static void PlayAnimation(Skeleton anim, IReadOnlyList<string> play, bool loop, int inxdex, Action? end)
    {
        UnRegister(anim);
        anim.Set(0, play[inxdex], loop: false);
        PlayAnimationAddEvent(anim, () =>
        {
            if (!loop)
            {
                UnRegister(anim);
                end?.Invoke();
            }
            else if (inxdex + 1 < play.Count) PlayAnimation(anim, play, loop, inxdex + 1, null);
            else
            {
                end?.Invoke();
                PlayAnimation(anim, play, loop, 0, null);
            }
        });
    }

    public static void PlayAnimationAddEvent(Skeleton anim, Action completed)
    {
        anim.Completed += Listen;
        m_UnRegisterEventActionsDic.GetOrCreateValue(anim).Add(() => anim.Completed -= Listen);

        void Listen(int track, string clip)
        {
            if (track == 0) completed();
        }
    }

    public static void UnRegister(Skeleton anim)
    {
        if (!m_UnRegisterEventActionsDic.TryGetValue(anim, out var actions)) return;
        foreach (var undo in actions) undo();
        actions.Clear();
    }
}
