using UIFramework;

namespace MatchGame;

/// <summary>A chest on the home screen that fills, and then gives one of five gifts.</summary>
/// <param name="key">Of the saved record.</param>
/// <param name="rows">What the names of its settings begin with.</param>
/// <param name="page">Where an advert doubles the gift.</param>
public abstract class ChestServices(string key, string rows, string page)
{
    private const int Rewards = 5;

    private ChestData data = new();

    /// <summary>How much a chest holds. What is more goes into the next one.</summary>
    public int MaxLevel => Math.Max(CommonTable.Consume($"{rows}MaxLevel"), 1);

    /// <summary>The last of its rewards is the one to hope for.</summary>
    public int BestGift => CommonTable.Reward($"{rows}Reward{Rewards}");

    public void Init() => data = DataMgr.GetObjectData(key, new ChestData())!;

    public abstract bool IsOpen();

    public int GetLevelChestNum() => data.num;

    /// <summary>Opens a full chest.</summary>
    public void ReceiveReward()
    {
        if (data.num < MaxLevel) return;
        int drawn = WeightedDraw.Next(Enumerable.Range(1, Rewards).Select(i => CommonTable.Consume($"{rows}Reward{i}")));
        int gift = CommonTable.Reward($"{rows}Reward{drawn}");
        using (DataMgr.Together())
        {
            data.num -= MaxLevel;
            (data.recordReward1, data.recordReward2) = (drawn, data.recordReward1);
            DataMgr.SaveObjectData(key, data);
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift, GetType().Name, sendMessage: false);
        }
        UIMgr.GetInstance().ShowUIForms<RewardChestUIForm2>()?.Giftbox(gift, page, null);
    }

    protected void Fill(int count)
    {
        data.num += count;
        DataMgr.SaveObjectData(key, data);
    }
}
