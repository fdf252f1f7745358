using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The bank behind the last step, in which badges turn into coins.</summary>
public sealed class PassCheckBounsBank : ScrollViewItem
{
    private static readonly string segment = ProConst.MESSAGE_PASSCHECK_ANIMATION + PassCheckStage.Bank;

    private int coin;

    /// <summary>Before the bank is reached, and from then on.</summary>
    public SceneObject m_bg1 = null!, m_bg2 = null!;
    public Slider m_slider = null!;
    public Text m_Text = null!;

    /// <summary>What it hangs on is hidden with it.</summary>
    public Animator m_Lock = null!;

    private static PassCheckServices Pass => ServiceMgr.Get<PassCheckServices>();

    public override void Init()
    {
        base.Init();
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, _ => PassCheckLock.Show(m_Lock, RefreshData));
    }

    public override void RefreshData()
    {
        RemoveMessage(segment, Animation);
        ReceiveMessage(segment, Animation);
        m_Lock.Object.Parent!.SetActive(!ServiceMgr.Get<VipServices>().GetVip());
        var stage = Pass.GetStage(Pass.m_passCheckServicesData.badge);
        coin = stage.Coins;
        Reach(stage.Index == PassCheckStage.Bank);
        ShowCoins(coin);
    }

    public override void LogOff()
    {
        RemoveMessage(segment, Animation);
        Object.KillTweens();
    }

    private void Animation(object? value)
    {
        if (value is not PassCheckProgressBar way) return;
        Reach(true);
        int before = coin;
        if (way.max == Pass.SizeOf(PassCheckStage.Bank) && way.min < way.max) coin += PassCheckServices.BankCoins;
        Tween.Number(before, coin, way.time, ShowCoins, Object);
    }

    private void Reach(bool reached)
    {
        m_bg1.SetActive(!reached);
        m_bg2.SetActive(reached);
    }

    private void ShowCoins(float coins)
    {
        m_slider.Value = coins / PassCheckServices.MaxCoins;
        m_Text.Content = $"{(int)coins}/{PassCheckServices.MaxCoins}";
    }
}
