using Engine;
using MatchGame;
using UIFramework;

/// <summary>Invites the player to the climb.</summary>
public sealed class MagmaStartUIForm : EventWindow
{
    public SceneObject _play = null!;
    public SceneObject _Close = null!;

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <param name="action">What follows when the player has seen enough of the volcano.</param>
    public void Init(Action? action)
    {
        Begin(Climb.GetMagmaActivityData().EndDateTime, action);
        OnClick(_Close, OnClose);
        OnClick(_play, Play);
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
            gathering.Init(Next);
        }
        CloseUIForm();
    }
}
