using Engine;
using MatchGame;
using UIFramework;

/// <summary>Choice of the player's picture.</summary>
public sealed class HeadUIForm : WindowForm
{
    private string _head = "";
    private Action? _Action;

    public SceneObject _Close = null!;
    public SceneObject _Btn = null!;

    /// <summary>The pictures in their order.</summary>
    public HeadItem[] _Content = [];

    /// <param name="action">Runs when the form closes, before a new picture is stored.</param>
    public void Init(Action? action)
    {
        _Action = action;
        _head = ServiceMgr.Get<HeadServices>().GetName();
        for (int i = 0; i < _Content.Length; i++) _Content[i].Init($"head{i + 1}");
    }

    public override void OnClose()
    {
        base.OnClose();
        _Action?.Invoke();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Btn, _ =>
        {
            OnClose();
            ServiceMgr.Get<HeadServices>().SetName(_head);
        });
        ReceiveMessage(ProConst.MESSAGE_HEAD_SELECTED, name => _head = name as string ?? _head);
    }
}
