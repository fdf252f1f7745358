using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Chooses how the board leans when the player enters the highest level open: help for who is stuck, a challenge for who wins and wins.
/// One strategy at a time is at work, until what is to use it up has happened; a more important one takes its place before.
/// </summary>
public sealed partial class LevelStrategyServices
{
    private readonly List<LevelStrategyData> _levelStrategyDatas = [];
    private readonly Dictionary<LevelStrategyTpye, Action> _levelStrategyActions = [];
    private LevelStrategyCondition _levelStrategyCondition = new();
    private LevelStrategyEnd _levelStrategyEnd = new();

    private static int CurrentMaxLevel => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    private static int Level => TemporaryData.Current.InLevel;

    public void Init()
    {
        _levelStrategyDatas.Clear();
        _levelStrategyActions.Clear();
        _levelStrategyCondition = DataMgr.GetObjectData<LevelStrategyCondition>(ProConst.LEVEL_STRATEGY_CONDITION) ?? new() { dateTime = TimeMgr.GetInstance().Today };
        _levelStrategyEnd = DataMgr.GetObjectData<LevelStrategyEnd>(ProConst.LEVEL_STRATEGY_END) ?? new();
        Listen();
        AddStrategies();
    }

    public void AddLevelStrategyData(LevelStrategyTpye type, int priority, Func<bool> judge, Func<bool> turnOn, Action action)
    {
        _levelStrategyDatas.Add(new LevelStrategyData(priority, judge, turnOn));
        _levelStrategyActions[type] = action;
    }

    /// <summary>The strategy for the attempt that begins now. None is at work when it can't be used any more.</summary>
    public LevelStrategyEnd LevelStrategy()
    {
        int active = _levelStrategyEnd.num > 0 ? _levelStrategyEnd.Priority : int.MinValue;
        _levelStrategyDatas.OrderByDescending(strategy => strategy.Priority).FirstOrDefault(strategy => strategy.Priority > active && strategy.Judge())?.TurnOn();

        var condition = _levelStrategyCondition;
        Log.Info($"升降难策略 连胜次数 {condition.continuityWin}");
        Log.Info($"升降难策略 游戏结束时间 {condition.dateTime}");
        Log.Info($"升降难策略 付费 {condition.pay}");
        Log.Info($"升降难策略 进入游戏次数 {condition.entriesNum}");
        Log.Info($"升降难策略 失败和复活看广告的次数（金币小于900 大于要清空数据） {condition.ResurrectionAndAdvertisement}");

        var end = _levelStrategyEnd;
        if (end.num > 0 && _levelStrategyActions.TryGetValue(end.levelStrategyTpye, out var action)) action();
        Log.Info($"升降难策略 现在使用的策略 关卡动态调整难度策略 = {end.dynamicStrategy} 难度 = {end.difficulty}   次数（0不执行）{end.num}  levelStrategyTpye = {end.levelStrategyTpye} ");
        return end;
    }

    public void LevelStrategyConsume(object? value)
    {
        if (value is not LevelStrategyEndEnum end || _levelStrategyEnd.num <= 0 || !_levelStrategyEnd.levelStrategyEndEnum.Contains(end)) return;
        _levelStrategyEnd.num--;
        DataMgr.SaveObjectData(ProConst.LEVEL_STRATEGY_END, _levelStrategyEnd);
    }

    /// <summary>Compares the highest level open: 1 above, 0 the same, -1 below.</summary>
    public bool IsLevel(int mode, int level) => Compares(mode, CurrentMaxLevel, level);

    /// <summary>The player has stayed away for more than so many days, counted as the calendar does.</summary>
    public bool SignInGame(int days) => TimeMgr.GetInstance().Today > _levelStrategyCondition.dateTime.AddDays(days);

    /// <summary>Compares the defeats in a row with a part of what the level may cost: 1 more, 0 as many, -1 fewer.</summary>
    public bool FaildCount(int mode, int level, float x)
    {
        int threshold = Threshold(level), count = (int)MathF.Ceiling(x * threshold);
        Log.Info($"升降难策略 FaildCount = {threshold} Count = {count}");
        return Compares(mode, _levelStrategyCondition.continuityFail, count);
    }

    public bool NormalLevel(int level) => IsOfType(level, LevelBtnEnum.Normal);

    public bool HardLevel(int level) => IsOfType(level, LevelBtnEnum.Hard);

    public bool SuperHardLevel(int level) => IsOfType(level, LevelBtnEnum.SuperHard);

    private static bool Compares(int mode, int value, int with) => mode is >= -1 and <= 1 && value.CompareTo(with) == mode;

    /// <summary>A level that the table doesn't know is of no type.</summary>
    private static bool IsOfType(int level, LevelBtnEnum type) => ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)?.Type == (int)type;

    /// <summary>How many defeats a level may cost before it gives way: 3 at level 10, 11 at level 200. Single precision decides at the steps.</summary>
    private static int Threshold(int level) =>
        (int)MathF.Floor(19.671309f / (MathF.Pow(level / 269.61816f, -0.9954389f) + 1) + 1.953677f) + 1;
}
