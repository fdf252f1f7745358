using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the forms from which things fly to their counters, which rise as they land. They grant nothing.</summary>
public abstract class FlightForm : BaseUIForm
{
    private const float EffectTime = 1, CountingTime = 0.5f;

    /// <summary>Of the counters at rest: later they may be met in the middle of a beat.</summary>
    private readonly Dictionary<SceneObject, Vector3> scales = [];

    /// <summary>Not landed yet.</summary>
    private readonly List<GiftItemType> flying = [];

    /// <summary>Coins are among them.</summary>
    private bool counts;
    private Action? action;
    private int _ShowNum;

    /// <summary>They stand in for counters that the form below doesn't have: of coins, lives and boosters.</summary>
    public FlightPurse? _Coins, _Lives, _Boosters;

    /// <summary>Everything flies below it.</summary>
    public SceneObject _BG = null!;

    /// <summary>What sparkles where something lands.</summary>
    public string _EffectName = "";
    public float _TargetScale = 0.1f, _TargetZoomInOut = 0.1f, _TargetReduction = 0.1f;

    /// <summary>A touch, or whoever else closes the form in the middle of it, lets everything arrive at once.</summary>
    public override void Hiding()
    {
        base.Hiding();
        GiftItemType[] left = [.. flying];
        flying.Clear();
        counts = false;
        foreach (var item in left) GameData.GetInstance().Arrive(item.typeID, item.num);
        _BG.KillTweens();
        foreach (var cell in _BG.Children.ToArray())
        {
            cell.KillTweens();
            if (cell.Get<ItemShow>() is { } item) item.PutAway();
            else ObjectPoolMgr.GetInstance().SaveTemplate(cell.Name, cell);
        }
        foreach (var purse in Purses) purse.Close();
        _ShowNum = 0;
        var next = action;
        action = null;
        next?.Invoke();
    }

    protected override void OnCreate() => RigisterButtonDownObjectEvent(Object, _ => CloseUIForm());

    /// <summary>Before anything flies.</summary>
    /// <param name="action">What follows when all has landed.</param>
    protected void Expect(IReadOnlyCollection<GiftItemType> items, Action? action)
    {
        flying.AddRange(items);
        Expect(items.Count, action);
    }

    /// <param name="landings">How many the form has to wait for now. It closes after the last.</param>
    /// <param name="action">What follows then.</param>
    protected void Expect(int landings, Action? action = null)
    {
        // Somebody else's flight may still be on its way; both end together.
        if (action is not null) this.action += new HandOver(action).Run;
        // What lies below may be pressed meanwhile, unless it is about to go.
        _BG.Get<Image>()!.CatchesPointer = this.action is not null;
        _ShowNum += landings;
        if (_ShowNum == 0) CloseUIForm();
    }

    private IEnumerable<FlightPurse> Purses => new[] { _Coins, _Lives, _Boosters }.OfType<FlightPurse>();

    /// <summary>The one on the form in view: the last that lies on the screen.</summary>
    protected SceneObject? Counter(GameDataEnum kind)
    {
        counts |= kind == GameDataEnum.CION;
        var (tag, purse) = kind switch
        {
            GameDataEnum.CION => (CionColumn.Tag, _Coins),
            GameDataEnum.LIFE or GameDataEnum.UNLIMITEDLIFE => ("life", _Lives),
            _ => ("prop", _Boosters),
        };
        var camera = CanvasScreen.GetInstance().View;
        var below = UIMgr.GetInstance().TopUnder(static form => form is FlightForm or RewardForm or OccludeUIForm or GuideWindow);
        var counter = Scene.FindByTag(tag).FindLast(counter => (purse is null || counter.GetInParents<BaseUIForm>() == below) &&
            camera.WorldToScreen(counter.Position) is { X: >= 0 and <= Screen.Width, Y: >= 0 and <= Screen.Height });
        if (counter is null && purse is not null)
        {
            purse.Open();
            counter = purse.Object;
        }
        if (counter is not null) scales.TryAdd(counter, counter.LocalScale);
        return counter;
    }

    /// <summary>Things land on the counter's picture, not on its number.</summary>
    protected static SceneObject Place(SceneObject counter) => counter.Find("icon") ?? counter;

    protected void Land(Sequence flight, ItemShow cell, SceneObject target) => flight.Call(() =>
    {
        var item = cell._giftItemType!;
        SoundMgr.GetInstance().PlayAudioEffect("sound_getlife");
        cell.PutAway();
        DisplayCompleted(item, target);
    });

    /// <summary>Without a counter in view it is simply there.</summary>
    protected void Fade(Sequence flight, ItemShow cell, float seconds)
    {
        var item = cell._giftItemType!;
        flight.Interval(seconds).Append(cell.Object.FadeTo(0, seconds)).Call(() =>
        {
            cell.PutAway();
            DisplayCompleted(item, null);
        });
    }

    protected void DisplayCompleted(GiftItemType item, SceneObject? target)
    {
        GameData.GetInstance().Arrive(item.typeID, flying.Remove(item) ? item.num : 0); // a coin stands for many
        SendMessage(ProConst.MESSAGE_REVISE_SORT_ORDER);
        if (target.Exists()) Pulse(target);
        if (--_ShowNum > 0) return;
        if (!counts && !Purses.Any(static purse => purse.Object.ActiveSelf)) CloseUIForm();
        else new Sequence(_BG).Interval(CountingTime + 0.1f).Call(() => Expect(0)); // the player sees what it has come to
    }

    private void Pulse(SceneObject target)
    {
        if (!scales.TryGetValue(target, out var scale)) return;
        target.KillTweens();
        new Sequence(target).Append(target.ScaleTo(scale + new Vector3(_TargetScale, _TargetScale, 0), _TargetZoomInOut)).Append(target.ScaleTo(scale, _TargetReduction));
        if (_EffectName.Length > 0) Sparkle(_EffectName, Place(target));
    }

    /// <summary>Shows an effect for a moment where something has landed.</summary>
    internal static void Sparkle(string effectName, SceneObject place)
    {
        if (ResourcesMgr.GetInstance().LoadAsset(effectName) is not { } effect) return;
        effect.SetParent(place, keepWorld: false);
        effect.LocalPosition = default;
        new Sequence(effect).Interval(EffectTime).Call(() => effect.Destroy());
    }
}
