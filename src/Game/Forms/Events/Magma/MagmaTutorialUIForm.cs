using Engine;
using UIFramework;

/// <summary>How the climb works. It lies over the volcano.</summary>
public sealed class MagmaTutorialUIForm : BaseUIForm
{
    public SceneObject _TapToCintinue = null!;

    public void Init(Action? action) => RigisterButtonObjectEvent(_TapToCintinue, _ =>
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
        action?.Invoke();
    });
}
