using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What the player taps during a level.</summary>
public sealed partial class EliminateServices
{
    public void SetButtonClicked()
    {
        Log.Info("设置按钮被点击后的回调（设置面板打开事件）");
        ServiceMgr.Get<AdvertisingServices>().OfferInterstitial(ProConst.AD_PAGE_PAUSE);
    }

    public void BackButtonClick()
    {
        Log.Info("退出游戏");
        ResetContinues();
        UIMgr.GetInstance().ShowUIForms<LevelQuitUIForm>()?.Init(Now.InLevel);
    }

    /// <summary>The level has ended behind it.</summary>
    private static void EndQuestion() => UIMgr.GetInstance().CloseUIForms(nameof(LevelQuitUIForm));

    /// <summary>A booster was wanted that the player doesn't have.</summary>
    public void BuyProp(PropType propType)
    {
        Log.Info("购买道具");
        UIMgr.GetInstance().ShowUIForms<LevelArrowUIForm>()?.Init(Now.InLevel, propType);
    }

    public void UsedProp(PropType propType)
    {
        Log.Info("消耗了一个道具之后的回调事件");
        int known = Array.FindIndex(boosters, booster => booster.Prop == propType);
        if (known < 0) Log.Info("没有这种类型道具");
        else GameData.GetInstance().AddData(boosters[known].Kind, -1, nameof(Eliminate), sendMessage: false);
        Now.AddUseInProCount(propType);
    }

    /// <summary>Whoever has given or taken a booster, the board has it at once.</summary>
    private static void ShowStock(GameDataEnum kind)
    {
        foreach (var booster in boosters)
            if (booster.Kind == kind) Board.ChangePropCount(booster.Prop, GameData.GetInstance().GetData(kind), 0);
    }

    public void MusicAndSoundChanged(bool shouldPlaySound, bool shouldPlayMusic)
    {
        SoundMgr.GetInstance().SetMusic(shouldPlayMusic);
        SoundMgr.GetInstance().SetSound(shouldPlaySound);
    }
}
