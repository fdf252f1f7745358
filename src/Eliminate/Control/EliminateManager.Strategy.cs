using Engine;

namespace EliminateModule;

using PropSegment = EliminateDynamicStrategy.PropSegment;

/// <summary>The difficulty strategy: how it leans in this level, and what became of it.</summary>
public sealed partial class EliminateManager
{
    private EliminateDynamicStrategy? dynamicStrategyData;
    private DynamicStrategy dynamicStrategyType;
    private int dynamicStrategyLevel;
    private int dynamicStrategyPropNumber;
    private int totalLevelNumber = 100;
    private readonly List<EliminateStrategyGeneratePropInforItem> dynamicStrategyPropExecuteInforList = [];

    // The level's dice, from 0 to 1, that decide which prop segments may act.
    private float dynamicStrategyPropGenerateRate;
    private float dynamicStrategyPropGenerateSubRate;
    private float dynamicStrategyPropGenerateLevelDifficultyRate;

    private bool shouldDynamicStrategyRehearsal;

    /// <summary>The strategy draws from its own dice, so that without one a game stays the same.</summary>
    internal RandomSource StrategyDice { get; private set; } = new(1);

    /// <summary>Takes effect with the next new piece. Without <paramref name="strategyData"/> the board's own stays, and so do the qualified segments.</summary>
    public bool SetDynamicStrategy(DynamicStrategy dynamicStrategyType, int dynamicStrategyLevel, EliminateDynamicStrategy? strategyData)
    {
        (this.dynamicStrategyType, this.dynamicStrategyLevel) = (dynamicStrategyType, dynamicStrategyLevel);
        if (strategyData is not null)
        {
            dynamicStrategyData = strategyData;
            ResetPropsQualification();
        }
        else Log.Info("<color=orange>【消除关卡内】设置动态难度：</color>未设置热更数据，用本地数据");
        if (dynamicStrategyData is not null) DynamicLog();
        else Log.Info("<color=red>【消除关卡内】设置动态难度：</color> 当前无动态策略数据，可能处在非关卡运行状态!!!");
        return true;
    }

    public void GetDynamicStratrgyInfo(out DynamicStrategy dynamicStrategy, out int strategyLevel) =>
        (dynamicStrategy, strategyLevel) = (dynamicStrategyType, dynamicStrategyLevel);

    public void SetDynamicStrategyPropNumber(int strategyNumber)
    {
        dynamicStrategyPropNumber = strategyNumber;
        ResetPropsQualification();
    }

    public void SetPlayerType(PlayerType type)
    {
        playerType = type;
        ResetPropsQualification();
    }

    public void SetTotalLevelNumber(int count)
    {
        totalLevelNumber = count;
        ResetPropsQualification();
    }

    private void ResetPropsQualification() => dynamicStrategyData?.ResetPropsQualification(dynamicStrategyPropNumber, dynamicStrategyPropGenerateRate, dynamicStrategyType,
        playerType, dynamicStrategyPropGenerateSubRate, playerSubType, levelDifficulty, dynamicStrategyPropGenerateLevelDifficultyRate, currentLevel, totalLevelNumber);

    /// <summary>At the start of a level, before anything is built.</summary>
    private void BeginStrategy()
    {
        StrategyDice = Scene.Random.Branch();
        dynamicStrategyPropExecuteInforList.Clear();
        dynamicStrategyPropGenerateRate = StrategyDice.Unit();
        dynamicStrategyPropGenerateSubRate = StrategyDice.Unit();
        dynamicStrategyPropGenerateLevelDifficultyRate = StrategyDice.Unit();
        if (dynamicStrategyData is null && GetInstance(EliminateConstant.DynamicStrategyData) is { } data)
        {
            data.SetParent(Object);
            dynamicStrategyData = data.Get<EliminateDynamicStrategy>();
        }
        DynamicLog();
        dynamicStrategyGeneratePropInfor.ResetInfor(GetOneDynamicStrategyPropSegment(true), true);
    }

    /// <summary>Tells what is in force, also with the log switched off: it decides how a level plays. A strategy level beyond the last one becomes the last.</summary>
    private void DynamicLog()
    {
        string[] levels = dynamicStrategyData?.LevelsOf(dynamicStrategyType) ?? [];
        var (kind, gap) = dynamicStrategyType switch { DynamicStrategy.Hard => ("升难", " "), DynamicStrategy.Easy => ("降难", ""), _ => ("惜败", "") };
        if (dynamicStrategyType == DynamicStrategy.None) Log.Info("<color=red>【消除关卡内】默认难度，无升降难</color>");
        else if (dynamicStrategyLevel >= levels.Length)
        {
            Log.Info($"<color=red>【消除关卡内】{kind}设置失败，{kind}档次下标越界 {kind}档{dynamicStrategyLevel} {kind}总数{levels.Length}</color>{gap}（档位需要小于总数值）");
            if (levels.Length == 0) return; // as good as no strategy
            dynamicStrategyLevel = levels.Length - 1;
            Log.Info($"<color=red>【消除关卡内】{kind}档被自动调回{dynamicStrategyLevel}</color>");
        }
        else if (dynamicStrategyLevel >= 0) Log.Info($"<color=orange>【消除关卡内】设置动态难度：</color>{levels[dynamicStrategyLevel]}");
    }

