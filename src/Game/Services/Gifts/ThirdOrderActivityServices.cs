using UIFramework;

namespace MatchGame;

/// <summary>The winning streak: each new level that is won in a row fills the jar, and the next one begins with what is in it.</summary>
public sealed class ThirdOrderActivityServices
{
    private ThirdOrderActivityData data = new();

    /// <summary>The stage before the last win that counted: from there the jar fills up.</summary>
    public ThirdOrderActivityStageEnum OldThirdOrderActivityStageEnum { get; private set; }

    /// <summary>The streak as it stood before the running level.</summary>
    public ThirdOrderActivityData? RecordThirdOrderActivityData { get; private set; }

    public void Init()
    {
        data = DataMgr.GetObjectData(ProConst.THIRD_ORDER_ACTIVITY, new ThirdOrderActivityData())!;
        OldThirdOrderActivityStageEnum = GetStage();
        RecordThirdOrderActivityData = null;
    }

    public bool OpenStart() => data.Start != 1 && ServiceMgr.Get<AllLevelData>().CurrentMaxLevel > CommonTable.Consume("ThirdOrderActivityStart");

    public void SetOpenActivity() => Save(new ThirdOrderActivityData { Start = 1 });

    public bool IsStart() => data.Start != 0;

    public ThirdOrderActivityStageEnum GetStage() => (ThirdOrderActivityStageEnum)data.Stage;

    public ThirdOrderActivityStageEnum GetAnimation() => OldThirdOrderActivityStageEnum;

    /// <summary>A level begins: the streak is lost until it is won. Whoever leaves the game meanwhile has lost it.</summary>
    public void Fail()
    {
        if (!IsStart()) return;
        RecordThirdOrderActivityData = data;
        Save(new ThirdOrderActivityData { Start = data.Start });
    }

    /// <summary>The level is as good as won: the next start finds the streak again.</summary>
    public void KeepStreak()
    {
        if (RecordThirdOrderActivityData is { } streak) DataMgr.SaveObjectData(ProConst.THIRD_ORDER_ACTIVITY, streak);
    }

    /// <param name="pd">The win opened a new level. Any other keeps the streak as it was.</param>
    public void Victory(bool pd)
    {
        if (!IsStart()) return;
        var won = RecordThirdOrderActivityData ?? data;
        RecordThirdOrderActivityData = null;
        if (pd)
        {
            OldThirdOrderActivityStageEnum = (ThirdOrderActivityStageEnum)won.Stage;
            won.VictoryNum++;
            won.Stage = Math.Min(won.VictoryNum, (int)ThirdOrderActivityStageEnum.ThreeStage);
        }
        Save(won);
    }

    /// <summary>What a level begins with at that stage; null for none.</summary>
    public static GiftData? GetGift(ThirdOrderActivityStageEnum stage) =>
        ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(CommonTable.Reward($"ThirdOrderActivityReward{(int)stage}"));

    /// <summary>The boosters of the stage, each as often as it is given.</summary>
    public List<GameDataEnum> GetReward() => [.. GetGift(GetStage())?.Content.Values.SelectMany(item => Enumerable.Repeat(item.typeID, item.num)) ?? []];

    public ThirdOrderActivityData? GetFail() => RecordThirdOrderActivityData;

    private void Save(ThirdOrderActivityData streak)
    {
        data = streak;
        DataMgr.SaveObjectData(ProConst.THIRD_ORDER_ACTIVITY, data);
    }
}
