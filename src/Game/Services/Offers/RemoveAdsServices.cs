using UIFramework;

namespace MatchGame;

/// <summary>The offer to be rid of adverts. Who buys a second pack gets it for nothing.</summary>
public sealed class RemoveAdsServices
{
    private const int Patience = 4, FreeWithPack = 2;

    private RemoveAdsData data = new();

    public void Init()
    {
        data = DataMgr.GetObjectData<RemoveAdsData>(ProConst.MYSTERY_BOX_REMOVEADS_DATA) ?? new();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_REMOVE_ADS, _ => Become(RemoveAdsEnum.ToBuy));
    }

    public bool IsTurnOn() => data.removeAdsEnum == RemoveAdsEnum.NotStart && ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("RemoveAdsStart");

    /// <summary>Enough adverts have been seen since it last opened.</summary>
    public bool IsPop() => IsOpen() && data.num > Patience;

    /// <summary>From now on the offer has its entrance.</summary>
    public void Open() => Become(RemoveAdsEnum.Show);

    public void PopUp()
    {
        Open();
        UIMgr.GetInstance().ShowUIForms<RemoveAdsUIForm>();
    }

    public bool IsOpen() => data.removeAdsEnum == RemoveAdsEnum.Show;

    /// <summary>An interstitial was shown after a won level.</summary>
    public void AddNum()
    {
        if (!IsOpen()) return;
        data.num++;
        Save();
    }

    /// <summary>One more pack from the shop, and adverts are gone.</summary>
    public bool IsBuyNum() => data.buyNum == FreeWithPack - 1 && data.removeAdsEnum != RemoveAdsEnum.ToBuy;

    /// <summary>A pack was bought.</summary>
    /// <returns>Whether it took the adverts away.</returns>
    public bool AddBuyNum()
    {
        if (data.buyNum == FreeWithPack) return false;
        using var together = DataMgr.Together();
        data.buyNum++;
        Save();
        bool removed = data.buyNum == FreeWithPack && GameData.GetInstance().AddData(GameDataEnum.REMOVEADS, 1, "RemoveAds");
        MessageCenter.SendMessage(ProConst.MESSAGE_REMOVE_ADS);
        return removed;
    }

    private void Become(RemoveAdsEnum state)
    {
        (data.removeAdsEnum, data.num) = (state, 0);
        Save();
        MessageCenter.SendMessage(ProConst.MESSAGE_REMOVE_ADS);
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.MYSTERY_BOX_REMOVEADS_DATA, data);
}
