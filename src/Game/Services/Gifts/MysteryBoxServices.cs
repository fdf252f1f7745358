using UIFramework;

namespace MatchGame;

/// <summary>The box that flies over the home screen and opens for an advert. It is switched off.</summary>
public sealed class MysteryBoxServices
{
    private const int Rewards = 3;

    /// <summary>The highest open level when a box was last opened.</summary>
    public int OpenLevel { get; private set; }

    public void Init() { }

    public bool IsStart() => false;

    public bool IsOpen() => false;

    /// <summary>Another box has been opened.</summary>
    public void AddNum()
    {
        var data = DataMgr.GetObjectData(ProConst.MYSTERY_BOX_SERVICES_DATA, new MysteryBoxServicesData())!;
        data.num++;
        data.dateTime = TimeMgr.GetInstance().GetUtcDateTime();
        DataMgr.SaveObjectData(ProConst.MYSTERY_BOX_SERVICES_DATA, data);
    }

    public void ReceiveReward()
    {
        OpenLevel = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        int gift = CommonTable.DrawReward("MysteryBoxReward", Rewards);
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift, nameof(MysteryBoxServices), sendMessage: false);
        UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(gift, null, "");
    }
}
