using Engine;

namespace MatchGame;

/// <summary>Which of several prizes it is: the heavier, the likelier.</summary>
public static class WeightedDraw
{
    /// <summary>The number of the one drawn, from 1. The first one is drawn for 0 too, whatever its weight.</summary>
    public static int Next(IEnumerable<int> weights)
    {
        int[] all = [.. weights];
        int total = all.Sum(), drawn = total > 0 ? Scene.Current.Random.Between(0, total) : 0, sum = 0;
        for (int i = 0; i < all.Length; i++)
        {
            sum += all[i];
            if (sum >= drawn) return i + 1;
        }
        return 1;
    }
}
