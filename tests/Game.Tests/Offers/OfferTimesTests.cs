/*
 * Checks the time limits of offers and purchases on the services themselves, without windows,
 * under a clock that is moved by hand. Start sets up a clock and begins the services on it, Pass
 * moves that clock and steps the scene once, and player.Restart followed by another Start is the
 * next launch with the saved data. Start must come before Pass, and a relaunch that should go on
 * in time hands the old clock's UTC time to the new one.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

/// <summary>When offers end and come back, and what was bought for a time. All times are those of Berlin.</summary>
public sealed class OfferTimesTests : IDisposable
{
    private readonly Player player = new();
    /// <summary>
    /// Null until the first Start and replaced by each further one, so read the old clock before or
    /// while calling Start again.
    /// </summary>
    private HandTime time = null!;

    private static BeginnerPackServices Pack => ServiceMgr.Get<BeginnerPackServices>();

    private static RemoveAdsServices Removal => ServiceMgr.Get<RemoveAdsServices>();

    public void Dispose() => player.Dispose();

    /// <param name="day">When three were taken.</param>
    /// <param name="left">How many of them count at the next start.</param>
    [Theory]
    [InlineData("2026-06-01 10:00", "2026-06-01 23:59", 3)]
    [InlineData("2026-06-01 23:59", "2026-06-02 00:00", 0)]
    [InlineData("2026-03-28 23:30", "2026-03-29 03:30", 0)] // the night in which summer time begins
    [InlineData("2026-06-02 04:00", "2026-06-01 20:00", 3)] // flew west, and has yesterday once more
    [InlineData("2027-06-01 10:00", "2026-06-01 10:00", 3)] // the device's clock was a year ahead
    public void Counts_of_a_day_begin_anew_at_midnight(string day, string now, int left)
    {
        var taken = DateOnly.Parse(day[..10]);
        // Both records are written before the services begin, as if an earlier run had left them.
        // The two starts in the loop show that loading does not itself change the result.
        DataMgr.SaveObjectData(ProConst.FREE_ADVERTISING_SERVICES_DATE, new FreeAdvertisingData { freeAdvertisingEnum = FreeAdvertisingEnum.Start, RewardNum = 3, StratDateTime = taken });
        DataMgr.SaveObjectData(ProConst.MYSTERY_WIN_COIN_ADS_DATA, new WinCoinADSData { num = 3, dateTime = taken });
        for (int start = 0; start < 2; start++)
        {
            Start(now);
            Assert.Equal((left, left), Counts());
            player.Restart();
        }
        Start(now);
        // Stops one second before midnight, then goes one second past it. From 23:59 that is 59
        // seconds and then 2. The final zeros also matter for dates ahead of the clock: the three
        // from 2 June must not return when 2 June comes.
        Pass(TimeMgr.GetInstance().GetTimeLeft(DailyCount.Midnight).TotalSeconds - 1);
        Assert.Equal((left, left), Counts());
        Pass(2);
        Assert.Equal((0, 0), Counts());

        static (int, int) Counts() => (ServiceMgr.Get<FreeAdvertisingServices>().GetRewardNum(), DataMgr.GetObjectData<WinCoinADSData>(ProConst.MYSTERY_WIN_COIN_ADS_DATA)!.num);
    }

    /// <param name="hours">That pass after it opened.</param>
    [Theory]
    [InlineData(47.9, BeginnerPackEnum.Open)]
    [InlineData(48, BeginnerPackEnum.Cooling)]
    [InlineData(119.9, BeginnerPackEnum.Cooling)]
    [InlineData(120, BeginnerPackEnum.None)]
    public void The_starter_pack_stays_two_days_and_comes_back_after_three(double hours, BeginnerPackEnum expected)
    {
        Start("2026-03-27 12:00"); // summer time begins on the way
        Assert.True(Pack.IsOpen());
        Pack.OpenActivity();
        Assert.Equal((false, TimeSpan.FromHours(48)), (Pack.IsOpen(), Pack.GetSurplusTime()));
        // Four quarters of hours × 900 seconds make hours × 3600, with a step after each. The
        // extra second puts 48 and 120 just past their limits, while 47.9 stays 359 seconds short
        // of its own.
        for (int part = 0; part < 4; part++) Pass(hours * 900);
        Pass(1);
        Assert.Equal(expected, Pack.GetBeginnerPackEnum());
        player.Restart();
        Start(time.GetUtcNow().UtcDateTime);
        // After a relaunch IsOpen is true for a running pack as well, although it was false right
        // after OpenActivity in the same run.
        Assert.Equal((expected, expected != BeginnerPackEnum.Cooling), (Pack.GetBeginnerPackEnum(), Pack.IsOpen()));
    }

    /// <summary>In the nights in which clocks are changed, also where they go back in spring. Whoever extends the time gets all of it.</summary>
    [Theory]
    [InlineData("Europe/Berlin", "2026-03-29 00:45:00")]
    [InlineData("Europe/Berlin", "2026-10-25 00:45:00")]
    [InlineData("Europe/Dublin", "2026-10-25 00:45:00")]
    [InlineData("Africa/Casablanca", "2026-02-15 01:45:00")]
    public void Half_an_hour_is_half_an_hour(string zone, string utc)
    {
        GameDataEnum[] kinds = [GameDataEnum.UNLIMITEDLIFE, GameDataEnum.UNLIMITEDBOMB];
        Start(DateTime.Parse(utc), zone);
        Pack.OpenActivity();
        // Of 900 seconds 300 are left after the first pass; 900 more make 1200, and the second
        // pass leaves 600. In Berlin the clocks change at 01:00 UTC, in the middle of that second
        // pass.
        foreach (var kind in kinds) GameData.GetInstance().AddData(kind, 900, "test");
        Pass(600);
        foreach (var kind in kinds) GameData.GetInstance().AddData(kind, 900, "test");
        Pass(600);
        player.Restart();
        Start(time.GetUtcNow().UtcDateTime, zone);
        Assert.Equal((600, 600, TimeSpan.FromHours(48) - TimeSpan.FromMinutes(20)), (LifeColumn.GetUnlimitedLife(), GameData.GetInstance().GetData(GameDataEnum.UNLIMITEDBOMB), Pack.GetSurplusTime()));
        Pass(600);
        Assert.False(ServiceMgr.Get<LifeServices>().IsUnlimited);
    }

    /// <summary>The server puts the clock right after the services have begun.</summary>
    [Fact]
    public void A_clock_that_was_wrong_ends_nothing_and_locks_nothing()
    {
        Start("2031-01-01 12:00");
        Pack.OpenActivity();
        // The first correction moves the pack's end along with the clock, so the full 48 hours
        // remain. The next one, 49 hours later, counts as time that has passed.
        TimeMgr.GetInstance().SetServerTime(new DateTime(2026, 6, 1, 18, 0, 0));
        Assert.Equal(TimeSpan.FromHours(48), Pack.GetSurplusTime());
        TimeMgr.GetInstance().SetServerTime(new DateTime(2026, 6, 3, 19, 0, 0));
        Assert.Equal(BeginnerPackEnum.Cooling, Pack.GetBeginnerPackEnum());

        ServiceMgr.Get<VipServices>().PurchaseVip(TimeMgr.GetInstance().GetUtcDateTime().AddDays(10));
        player.Restart();
        // By this clock the pass, bought for ten days from 3 June 2026, is long over. It may be
        // switched off but not erased, because 5 June lies within it again.
        Start("2037-01-01 12:00");
        Pass(1);
        Assert.Equal((false, 5), (ServiceMgr.Get<VipServices>().GetVip(), ServiceMgr.Get<LifeServices>().m_MaxLife));
        TimeMgr.GetInstance().SetServerTime(new DateTime(2026, 6, 5, 19, 0, 0));
        Assert.Equal((true, 8), (ServiceMgr.Get<VipServices>().GetVip(), ServiceMgr.Get<LifeServices>().m_MaxLife));
    }

    [Fact]
    public void The_lives_that_came_with_the_season_pass_go_with_it()
    {
        Start("2026-06-01 12:00");
        ServiceMgr.Get<VipServices>().PurchaseVip(TimeMgr.GetInstance().GetUtcDateTime().AddDays(1));
        Assert.Equal(8, Lives());
        // The day has 86400 seconds: at 86399 the eight lives are still there, at exactly 86400
        // they are gone.
        Pass(24 * 3600 - 1);
        Assert.Equal(8, Lives());
        Pass(1);
        Assert.Equal((5, false), (Lives(), ServiceMgr.Get<VipServices>().GetVip()));

        static int Lives() => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num;
    }

    [Fact]
    public void The_removal_of_adverts_is_offered_after_five_of_them_until_two_packs_bring_it()
    {
        Start("2026-06-01 12:00");
        Assert.True(Removal.IsTurnOn());
        // Must not count, or the first round would reach its five adverts one too early and fail
        // inside the loop.
        Removal.AddNum(); // nobody has seen the offer
        for (int round = 0; round < 2; round++)
        {
            Removal.PopUp();
            for (int seen = 0; seen < 5; seen++)
            {
                Assert.False(Removal.IsPop() || Removal.IsTurnOn());
                Removal.AddNum();
            }
            Assert.True(Removal.IsPop());
        }
        Removal.AddBuyNum();
        Assert.True(Removal.IsBuyNum());
        // Makes three packs in total; REMOVEADS must still be 1 and not grow with the extra one.
        for (int more = 0; more < 2; more++) Removal.AddBuyNum();
        player.Restart();
        Start("2026-06-01 12:00");
        Assert.Equal((false, false, false, 1), (Removal.IsOpen(), Removal.IsPop(), Removal.IsBuyNum(), GameData.GetInstance().GetData(GameDataEnum.REMOVEADS)));
    }

    /// <summary>
    /// Makes a single step however long the time, so whatever ran out meanwhile has to be noticed
    /// in that step.
    /// </summary>
    private void Pass(double seconds)
    {
        time.Pass(seconds);
        Scene.Current.Step();
    }

    private void Start(string local)
    {
        var zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");
        // Throws for a local time that the change to summer time skips, and takes an ambiguous one
        // in autumn as standard time.
        Start(TimeZoneInfo.ConvertTimeToUtc(DateTime.Parse(local), zone));
    }

    private void Start(DateTime utc, string zone = "Europe/Berlin")
    {
        time = new HandTime($"{utc:yyyy-MM-dd HH:mm:ss}", zone);
        player.StartServices(time);
        player.OpenLevels(20);
        ServiceMgr.Register(new ServerService());
        Begin(new VipServices(), static service => service.Init());
        ServiceMgr.Get<LifeServices>().Init();
        Begin(new BeginnerPackServices(), static service => service.Init());
        Begin(new FreeAdvertisingServices(), static service => service.Init());
        Begin(new RemoveAdsServices(), static service => service.Init());
        Begin(new WinCoinADSServices(), static service => service.Init());
    }

    private static void Begin<T>(T service, Action<T> begin) where T : class
    {
        // Registered first, so that the service can already be found through ServiceMgr while it
        // begins.
        ServiceMgr.Register(service);
        begin(service);
    }
}
