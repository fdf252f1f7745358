using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Small things that move on the map: lanterns flicker and the player's mark floats while somebody is there. When nobody has touched
/// anything for a while, all of it rests, so that nothing needs to be drawn, but for a hop now and then: of Play, or of an entrance.
/// </summary>
public sealed class HomeLife : Component, IUpdate
{
    private const float Awake = 12, BetweenHops = 5;

    /// <summary>Lanterns change so many steps apart: enough for a flame, and a fraction of the pictures.</summary>
    private const int FlameSteps = 6;

    private float sinceTouch;
    private float untilHop = BetweenHops;
    private int next;
    private bool awake = true; // the mark floats as soon as the map opens

    public MapView map = null!;
    public SceneObject play = null!;

    protected override void OnEnable() => WakeUp();

    void IUpdate.Update()
    {
        if (Scene.Input.Touches.Count > 0) WakeUp();
        if (UIMgr.GetInstance().CurrentShowUIFormsTopName() != nameof(MainUIForm)) return; // seen through a dark mask at most
        sinceTouch += Scene.Clock.StepTime;
        if (awake && sinceTouch > Awake)
        {
            awake = false;
            map.Rest();
        }
        if (awake && Scene.Clock.Steps % FlameSteps == 0) map.Flicker();
        untilHop -= Scene.Clock.StepTime;
        if (untilHop > 0) return;
        untilHop = BetweenHops;
        Hop();
    }

    private void WakeUp()
    {
        sinceTouch = 0;
        if (awake) return;
        awake = true;
        map.Float();
    }

    /// <summary>Play and the entrances that are shown, by turns.</summary>
    private void Hop()
    {
        var entrances = Object.GetAll<EntranceSlot>(includeInactive: false).Where(static slot => slot.Shown).ToList();
        if (next > entrances.Count) next = 0;
        if (next == 0) Pulse();
        else entrances[next - 1].Hop();
        next++;
    }

    private void Pulse() => new Sequence(play)
        .Append(play.ScaleTo(1.06f, 0.16f)).Append(play.ScaleTo(0.98f, 0.14f)).Append(play.ScaleTo(1.03f, 0.12f)).Append(play.ScaleTo(1, 0.16f));
}
