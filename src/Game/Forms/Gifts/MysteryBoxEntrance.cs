/*
 * Sends a present across the screen in a loop that renews itself. A message starts it through
 * Play, and each flight, after a pause, calls MoveBtn again. A tap or the main form's message ends
 * the loop by killing the tweens on _Entrance.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A present flies over the home screen, again and again, until it is caught.</summary>
public sealed class MysteryBoxEntrance : BaseItem
{
    private const float FlightTime = 20;

    public SceneObject _Entrance = null!;
    public Skeleton _Gift = null!;

    public void Play(object? value)
    {
        // Asked only on this message; later rounds go straight to MoveBtn.
        if (ServiceMgr.Get<MysteryBoxServices>().IsStart()) MoveBtn();
    }

    public void ClearTimeout(object? value)
    {
        _Entrance.KillTweens();
        _Entrance.SetActive(false);
    }

    /// <summary>From the right edge to the left one.</summary>
    public void MoveBtn()
    {
        ClearTimeout(null);
        _Entrance.SetActive(true);
        _Gift.Set(0, "animation", loop: true);
        // Half the area plus the whole entrance: widths of 1000 and 200 give 700, so it flies from
        // 700 to -700.
        float edge = Object.Area!.Width / 2 + _Entrance.Area!.Width;
        _Entrance.LocalPosition = new(edge, 0, 0);
        new Sequence(_Entrance).Append(_Entrance.LocalMoveXTo(-edge, FlightTime).Ease(Ease.Linear)).Interval(CommonTable.Consume("MysteryBoxTime")).Call(MoveBtn);
    }

    protected override void OnCreate()
    {
        _Entrance.SetActive(false);
        RigisterButtonObjectEvent(_Entrance, _ =>
        {
            ClearTimeout(null);
            UIMgr.GetInstance().ShowUIForms<MysteryBoxUIForm>()?.Init();
        });
        ReceiveMessage(ProConst.MESSAGE_MYSTERY_BOX, Play);
        ReceiveMessage(ProConst.MAIN_UI_FORM_DISPKAY, ClearTimeout);
    }
}
