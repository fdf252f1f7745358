using MatchGame;
using UIFramework;

/// <summary>A parcel opens and shows a gift that the player has got.</summary>
public sealed class RewardBoxUIForm2 : BaseUIForm
{
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, string ad, Action? action) => action?.Invoke();
}
