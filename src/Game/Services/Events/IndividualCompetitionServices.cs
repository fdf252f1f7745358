using UIFramework;

namespace MatchGame;

/// <summary>
/// The race for trophies: every week new levels bring them, hard ones more, and who has most in a group of players gets the best prize.
/// </summary>
public sealed partial class IndividualCompetitionServices
{
    /// <summary>For so long after the end the last standings may still come.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromDays(1);

    private static readonly TimeSpan longest = TimeSpan.FromDays(7);

    private readonly EndedEvent<IndividualCompetitionData> ended = new(ProConst.DATA_INDIVIDUAL_COMPETITION, static race => race.endDateTime, longest);
    private IndividualCompetitionData data = new();
    private int endTimer;

    /// <summary>Trophies of the last win. They fly onto the entrance.</summary>
    public int CrownNum { get; private set; }

    /// <summary>They counted double.</summary>
    public bool ItemCollectNumDouble { get; private set; }

    /// <summary>The player's place when the standings were last looked at; 0 before the first look.</summary>
    public int SeenPlace
    {
        get => DataMgr.GetObjectData<int>(ProConst.DATA_INDIVIDUAL_COMPETITION_SEEN);
        set => DataMgr.SaveObjectData(ProConst.DATA_INDIVIDUAL_COMPETITION_SEEN, value);
    }

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static DateTime Now => Clock.GetUtcDateTime();

    private static int CurrentMaxLevel => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    /// <summary>The player's place changes no more: the last standings are there, or won't come.</summary>
    public bool IsFinal => data.individualCompetitionEnum == IndividualCompetitionEnum.Reward && (data.LastUpdate || IsLongOver);

    /// <summary>The player has trophies of a race whose end has passed. The last standings may still be on their way.</summary>
    public bool IsOver => data.individualCompetitionEnum is IndividualCompetitionEnum.Open or IndividualCompetitionEnum.Reward && data.crown > 0 && Clock.GetTimeLeft(data.endDateTime, longest) == TimeSpan.Zero;

    private bool IsLongOver => Clock.GetTimeLeft(data.endDateTime + patience, longest + patience) == TimeSpan.Zero;

