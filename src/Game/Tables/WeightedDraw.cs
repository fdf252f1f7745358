using Engine;

namespace MatchGame;

/// <summary>Which of several prizes it is: the heavier, the likelier.</summary>
public static class WeightedDraw
{
    /// <summary>The number of the one drawn, from 1.</summary>
    public static int Next(IEnumerable<int> weights)
    {
        int[] all = [.. weights];
        int total = all.Sum();
        return At(all, total > 0 ? Scene.Current.Random.Between(0, total) : 0);
    }

    /// <summary>Whose a number below the sum of the weights is. 0 is the first one's too, whatever its weight, and so the last has one chance less than its own.</summary>
    public static int At(int[] weights, int drawn)
    {
        int sum = 0;
        return Array.FindIndex(weights, weight => (sum += weight) >= drawn) + 1;
    }
}
