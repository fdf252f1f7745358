using UIFramework;

namespace MatchGame.Tests;

/// <summary>Something that the player has or takes part in until its end.</summary>
internal sealed record Running(string What, DateTime End, string Stands)
{
    private const string Decided = "decided";

    private static TimeSpan Left(DateTime end) => end - (end.Kind == DateTimeKind.Utc ? TimeMgr.GetInstance().GetUtcDateTime() : TimeMgr.GetInstance().GetDateTime());

    public static List<Running> Now()
    {
        var pass = ServiceMgr.Get<PassCheckServices>();
        var season = pass.GetPassCheckServicesData();
        var paid = ServiceMgr.Get<VipServices>();
        var balloons = ServiceMgr.Get<HotAirBalloonScervices>().GetHotAirBalloonData();
        var crowns = ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData();
        var climb = ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData();
        var collection = ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate();
        var treasure = ServiceMgr.Get<EndlessTreasureServices>();
        var lives = GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;
        (bool Runs, DateTime End, string What, string Stands)[] all =
        [
            (pass.IsOpen(), season.endDateTime, "the season", $"{season.obtainBadge} badges, {season.claim.Count(static taken => taken)} presents taken"),
            (paid.GetVip(), paid.GetVipServicesDate().endDateTime, "the paid season", "paid"),
            (balloons.hotAirBalloonEnum == HotAirBalloonEnum.Open, balloons.endTime, "the balloon race", $"race {balloons.Stage}, {balloons.HotAirBalloonLevel} wins"),
            (IsDecided(balloons), balloons.endTime, "the balloon race", Decided),
            (crowns.individualCompetitionEnum == IndividualCompetitionEnum.Open, crowns.endDateTime, "the crown race", $"{crowns.crown} crowns"),
            (climb.magmaActivityEnum == MagmaActivityEnum.Open, climb.EndDateTime, "the climb", $"rock {climb.level}"),
            (collection.collectActivityEnum == CollectActivityEnum.Open, collection.EndTime, "the collection", $"stage {collection.index}, {collection.Num} pieces"),
            (true, treasure.GetEndDateTime(), "the treasure", $"{treasure.GetEndlessTreasureDataList(1)?.Count} presents left"),
            (true, lives.UnlimitedTime, "unlimited lives", ""),
            (true, DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_1), "unlimited bombs", ""),
            (true, DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_2), "unlimited cubes", ""),
            (true, DataMgr.GetObjectData<DateTime>(ProConst.DATA_LEVEL_FRONT_UNLIMITED_3), "unlimited planes", ""),
            (true, DataMgr.GetObjectData<DateTime>(ProConst.DATA_COLLECT_DOUBLE), "double pieces", ""),
            (true, DateTime.MaxValue, "lives", $"{lives.num}"),
        ];
        return [.. all.Where(static each => each.Runs && Left(each.End) > TimeSpan.Zero).Select(static each => new Running(each.What, each.End, each.Stands))];
    }

    /// <summary>Whether it still stands like that, or has ended at its own time.</summary>
    public bool IsIn(List<Running> now) => Left(End) < TimeSpan.FromMinutes(2)
        || now.Exists(other => other.What == What && (other.Stands == Stands || other.Stands == Decided || IsCount && int.Parse(other.Stands) > int.Parse(Stands)) && other.End > End - TimeSpan.FromMinutes(10));

    /// <summary>Rivals fly on while the player is away, and one may have won. But not in the future.</summary>
    private static bool IsDecided(HotAirBalloonData race) => race.hotAirBalloonEnum == HotAirBalloonEnum.Receive
        && race.PersonHotAirBalloonData.Values.Max(static racer => (racer.HotAirBalloonLevel, -racer.HotAirBalloonDateTime.Ticks)) is var best
        && -best.Item2 <= TimeMgr.GetInstance().GetUtcDateTime().Ticks;

    private bool IsCount => int.TryParse(Stands, out _);
}
