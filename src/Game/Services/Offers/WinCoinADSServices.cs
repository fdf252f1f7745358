using UIFramework;

namespace MatchGame;

/// <summary>More coins after a win, for an advert: a few times a day.</summary>
public sealed class WinCoinADSServices
{
    private const int Rewards = 3;

    private WinCoinADSData _WinCoinADSData = new();
    private int timer;

    public void Init()
    {
        _WinCoinADSData = DataMgr.GetObjectData<WinCoinADSData>(ProConst.MYSTERY_WIN_COIN_ADS_DATA) ?? new();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowDay());
        FollowDay();
    }

    public bool IsShow() => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("WinCoinADSStart") && _WinCoinADSData.num <= CommonTable.Consume("WinCoinADSDayLimit");

    /// <summary>Draws a gift.</summary>
    public int RewardsID() => CommonTable.DrawReward("WinCoinADSReward", Rewards);

    /// <param name="action">What follows once the gift has landed.</param>
    public void EarnRewards(int reward, Action? action)
    {
        using (DataMgr.Together())
        {
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(reward, nameof(WinCoinADSServices), sendMessage: false);
            AddNum();
        }
        if (UIMgr.GetInstance().ShowUIForms<RewardUIForm2>() is { } form) form.Init(reward, action, "");
        else action?.Invoke();
    }

    public void AddNum()
    {
        _WinCoinADSData.num++;
        Save();
    }

    private void FollowDay()
    {
        if (DailyCount.Follow(ref _WinCoinADSData.num, ref _WinCoinADSData.dateTime)) Save();
        TimeMgr.GetInstance().WaitUntil(ref timer, DailyCount.Midnight, FollowDay);
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.MYSTERY_WIN_COIN_ADS_DATA, _WinCoinADSData);
}
