using Engine;
using MatchGame;
using UIFramework;

/// <summary>The wheel turns with weight, ticks past its pins and hardly gets over the last one.</summary>
public sealed partial class TurntableActivityUIForm
{
    private const float anglePerItem = 360f / TurntableActivityServices.Sectors;

    /// <summary>Degrees before a pin's release in which it bends the pointer, and how far.</summary>
    private const float Touch = 9, Bend = 24;

    private const float Cheer = 0.45f;

    private RollState _CurState;
    private int itemNumber;
    private bool _CycleLight = true;
    private SequenceAnimation? sequenceAnimation;

    public SceneObject _RollPanel = null!;

    /// <summary>Hangs over the wheel's edge.</summary>
    public SceneObject _Pointer = null!;

    /// <summary>Around the rim.</summary>
    public Image[] _Light = [];

    /// <summary>Shows at the prize for as long as the wheel stands still before it is handed over.</summary>
    public SceneObject _Won = null!;

    public Skeleton _Bear = null!;

    /// <summary>Seconds of a turn, and how often the wheel goes round beyond what it must.</summary>
    public int randomTime = 4;

    /// <summary>How far it has come, by the part of its time that is over.</summary>
    public Curve animationCurves = null!;

    private enum RollState { None, Speed }

    private bool IsTurning => _CurState == RollState.Speed;

    /// <summary>The prize is drawn and granted before the wheel moves: whoever leaves now has it.</summary>
    public void SpinTheWheel(float time, bool ad)
    {
        using (DataMgr.Together())
        {
            Wheel.AddBoxNum();
            itemNumber = Wheel.GetRandomID();
            Wheel.ReceiveGift(itemNumber);
        }
        if (!Object.ActiveInHierarchy) return;
        Clock.ClearTimer(_TimeTag);
        _CurState = RollState.Speed;
        _Point.SetActive(false);
        PutGrey.SetImagesToGray(_ADSpin);
        _Bear.Set(0, "nervous_2", true);
        TestCard.WhenGone(() => // the player sees it turn
        {
            if (IsTurning) StartRoutine(Turn(time, ad));
        });
    }

    /// <summary>Neighbours shine by turns.</summary>
    /// <param name="repeat">Goes on by itself.</param>
    public void Light(bool phase, bool repeat)
    {
        for (int i = 0; i < _Light.Length; i++)
            _Light[i].Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>((phase ? i + 1 : i) % 2 == 1 ? "Texture/Turntable/UI_lightOFF" : "Texture/Turntable/UI_lightON");
        if (repeat) sequenceAnimation = new SequenceAnimation().AppendInterval(0.5f).AppendCallback(() => Light(_CycleLight = !_CycleLight, repeat: false)).Loop();
    }

    private void StartLights()
    {
        sequenceAnimation?.Kill();
        Light(_CycleLight, repeat: true);
    }

    private void StopWheel()
    {
        sequenceAnimation?.Kill();
        Rest();
    }

    private void Rest()
    {
        _CurState = RollState.None;
        _Won.SetActive(false);
        _Bear.Set(0, "idle", true);
    }

    private IEnumerator<Wait> Turn(float time, bool ad)
    {
        float start = Remainder(_RollPanel.LocalAngle, 360), end = anglePerItem * (itemNumber - 0.5f) - 360 * randomTime, bent = 0;
        for (float timer = 0; timer < time; timer += Scene.Clock.StepTime)
        {
            float before = _RollPanel.LocalAngle, angle = start + (end - start) * animationCurves.Evaluate(timer / time);
            _RollPanel.LocalAngle = angle;
            if (MathF.Floor(angle / anglePerItem) < MathF.Floor(before / anglePerItem)) Say("click");
            // A pin pushes the pointer aside until it slips off.
            bent = Math.Max(bent * 0.8f, Bend * (1 - Remainder(angle, anglePerItem) / Touch));
            _Pointer.LocalAngle = bent;
            if (timer >= time - Cheer && !_Won.ActiveSelf) CelebrateSector();
            yield return Wait.Step;
        }
        _RollPanel.LocalAngle = end;
        _Pointer.LocalAngle = 0;
        Wheel.ReceiveAnimation(itemNumber, Schedule);
        Rest();
        if (ad) Wheel.StartPause();
        BtnADSpin();
    }

    private static float Remainder(float angle, float full) => angle - MathF.Floor(angle / full) * full;

    private void CelebrateSector()
    {
        Say("bell");
        _Won.SetActive(true);
        _Bear.Set(0, "victory", true);
        var prize = _RewardLiset[itemNumber - 1].image.Object;
        new Sequence(prize).Append(prize.ScaleTo(1.3f, 0.14f).Ease(Ease.OutQuad)).Append(prize.ScaleTo(1, 0.24f).Ease(Ease.OutBack));
    }
}
