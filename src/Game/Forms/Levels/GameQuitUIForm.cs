using Engine;
using UIFramework;

/// <summary>Asks whether to leave the game.</summary>
public sealed class GameQuitUIForm : BaseUIForm
{
    public SceneObject _Close = null!;
    public SceneObject _Play = null!;

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Play, _ =>
        {
            OnClose();
            Scene.Application.Quit();
        });
    }
}
