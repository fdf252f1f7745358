using Engine;
using MatchGame;
using UIFramework;

/// <summary>Tells how the season pass works.</summary>
public sealed class PassCheckLuminaryUIForm : BaseUIForm
{
    public SceneObject m_btn = null!;

    public void Init() => SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    public override void Display()
    {
        base.Display();
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
    }

    public override void Hiding()
    {
        RemoveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
        base.Hiding();
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(m_btn, _ => OnClose());

    private void CloseAfterEnd(object? value)
    {
        if (!ServiceMgr.Get<PassCheckServices>().IsOpen()) CloseUIForm();
    }
}
