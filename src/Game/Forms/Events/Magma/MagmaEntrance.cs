/*
 * Keeps the main screen's entrance to the climb in step with the climb's state and opens the form
 * that fits it. OnCreate subscribes to two messages and draws once; each message runs Init again,
 * which reads everything afresh, so Init must stay repeatable.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The climb on the main screen.</summary>
public sealed class MagmaEntrance : BaseItem
{
    /// <summary>
    /// Handed to TimeLeft by reference on each Init, so that the running countdown's id is kept
    /// between calls.
    /// </summary>
    private int countdownId = -1;

    public SceneObject _Entrance = null!;

    /// <summary>How high the player stands.</summary>
    public Slider _schedule = null!;
    public SceneObject _scheduleBG = null!;
    public Text _Timing = null!;
    public SceneObject _Finished = null!;

    /// <summary>A climb is on offer.</summary>
    public SceneObject _numberbg = null!;

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    public override void Init()
    {
        var (state, climb) = (Climb.State, Climb.GetMagmaActivityData());
        _Entrance.SetActive(state != MagmaActivityEnum.None);
        _scheduleBG.SetActive(state == MagmaActivityEnum.Open);
        _numberbg.SetActive(state == MagmaActivityEnum.Join);
        // The bar runs from 0.1 at level 0 to 0.9 at the top; halfway up it stands at 0.5. The
        // cast keeps the fraction.
        _schedule.Value = (float)climb.level / MagmaActivityServices.Top * 0.8f + 0.1f;
        // After a fall the time counts to the end of the wait, otherwise to the end of the event.
        TimeLeft.Show(ref countdownId, _Timing, _Finished, state == MagmaActivityEnum.Fail ? climb.CDDateTime : climb.EndDateTime);
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_MAGMA_UPDATE, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_MAP_BACK_MAP, _ => Init()); // there is a level less
        OnClick(_Entrance, OnButton);
        Init();
    }

    private static void OnButton()
    {
        var forms = UIMgr.GetInstance();
        switch (Climb.State)
        {
            case MagmaActivityEnum.Join: forms.ShowUIForms<MagmaStartUIForm>()?.Init(null); break;
            case MagmaActivityEnum.Open: forms.ShowUIForms<MagmaUIForm>()?.Init(null, MagmaActivityVictoryOrFailEnum.None); break;
            case MagmaActivityEnum.Fail: forms.ShowUIForms<MagmaFailUIForm>()?.Init(null); break;
        }
    }
}
