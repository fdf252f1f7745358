using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The paid pass, as a way to go on with a lost level.</summary>
public sealed class PassCheckResurrectionItem : BaseItem
{
    private Action? m_action;

    public HeadItem _HeadPortrait = null!;
    public SceneObject m_Activate = null!;
    public Text _Step = null!;

    /// <param name="step">Moves that it brings.</param>
    /// <param name="action">Goes on after it was bought.</param>
    public void Init(int step, Action action)
    {
        m_action = action;
        _HeadPortrait.InitShowVip();
        _Step.Content = $"+{step}";
        Object.SetActive(ServiceMgr.Get<PassCheckServices>().IsVipShow());
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(m_Activate, _ => PassCheckPurchaseUIForm.Offer(m_action, _Step.Content));
}
