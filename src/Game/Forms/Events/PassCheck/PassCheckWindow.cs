using Engine;
using MatchGame;
using UIFramework;

/// <summary>Base of the windows around a running season pass: they close when it ends.</summary>
public abstract class PassCheckWindow : BaseUIForm
{
    private int timeId;

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
    }

    public override void Hiding()
    {
        RemoveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
        TimeMgr.GetInstance().ClearTimer(timeId);
        base.Hiding();
    }

    protected void ShowTime(Text clock) => timeId = PassCheckTime.Show(clock, timeId, CloseUIForm);

    private void CloseAfterEnd(object? value)
    {
        if (!ServiceMgr.Get<PassCheckServices>().IsOpen()) CloseUIForm();
    }
}
