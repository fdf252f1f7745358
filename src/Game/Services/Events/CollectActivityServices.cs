using EliminateModule;
using UIFramework;

namespace MatchGame;

/// <summary>The collection: every week new levels bring pieces of one kind, which fill stage after stage. Each one done gives its gift at once.</summary>
public sealed partial class CollectActivityServices
{
    private const int LastColour = 6;

    private readonly OrderedDictionary<int, int> progress = [];
    private readonly EndedEvent<CollectActivityDate> ended = new(ProConst.DATA_COLLECT_ACTIVITY, static collection => collection.EndTime, longest);
    private CollectActivityDate m_collectActivityDate = new();
    private int endTimer;

    /// <summary>Pieces that the level just won has brought into the stages.</summary>
    public int CollectNum { get; private set; }

    /// <summary>How full the level just won has made which stage, in their order. Whoever has shown one takes it out.</summary>
    public OrderedDictionary<int, int> CollectionProgress => progress;

    /// <summary>For testers: a won level brings so many. 0 for what it really brings.</summary>
    public int test { get; set; }

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static TemporaryData Now => TemporaryData.Current;

    private bool IsOpen => m_collectActivityDate.collectActivityEnum == CollectActivityEnum.Open;

    public void Init()
    {
        m_collectActivityDate = DataMgr.GetObjectData(ProConst.DATA_COLLECT_ACTIVITY, new CollectActivityDate())!;
        // The tables of a newer version may have other stages: such a collection can't go on.
        if (IsOpen && m_collectActivityDate.tabulation.Exists(static stage => Stage(stage) is null)) Close();
        IsPopUp();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => WaitForEnd());
        MessageCenter.AddMsgListener(ProConst.MESSAGE_GOALS_MET, _ => Keep());
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, Victory);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_ENTER_GAME, _ => ForgetLevel());
    }

    /// <summary>Opens the collection when its time has come.</summary>
    /// <returns>Whether the player is to be told of it.</returns>
    public bool IsPopUp()
    {
        WaitForEnd();
        if (!IsOpen && OpenActivity()) WaitForEnd();
        return IsOpen && m_collectActivityDate.popup && !ServiceMgr.Get<AllLevelData>().AllDone;
    }

    /// <summary>The player is told now.</summary>
    public void OpenPopUp()
    {
        m_collectActivityDate.popup = false;
        Save();
    }

    /// <summary>What the running level has brought so far, and a defeat would cost.</summary>
    public int NowCollectNum() => IsOpen && Now.InLevel == ServiceMgr.Get<AllLevelData>().CurrentMaxLevel ? Collected() : 0;

    /// <summary>Seconds.</summary>
    public int GetSurplusTime() => (int)Left.TotalSeconds;

    public CollectActivityDate GetCollectActivityDate() => m_collectActivityDate;

    /// <summary>Pieces are colours or specials.</summary>
    public static bool IsColour(int piece) => piece <= LastColour;

    public CollectItemEnum GetCollectItemEnum(int position) => position.CompareTo(m_collectActivityDate.index) switch
    {
        < 0 => CollectItemEnum.Receive,
        0 => CollectItemEnum.Unlock,
        _ => CollectItemEnum.Lock,
    };

    /// <summary>The stage at that place; null behind the last one.</summary>
    public Tables.CollectActivity.Sheet1? GetStage(int position) =>
        position >= 0 && position < m_collectActivityDate.tabulation.Count ? Stage(m_collectActivityDate.tabulation[position]) : null;

    private static Tables.CollectActivity.Sheet1? Stage(int id) => ExcelMgr.GetInstance().Get<Tables.CollectActivity.Sheet1>(id);

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_COLLECT_ACTIVITY, m_collectActivityDate);

    private void ForgetLevel()
    {
        CollectNum = 0;
        progress.Clear();
    }

    private void Keep()
    {
        m_collectActivityDate.Kept = NowCollectNum();
        Save();
    }

    private void Victory(object? value)
    {
        if (value is not EliminateData won) return;
        ForgetLevel();
        if (won.ClearanceNewLevel && !IsOpen) return;
        int kept = m_collectActivityDate.Kept; // more than the board still knows, if the program has ended meanwhile
        m_collectActivityDate.Kept = 0;
        if (IsOpen) Progress(won.ClearanceNewLevel ? Math.Max(Collected(), kept) : test);
        int before = Enumerable.Range(0, m_collectActivityDate.index).Sum(stage => GetStage(stage)?.Collect ?? 0);
        Tracker.This.TrackEvent(ProConst.COLLECT_ACTIVITY, $"{won.Level}", IsColour(m_collectActivityDate.id) ? "element" : "prop",
            $"{m_collectActivityDate.index}", $"{CollectNum}", $"{CollectNum + before}");
    }

    /// <summary>Fills the stages. What one has too much goes into the next.</summary>
    private void Progress(int pieces)
    {
        // A stage that is done and its gift: both or neither.
        using var together = DataMgr.Together();
        var data = m_collectActivityDate;
        while (GetStage(data.index) is { } stage)
        {
            int missing = stage.Collect - data.Num;
            if (pieces < missing)
            {
                CollectNum += pieces;
                progress[data.index] = data.Num += pieces;
                Save();
                return;
            }
            CollectNum += missing;
            pieces -= missing;
            progress[data.index] = stage.Collect;
            (data.Num, data.index) = (0, data.index + 1);
            data.oldIndex = data.index;
            // The counters rise when the gift has flown there.
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(stage.Gift, nameof(CollectActivityServices), sendMessage: false);
            Save();
        }
        Close(); // the home screen shows the last gift first, and then tells that it is over
    }

    /// <summary>Pieces of the collection's kind in this level: colours that were cleared, specials that were made.</summary>
    private int Collected()
    {
        if (test != 0) return test;
        Eliminate.instance.GetSyntheticInfo(out int missiles, out int horizontal, out int vertical, out int bombs, out int balls);
        var kind = (EliminateItemType)m_collectActivityDate.id;
        return EventLevel.Worth(Now.LevelEnum) * kind switch
        {
            EliminateItemType.Missle => missiles,
            EliminateItemType.Vertical => vertical,
            EliminateItemType.Horizon => horizontal,
            EliminateItemType.Bomb => bombs,
            EliminateItemType.Exchange => balls,
            _ => Eliminate.instance.GetItemDestroyCount(kind),
        };
    }
}
