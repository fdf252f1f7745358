using Engine;
using MatchGame;
using UIFramework;

/// <summary>Invites the player to the climb.</summary>
public sealed class MagmaStartUIForm : BaseUIForm
{
    private Action? _Action;
    private int _tagCount = -1;

    public SceneObject _play = null!;
    public SceneObject _Close = null!;
    public Text _Time = null!;
    public SceneObject _Finished = null!;

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <param name="action">What follows when the player has seen enough of the volcano.</param>
    public void Init(Action? action)
    {
        _Action = action;
        TimeLeft.Show(ref _tagCount, _Time, _Finished, Climb.GetMagmaActivityData().EndDateTime);
        OnClick(_Close, OnClose);
        OnClick(_play, Play);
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

    private void Play()
    {
        // The day may have ended under this form.
        if (Climb.GetMagmaActivityData().magmaActivityEnum != MagmaActivityEnum.Join)
        {
            OnClose();
            return;
        }
        Climb.Join();
        if (UIMgr.GetInstance().ShowUIForms<MagmaJoinUIForm>() is { } gathering)
        {
            gathering.Hold(TakeOver());
            gathering.Init(_Action);
        }
        CloseUIForm();
    }
}
