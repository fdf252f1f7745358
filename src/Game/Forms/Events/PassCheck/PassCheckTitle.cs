/*
 * Makes both column heads answer a tap: the free one only plays a click, the paid one calls
 * PassCheckPurchaseUIForm.Offer, which plays that sound itself.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The heads of both columns of the season pass.</summary>
public sealed class PassCheckTitle : ScrollViewItem
{
    public SceneObject m_Free = null!;
    public SceneObject m_Vip = null!;

    public override void Init()
    {
        base.Init();
        RigisterButtonObjectEvent(m_Free, _ => SoundMgr.GetInstance().PlayAudioEffect("UI_Btn"));
        RigisterButtonObjectEvent(m_Vip, _ => PassCheckPurchaseUIForm.Offer());
    }
}
