using UIFramework;

namespace MatchGame;

/// <summary>Presents for adverts: five a day, and a box with the fifth.</summary>
public sealed class FreeAdvertisingServices
{
    public const int Presents = 5;

    private FreeAdvertisingData _FreeAdvertisingData = new();
    private int timer;

    /// <summary>Some are left today.</summary>
    public bool HasPresents => _FreeAdvertisingData is { freeAdvertisingEnum: FreeAdvertisingEnum.Start, RewardNum: < Presents };

    public void Init()
    {
        _FreeAdvertisingData = DataMgr.GetObjectData<FreeAdvertisingData>(ProConst.FREE_ADVERTISING_SERVICES_DATE) ?? new();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => TurnOn());
        TurnOn();
    }

    /// <summary>Begins a new day, if it is one, and waits for the next.</summary>
    public void TurnOn()
    {
        if (_FreeAdvertisingData.freeAdvertisingEnum == FreeAdvertisingEnum.Normal) return;
        if (DailyCount.Follow(ref _FreeAdvertisingData.RewardNum, ref _FreeAdvertisingData.StratDateTime)) Save();
        TimeMgr.GetInstance().WaitUntil(ref timer, DailyCount.Midnight, TurnOn);
        MessageCenter.SendMessage(ProConst.FREE_ADVERTISONG_ENTRANCE);
    }

    /// <summary>It is time to show them for the first time.</summary>
    public bool IsTurnOn() => _FreeAdvertisingData.freeAdvertisingEnum == FreeAdvertisingEnum.Normal && ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("FreeAdvertisingStart");

    public void Open()
    {
        _FreeAdvertisingData.freeAdvertisingEnum = FreeAdvertisingEnum.Start;
        Save();
    }

    public FreeAdvertisingEnum GetFreeAdvertisingEnum() => _FreeAdvertisingData.freeAdvertisingEnum;

    public int GetRewardNum() => _FreeAdvertisingData.RewardNum;

    public DateOnly GetStratDateTime() => _FreeAdvertisingData.StratDateTime;

    public void AddRewardNum()
    {
        _FreeAdvertisingData.RewardNum++;
        Save();
        MessageCenter.SendMessage(ProConst.FREE_ADVERTISONG_ENTRANCE);
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.FREE_ADVERTISING_SERVICES_DATE, _FreeAdvertisingData);
}
