/*
 * Turns game messages into running counts in one stored LevelStrategyCondition. Listen subscribes
 * the handlers, each run through Guard.Run; they check the payload where it matters and pass their
 * edit to Change, which saves the whole record at once. Wins, defeats and entries count only for
 * the newest level, while continues and spent coins have no such check.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Keeps count of how the player fares.</summary>
public sealed partial class LevelStrategyServices
{
    private const int FewCoins = 900, LevelsWithFails = 20, LevelsWithCoins = 5;

    private void Listen()
    {
        On(ProConst.MESSAGE_UPDATE_VICTORY, Victory);
        On(ProConst.MESSAGE_UPDATE_FAIL, Fail);
        On(ProConst.MESSAGE_UPDATE_RESURRECTION, Resurrection);
        On(ProConst.MESSAGE_UPDATE_END_GAME, _ => Change(condition => condition.dateTime = TimeMgr.GetInstance().Today));
        On(ProConst.MESSAGE_UPDATE_PAG, _ => Change(condition => condition.pay++));
        On(ProConst.MESSAGE_UPDATE_COIN_CONSUMPTION, CoinConsumption);
        On(ProConst.MESSAGE_UPDATE_ENTER_GAME, EnterGame);
        On(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyConsume);

        // A fault here must not keep a win or a purchase from the others.
        static void On(string message, Action<object?> handler) => MessageCenter.AddMsgListener(message, value => Guard.Run(value, handler));
    }

    private static bool HasFewCoins => GameData.GetInstance().GetData(GameDataEnum.CION) < FewCoins;

    private void Victory(object? value)
    {
        if (value is not EliminateData { ClearanceNewLevel: true }) return;
        Change(condition =>
        {
            condition.entriesNum = condition.ResurrectionAndAdvertisement = condition.continuityFail = 0;
            condition.continuityWin++;
        });
    }

    private void Fail(object? value)
    {
        if (value is not EliminateFailData { ClearanceNewLevel: true }) return;
        Change(condition =>
        {
            int level = CurrentMaxLevel;
            var fails = condition.first20OffContinuityFail;
            // At level 50, keys below 30 go and 30 stays. ToArray finishes the search before
            // anything is removed.
            foreach (int old in fails.Keys.Where(old => old < level - LevelsWithFails).ToArray()) fails.Remove(old);
            fails[level] = fails.GetValueOrDefault(level) + 1;
            condition.continuityWin = 0;
            condition.continuityFail++;
            CountPoor(condition);
        });
    }

    private void Resurrection(object? value) => Change(condition =>
    {
        // Only a bool payload can add to the poor player's count, but any payload ends the run of
        // wins.
        if (value is bool) CountPoor(condition);
        condition.continuityWin = 0;
    });

    private void CoinConsumption(object? value)
    {
        if (value is not int coins) return;
        Change(condition =>
        {
            var spent = condition.coinConsumption ??= [];
            spent[CurrentMaxLevel] = spent.GetValueOrDefault(CurrentMaxLevel) + Math.Abs(coins);
            // A call adds at most one key, so removing one is enough: with levels 10 to 14 kept,
            // spending at 15 drops 10.
            if (spent.Count > LevelsWithCoins) spent.Remove(spent.Keys.Min());
        });
    }

    private void EnterGame(object? value)
    {
        if (value is not true) return;
        Change(condition =>
        {
            // EliminateServices sends this message before it asks for a strategy, so the count
            // already includes the present entry.
            condition.entriesNum++;
            // At level 15 this drops 10 and below, even if no coins are spent there.
            foreach (int old in condition.coinConsumption?.Keys.Where(old => old <= CurrentMaxLevel - LevelsWithCoins).ToArray() ?? []) condition.coinConsumption!.Remove(old);
        });
    }

    /// <summary>
    /// At 900 coins or more the count falls back to 0 instead of pausing.
    /// </summary>
    private static void CountPoor(LevelStrategyCondition condition) =>
        condition.ResurrectionAndAdvertisement = HasFewCoins ? condition.ResurrectionAndAdvertisement + 1 : 0;

    private void Change(Action<LevelStrategyCondition> change)
    {
        change(_levelStrategyCondition);
        Save();
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.LEVEL_STRATEGY_CONDITION, _levelStrategyCondition);
}
