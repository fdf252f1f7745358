using Engine;
using MatchGame;
using UIFramework;

/// <summary>Sells the paid pass, which lasts as long as the season.</summary>
public sealed class PassCheckPurchaseUIForm : PassCheckWindow
{
    /// <summary>The gift under whose name the store knows the pass. It holds nothing.</summary>
    private const int Product = 341;

    private Action? m_action;

    public HeadItem _HeadPortrait = null!;
    public SceneObject m_Activate = null!;
    public Text _Price = null!;
    public Text m_Clock = null!;

    /// <summary>What it brings at once, when a level waits for it.</summary>
    public Text _Moves = null!;

    public SceneObject m_Close = null!;

    private static GiftData Pass => ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(Product)!;

    /// <summary>A click on one of the places that offer the pass. Whoever has it sees nothing more.</summary>
    /// <param name="action">What follows once it is bought.</param>
    /// <param name="moves">For the level that goes on then.</param>
    public static void Offer(Action? action = null, string moves = "")
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        if (ServiceMgr.Get<VipServices>().GetVip() || UIMgr.GetInstance().ShowUIForms<PassCheckPurchaseUIForm>() is not { } form) return;
        form.Init();
        form.SetAction(action);
        form._Moves.Content = moves;
        form._Moves.Object.Parent!.SetActive(moves.Length > 0);
    }

    public void Init()
    {
        m_action = null;
        _Price.Content = Pass.PriceTag;
        _HeadPortrait.InitShowVip();
        ShowTime(m_Clock);
    }

    public void SetAction(Action? action) => m_action = action;

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(m_Close, _ => OnClose());
        RigisterButtonObjectEvent(m_Activate, _ => Buy());
    }

    private void Buy()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(Pass.CommodityID, (_, _) =>
        {
            ServiceMgr.Get<PassCheckServices>().PurchaseVip();
            m_action?.Invoke();
            CloseUIForm();
            if (m_action is null && ServiceMgr.Get<VipServices>().GetVip()) PassCheckGoldenPlayer.Show(); // otherwise a level goes on
        });
    }
}