    public void Init()
    {
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, Victory);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_FAIL, _ => CrownNum = 0);
        data = DataMgr.GetObjectData(ProConst.DATA_INDIVIDUAL_COMPETITION, new IndividualCompetitionData())!;
        CrownNum = 0;
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowTime());
        FollowTime();
    }

    /// <summary>Whether a new race may be offered.</summary>
    public bool IsOpenActivity() => data.individualCompetitionEnum == IndividualCompetitionEnum.None
        && EventLevel.IsReached(ExcelMgr.GetInstance().Get<Tables.IndividualCompetition.Common>("level")?.Consume ?? int.MaxValue) && ActivityPeriods() is not null;

    public void OpenActivity()
    {
        if (ActivityPeriods() is not var (start, end)) return;
        data = new IndividualCompetitionData
        {
            individualCompetitionEnum = IndividualCompetitionEnum.Introduce, refreshDateTime = Clock.GetUtcServerTime(), startDateTime = start, endDateTime = end,
        };
        SeenPlace = 0;
        Changed();
        Timing();
    }

    /// <summary>Whether the player has a result to see. A race without trophies ends here, without a word.</summary>
    public bool IsEndOfActivity()
    {
        bool neverJoined = data.individualCompetitionEnum == IndividualCompetitionEnum.Introduce && IsLongOver;
        if (IsFinal && data.crown > 0) return true;
        if (IsFinal || neverJoined) EndOfActivity();
        return false;
    }

    public void EndOfActivity()
    {
        if (data.individualCompetitionEnum == IndividualCompetitionEnum.None) return;
        if (GroupServices.OwnId is { } id) Tracker.This.TrackEvent(ProConst.SETTLE_ACCOUNTS_POPUP, $"{CurrentMaxLevel}", $"{data.crown}", $"{GetRanking(id)}");
        data.individualCompetitionEnum = IndividualCompetitionEnum.None;
        Changed();
        FollowTime(); // another race may have waited for the end of this one
    }

    /// <summary>The prize for the player's place, and the race's end with it.</summary>
    /// <returns>The gift; null when there is none to claim.</returns>
    public GiftData? Claim()
    {
        if (!IsFinal || OwnPrize is not { } prize) return null;
        var gifts = ServiceMgr.Get<GiftConfigureData>();
        using var together = DataMgr.Together();
        ended.Forget(data);
        // The counters rise when it has flown there.
        gifts.ReceiveGift(prize.reward, nameof(IndividualCompetitionUIForm), sendMessage: false);
        EndOfActivity();
        return gifts.GetShopExcelData(prize.reward);
    }

    /// <summary>For reading only.</summary>
    public IndividualCompetitionData GetIndividualCompetitionData() => data;

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_INDIVIDUAL_COMPETITION, data);

    private void Changed()
    {
        Save();
        MessageCenter.Tell(ProConst.MESSAGE_INDIVIDUAL_COMPETITION);
    }

    /// <summary>The window of the race that runs now. One that begins late in a week may run on into the next.</summary>
    private static (DateTime Start, DateTime End)? ActivityPeriods()
    {
        var now = Now;
        foreach (var row in ExcelMgr.GetInstance().GetList<Tables.IndividualCompetition.Time>() ?? [])
        {
            for (int weeksAgo = 0; weeksAgo <= 1; weeksAgo++)
            {
                var week = Clock.GetUtcDateTimeWeekFirstDayMon(weeksAgo);
                var (start, end) = (week.AddSeconds(row.Start), week.AddSeconds(row.End));
                if (start <= now && end > now) return (start, end);
            }
        }
        return null;
    }

    private void FollowTime()
    {
        // A prize that waits to be claimed stays where it is.
        bool goesOn = !IsOver && ended.GoesOn(ref data, data.individualCompetitionEnum is IndividualCompetitionEnum.Introduce or IndividualCompetitionEnum.Open);
        if (data.individualCompetitionEnum != IndividualCompetitionEnum.None) Timing();
        else StopAsking();
        if (goesOn) MessageCenter.Tell(ProConst.MESSAGE_INDIVIDUAL_COMPETITION);
    }

    private void Timing()
    {
        UpDateGroup();
        WaitForEnd();
    }

    private void WaitForEnd() => Clock.WaitUntil(ref endTimer, data.endDateTime, longest, TimeIsUp);

    private void TimeIsUp()
    {
        // Whoever never joined has no result, and neither has who won no trophy.
        if (data.individualCompetitionEnum != IndividualCompetitionEnum.Open) return;
        using var together = DataMgr.Together();
        ended.Keep(data);
        if (data.crown == 0)
        {
            EndOfActivity();
            return;
        }
        data.individualCompetitionEnum = IndividualCompetitionEnum.Reward;
        Changed();
        UpDateGroup();
    }

    private void Victory(object? value)
    {
        if (value is not EliminateData won || data.individualCompetitionEnum is not (IndividualCompetitionEnum.Introduce or IndividualCompetitionEnum.Open)) return;
        bool joined = data.individualCompetitionEnum == IndividualCompetitionEnum.Open;
        (CrownNum, ItemCollectNumDouble) = (EventLevel.Worth(won.Type), EventLevel.CountsDouble);
        if (joined && !won.ClearanceNewLevel)
        {
            (CrownNum, ItemCollectNumDouble) = (0, false);
            return;
        }
        data.crown += CrownNum;
        if (joined)
        {
            data.numberTimes++;
            TellGroup();
            Ranking();
        }
        Changed();
        Tracker.This.TrackEvent(ProConst.CROWN_COUNT_CHANGE, $"{CurrentMaxLevel}", $"{data.crown}", $"{(joined ? GetRanking(GroupServices.OwnId) : -1)}");
    }
}
