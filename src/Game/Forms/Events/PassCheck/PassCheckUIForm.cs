using Engine;
using MatchGame;
using UIFramework;

/// <summary>
/// The season pass: step after step with its presents. Badges that came since the last visit come in before the player's eyes, so the back
/// key leaves it open.
/// </summary>
public sealed partial class PassCheckUIForm : BaseUIForm
{
    private int timeId;

    public ScrollView m_ScrollView = null!;
    public RectArea m_Content = null!;

    /// <summary>How far the step under way has come.</summary>
    public Slider m_Slider = null!;
    public Text m_SliderText = null!;

    /// <summary>Its aim: the step's number, or the bank behind the last one.</summary>
    public SceneObject m_SliderLv = null!;
    public Text m_SliderLvText = null!;

    /// <summary>As in the list, the first step has it in place of a number.</summary>
    public SceneObject m_SliderStar = null!;
    public SceneObject m_SliderCoin = null!;
    public Text m_Time = null!;
    public SceneObject m_Introduce = null!;
    public SceneObject m_Close = null!;

    /// <summary>Buys the paid pass; and what stands there once it is bought.</summary>
    public SceneObject m_Activate = null!, m_Activate2 = null!;

    public PassCheckOpenedBox _OpenedBox = null!;

    private static PassCheckServices Pass => ServiceMgr.Get<PassCheckServices>();

    private static PassCheckServicesData Data => Pass.m_passCheckServicesData;

    public void Init()
    {
        StopShow();
        ShowVip();
        var steps = PassCheckServices.Steps;
        m_ScrollView.ClearData();
        m_ScrollView.AddData([
            new ScrollItemData(ProConst.PASS_CHECK_TITLE, null),
            .. steps.Select(step => new ScrollItemData(ProConst.PASS_CHECK_BOX, new PassCheckData(step))),
            new ScrollItemData(ProConst.PASS_CHECK_BOUNS_BANK, null),
        ]);
        m_ScrollView.Init(UpdateSortingLayer);

        var stage = Pass.GetStage(Data.badge);
        ShowStage(stage.Index);
        ShowBadges(stage.Start, stage.Size);
        TimeMgr.GetInstance().ShowTimeLeft(ref timeId, m_Time, Data.endDateTime, CountdownEnum.UpperLimitDay, CloseUIForm);

        if (Data.first || Data.passCheckServicesEnum == PassCheckServicesEnum.Tutorial) Introduce();
        else CollectAnimations(stage);
    }

    public override void OnClose() => CloseHint.Show(m_Close);

    public override void Hiding()
    {
        base.Hiding();
        StopShow();
        _OpenedBox.Object.SetActive(false);
        TimeMgr.GetInstance().ClearTimer(timeId);
        m_ScrollView.ClearData();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(m_Activate, _ => PassCheckPurchaseUIForm.Offer());
        OnClick(m_Introduce, () => UIMgr.GetInstance().ShowUIForms<PassCheckLuminaryUIForm>()?.Init());
        OnClick(m_Close, CloseUIForm);
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, _ => ShowVip());
    }

    private void ShowVip()
    {
        bool vip = ServiceMgr.Get<VipServices>().GetVip();
        m_Activate.SetActive(!vip);
        m_Activate2.SetActive(vip);
    }

    private void ShowStage(int step)
    {
        bool bank = step == PassCheckStage.Bank;
        m_SliderLv.SetActive(!bank);
        m_SliderCoin.SetActive(bank);
        m_SliderLvText.Content = $"{step}";
        m_SliderLvText.Object.SetActive(step > 0);
        m_SliderStar.SetActive(step == 0);
    }

    private void ShowBadges(float badges, int size)
    {
        m_Slider.Value = badges / size;
        m_SliderText.Content = $"{(int)badges}/{size}";
    }
}
