namespace EliminateModule;

/// <summary>How much missiles want to hit each type of item: while it counts for no target of the level, and while it does.</summary>
public sealed class EliminateItemWeight
{
    /// <summary>For the cells on the way down of something that must fall out of the board.</summary>
    public const int targetFallPathWeight = 200;

    /// <summary>The same, where its way is blocked.</summary>
    public const int targetFallFreezeWeight = 210;

    public readonly Dictionary<EliminateItemType, int[]> itemWeights = [];

    public EliminateItemWeight()
    {
        foreach (var type in Enum.GetValues<EliminateItemType>())
            if (Obstacles.Of(type).MissileWeight is var (usual, asTarget)) itemWeights[type] = [usual, asTarget];
        ShareWeights(itemWeights);
    }

    /// <summary>Variants of an item weigh what their main type weighs, in this table or a level's own.</summary>
    public static void ShareWeights(Dictionary<EliminateItemType, int[]> weights)
    {
        foreach (var type in Enum.GetValues<EliminateItemType>())
            if (Obstacles.Of(type).WeighsLike is not EliminateItemType.None and var main && weights.TryGetValue(main, out int[]? weight)) weights[type] = weight;
    }
}
