using MatchGame;

/// <summary>The earlier form of a parcel, which may be open already.</summary>
public sealed class RewardOptimizationUIForm : RewardBoxForm
{
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, Action? action) => Open(id, nameof(RewardOptimizationUIForm), action);

    /// <param name="action">What follows once everything has landed.</param>
    public void Init(int id, Action? action)
    {
        if (Find(id, action) is { } gift) Init(gift, action);
    }

    public void Init(GiftData giftData, Action? action)
    {
        if (Check(giftData, $"gift {giftData.ID}", action) is null) return;
        Begin(action);
        _GiftboxAnimation.Play("open", 1);
        ShowOut(giftData);
    }
}
