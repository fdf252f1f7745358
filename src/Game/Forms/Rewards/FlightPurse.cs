using Engine;

namespace MatchGame;

/// <summary>A counter for flights over a form that has none. It slides in from the edge, takes what lands, and goes with the flight.</summary>
public sealed class FlightPurse : Component
{
    private const float SlideTime = 0.25f;

    private float place;

    /// <summary>What slides. Things land on the middle of the purse, which is there at once.</summary>
    public SceneObject _Body = null!;

    /// <summary>How far above its place the body waits.</summary>
    public float away;

    public void Open()
    {
        if (Object.ActiveSelf) return;
        Object.SetActive(true);
        _Body.LocalPosition = _Body.LocalPosition with { Y = place + away };
        _Body.LocalMoveYTo(place, SlideTime).Ease(Ease.OutBack);
    }

    public void Close()
    {
        if (!Object.ActiveSelf) return;
        _Body.KillTweens();
        _Body.LocalPosition = _Body.LocalPosition with { Y = place };
        Object.SetActive(false);
    }

    protected override void OnCreate() => place = _Body.LocalPosition.Y;
}
