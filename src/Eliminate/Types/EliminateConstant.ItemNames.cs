namespace EliminateModule;

// The assets of a type of item. Their names stand with each obstacle.
public static partial class EliminateConstant
{
    /// <summary>The template of an item, or an empty text when it has none.</summary>
    public static string GetItemAssetName(EliminateItemType itemType, bool isBabyTarget) =>
        Obstacles.Of(itemType) is var kind && isBabyTarget ? kind.BabyTemplate ?? kind.Template : kind.Template;

    /// <summary>Its flying copy, or an empty text when it has none. One serves all sub-types and purposes.</summary>
    public static string GetFlyItemName(EliminateItemType itemType, EliminateItemType subType, FlyType flyType) => Obstacles.Of(itemType).FlyingCopy;

    /// <inheritdoc cref="ItemKind.Effect"/>
    public static string GetParticleName(EliminateItemType itemType, bool isDying, int lifeCount) => Obstacles.Of(itemType).Effect(isDying, lifeCount);

    /// <summary>The path of a target's icon. A baby target shows the same one.</summary>
    public static string TargetPath(EliminateItemType itemType, bool isBabyTarget) => BelowItems(Obstacles.Of(itemType).Icon);

    /// <summary>The picture of a target, also of one that <see cref="TargetPath"/> leaves out. A type without one can't be a target.</summary>
    public static string TargetIcon(EliminateItemType itemType, bool isBabyTarget) =>
        Obstacles.Of(itemType) is var kind && kind.Icon.Length > 0 ? TargetPath(itemType, isBabyTarget) : BelowItems(kind.UnlistedIcon.Length > 0 ? kind.UnlistedIcon : kind.OwnIcon);

    private static string BelowItems(string icon) => icon.Length > 0 ? $"eliminate/items/{icon}" : "";
}
