using Engine;

namespace MatchGame;

/// <summary>What stands over one thing in a landscape's picture when the landscapes come again: nothing in the first round, then something else each time.</summary>
public sealed class Landmark : Component
{
    /// <summary>From the second round on. After the last one the landscape shows its own again.</summary>
    public Sprite[] others = [];

    public void ShowRound(int round)
    {
        int other = round % (others.Length + 1);
        Object.SetActive(other > 0);
        if (other > 0) Get<Image>()!.Sprite = others[other - 1];
    }
}
