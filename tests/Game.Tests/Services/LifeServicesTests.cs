/*
 * Checks how lives come back with time, while the game runs or is closed, when the clock jumps,
 * and under the season pass or unlimited lives. Time moves only by hand: Pass puts the clock
 * forward and steps the scene once, so that the services notice. Tests that restart save or change
 * data first, then call player.Restart and Start and look at what was made of the time in between.
 * Waiting times are counted in intervals read from the game's table, so the tests hold when that
 * number changes.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class LifeServicesTests : IDisposable
{
    private readonly Player player = new();
    private readonly HandTime time = new("2026-06-01 08:00:00");

    public void Dispose() => player.Dispose();

    private static int Lives => Record.num;

    /// <summary>
    /// Fetched anew at each use, so after a restart it is the loaded record and not the old object.
    /// </summary>
    private static LifeData Record => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;

    private static int Interval => ExcelMgr.GetInstance().Get<Tables.Common.Sheet1>("RecoverLife")!.Consume;

    /// <param name="passed">Intervals since a life began to come back.</param>
    /// <param name="next">Intervals until the next one.</param>
    [Theory]
    [InlineData(5, 2.5, 5, null)]
    [InlineData(2, 2.5, 4, 0.5)]
    [InlineData(1, 0.25, 1, 0.75)]
    [InlineData(1, 4, 5, null)]
    [InlineData(1, 10, 5, null)]
    [InlineData(1, -20000, 1, 1.0)] // the device's clock was a year ahead
    public void Lives_come_back_while_the_game_is_closed_and_while_it_runs(int had, double passed, int has, double? next)
    {
        Start();
        // The record is written as if a life had begun to come back some intervals ago. With 2
        // lives and 2.5 intervals, two lives are added to make 4, and half an interval is left to
        // wait. A time in the future counts for nothing, and a whole interval begins.
        DataMgr.SaveObjectData(ProConst.GAME_DATA_Life, new LifeData { num = had, tiem = TimeMgr.GetInstance().GetUtcDateTime().AddSeconds(-passed * Interval) });
        player.Restart();
        Start();
        Assert.Equal(has, Lives);

        // Stops one second before the next life; the two seconds after that cross the moment. When
        // lives are full there is no such moment, so three intervals must pass without a sixth
        // life.
        Pass((next ?? 3) * Interval - 1);
        Assert.Equal(has, Lives);
        Pass(2);
        Assert.Equal(next is null ? has : has + 1, Lives);
        for (int i = 0; i < 5; i++) Pass(Interval);
        Assert.Equal(5, Lives);
    }

    /// <param name="ahead">Intervals by which the clock is put forward while the next life is awaited.</param>
    /// <param name="has">Lives a second later.</param>
    /// <param name="next">Intervals until the next one.</param>
    [Theory]
    [InlineData(0.5, 2, 0.5)]
    [InlineData(2.5, 4, 0.5)]
    [InlineData(-20000, 2, 1)]
    public void Lives_are_on_time_when_the_clock_is_put_right(double ahead, int has, double next)
    {
        Start();
        // Three of five lives are spent, so 2 are left and the first one's interval has just
        // begun.
        for (int i = 0; i < 3; i++) Add(GameDataEnum.LIFE, -1);
        // SetServerTime takes a time eight hours ahead of UTC, so these hours are added to move
        // the clock by the row's intervals and nothing more.
        TimeMgr.GetInstance().SetServerTime(TimeMgr.GetInstance().GetUtcDateTime().AddSeconds(ahead * Interval).AddHours(8));
        Pass(1);
        Assert.Equal(has, Lives);
        // One second has passed already, so this reaches one second before the next life, and the
        // next two go one second beyond it.
        Pass(next * Interval - 2);
        Assert.Equal(has, Lives);
        Pass(2);
        Assert.Equal(has + 1, Lives);
    }

    [Fact]
    public void Only_the_first_life_spent_starts_the_clock()
    {
        Start();
        // Three intervals with full lives earn nothing in advance: the first life spent afterwards
        // still needs a whole interval.
        Pass(3 * Interval);
        Add(GameDataEnum.LIFE, -1);
        Pass(Interval / 2);
        Add(GameDataEnum.LIFE, -1);
        Assert.Equal(3, Lives);
        // The division drops half a second when the interval is odd; the extra second makes up for
        // it, so a whole interval has passed since the first life was spent. The second life spent
        // must not have begun the wait again.
        Pass(Interval / 2 + 1);
        Assert.Equal(4, Lives);
        Pass(Interval - 3);
        Assert.Equal(4, Lives);
        Pass(3);
        Assert.Equal(5, Lives);
    }

    [Fact]
    public void The_season_pass_brings_eight_lives_until_it_ends()
    {
        Start();
        SetVip(true);
        // Four are added to five, but the pass stops at 8, and AddData still reports success.
        // Without the pass the same record is cut back to 5 below.
        Add(GameDataEnum.LIFE, 4);
        Assert.Equal(8, Lives);
        Add(GameDataEnum.LIFE, -1);
        Assert.Equal(7, Lives);
        Pass(Interval + 1);
        Assert.Equal(8, Lives);
        player.Restart();
        Start();
        Assert.Equal(8, Lives);
        SetVip(false);
        Assert.Equal(5, Lives);

        static void SetVip(bool vip)
        {
            // The data is saved before the message, because whoever hears the message looks at the
            // saved state.
            DataMgr.SaveObjectData(ProConst.DATA_VIP, new VipServicesDate { vip = vip });
            MessageCenter.SendMessage(ProConst.MESSAGE_PASSCHECK_UPDATE);
        }
    }

    [Fact]
    public void The_end_of_unlimited_lives_is_told_once()
    {
        Start();
        Add(GameDataEnum.UNLIMITEDLIFE, 60);
        Add(GameDataEnum.UNLIMITEDLIFE, 30);
        player.Restart();
        Start();
        // The two gifts add up to 90 seconds and outlast the restart. Listening begins after
        // Start: nothing is told at 89 seconds, one message has come at 91, and 100 seconds later
        // it is still the only one.
        var told = new Messages(ProConst.MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD);
        Pass(89);
        Assert.Empty(told);
        Pass(2);
        Pass(100);
        Assert.Single(told);
    }

    private static void Add(GameDataEnum kind, int count) => Assert.True(GameData.GetInstance().AddData(kind, count, "test"));

    private void Start()
    {
        player.StartServices(time);
        player.OpenLevels(20);
        ServiceMgr.Get<LifeServices>().Init();
    }

    /// <summary>
    /// The step is needed, for putting the clock forward does not by itself make the services act.
    /// </summary>
    private void Pass(double seconds)
    {
        time.Pass(seconds);
        Scene.Current.Step();
    }
}
