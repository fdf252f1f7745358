/// <summary>The earlier form of a chest. It has one for stars too.</summary>
public sealed class RewardChestUIForm : RewardChestUIForm2
{
    /// <param name="ad">Where an advert doubles the gift.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Starbox(int id, string ad, Action? action)
    {
        if (Find(id, action) is { } gift) Open(_StarboxAnimation, gift, ad, action);
    }
}
