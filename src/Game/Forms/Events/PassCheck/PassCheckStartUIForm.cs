using Engine;
using MatchGame;
using UIFramework;

/// <summary>A new season pass begins.</summary>
public sealed class PassCheckStartUIForm : BaseUIForm
{
    private int timeId;

    public SceneObject m_Activate = null!;
    public Text m_Clock = null!;
    public SceneObject m_Close = null!;

    public void Init()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
        timeId = PassCheckTime.Show(m_Clock, timeId, CloseUIForm);
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    public override void Hiding()
    {
        TimeMgr.GetInstance().ClearTimer(timeId);
        base.Hiding();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(m_Close, _ => OnClose());
        RigisterButtonObjectEvent(m_Activate, _ => Enter());
    }

    /// <summary>What waits for this form waits for the pass from now on.</summary>
    private void Enter()
    {
        var waiting = TakeOver();
        if (UIMgr.GetInstance().ShowUIForms<PassCheckUIForm>() is { } pass)
        {
            pass.Hold(waiting);
            pass.Init();
        }
        else
        {
            Hold(waiting);
        }
        OnClose();
    }
}