    /// <summary>The segment that acts in the move just made. A level starts without one, but with the choice of those that may act in it.</summary>
    public PropSegment? GetOneDynamicStrategyPropSegment(bool isStartShow)
    {
        if (!dynamicStrategyPropEnable && enableLog) Log.Info("<color=red>道具生成策略已被禁止</color>");
        if (dynamicStrategyData is not { props: var props } || !dynamicStrategyPropEnable) return null;
        // What qualified at the start stays in force, whichever strategy the host names afterwards.
        if (!isStartShow) return dynamicStrategyGeneratePropInfor.JudgeCondition(props, interactionUsedCount, interactionTotalCount, interactionLeftCount);

        ResetPropsQualification();
        if (enableLog)
            Log.Info($"道具生成策略资格列表(此次关卡随机概率={dynamicStrategyPropGenerateRate}, 用户标签概率={dynamicStrategyPropGenerateSubRate}, "
                + $"关卡难度概率={dynamicStrategyPropGenerateLevelDifficultyRate})：\n"
                + string.Concat(props.Select(prop => prop.isQualified ? $"<color=green>{prop.name}</color> 有资格\n" : $"<color=red>{prop.name}</color> 没资格\n")));
        return null;
    }

    /// <summary>How likely the spawner is to bring its last colour again; −1 leaves the choice to it.</summary>
    public float GetDynamicStrategySpawnSameTypeRate(EliminateSpawn? spawner)
    {
        int distance = spawner?.DistanceToInteractionLine() ?? 0;
        return dynamicStrategyType switch
        {
            DynamicStrategy.Hard => Rate(dynamicStrategyData?.hard),
            DynamicStrategy.Easy => Rate(dynamicStrategyData?.easy),
            DynamicStrategy.AlmostWin when dynamicStrategyData?.almostWin is { } levels && (uint)dynamicStrategyLevel < levels.Length =>
                GetOneDynamicStrategyOneSegmentRate(levels[dynamicStrategyLevel], distance),
            _ => -1,
        };

        float Rate(EliminateDynamicStrategy.Item[]? levels) =>
            levels is not null && (uint)dynamicStrategyLevel < levels.Length ? GetOneDynamicStrategyOneSegmentRate(levels[dynamicStrategyLevel], distance) : -1;
    }

    private float GetOneDynamicStrategyOneSegmentRate(EliminateDynamicStrategy.Item dynamicItem, int spawnToInteractionDistance) =>
        RateOf(Array.Find(dynamicItem.segments, ActsNow), spawnToInteractionDistance);

    private float GetOneDynamicStrategyOneSegmentRate(EliminateDynamicStrategy.AlmostWinItem almostWinItem, int spawnToInteractionDistance)
    {
        float left = State.Targets is null ? -1 : (float)State.NeededCount / State.TotalCount;
        float last = State.Targets is null ? 0 : 1f / State.TotalCount; // a single piece counts as near the end however few there were
        return RateOf(Array.Find(almostWinItem.segments, segment => segment.targetRateEnd <= left && left <= Math.Max(segment.targetRateStart, last) && ActsNow(segment)),
            spawnToInteractionDistance);
    }

    private bool ActsNow(EliminateDynamicStrategy.Segment segment) => segment.ActsNow(interactionUsedCount, interactionLeftCount, interactionTotalCount);

    private static float RateOf(EliminateDynamicStrategy.Segment? segment, int distance) => segment is not null && segment.radius >= distance ? segment.rate : -1;

    public bool IsDynamicStrategyEnabled() => dynamicStrategyGeneratePropInfor.IsEnabled();

    public int JudgeDynamicStrategyShape(EliminateReactInfo shapeResult, EliminateGrid?[,] grids) => dynamicStrategyGeneratePropInfor.JudgeShape(shapeResult, grids);

    /// <summary>The board has left the plan: there will be a new one at the end of the step.</summary>
    public void OnDynamicStrategyGoWrong() => shouldDynamicStrategyRehearsal = true;

    private void DynamicStrategyRehearsal()
    {
        if (!shouldDynamicStrategyRehearsal.Take() || !IsDynamicStrategyEnabled()) return;
        dynamicStrategyGeneratePropInfor.Rehearsal();
        CheckFall();
        CheckReactionsAndHint();
    }

    public List<List<DynamicStrategyGeneratePropInfor.MatchInfor>> RehearsalMatchSynthetic(int[,] gridStates, bool isInteractionShape) =>
        rules!.RehearsalMatchSynthetic(gridStates, isInteractionShape);

    /// <summary>What became of the specials wished for in each move of the level.</summary>
    public EliminateStrategyGeneratePropInforItem[] GetDynamicStrategyPropExcuteState()
    {
        if (enableLog)
            Log.Info("道具生成信息列表：\n" + string.Concat(dynamicStrategyPropExecuteInforList.Select(item =>
                $"第<b>{item.step}</b>步 执行策略 <b>{item.strategyName}</b> 预计算状态 <b>{item.rehearsalState}</b> 实际生成状态 <b>{item.generateState}</b>\n")));
        return [.. dynamicStrategyPropExecuteInforList];
    }

    private void AddCurrentRoundDynamicStrategyPropExecuteInfor()
    {
        dynamicStrategyGeneratePropInfor.GetRoundExecuteState(out var item);
        if (item is null) return;
        item.step = interactionUsedCount;
        dynamicStrategyPropExecuteInforList.Add(item);
        if (enableLog) Log.Info(item.ToString());
    }
}
