using Engine;
using MatchGame;
using UIFramework;

/// <summary>Choice of a language. The whole game changes at once.</summary>
public sealed class LanguageUIForm : WindowForm
{
    public LanguageBtn[] _BtnList = [];
    public SceneObject _close = null!;

    public override void Display()
    {
        base.Display();
        foreach (var button in _BtnList) button.Draw();
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(_close, _ => OnClose());
}
