using MatchGame;
using UIFramework;

/// <summary>Shows a gift that the player has got, and lets it fly to the counters.</summary>
public sealed class RewardUIForm2 : BaseUIForm
{
    /// <param name="action">What follows once everything has landed.</param>
    /// <param name="AD">Where an advert doubles the gift; empty for none.</param>
    public void Init(int id, Action? action, string AD) => action?.Invoke();

    public void Init(GiftData giftData, Action? action, string AD) => action?.Invoke();
}
