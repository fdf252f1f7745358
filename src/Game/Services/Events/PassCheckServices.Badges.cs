using UIFramework;
using Step = MatchGame.Tables.PassCheck.Sheet1;

namespace MatchGame;

/// <summary>Badges lead from step to step, and behind the last one into the bank.</summary>
public sealed partial class PassCheckServices
{
    /// <summary>What the bank holds at most, and what filling it once brings.</summary>
    public const int MaxCoins = 5000, BankCoins = 100;

    private const int BankSize = 10, BankBadges = MaxCoins / BankCoins * BankSize;
    private const float StretchTime = 0.5f;

    /// <summary>What the last won level brought, for the entrance.</summary>
    private int m_ItemCollectNum;
    private bool m_ItemCollectNumDouble;

    public static IReadOnlyList<Step> Steps => ExcelMgr.GetInstance().GetList<Step>() ?? [];

    /// <summary>Steps that are complete, by the badges shown.</summary>
    private int ReachedSteps => StepsReached(data.badge);

    /// <summary>Presents that were reached and that nobody has taken, whether or not the pass has shown the last badges.</summary>
    private (int Step, PassCheckEnum Side)[] Untaken =>
    [
        .. from step in Enumerable.Range(0, StepsReached(data.obtainBadge))
           from side in Enum.GetValues<PassCheckEnum>()
           where (side == PassCheckEnum.L || data.vip) && !data.Claims(side).ElementAtOrDefault(step)
           select (step, side),
    ];

    /// <summary>Badges behind the last step. The bank of the paid pass pays for each, also for those that don't fill it once more.</summary>
    private int Banked => data.vip ? Math.Max(data.obtainBadge - Steps.Sum(static step => step.badge), 0) : 0;

    /// <summary>The season is over, and the player hasn't got all that it has brought.</summary>
    private bool OwesPresents => State != PassCheckServicesEnum.None && GetTime() == 0 && (Untaken.Length > 0 || Banked > 0);

    /// <summary>New levels bring badges, the hard ones more.</summary>
    public void MessageUpdateVictory(object? value)
    {
        if (value is not EliminateData win || State != PassCheckServicesEnum.ActivityStart) return;
        (m_ItemCollectNum, m_ItemCollectNumDouble) = (0, false);
        if (!win.ClearanceNewLevel) return;
        m_ItemCollectNumDouble = EventLevel.CountsDouble;
        int badges = win.Type == LevelBtnEnum.GoldLevels ? 0 : EventLevel.Worth(win.Type);
        m_ItemCollectNum = Math.Clamp(AllBadgeNum() - data.obtainBadge, 0, badges);
        data.obtainBadge += m_ItemCollectNum;
        if (data.stage != ReachedSteps)
        {
            data.stage = ReachedSteps;
            Tracker.This.TrackEvent(ProConst.PASSCHECK_LEVEL_REACH, $"{win.Level}", $"{data.stage}", $"{data.vip}");
        }
        Save();
    }

    /// <summary>Hands over what the last won level brought, once.</summary>
    public void GetItemCollect(out int num, out bool isDouble)
    {
        (num, isDouble) = (m_ItemCollectNum, m_ItemCollectNumDouble);
        (m_ItemCollectNum, m_ItemCollectNumDouble) = (0, false);
    }

    /// <summary>For testers.</summary>
    public void SetItemCollect(int badges)
    {
        data.obtainBadge += badges;
        Save();
    }

    /// <summary>The player has seen so many more badges come in.</summary>
    public void RecordBadge(int badges)
    {
        data.badge = Math.Min(data.obtainBadge, data.badge + badges);
        Save();
    }

    /// <summary>Marks a present as taken: it belongs into one write with the present.</summary>
    public void Receive(int step, PassCheckEnum side)
    {
        data.Claims(side)[step] = true;
        Save();
    }

    /// <summary>More don't fit: all steps and the bank are full.</summary>
    public int AllBadgeNum() => Steps.Sum(step => step.badge) + BankBadges;

    public bool AllRewardsOpen() => Vip && data.badge >= AllBadgeNum();

    /// <summary>The first step that the badges shown don't complete; -1 when they complete all.</summary>
    public int GetObtainStage() => GetStage(data.badge).Index;

    /// <summary>How far that many badges reach.</summary>
    public PassCheckStage GetStage(int badges)
    {
        for (int i = 0; i < Steps.Count; i++)
        {
            if (badges < Steps[i].badge) return new PassCheckStage(i, Math.Max(badges, 0), Steps[i].badge, 0);
            badges -= Steps[i].badge;
        }
        return badges >= BankBadges
            ? new PassCheckStage(PassCheckStage.Bank, BankSize, BankSize, MaxCoins)
            : new PassCheckStage(PassCheckStage.Bank, badges % BankSize, BankSize, badges / BankSize * BankCoins);
    }

    /// <summary>Badges that fill that step, or the bank once.</summary>
    public int SizeOf(int step) => step == PassCheckStage.Bank ? BankSize : Steps[step].badge;

    /// <summary>The way of a progress bar when badges come in. With none there is still one stretch, unless the bank is full.</summary>
    public List<PassCheckProgressBar> GetStageProgressBar(PassCheckStage from, int badges)
    {
        var way = new List<PassCheckProgressBar>();
        int step = from.Index, coins = from.Coins;
        float start = from.Start, target = from.Start + badges;
        while (step != PassCheckStage.Bank || coins < MaxCoins)
        {
            int size = SizeOf(step);
            way.Add(new PassCheckProgressBar(start, Math.Min(target, size), StretchTime, step));
            if (target < size) break;
            (start, target) = (0, target - size);
            if (step == PassCheckStage.Bank) coins += BankCoins;
            else step = step + 1 < Steps.Count ? step + 1 : PassCheckStage.Bank;
        }
        return way;
    }

    /// <summary>
    /// All that was reached and nobody has taken, as one gift. Presents of the paid pass belong to it when it was bought, even if its time is over.
    /// They are taken now: should the season go on after all, they don't come again. The next season goes on if it has begun already.
    /// </summary>
    public GiftData EndAllReward()
    {
        var content = new OrderedDictionary<int, GiftItemType>();
        foreach (var (step, side) in Untaken)
        {
            AddAll(Gift(Steps[step].reward[(int)side]), 1);
            data.Claims(side)[step] = true;
        }
        if (Banked is > 0 and var badges)
        {
            AddAll(Gift(GiftConfigureData.OneCoin), Math.Min(badges, BankBadges) * BankCoins / BankSize);
            data.obtainBadge -= badges;
            data.badge = Math.Min(data.badge, data.obtainBadge);
        }
        ended.Keep(data);
        FollowTime();
        Announce();
        return new GiftData(0, content, "", 0, "");

        void AddAll(GiftData? gift, int times)
        {
            foreach (var (id, item) in gift?.Content ?? new Dictionary<int, GiftItemType>())
                content[id] = item with { num = item.num * times + (content.TryGetValue(id, out var there) ? there.num : 0) };
        }
    }

    private int StepsReached(int badges) => GetStage(badges).Index is >= 0 and var step ? step : Steps.Count;

    private static GiftData? Gift(int id) => ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(id);
}
