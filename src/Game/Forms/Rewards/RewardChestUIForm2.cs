using MatchGame;
using UIFramework;

/// <summary>A chest falls down, opens, and shows a gift that the player has got.</summary>
public sealed class RewardChestUIForm2 : BaseUIForm
{
    /// <param name="ad">Where an advert doubles the gift.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, string ad, Action? action) => action?.Invoke();

    public void Giftbox(GiftData giftData, string ad, Action? action) => action?.Invoke();
}
