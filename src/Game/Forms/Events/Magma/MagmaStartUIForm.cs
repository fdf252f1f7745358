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
        OnPlay(_play, static () => Climb.State == MagmaActivityEnum.Join, Play);
    }

    private void Play()
    {
        Climb.Join();
        if (UIMgr.GetInstance().ShowUIForms<MagmaJoinUIForm>() is { } gathering)
        {
            gathering.Hold(TakeOver());
            gathering.Init(Next);
        }
        CloseUIForm();
    }
}
