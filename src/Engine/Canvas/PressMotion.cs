/*
 * Press, Release and Stop only switch a phase and restart its clock, and each Advance turns the
 * time passed into a scale and a drop for the item.
 */
namespace Engine;

/// <summary>How a pressed button feels: it sinks and shrinks, and springs back when released.</summary>
internal sealed class PressMotion(SceneObject item)
{
    private const float PressTime = 0.08f, PressedScale = 0.94f, PressedDrop = 4;
    /// <summary>
    /// The spring starts at 1.05 however far the button had sunk, without a drop, and is at 1.025
    /// after 0.07.
    /// </summary>
    private const float ReleaseTime = 0.14f, ReleasedScale = 1.05f;
    private float time;
    private Phase phase;

    private enum Phase { Rests, Sinks, Springs }

    public void Press() => (phase, time) = (Phase.Sinks, 0);

    public void Release()
    {
        // A release at rest or during the spring changes nothing, so the bounce can't start twice.
        if (phase == Phase.Sinks) (phase, time) = (Phase.Springs, 0);
    }

    public void Stop()
    {
        phase = Phase.Rests;
        // Set here because Advance no longer touches the item once the phase is Rests.
        item.Sink(1, 0);
    }

    public void Advance(float step)
    {
        if (phase == Phase.Rests) return;
        time += step;
        if (phase == Phase.Sinks)
        {
            // Capped at 1, so a held button stays at 0.94 and 4; at time 0.04 it is at 0.97 and 2.
            float part = Math.Min(time / PressTime, 1);
            item.Sink(float.Lerp(1, PressedScale, part), PressedDrop * part);
        }
        else if (time < ReleaseTime) item.Sink(float.Lerp(ReleasedScale, 1, time / ReleaseTime), 0);
        else Stop();
    }
}
