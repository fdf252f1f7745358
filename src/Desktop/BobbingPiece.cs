using System.Numerics;
using Engine;

namespace MatchGame;

internal sealed class BobbingPiece : Component, IUpdate
{
    private Vector3 home;
    private Camera camera = null!;
    private float spin;

    public int Phase { get; set; }

    protected override void OnStart()
    {
        home = Object.Position;
        camera = Scene.FindByName("camera")!.Get<Camera>()!;
    }

    public void Update()
    {
        foreach (var touch in Scene.Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began || Vector3.Distance(camera.ScreenToWorld(touch.Position), home) > 0.38f) continue;
            spin = 1;
            Get<AudioSource>()?.Play();
        }

        spin = Math.Max(0, spin - Scene.Clock.StepTime);
        float time = (float)Scene.Clock.Elapsed;
        Object.Position = home + new Vector3(0, 0.04f * MathF.Sin(time * 3 + Phase), 0);
        Object.LocalAngle = 8 * MathF.Sin(time * 2 + Phase) + 360 * spin * spin;
    }
}
