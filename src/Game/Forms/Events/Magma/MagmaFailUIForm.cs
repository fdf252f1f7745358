using Engine;
using MatchGame;
using UIFramework;

/// <summary>After a fall: when the next climb may begin.</summary>
public sealed class MagmaFailUIForm : BaseUIForm
{
    private Action? _Action;
    private int _tagCount = -1;

    public SceneObject[] _Close = [];
    public Text _Time = null!;
    public SceneObject _Finished = null!;

    public void Init(Action? action)
    {
        _Action = action;
        TimeLeft.Show(ref _tagCount, _Time, _Finished, ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData().CDDateTime);
        foreach (var button in _Close) OnClick(button, OnClose);
    }

    public override void OnClose()
    {
        _Action?.Invoke();
        CloseUIForm();
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
    }
}
