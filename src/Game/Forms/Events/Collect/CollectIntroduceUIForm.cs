/*
 * Presents the collection's goal and the time left, and offers a way on to playing. Init fills the
 * look, the texts and the clock from the collection's current data and keeps the flag that Play
 * later reads. The close button, the message that the collection has closed and Play itself all
 * leave through OnClose, while Hiding stops the clock that Init started.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>What the collection is about.</summary>
public sealed class CollectIntroduceUIForm : BaseUIForm
{
    private const int PlayText = 1001, LetsGo = 1013;

    private int timeid;
    private bool m_PlayLevelFrontUIForm;

    public SceneObject _Close = null!;
    public SceneObject _Play = null!;
    public Language _PlayText = null!;
    public Text _ClockText = null!;
    public Language _introduceTitle = null!;
    public Language _introduceDescribe = null!;
    public CollectLook _look = null!;

    /// <param name="playLevelFrontUIForm">Play leads to the next level; otherwise the player is only told.</param>
    public void Init(bool playLevelFrontUIForm)
    {
        m_PlayLevelFrontUIForm = playLevelFrontUIForm;
        var collection = ServiceMgr.Get<CollectActivityServices>();
        var data = collection.GetCollectActivityDate();
        _look.Show(data.id);
        _PlayText.LauguageID = playLevelFrontUIForm ? PlayText : LetsGo;
        _introduceTitle.LauguageID = data.introduceTitle;
        _introduceDescribe.LauguageID = data.introduceDescribe;
        var text = _introduceDescribe.Get<Text>()!;
        // Setting LauguageID above has to come first, since the template with its {0} is read back
        // from the text here. Without a stage at data.index the null puts nothing in place of {0}.
        text.Content = string.Format(text.Content, collection.GetStage(data.index)?.Collect);
        TimeMgr.GetInstance().ShowTimeLeft(ref timeid, _ClockText, data.EndTime, CountdownEnum.UpperLimitDay);
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(timeid);
    }

    public override void OnClose() => CloseUIForm();

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_COLLECT_CLOSE, _ => OnClose());
        OnClick(_Close, OnClose);
        RigisterButtonObjectEvent(_Play, _ => Play());
    }

    private void Play()
    {
        if (!m_PlayLevelFrontUIForm) SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        OnClose();
        // OnClose has run by now, so a player who was only told is done here. Otherwise the
        // collection's own form, which opens this one with true, is closed too before the current
        // level is chosen.
        if (!m_PlayLevelFrontUIForm) return;
        CloseUIForm(nameof(CollectUIForm));
        MapLevels.Choose(MapLevels.Current);
    }
}
