using Engine;
using UIFramework;

/// <summary>How the climb works. It lies over the volcano.</summary>
public sealed class MagmaTutorialUIForm : BaseUIForm
{
    public SceneObject _TapToCintinue = null!;

    public void Init(Action? action) => OnClick(_TapToCintinue, () =>
    {
        CloseUIForm();
        action?.Invoke();
    });
}
