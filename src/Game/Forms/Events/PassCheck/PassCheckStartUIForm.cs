using Engine;
using UIFramework;

/// <summary>A new season pass begins.</summary>
public sealed class PassCheckStartUIForm : PassCheckWindow
{
    public SceneObject m_Activate = null!;
    public Text m_Clock = null!;
    public SceneObject m_Close = null!;

    public void Init() => ShowTime(m_Clock);

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(m_Close, _ => OnClose());
        RigisterButtonObjectEvent(m_Activate, _ => Enter());
    }

    /// <summary>What waits for this form waits for the pass from now on.</summary>
    private void Enter()
    {
        if (UIMgr.GetInstance().ShowUIForms<PassCheckUIForm>() is { } pass)
        {
            pass.Hold(TakeOver());
            pass.Init();
        }
        OnClose();
    }
}
