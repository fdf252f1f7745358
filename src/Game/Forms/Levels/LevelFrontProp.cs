using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A booster that the player may take into the level.</summary>
public sealed class LevelFrontProp : BaseItem
{
    private const float FlyingSize = 1.7f;

    private bool _checked;
    private double taken, arrival;
    private int known;
    private bool buys; // the window that sells it was opened from here

    /// <summary>The kind that is counted, and the one that is unlimited for a time.</summary>
    public GameDataEnum _GameDataEnum;
    public GameDataEnum _GameDataEnumUnlimited;

    public SceneObject _lock = null!;

    /// <summary>From which level on it can be had.</summary>
    public Text _unlockText = null!;
    public SceneObject _timebg = null!;
    public Text _timeText = null!;
    public SceneObject _pitchon = null!;
    public SceneObject _add = null!;
    public SceneObject _unlimited = null!;
    public SceneObject _numberbg = null!;
    public Text _numberText = null!;
    public SceneObject _popr = null!;

    /// <summary>Taps on what was just bought: it isn't chosen yet.</summary>
    public SceneObject hand = null!;
    public Image _bg = null!;
    public Sprite? _bgChecked;
    public Sprite? _bgNotChecked;

    /// <summary>What was just bought is still on its way.</summary>
    public bool Arrives => Scene.Clock.Elapsed < arrival;

    private int countdown;

    private static bool IsUnlocked => DataMgr.GetObjectData<bool>(ProConst.FRONT_PROPS_UNLOCK);

    /// <summary>What is free for a while can be used before its lesson.</summary>
    private bool IsLocked => !IsUnlocked && TimeLeft <= 0;

    private int Stock => GameData.GetInstance().GetData(_GameDataEnum);

    private int TimeLeft => GameData.GetInstance().GetData(_GameDataEnumUnlimited);

    public override void Init()
    {
        _checked = false;
        known = Stock;
        TimeMgr.GetInstance().ClearTimer(countdown);
        bool wasLocked = _lock.ActiveSelf;
        if (IsLocked) NotUnlocked();
        else if (TimeLeft > 0) UnlimitedProp();
        else if (Stock <= 0) NoProp();
        else HaveProp();
        if (wasLocked && IsUnlocked) Unlock();
    }

    /// <summary>The player takes one along of those that are counted.</summary>
    public bool IsChosen => _checked;

    /// <summary>What the level gets; 0 for nothing.</summary>
    public GameDataEnum GetProp() => TimeLeft > 0 ? _GameDataEnumUnlimited : _checked ? _GameDataEnum : GameDataEnum.NORMAL;

    public void Choose()
    {
        (_checked, taken) = (true, Scene.Clock.Elapsed);
        Checked();
    }

    public void UpdateInit(object? value)
    {
        bool more = Stock > known && !_lock.ActiveSelf && Object.ActiveInHierarchy;
        Init();
        if (more) Arrive();
    }

    public void NotUnlocked()
    {
        Show(_lock, _popr);
        _unlockText.Content = ServiceMgr.Get<GuideMrg>().GetUnlockText(ProConst.FRONT_PROPS_UNLOCK);
    }

    /// <summary>What was bought comes from the middle of the screen, where it was sold.</summary>
    private void Arrive()
    {
        arrival = Scene.Clock.Elapsed + BoughtBooster.Time;
        BoughtBooster.FlyTo(_popr, _numberbg, above: Object.Parent!.Parent!, Object.GetInParents<BaseUIForm>()!.Object.Position, FlyingSize, () =>
        {
            SoundMgr.GetInstance().PlayAudioEffect("sound_getlife");
            FlightForm.Sparkle("UITemplates/UIReward/LandingSparks", _popr);
            hand.SetActive(buys && !_checked && TimeLeft <= 0);
            buys = false;
        });
    }

    /// <summary>Over what can be had from now on, the lock springs open.</summary>
    private void Unlock()
    {
        _lock.SetActive(true);
        bool counts = _numberbg.ActiveSelf;
        _numberbg.SetActive(false);
        var picture = _lock.Get<Animator>()!;
        picture.Play("open");
        _lock.KillTweens();
        new Sequence(_lock).Interval(picture.StateLength).Call(() =>
        {
            _lock.SetActive(false);
            if (counts && !_checked) _numberbg.SetActive(true);
        });
    }

    public void UnlimitedProp()
    {
        Show(_timebg, _unlimited);
        _bg.Sprite = _bgChecked;
        countdown = TimeMgr.GetInstance().SetCountdown(TimeLeft, _timeText, CountdownEnum.UpperLimitMinute, _ => Init());
    }

    public void HaveProp()
    {
        Show(_numberbg, _popr);
        _bg.Sprite = _bgNotChecked;
        _numberText.Content = Stock.ToString();
    }

    public void NoProp()
    {
        Show(_add, _popr);
        _bg.Sprite = _bgNotChecked;
    }

    public void Checked()
    {
        Show(_pitchon, _popr);
        _bg.Sprite = _bgChecked;
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(Object, _ => Tap());
        string[] messages = _GameDataEnum switch
        {
            GameDataEnum.BOMB => [ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_1, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_1],
            GameDataEnum.CUBE => [ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_2, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_2],
            _ => [ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_3, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_3],
        };
        foreach (string message in messages) ReceiveMessage(message, UpdateInit);
    }

    protected override void OnDestroy()
    {
        TimeMgr.GetInstance().ClearTimer(countdown);
        base.OnDestroy();
    }

    private void Tap()
    {
        SoundMgr.GetInstance().PlayAudioEffect(IsLocked ? "sound_unlock" : "UI_Btn");
        if (IsLocked) _lock.Get<Animator>()?.Play("rattle");
        if (IsLocked || TimeLeft > 0) return;
        if (_checked)
        {
            if (Scene.Clock.Elapsed - taken <= Pointers.DoubleClick) return; // nobody takes a boost to put it back at once
            _checked = false;
            if (Stock > 0) HaveProp();
            else NoProp();
        }
        else if (Stock > 0) Choose();
        else
        {
            buys = true;
            UIMgr.GetInstance().ShowUIForms<LevelArrowUIForm>()?.Init(TemporaryData.Current.InLevel, _GameDataEnum);
        }
    }

    private void Show(params SceneObject[] shown)
    {
        foreach (var part in new[] { _lock, _timebg, _pitchon, _add, _unlimited, _numberbg, _popr, hand }) part.SetActive(Array.IndexOf(shown, part) >= 0);
    }
}
