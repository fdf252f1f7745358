using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The strategies, with what calls for each.</summary>
public sealed partial class LevelStrategyServices
{
    private const int HardLevelsCount = 50;

    private void AddStrategies()
    {
        Add(LevelStrategyTpye.A, 4, () => IsLevel(1, 30) && (SignInGame(2) || _levelStrategyCondition.entriesNum >= 20), DynamicStrategy.Easy, 0, 1, [LevelStrategyEndEnum.passThrough],
            () => Log.Info("<color=red>升降难策略 关卡>30，且超过2日不登录 或者 关卡>30，且单关进入超过20次（当前关卡）</color>"),
            () => _levelStrategyCondition.dateTime = TimeMgr.GetInstance().Today);
        AddChallenge(LevelStrategyTpye.B, 3, 5, -2, "<color=red>升降难策略 升降1 关卡>50，且连胜关卡数大于5关，新困难、超困难关卡时触发（新关卡）</color>");
        AddChallenge(LevelStrategyTpye.D, 8, 10, -4, "<color=red>升降难策略 升降0 关卡>50，且连胜关卡数大于10关，新困难、超困难关卡时触发（新关卡）</color>");
        Add(LevelStrategyTpye.C, 9, () => _levelStrategyCondition.pay > 0, DynamicStrategy.Easy, 0, 3, [LevelStrategyEndEnum.passThrough],
            () => Log.Info("<color=red>升降难策略 付费之后（新关卡）</color>"),
            () => _levelStrategyCondition.pay = 0);
        Add(LevelStrategyTpye.E, 6, () => IsHard && HasFailed(0.6f) && !FaildCount(1, Level, 1), DynamicStrategy.Easy, 1, 1, [LevelStrategyEndEnum.enter],
            () => Log.Info("<color=red>升降难策略 困难关或超困难关，失败次数达到K*0.6~K次（当前新关卡）</color>"));
        Add(LevelStrategyTpye.F, 5, () => IsHard && HasFailed(1), DynamicStrategy.Easy, 0, 1, [LevelStrategyEndEnum.passThrough],
            () => Log.Info("<color=red>升降难策略 困难关或超困难关，失败次数>=K次（当前新关卡）</color>"));
        Add(LevelStrategyTpye.G, 7, () => NormalLevel(Level) && HasFailed(0.5f) && !FaildCount(1, Level, 1), DynamicStrategy.Easy, 0, 1, [LevelStrategyEndEnum.passThrough],
            () => Log.Info("<color=red>升降难策略 普通关，失败次数>=K*0.5次（当前新关卡）</color>"));
    }

    private static bool IsHard => ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(Level)?.Type is (int)LevelBtnEnum.Hard or (int)LevelBtnEnum.SuperHard;

    private bool HasFailed(float x) => !FaildCount(-1, Level, x);

    /// <summary>For who wins hard levels in a row. The level keeps its fewer moves.</summary>
    private void AddChallenge(LevelStrategyTpye type, int priority, int wins, int steps, string log) => Add(
        type, priority, () => IsLevel(1, HardLevelsCount) && _levelStrategyCondition.continuityWin >= wins && IsHard, DynamicStrategy.Hard, 0, 1,
        [LevelStrategyEndEnum.enter, LevelStrategyEndEnum.fail, LevelStrategyEndEnum.resurrection, LevelStrategyEndEnum.pay],
        () =>
        {
            Log.Info(log);
            Log.Info("<color=red>升降难策略 减少关卡步数</color>");
            ServiceMgr.Get<AllLevelData>().SetSteps(CurrentMaxLevel, steps);
        });

    /// <param name="answered">Marks in the statistics that this has been answered.</param>
    private void Add(LevelStrategyTpye type, int priority, Func<bool> judge, DynamicStrategy dynamicStrategy, int difficulty, int uses, LevelStrategyEndEnum[] ends, Action action, Action? answered = null) =>
        AddLevelStrategyData(type, priority, judge, () =>
        {
            using var together = DataMgr.Together();
            if (answered is not null)
            {
                answered();
                Save();
            }
            _levelStrategyEnd = new LevelStrategyEnd
            {
                levelStrategyEndEnum = ends, num = uses, Priority = priority, difficulty = difficulty, dynamicStrategy = dynamicStrategy, levelStrategyTpye = type,
            };
            DataMgr.SaveObjectData(ProConst.LEVEL_STRATEGY_END, _levelStrategyEnd);
            return true;
        }, action);
}
