/*
 * Closes a window when the countdown from ShowTime runs out or an update message finds the pass no
 * longer open; Hiding ends both the listening and the countdown.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Base of the windows around a running season pass: they close when it ends.</summary>
public abstract class PassCheckWindow : WindowForm
{
    private int timeId;

    public override void Display()
    {
        base.Display();
        ReceiveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
    }

    public override void Hiding()
    {
        RemoveMessage(ProConst.MESSAGE_PASSCHECK_UPDATE, CloseAfterEnd);
        TimeMgr.GetInstance().ClearTimer(timeId);
        base.Hiding();
    }

    protected void ShowTime(Text clock) =>
        TimeMgr.GetInstance().ShowTimeLeft(ref timeId, clock, ServiceMgr.Get<PassCheckServices>().m_passCheckServicesData.endDateTime, CountdownEnum.UpperLimitDay, CloseUIForm);

    private void CloseAfterEnd(object? value)
    {
        // Other forms refresh their VIP view on this same message, so its coming alone is no
        // reason to close.
        if (!ServiceMgr.Get<PassCheckServices>().IsOpen()) CloseUIForm();
    }
}
