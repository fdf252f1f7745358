using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Targets and counters of the level. The <see cref="LevelState"/> keeps the level's, the page its own.</summary>
public sealed partial class EliminateManager
{
    private HashSet<EliminateItemType> babyTargetTypes = [];

    /// <summary>The loaded level's targets, also before it is shown. False when an icon is missing, or no level loaded.</summary>
    public bool GetTargetOriginInfo(out SceneObject?[] icons, out int[] counts, out EliminateItemType[] types)
    {
        (icons, counts, types) = ([], [], []);
        return currentLevelData is not null && GetTargetOriginInfo(currentLevelData, out icons, out counts, out types);
    }

    internal bool GetTargetOriginInfo(EliminateLevelData level, out SceneObject?[] icons, out int[] counts, out EliminateItemType[] types)
    {
        var targets = level.targets;
        (icons, counts, types) = (new SceneObject?[targets.Length], new int[targets.Length], new EliminateItemType[targets.Length]);
        for (int i = 0; i < targets.Length; i++)
        {
            if (GetTargetTemplate(targets[i].targetType, level)?.Find("show") is not { } icon) return false;
            (icons[i], counts[i], types[i]) = (icon, targets[i].Count, targets[i].targetType);
        }
        return true;
    }

    private SceneObject? GetTargetTemplate(EliminateItemType type, EliminateLevelData? level) =>
        resources.GetResource("", OwnIcon(type, level) is { Length: > 0 } icon ? $"eliminate/items/{icon}" : EliminateConstant.TargetIcon(type, IsBabyItemType(type)));

    /// <summary>A goal looks like what lies on the board: where all chests are red or all cookies iced, it shows such a one.</summary>
    private static string OwnIcon(EliminateItemType target, EliminateLevelData? level)
    {
        if (level is null) return "";
        var cells = level.pages.SelectMany(page => page.grids);
        var icons = cells.SelectMany(cell => cell.items).Select(item => item.itemType).Concat(cells.SelectMany(cell => cell.spawners).SelectMany(spawner => spawner.itemTypes))
            .Where(type => Obstacles.CountedAs(type) == target).Select(type => Obstacles.Of(type).OwnIcon).Distinct().Take(2).ToList();
        return icons is [var only] ? only : "";
    }

    /// <summary>Hands over the template of a target's icon, or none when it is missing.</summary>
    public void GetTargetInstance(EliminateItemType targetType, Action<SceneObject?>? onComplete) =>
        onComplete?.Invoke(GetTargetTemplate(targetType, currentLevelData));

    public Sprite? GetItemIcon(EliminateItemType itemType) => GetTargetTemplate(itemType, null)?.Find("show")?.Get<Image>()?.Sprite;

    public bool GetTargetCurrentInfo(out SceneObject?[] icons, out int[] counts)
    {
        (icons, counts) = ([], []);
        gamingUI?.GetTargetCurrentInfo(out icons, out counts);
        return gamingUI is not null;
    }

    public int TargetCurrentCount() => State.NeededCount;

    public int TargetTotalCount() => State.TotalCount;

    public bool IsTarget(EliminateItemType itemType) => State.IsTarget(itemType) || (itemType.IsSpecial() && State.IsTarget(EliminateItemType.Prop));

    public int TargetCount(EliminateItemType itemType, bool includePreCount = false) => Obstacles.Of(Obstacles.Of(itemType).PartOf).PartsLeft is { } partsLeft
        ? currentPage is null ? 0 : partsLeft(currentPage)
        : includePreCount ? State.Left(itemType) : State.Needed(itemType);

    /// <summary>Counts targets both ways: −1 is one done, +1 one more to clear. With <paramref name="isPreFrush"/> it is only promised, by a copy still flying.</summary>
    public void FreshTarget(EliminateItemType targetType, int count, bool isPreFrush = false)
    {
        Fresh(targetType);
        if (targetType.IsSpecial()) Fresh(EliminateItemType.Prop);

        void Fresh(EliminateItemType type)
        {
            if (!isPreFrush) currentPage?.FreshTarget(type, count);
            if (isWinBonusTimeEnd) return;
            if (isPreFrush) State.Promise(type, count);
            else State.Count(type, count);
        }
    }

    /// <summary>Where its copies fly. A special that has no place of its own has that of any special.</summary>
    public bool GetTargetInfo(EliminateItemType targetType, out Vector3 position, out Vector3 scale, out Vector3 angle)
    {
        (position, scale, angle) = (default, default, default);
        return gamingUI is { } bar && (bar.GetTargetInfo(targetType, out position, out scale, out angle)
            || (targetType.IsSpecial() && bar.GetTargetInfo(EliminateItemType.Prop, out position, out scale, out angle)));
    }

    public bool IsCurrentPageTarget(EliminateItemType itemType) => currentPage?.IsTarget(itemType) ?? false;

    public void GetSyntheticInfo(out int missleCount, out int horizonCount, out int verticalCount, out int bombCount, out int exchangeCount) =>
        syntheticCounter.GetCounts(out missleCount, out horizonCount, out verticalCount, out bombCount, out exchangeCount);

    public int GetItemDestroyCount(EliminateItemType itemType) => syntheticCounter.GetCount(itemType);

    public int GetPropGroupTriggerCount(EliminateItemType one, EliminateItemType other) => syntheticCounter.GetCount(one, other);

    public void AddSyntheticCount(EliminateItemType itemType)
    {
        syntheticCounter.AddSyntheticCount(itemType, 1);
        dynamicStrategyGeneratePropInfor.ChangePropCount(itemType, -1);
    }

    /// <summary>A match has made no special.</summary>
    public void FallMatchReaction() => dynamicStrategyGeneratePropInfor.ChangeMatchCount();

    public void SetBabyTargets(EliminateItemType[]? types) => babyTargetTypes = [.. types ?? []];

    public bool IsBabyItemType(EliminateItemType itemType) => babyTargetTypes.Contains(itemType);

    // The festival that counts pieces for the baby is over: nothing is counted, and nobody shows where.
    public bool IsBabyTarget(EliminateItemType itemType) => false;

    public Vector3 GetBabyTargetShowPosition(EliminateItemType itemType) => Vector3.Zero;

    public void AddBabyTarget(EliminateItemType itemType) { }

    public bool GetBabyTargetInfor(out EliminateItemType[] types, out int[] counts)
    {
        (types, counts) = ([], []);
        return false;
    }

    public void SetShowSyntheticPop(EliminateItemType[]? types) => syntheticPopPropTypes = types;

    public bool EnableSyntheticPop(EliminateItemType itemType) => syntheticPopPropTypes?.Contains(itemType) ?? false;
}
