using Engine;
using MatchGame;
using UIFramework;

/// <summary>After a fall: when the next climb may begin.</summary>
public sealed class MagmaFailUIForm : EventWindow
{
    public SceneObject[] _Close = [];

    public void Init(Action? action)
    {
        Begin(ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData().CDDateTime, action);
        foreach (var button in _Close) OnClick(button, OnClose);
    }
}
