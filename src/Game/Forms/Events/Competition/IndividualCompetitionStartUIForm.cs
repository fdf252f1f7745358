using Engine;
using MatchGame;
using UIFramework;

/// <summary>What the race for trophies is about, and the way to the next ones.</summary>
public sealed class IndividualCompetitionStartUIForm : BaseUIForm
{
    private const int PlayText = 1001, LetsGo = 1013;

    private int _tagCount = -1;

    public SceneObject _play = null!;
    public Language _PlayText = null!;
    public SceneObject _Close = null!;
    public Text _Time = null!;
    public SceneObject _Finished = null!;

    /// <param name="first">It has just opened; otherwise it is only explained.</param>
    /// <param name="action">Called before Play leads away from an explanation.</param>
    public void Init(bool first, Action? action)
    {
        TimeLeft.Show(ref _tagCount, _Time, _Finished, ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData().endDateTime);
        _PlayText.LauguageID = first ? LetsGo : PlayText;
        OnClick(_play, () =>
        {
            if (first) Introduce();
            else Leave(action);
        });
    }

    public override void OnClose() => CloseUIForm();

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(_Close, _ =>
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        OnClose();
    });

    /// <summary>This form stays below the level's door: who turns back there comes to what else waits.</summary>
    private void Introduce()
    {
        if (MapLevels.AllDone) OnClose();
        else UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()?.Init(MapLevels.Current, static () => SendMessage(ProConst.MESSAGE_MAP_SPECIFIED_LEVEL_AVATAR));
    }

    private void Leave(Action? action)
    {
        action?.Invoke();
        OnClose();
        MapLevels.ShowNext();
    }
}
