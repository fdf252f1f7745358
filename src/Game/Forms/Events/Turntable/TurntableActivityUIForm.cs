using System.Globalization;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The prize wheel.</summary>
public sealed partial class TurntableActivityUIForm : BaseUIForm
{
    private const int SpinText = 1402;
    private int _TimeTag, _NextTag;

    public SceneObject _cloes = null!;

    /// <summary>The button: a free turn, or one for an advert.</summary>
    public SceneObject _ADSpin = null!;
    public Text _ADSpinText = null!;
    public SceneObject _ADSpinImg = null!;

    /// <summary>The free turn waits.</summary>
    public SceneObject _Point = null!;

    /// <summary>Shows when the next day begins, once this one's turns are spent.</summary>
    public SceneObject _NextFreeSpinTiem = null!;
    public Text _NextFreeSpin = null!;

    /// <summary>Until then it says that there is a free turn every day.</summary>
    public SceneObject _EveryDay = null!;

    /// <summary>Tells why the next turn waits, while no video is to be had.</summary>
    public SceneObject _NoVideo = null!;

    private static TurntableActivityServices Wheel => ServiceMgr.Get<TurntableActivityServices>();

    private static TimeMgr Clock => TimeMgr.GetInstance();

    public void Init()
    {
        ShowReward();
        TurntableActivityUpdate(null);
        StartLights();
    }

    public override void Display()
    {
        base.Display();
        Say("UI_PopUp");
    }

    public override void Hiding()
    {
        base.Hiding();
        Clock.ClearTimer(_TimeTag);
        Clock.ClearTimer(_NextTag);
        StopWheel();
    }

    /// <summary>A turning wheel is watched to its end.</summary>
    public override void OnClose()
    {
        if (IsTurning) return;
        Say("UI_Btn");
        CloseUIForm();
    }

    /// <summary>Also when a new day has begun.</summary>
    public void TurntableActivityUpdate(object? value)
    {
        BtnADSpin();
        Schedule();
        NextFreeSpin();
    }

    /// <summary>Makes the button what the day still offers.</summary>
    public void BtnADSpin()
    {
        if (IsTurning || !Object.ActiveSelf) return;
        Clock.ClearTimer(_TimeTag);
        bool free = Wheel.GetFreeNum() == 0;
        _Point.SetActive(free);
        _EveryDay.SetActive(!free && Wheel.HasAdvertTurns);
        _NoVideo.SetActive(false);
        _ADSpinImg.SetActive(!free && Wheel.HasAdvertTurns);
        LanguageMgr.GetInstance().ShowText(SpinText, _ADSpinText);
        if (free)
        {
            Offer(SpinFree);
            return;
        }
        _ADSpinText.Content = string.Format(CultureInfo.InvariantCulture, _ADSpinText.Content, Wheel.GetADNum());
        if (!Wheel.HasAdvertTurns)
        {
            Offer(null);
            NextFreeSpin();
        }
        else if (Wheel.PauseLeft > 0)
        {
            Offer(null);
            Clock.ShowTimeLeft(ref _TimeTag, _ADSpinText, Wheel.GetADTime(), CountdownEnum.UpperLimitMinute, BtnADSpin);
        }
        else if (ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_SPIN))
        {
            Tracker.This.TrackAdShowButton(ProConst.AD_PAGE_SPIN);
            Offer(Watch);
        }
        else
        {
            Offer(null);
            _NoVideo.SetActive(true);
        }
    }

    public void NextFreeSpin()
    {
        Clock.ClearTimer(_NextTag);
        bool spent = Wheel.GetFreeNum() > 0 && !Wheel.HasAdvertTurns;
        _NextFreeSpinTiem.SetActive(spent);
        if (spent) Clock.ShowTimeLeft(ref _NextTag, _NextFreeSpin, Wheel.NextDay, CountdownEnum.UpperLimitMinute);
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_cloes, _ => OnClose());
        RigisterButtonObjectEvent(_Gift, _ => ShowBox());
        ReceiveMessage(ProConst.TURNTABLE_ACTIVITY_UPDATE, value =>
        {
            if (Object.ActiveSelf) TurntableActivityUpdate(value);
        });
        ReceiveMessage(ProConst.AD_LOAD_SUCCEEDED, _ => BtnADSpin());
    }

    private static void Say(string sound) => SoundMgr.GetInstance().PlayAudioEffect(sound);

    /// <param name="tap">Null leaves the button grey.</param>
    private void Offer(Action? tap)
    {
        _ADSpin.Get<Button>()!.Interactable = tap is not null;
        if (tap is null)
        {
            PutGrey.SetImagesToGray(_ADSpin);
            RemoveButtonObjectEvent(_ADSpin);
            return;
        }
        PutGrey.SetImagesToNormal(_ADSpin);
        RigisterButtonObjectEvent(_ADSpin, _ =>
        {
            if (IsTurning) return;
            Say("UI_Btn");
            tap();
        });
    }

    /// <summary>The turn that is spent and what it brings are one write.</summary>
    private void SpinFree()
    {
        using var together = DataMgr.Together();
        Wheel.AddFreeNum();
        SpinTheWheel(randomTime, ad: false);
    }

    private void Watch()
    {
        Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_SPIN);
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_SPIN, _ =>
        {
            Wheel.AddADNum();
            Wheel.StartPause();
            SpinTheWheel(randomTime, ad: true);
        });
    }
}
