using UIFramework;

namespace MatchGame.Tests;

/// <summary>Something that the player has or takes part in until its end.</summary>
/// <param name="Stands">How far it has come.</param>
internal sealed record Running(string What, DateTime End, int Stands)
{
    public const string Lives = "lives";

    private const string BalloonRace = "balloon race", CrownRace = "crown race";

    /// <summary>The server tells how long a season still lasts.</summary>
    private static readonly TimeSpan tolerance = TimeSpan.FromMinutes(10);

    /// <summary>What began under a wrong clock may end under the next one.</summary>
    private bool IsCertain { get; init; }

    public static List<Running> Now()
    {
        var pass = ServiceMgr.Get<PassCheckServices>();
        var paid = ServiceMgr.Get<VipServices>();
        var balloons = ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData();
        var crowns = ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData();
        var climb = ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData();
        var collection = ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate();
        var treasure = ServiceMgr.Get<EndlessTreasureServices>();
        var lives = GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;
        (bool Runs, Running It)[] all =
        [
            (pass.IsOpen(), new("season", pass.GetPassCheckServicesData().endDateTime, pass.GetPassCheckServicesData().stage)),
            (paid.GetVip(), new("paid season", paid.GetVipServicesDate().endDateTime, 0)),
            (balloons.hotAirBalloonEnum == HotAirBalloonEnum.Open, new(BalloonRace, balloons.endTime, balloons.HotAirBalloonLevel)),
            (crowns.individualCompetitionEnum == IndividualCompetitionEnum.Open, new(CrownRace, crowns.endDateTime, crowns.crown)),
            (climb.magmaActivityEnum == MagmaActivityEnum.Open, new("climb", climb.EndDateTime, climb.level)),
            (collection.collectActivityEnum == CollectActivityEnum.Open, new("collection", collection.EndTime, collection.index * 1000 + collection.Num)),
            (true, new("treasure", treasure.GetEndDateTime(), -treasure.GetEndlessTreasureDataList(1)?.Count ?? 0)),
            (true, new("unlimited lives", lives.UnlimitedTime, 0)),
            (true, new("unlimited bombs", DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_1), 0)),
            (true, new("unlimited cubes", DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_2), 0)),
            (true, new("unlimited planes", DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_3), 0)),
            (true, new("double pieces", DataMgr.GetObjectData<DateTime>(ProConst.DATA_COLLECT_DOUBLE), 0)),
            (true, new(Lives, DateTime.MaxValue, lives.num)),
        ];
        return [.. all.Where(static each => each.Runs && Left(each.It.End) > TimeSpan.Zero).Select(static each => each.It with { IsCertain = TimeMgr.GetInstance().GetTimeLeft(each.It.End) == Left(each.It.End) })];
    }

    /// <summary>It is as it was, or further; or it has ended at its own time. A race for crowns waits until last week's result was seen.</summary>
    public bool GoesOnIn(List<Running> now) => !IsCertain || Left(End) < tolerance || (What == CrownRace && ServiceMgr.Get<IndividualCompetitionServices>().IsFinal) || now.Exists(other => other.What == What && other.Stands >= Stands && other.End > End - tolerance);

    /// <summary>Another racer may win at any time, and with the clock ahead they all have flown on.</summary>
    public bool IsDecidedByOthers(bool othersWentOn) => What == BalloonRace && (othersWentOn || ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData().hotAirBalloonEnum == HotAirBalloonEnum.Receive);

    private static TimeSpan Left(DateTime end) => TimeMgr.GetInstance().GetSubSeconds(end, TimeMgr.GetInstance().GetUtcDateTime());
}
