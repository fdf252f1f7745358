namespace UIFramework;

/// <summary>Base of the windows that open with their sound, and close with a click whenever the player likes.</summary>
public abstract class WindowForm : BaseUIForm
{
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
}
