using Engine;
using MatchGame;
using UIFramework;

/// <summary>The season pass has ended: the player gets all that was reached and not taken yet.</summary>
public sealed class PassCheckEndUIForm : BaseUIForm
{
    // Texts
    private const int HereItIs = 2704, Claim = 1008, NothingLeft = 2719, Great = 1012;

    private GiftData? m_giftData;

    public SceneObject m_Activate = null!;
    public Language m_ActivateText = null!;
    public SceneObject m_Close = null!;
    public Language m_Words = null!;

    /// <summary>Everything lies in it.</summary>
    public Image m_Box = null!;

    public void Init()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
        var pass = ServiceMgr.Get<PassCheckServices>();
        if (!pass.IsEnd()) return; // it was paid out before
        using (DataMgr.Together())
        {
            pass.SetEnd();
            m_giftData = pass.EndAllReward();
            // The counters rise when the things have flown there.
            ServiceMgr.Get<GiftConfigureData>().ReceiveGift(m_giftData, nameof(PassCheckEndUIForm), sendMessage: false);
        }
        bool brings = m_giftData.Content.Count > 0;
        (m_Words.LauguageID, m_ActivateText.LauguageID) = brings ? (HereItIs, Claim) : (NothingLeft, Great);
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
        var gift = m_giftData;
        m_giftData = null;
        if (gift is { Content.Count: > 0 }) UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(CoinsFirst(gift), null, "", m_Box.Sprite);
    }

    /// <summary>The first place is the large one.</summary>
    private static GiftData CoinsFirst(GiftData gift) =>
        gift with { Content = new OrderedDictionary<int, GiftItemType>(gift.Content.OrderByDescending(static thing => thing.Value.typeID == GameDataEnum.CION)) };

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(m_Activate, _ => OnClose());
        RigisterButtonObjectEvent(m_Close, _ => OnClose());
    }
}
