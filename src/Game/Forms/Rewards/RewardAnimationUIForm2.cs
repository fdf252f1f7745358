using MatchGame;
using UIFramework;

/// <summary>Lets rewards fly to their counters. It grants nothing.</summary>
public sealed class RewardAnimationUIForm2 : BaseUIForm
{
    /// <param name="action">What follows once everything has landed.</param>
    public void Init(List<RewardAnimationData> giftItemTypeLise, Action? action) => action?.Invoke();
}
