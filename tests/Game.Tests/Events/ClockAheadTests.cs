/*
 * Checks that events joined under a wrong clock do not stay open for years once the clock is
 * right. JoinAll plays in 2031, joins the events, buys the season's paid part and wins two levels.
 * The test then sets the clock back to 2026, kills the game and opens it again, because the events
 * must mend their dates from saved data. Afterwards the end dates must be near, while crowns and
 * the purchase must remain.
 */
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The device's clock says 2031 for a while.</summary>
public sealed class ClockAheadTests
{
    private static GamePlayer JoinAll()
    {
        var player = new GamePlayer(level: 22, "2031-06-04 10:00");
        player.OpenHome();
        var (climb, balloons, crowns) = (ServiceMgr.Get<MagmaActivityServices>(), ServiceMgr.Get<HotAirBalloonScervices>(), ServiceMgr.Get<IndividualCompetitionServices>());
        climb.Join();
        balloons.Joined(null, null);
        if (crowns.IsOpenActivity()) crowns.OpenActivity();
        // Opening does not take effect at once, and wins before it might bring no crowns.
        player.Until(() => crowns.GetIndividualCompetitionData().individualCompetitionEnum == IndividualCompetitionEnum.Open);
        ServiceMgr.Get<PassCheckServices>().PurchaseVip();
        // Two wins make the two crowns that the test looks for after the clock has changed.
        player.Win();
        player.Win();
        return player;
    }

    [Fact]
    public void Nothing_lasts_until_2031_when_the_clock_is_put_right()
    {
        using var player = JoinAll();
        player.Time.SetClock("2026-03-04 10:00");
        player.Kill();
        player.OpenHome();
        player.Play(25);
        var now = TimeMgr.GetInstance().GetUtcDateTime();
        var crowns = ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData();
        (string Event, DateTime End, int Days)[] ends =
        [
            ("climb", ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData().EndDateTime, 1),
            ("balloons", ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().endTime, 2),
            ("crowns", crowns.endDateTime, 7),
            ("treasure", ServiceMgr.Get<EndlessTreasureServices>().GetEndDateTime(), 4),
            ("collection", ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate().EndTime, 14),
            ("season", ServiceMgr.Get<PassCheckServices>().GetPassCheckServicesData().endDateTime, 29),
            ("paid season", ServiceMgr.Get<VipServices>().GetVipServicesDate().endDateTime, 29),
        ];
        // Both bounds matter: an end in 2031 lies above the range, and an event already over lies
        // below it.
        Assert.All(ends, end => Assert.InRange(end.End, now, now.AddDays(end.Days)));
        // Nothing that was won or bought is lost with it.
        Assert.Equal((2, IndividualCompetitionEnum.Open, true), (crowns.crown, crowns.individualCompetitionEnum, ServiceMgr.Get<VipServices>().GetVip()));
        // The player's own row among the rivals must agree with the crowns above. Single also
        // fails if that row is missing or doubled.
        Assert.Equal(2, crowns.fakePlayer.Single(static rival => rival.id == GroupServices.OwnId).crown);
        Assert.Empty(player.Errors);
    }
}
