using Engine;
using MatchGame;

/// <summary>The prize of the race for trophies comes out of the box of the player's place.</summary>
public sealed class RewardIndividualCompetitionUIForm : RewardBoxForm
{
    public Image _Box = null!;

    /// <param name="skin">The box's picture.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, string skin, Action? action)
    {
        _Box.Sprite = UIFramework.ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/IndividualCompetition/{skin}");
        Open(id, skin, action);
    }
}
