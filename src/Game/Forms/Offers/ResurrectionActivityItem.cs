using UIFramework;

namespace MatchGame;

/// <summary>The paid offer to go on with a lost level.</summary>
public sealed class ResurrectionActivityItem : BaseItem
{
    /// <param name="id">The shop's.</param>
    /// <param name="action">Goes on after it was bought.</param>
    public void Init(int id, Action action) => Object.SetActive(false);
}
