using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Offers the paid pass to who runs out of lives.</summary>
public sealed class PassCheckLivesItem : BaseItem
{
    public SceneObject m_Activate = null!;

    public override void Init() => Object.SetActive(ServiceMgr.Get<PassCheckServices>().IsVipShow());

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, _ => Init());
        RigisterButtonObjectEvent(m_Activate, _ => PassCheckPurchaseUIForm.Offer());
    }
}
