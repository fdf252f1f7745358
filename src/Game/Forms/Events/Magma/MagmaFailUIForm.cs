using Engine;
using MatchGame;
using UIFramework;

/// <summary>After a fall: when the next climb may begin.</summary>
public sealed class MagmaFailUIForm : EventWindow
{
    public SceneObject[] _Close = [];

    /// <summary>The words that belong to the time.</summary>
    public SceneObject[] _Countdown = [];

    public void Init(Action? action)
    {
        var climb = ServiceMgr.Get<MagmaActivityServices>();
        climb.SeeFall();
        Begin(climb.Next, action, ShowWords);
        ShowWords();
        foreach (var button in _Close) OnClick(button, OnClose);
    }

    private void ShowWords()
    {
        foreach (var part in _Countdown) part.SetActive(!_Finished.ActiveSelf);
    }
}
