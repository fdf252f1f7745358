using UIFramework;

namespace MatchGame;

/// <summary>The season pass, as a way to go on with a lost level.</summary>
public sealed class PassCheckResurrectionItem : BaseItem
{
    /// <param name="step">Moves that it brings.</param>
    /// <param name="action">Goes on after it was bought.</param>
    public void Init(int step, Action action) => Object.SetActive(false);
}
