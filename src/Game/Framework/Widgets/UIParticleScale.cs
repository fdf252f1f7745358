using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Makes the particle effects of a form smaller on screens that are narrower than the one it was made for.</summary>
public sealed class UIParticleScale : Component
{
    private const float Usual = 9f / 16;
    private readonly List<(SceneObject transform, Vector3 beginScale)> scaleDatas = [];

    public static float ScaleFor(float aspect) => Math.Min(aspect / Usual, 1);

    protected override void OnCreate()
    {
        foreach (var system in Object.GetAll<ParticleSystem>()) scaleDatas.Add((system.Object, system.Object.LocalScale));
    }

    protected override void OnStart()
    {
        foreach (var (item, scale) in scaleDatas) item.LocalScale = scale * ScaleFor((float)Screen.Width / Screen.Height);
    }
}
