using Engine;

namespace EliminateModule;

/// <summary>Hangs over a board whose wind turns: which way pieces fall now, which way next, and how soon.</summary>
public sealed class EliminateWindSign : Component
{
    /// <summary>For how long before it the turn is announced.</summary>
    private const float Notice = 2.5f;

    /// <summary>The bar runs pixel by pixel: a resting board isn't drawn anew for less.</summary>
    private const float Pixels = 80;

    // Set by the template.
    public SceneObject? ground;
    public SceneObject? now;
    public SceneObject? next;

    /// <summary>Runs from one arrow to the other.</summary>
    public SceneObject? time;

    public void Turn(EliminateDirection way, EliminateDirection nextWay) => (now!.Angle, next!.Angle) = (EliminateWind.Angle(way), EliminateWind.Angle(nextWay));

    public void Count(float left, float interval)
    {
        time!.LocalScale = time.LocalScale with { X = 1 - MathF.Round(Pixels * left / interval) / Pixels };
        Object.Get<Animator>()!.SetBool("soon", left < Notice);
    }
}
