using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Lets what a level has brought fly onto an entrance. Any entrance can hold one: templates/entrances/icon_flight has it ready, with
/// the picture that flies as its parameter.
/// </summary>
public sealed class PassCheckIconAni : BaseItem
{
    private const float FirstDelay = 0.35f, NextDelay = 0.15f, ShowTime = 0.15f, CollectSoundDelay = 0.45f, EffectDelay = 0.45f, EffectTime = 1.5f;

    /// <summary>The copies don't all appear on one spot.</summary>
    private const int Spread = 15;

    private readonly List<FlyItem> flyItems = [];

    /// <summary>Its copies fly.</summary>
    public SceneObject flyItem = null!;

    /// <summary>The curve: from the first point towards the second to the third.</summary>
    public SceneObject orgincFlyPos = null!, middlePos = null!, tar = null!;

    /// <summary>Its first child tells that everything counts double.</summary>
    public Animator doubleIcon = null!;

    /// <summary>The double mark moves to the left: for entrances at the right edge.</summary>
    public bool doubleLeft;

    /// <summary>How many there are.</summary>
    public Animator countIcon = null!;

    /// <summary>Parts of the curve in a second.</summary>
    public float flySpeed = 2;

    /// <summary>Shown when they land.</summary>
    public SceneObject colloectEff = null!;

    /// <param name="name">For the log.</param>
    /// <param name="num">How many fly. With none nothing happens, and nothing is called.</param>
    /// <param name="endCallBack">Called when the last one appears: the entrance begins to fill while they come.</param>
    public void CreatFly(string name, int num, bool isDouble, Action? endCallBack, bool isAudio)
    {
        Initialization();
        if (num <= 0) return;
        Log.Info($"{name}: {num}");
        for (int i = 0; i < num; i++) Fly(FirstDelay + NextDelay * i, isAudio);
        new Sequence(Object)
            .Interval(FirstDelay + NextDelay * (num - 1)).Call(() => endCallBack?.Invoke())
            .Interval(EffectDelay - FirstDelay + NextDelay).Call(() => colloectEff.SetActive(true))
            .Interval(EffectTime).Call(() => colloectEff.SetActive(false));
        if (isDouble) Play(doubleIcon, doubleLeft ? "PassCheckIconDoubleIconLeft" : "PassCheckIconDoubleIcon");
        countIcon.Get<Text>()!.Content = $"+{num}";
        Play(countIcon, "PassCheckIconCountFly");
    }

    /// <summary>Clears away what is still on its way.</summary>
    public void Initialization()
    {
        foreach (var item in flyItems)
            if (item.flyItem.Exists()) item.flyItem.Destroy();
        flyItems.Clear();
        foreach (var shown in (SceneObject[])[doubleIcon.Object, countIcon.Object, colloectEff]) shown.SetActive(false);
    }

    protected override void OnEnable() => Initialization();

    private static void Play(Animator animator, string clip)
    {
        animator.Object.SetActive(true);
        animator.Play(clip);
    }

    private void Fly(float delay, bool isAudio)
    {
        var copy = flyItem.Copy(Object);
        var random = Scene.Random;
        copy.Position = orgincFlyPos.Position;
        copy.LocalPosition += new Vector3(random.Between(-Spread, Spread + 1), random.Between(-Spread, Spread + 1), 0);
        var item = new FlyItem(copy, copy.Position, delay);
        flyItems.Add(item);
        var animator = copy.Get<Animator>()!;
        new Sequence(copy)
            .Interval(item.delyFlyTime).Call(() =>
            {
                copy.SetActive(true);
                animator.Play("PassCheckIconCollectShow");
                if (!isAudio) return;
                SoundMgr.GetInstance().PlayAudioEffect("icon_appear");
                SoundMgr.GetInstance().PlayAudioEffect("icon_collect", CollectSoundDelay);
            })
            .Interval(ShowTime).Call(() => animator.Play("PassCheckIconCollectFly"))
            .Append(Tween.Number(0, 1, 1 / flySpeed, time => copy.Position = CycleLines(item, time)))
            .Call(() =>
            {
                flyItems.Remove(item);
                copy.Destroy();
            });
    }

    /// <summary>The way bends with its entrance, which may still move to its place.</summary>
    private Vector3 CycleLines(FlyItem item, float time)
    {
        float left = 1 - time;
        return left * left * item.orgnicPos + 2 * time * left * middlePos.Position + time * time * tar.Position;
    }
}
