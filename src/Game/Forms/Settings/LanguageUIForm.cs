using Engine;
using MatchGame;
using UIFramework;

/// <summary>Choice of a language. The whole game changes at once.</summary>
public sealed class LanguageUIForm : BaseUIForm
{
    public LanguageBtn[] _BtnList = [];
    public SceneObject _close = null!;

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
        foreach (var button in _BtnList) button.Draw();
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(_close, _ => OnClose());
}
