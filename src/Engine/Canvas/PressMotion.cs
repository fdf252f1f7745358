using System.Numerics;

namespace Engine;

/// <summary>
/// How a pressed button feels: it sinks and shrinks, and springs back when released. It only adds to whatever else moves and scales
/// the object, and takes its own part away again.
/// </summary>
internal sealed class PressMotion(SceneObject item)
{
    private const float PressTime = 0.08f, PressedScale = 0.94f, PressedDrop = 4;
    private const float ReleaseTime = 0.14f, ReleasedScale = 1.05f;
    private float scale = 1;
    private float drop;
    private float time;
    private Phase phase;

    private enum Phase { Rests, Sinks, Springs }

    public void Press() => (phase, time) = (Phase.Sinks, 0);

    public void Release()
    {
        if (phase == Phase.Sinks) (phase, time) = (Phase.Springs, 0);
    }

    public void Stop()
    {
        phase = Phase.Rests;
        Apply(1, 0);
    }

    public void Advance(float step)
    {
        if (phase == Phase.Rests) return;
        time += step;
        if (phase == Phase.Sinks)
        {
            float part = Math.Min(time / PressTime, 1);
            Apply(float.Lerp(1, PressedScale, part), PressedDrop * part);
        }
        else if (time < ReleaseTime) Apply(float.Lerp(ReleasedScale, 1, time / ReleaseTime), 0);
        else Stop();
    }

    private void Apply(float newScale, float newDrop)
    {
        if (newScale != scale)
        {
            var size = item.LocalScale;
            item.LocalScale = new Vector3(size.X / scale * newScale, size.Y / scale * newScale, size.Z);
        }
        if (newDrop != drop) item.LocalPosition += new Vector3(0, drop - newDrop, 0);
        (scale, drop) = (newScale, newDrop);
    }
}
