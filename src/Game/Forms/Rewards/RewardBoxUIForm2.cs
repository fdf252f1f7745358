using MatchGame;

/// <summary>A parcel opens and shows a gift that the player has got.</summary>
public sealed class RewardBoxUIForm2 : RewardBoxForm
{
    /// <param name="ad">For whom the gift is, in the log.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, string ad, Action? action) => Open(id, ad, action);
}
