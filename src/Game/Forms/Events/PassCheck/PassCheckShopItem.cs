/*
 * Fills the portrait and passes a tap to PassCheckPurchaseUIForm.Offer, which opens no form for a
 * player who already has VIP.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The paid pass among the shop's offers.</summary>
public sealed class PassCheckShopItem : BaseItem
{
    public SceneObject m_Activate = null!;
    public HeadItem _HeadPortrait = null!;

    public override void Init()
    {
        _HeadPortrait.InitShowVip();
        RigisterButtonObjectEvent(m_Activate, _ => PassCheckPurchaseUIForm.Offer());
    }
}
