/*
 * Checks which difficulty strategy is at work for a player's record of wins, defeats, entries and
 * days away, and how long it lasts. Start saves such a record, loads the level's kind and then
 * registers and initialises the strategy service, which works from both. From there the tests
 * speak to the service through messages and read LevelStrategy, where a num of 0 means that
 * nothing is at work. A Start without a record goes on with what an earlier run left on disk.
 */
using EliminateModule;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class LevelStrategyServicesTests : IDisposable
{
    private const LevelBtnEnum Normal = LevelBtnEnum.Normal, Hard = LevelBtnEnum.Hard, SuperHard = LevelBtnEnum.SuperHard;

    private readonly Player player = new();
    private readonly HandTime time = new("2026-06-01 08:00:00");

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Looked up each time, since Start registers a new service.
    /// </summary>
    private static LevelStrategyServices Strategies => ServiceMgr.Get<LevelStrategyServices>();

    /// <param name="type">None when no strategy may be at work.</param>
    [Theory]
    [InlineData(30, Normal, 0, 0, 25, 9, null)]                             // A only above level 30
    [InlineData(31, Normal, 0, 0, 19, 0, null)]
    [InlineData(31, Normal, 0, 0, 20, 0, LevelStrategyTpye.A)]
    [InlineData(31, Normal, 0, 0, 0, 2, null)]                              // the third calendar day
    [InlineData(31, Normal, 0, 0, 0, 3, LevelStrategyTpye.A)]
    [InlineData(50, Hard, 5, 0, 0, 0, null)]                                // B and D only above level 50
    [InlineData(51, Hard, 4, 0, 0, 0, null)]
    [InlineData(51, Hard, 5, 0, 0, 0, LevelStrategyTpye.B)]
    [InlineData(51, SuperHard, 10, 0, 0, 0, LevelStrategyTpye.D)]
    [InlineData(51, Normal, 10, 0, 0, 0, null)]
    [InlineData(100, Normal, 0, 3, 0, 0, null)]                             // eight defeats are what level 100 may cost
    [InlineData(100, Normal, 0, 4, 0, 0, LevelStrategyTpye.G)]
    [InlineData(100, Normal, 0, 8, 0, 0, LevelStrategyTpye.G)]
    [InlineData(100, Normal, 0, 9, 0, 0, null)]
    [InlineData(200, Hard, 0, 6, 0, 0, null)]                               // eleven for level 200
    [InlineData(200, Hard, 0, 7, 0, 0, LevelStrategyTpye.E)]
    [InlineData(200, SuperHard, 0, 11, 0, 0, LevelStrategyTpye.E)]
    [InlineData(200, Hard, 0, 12, 0, 0, LevelStrategyTpye.F)]
    [InlineData(10, Hard, 0, 1, 0, 0, null)]                                // three for level 10
    [InlineData(10, Hard, 0, 2, 0, 0, LevelStrategyTpye.E)]
    [InlineData(10, Hard, 0, 4, 0, 0, LevelStrategyTpye.F)]
    public void A_strategy_begins_at_its_threshold(int level, LevelBtnEnum kind, int wins, int fails, int entries, int daysAway, LevelStrategyTpye? type)
    {
        // The days away become a date: 2 gives 30 May, which is too recent for A, and 3 gives 29
        // May, which is enough.
        Start(level, kind, new LevelStrategyCondition { continuityWin = wins, continuityFail = fails, entriesNum = entries, dateTime = new DateOnly(2026, 6, 1).AddDays(-daysAway) });
        var active = Strategies.LevelStrategy();
        // The type is compared only while num is above 0, because the result carries a type even
        // when no strategy is at work.
        Assert.Equal(type, active.num > 0 ? active.levelStrategyTpye : null);
    }

    /// <summary>
    /// Strategy C counts wins, not attempts: each round reports a defeat, an entry and a win, and
    /// num goes 3, 2, 1. If a defeat or an entry also took one off, the second round would already
    /// fail.
    /// </summary>
    [Fact]
    public void A_purchase_helps_for_three_wins_and_goes_before_everything_else()
    {
        // Twelve defeats at level 200 put F to work first, so the purchase has to push aside a
        // strategy that is really active.
        Start(200, Hard, new LevelStrategyCondition { continuityFail = 12, dateTime = new DateOnly(2026, 6, 1) });
        Assert.Equal(LevelStrategyTpye.F, Strategies.LevelStrategy().levelStrategyTpye);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_PAG);
        for (int won = 0; won < 3; won++)
        {
            var active = Strategies.LevelStrategy();
            Assert.Equal((LevelStrategyTpye.C, DynamicStrategy.Easy, 3 - won), (active.levelStrategyTpye, active.dynamicStrategy, active.num));
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.fail);
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.enter);
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.passThrough);
        }
        // The third win uses up the last turn. What comes next is left open, since it depends on
        // the record after those wins and defeats.
        Assert.NotEqual(LevelStrategyTpye.C, Strategies.LevelStrategy().levelStrategyTpye);
    }

    [Fact]
    public void A_challenge_is_for_one_attempt_but_the_level_keeps_its_fewer_moves()
    {
        // Ten wins before a hard level make it harder. The entry below spends the single attempt,
        // and the defeat is then reported for level 60 as the player's newest level.
        Start(60, Hard, new LevelStrategyCondition { continuityWin = 10, dateTime = new DateOnly(2026, 6, 1) });
        Assert.Equal(DynamicStrategy.Hard, Strategies.LevelStrategy().dynamicStrategy);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.enter);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_FAIL, new EliminateFailData { Level = 60, ClearanceNewLevel = true });
        player.Restart();
        // No record is passed, so the saved one stays and the levels are not opened again. The
        // strategy is gone with num 0, but the four moves fewer must have been stored with the
        // level.
        Start(60, Hard);
        Assert.Equal((0, -4), (Strategies.LevelStrategy().num, ServiceMgr.Get<AllLevelData>().GetSteps(60)));
    }

    /// <summary>
    /// The record and the level's kind have to be there before Init. A null condition means that
    /// the player comes back after a restart: saving a new record would wipe out what the test
    /// wants to see.
    /// </summary>
    private void Start(int level, LevelBtnEnum kind, LevelStrategyCondition? condition = null)
    {
        player.StartServices(time);
        if (condition is not null)
        {
            player.OpenLevels(level);
            DataMgr.SaveObjectData(ProConst.LEVEL_STRATEGY_CONDITION, condition);
        }
        // The kind is loaded together with the level's number, so a row can call any level normal,
        // hard or super hard.
        ExcelMgr.GetInstance().PreloadResources([(level, (int)kind)]);
        TemporaryData.Current.InLevel = level;
        ServiceMgr.Register(new LevelStrategyServices());
        Strategies.Init();
    }
}
