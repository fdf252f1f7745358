using Engine;

namespace EliminateModule;

/// <summary>What the template says of the item, for the life it is in.</summary>
public sealed partial class EliminateItem
{
    /// <summary>The colour it was dyed to, else its own type.</summary>
    public EliminateItemType GetItemType() => dyeType != EliminateItemType.None ? dyeType : itemType;

    public EliminateItemType GetOriginItemType() => itemType;

    public int StepAdd() => OfLife(stepAdd);

    public bool FreezeGrassSpread() => OfLife(freezeGrassSpread);

    public bool StopLineInfluence() => OfLife(stopLineInfluence);

    public EliminateItemType TargetType() => OfLife(targetType);

    public EliminateFlyType FlyType() => OfLife(flyType);

    public EliminateItemType TargetTypeOnDestroy() => targetType.Length > 0 ? targetType[0] : default;

    public EliminateFlyType FlyTypeOnDestroy() => flyType.Length > 0 ? flyType[0] : default;

    public bool MatchInfluence(EliminateItemType type) => OfLife(matchInfluence) is var own && (own == EliminateItemType.All || (own == type && own != EliminateItemType.None));

    public bool PropInfluence(EliminateItemType type) => OfLife(propInfluence) is var own && (own == EliminateItemType.All || (own == type && own != EliminateItemType.None));

    public bool ItemDestroyInfluence(EliminateItemType type) => itemDestroyInfluence.Contains(type);

    /// <summary>How much a missile wants to hit this life.</summary>
    public int LifeHitWeight() => lifeHitWeights is { } weights && lifeIndex < weights.Length ? weights[lifeIndex] : 0;

    public EliminateItemType DyeType() => dyeType;

    /// <summary>The picture with all lives.</summary>
    public Sprite? GetMaxSprite() => lifeSprites is { Length: > 0 } sprites ? sprites[^1] : null;

    public Sprite? GetLifeSprite(int index) => lifeSprites is { } sprites && index < sprites.Length ? sprites[index] : null;

    /// <summary>How many hits it takes.</summary>
    public int BroadLifeCount() => obstacle?.HitsLeft ?? lifeIndex + 1;

    internal T OfLife<T>(T[] values) where T : struct => values.Length == 0 ? default : values[oneType ? 0 : Math.Min(lifeIndex, values.Length - 1)];

    /// <summary>Gives the item a number of lives, all like the last one.</summary>
    public void ResetTotalLifeCount(int count)
    {
        totalLifeCount = count;
        destroyRestrictType = Repeat(destroyRestrictType);
        stepAdd = Repeat(stepAdd);
        freezeGrassSpread = Repeat(freezeGrassSpread);
        matchInfluence = Repeat(matchInfluence);
        propInfluence = Repeat(propInfluence);
        stopLineInfluence = Repeat(stopLineInfluence);
        targetType = Repeat(targetType);
        flyType = Repeat(flyType);
        if (lifeSprites is not null) lifeSprites = Repeat(lifeSprites);
        if (enableDye is not null) enableDye = Repeat(enableDye);
        LifeIndex = count - 1;

        T[] Repeat<T>(T[] values) => values.Length == 0 ? values : [.. Enumerable.Repeat(values[0], count)];
    }
}
