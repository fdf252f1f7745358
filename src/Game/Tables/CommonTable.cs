using UIFramework;

namespace MatchGame;

/// <summary>The game's settings by name: levels from which something opens, prices, limits, and the gifts that belong to them.</summary>
public static class CommonTable
{
    /// <summary>A number: a price, a level, a limit, a weight.</summary>
    /// <param name="otherwise">For a setting that is missing.</param>
    public static int Consume(string name, int otherwise = 0) => Row(name)?.Consume ?? otherwise;

    /// <summary>A gift's number.</summary>
    public static int Reward(string name, int otherwise = 0) => Row(name)?.Reward ?? otherwise;

    /// <summary>The gift of one of the rows <paramref name="name"/>1 to <paramref name="name"/><paramref name="count"/>, by their weights.</summary>
    public static int DrawReward(string name, int count) => Reward(name + WeightedDraw.Next(Enumerable.Range(1, count).Select(i => Consume($"{name}{i}"))));

    private static Tables.Common.Sheet1? Row(string name) => ExcelMgr.GetInstance().Get<Tables.Common.Sheet1>(name);
}
