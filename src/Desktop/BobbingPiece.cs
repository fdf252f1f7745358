using System.Numerics;
using Engine;

namespace MatchGame;

internal sealed class BobbingPiece : Component, IUpdate
{
    private Vector3 home;
    private float spin;

    public int Phase { get; set; }

    protected override void OnStart() => home = Object.Position;

    public void Update()
    {
        foreach (var touch in Scene.Input.Touches)
            if (touch.Phase == TouchPhase.Began && Vector2.Distance(touch.Position, new Vector2(home.X, home.Y)) < 150) spin = 1;

        float time = (float)Scene.Clock.Elapsed;
        spin = Math.Max(0, spin - Scene.Clock.StepTime);
        Object.Position = home + new Vector3(0, 30 * MathF.Sin(time * 3 + Phase), 0);
        Object.Angles = new Vector3(0, 0, 8 * MathF.Sin(time * 2 + Phase) + 360 * spin * spin);
    }
}
