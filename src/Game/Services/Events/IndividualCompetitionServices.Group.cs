using Nimbrel;
using Nimbrel.response;
using UIFramework;

namespace MatchGame;

/// <summary>The players against whom the race for trophies is run. The server is asked for them again and again as long as it runs.</summary>
public sealed partial class IndividualCompetitionServices
{
    private const int Category = 2;

    /// <summary>Seconds.</summary>
    private const double Pause = 20;

    private int groupTimer;

    /// <summary>Of the last question: answers to earlier ones come too late.</summary>
    private int question;

    /// <summary>Places may have changed: by a win of the player, or of the others.</summary>
    public event Action? Ranked;

    /// <summary>What the player's place brings; null when it brings nothing.</summary>
    public Tables.IndividualCompetition.Sheet3? OwnPrize => Prize(GetRanking(GroupServices.OwnId));

    private static GroupServices Groups => ServiceMgr.Get<GroupServices>();

    /// <param name="place">From 1 on.</param>
    public static Tables.IndividualCompetition.Sheet3? Prize(int place) => ExcelMgr.GetInstance().Get<Tables.IndividualCompetition.Sheet3>(place);

    /// <returns>From 1 on; -1 for somebody who isn't in the standings.</returns>
    public int GetRanking(string? id) => data.fakePlayer.FindIndex(player => player.id == id && id is not null) is >= 0 and var index ? index + 1 : -1;

    /// <summary>Null where the standings have nobody.</summary>
    public IndividualCompetitionPlayer? GetPlaterData(int index) => data.fakePlayer.ElementAtOrDefault(index);

    /// <summary>There is one timer, set before the server is asked: whatever it answers, or if it doesn't, the next question comes.</summary>
    private void UpDateGroup()
    {
        StopAsking();
        bool done = data.individualCompetitionEnum == IndividualCompetitionEnum.Reward && data.LastUpdate;
        if (data.individualCompetitionEnum == IndividualCompetitionEnum.None || done) return;
        groupTimer = Clock.SetTimeout(Pause, UpDateGroup);
        if (data.individualCompetitionEnum == IndividualCompetitionEnum.Introduce) Join();
        else Query();
    }

    private void StopAsking()
    {
        Clock.ClearTimer(groupTimer);
        question++;
    }

    private void Join()
    {
        // All members must mean the same week, so the server's time counts.
        if (!Clock.IsServerTime() || ActivityPeriods() is not var (start, end)) return;
        bool moved = (data.startDateTime, data.endDateTime) != (start, end);
        if (moved) ended.Keep(data);
        if (start >= data.endDateTime) data.crown = 0; // the week that was offered has passed
        (data.startDateTime, data.endDateTime) = (start, end);
        if (moved) Changed();
        int asked = question;
        Groups.GroupJoin(start, end, OwnEntry(), Category, reply =>
        {
            if (asked != question || reply is not { code: Constants.code_200 }) return;
            (data.individualCompetitionEnum, data.groupId) = (IndividualCompetitionEnum.Open, reply.groupId);
            Take(reply);
            Changed();
            WaitForEnd();
        });
    }

    private void Query()
    {
        int asked = question;
        bool last = data.individualCompetitionEnum == IndividualCompetitionEnum.Reward;
        Groups.GroupQuery(data.groupId ?? "", Category, reply =>
        {
            if (asked != question || reply is not { code: Constants.code_200 }) return;
            Take(reply);
            data.LastUpdate = last;
            if (!last)
            {
                Save();
                return;
            }
            StopAsking();
            Changed();
        });
    }

    /// <summary>What cannot be read is passed over: it comes from other players.</summary>
    private void Take(Res_GroupInfo reply)
    {
        data.fakePlayer.Clear();
        foreach (var (id, text) in reply.memberInfoDict ?? [])
        {
            if (Json.ReadOrNull<IndividualCompetitionPlayer>(text, "A competitor") is not { } player) continue;
            player.id = id;
            data.fakePlayer.Add(player);
        }
        // A win that the server hasn't heard of, because there was no network.
        if (GetPlaterData(GetRanking(GroupServices.OwnId) - 1) is { } own && own.crown < data.crown) TellGroup();
        Ranking();
    }

    private void TellGroup()
    {
        if (GetPlaterData(GetRanking(GroupServices.OwnId) - 1) is { } own) own.crown = data.crown;
        Groups.GroupSaveData(data.groupId ?? "", OwnEntry(), Category, null);
    }

    private void Ranking()
    {
        data.fakePlayer = [.. data.fakePlayer.OrderByDescending(static player => player.crown)];
        Ranked?.Invoke();
    }

    private string OwnEntry() => Json.Write(new IndividualCompetitionPlayer
    {
        name = Account.GetUserNickName(base64DeCode: true), crown = data.crown, HeadName = ServiceMgr.Get<HeadServices>().GetName(),
        PassCheckVip = DataMgr.GetObjectData<VipServicesDate>(ProConst.DATA_VIP)?.endDateTime ?? default,
    });
}
