using Engine;

namespace UIFramework;

/// <summary>Goes when the last of its particle effects has ended.</summary>
public sealed class ParticleAutoDestruction : Component, IUpdate
{
    private List<ParticleSystem> particleSystems = [];

    public void Update()
    {
        if (particleSystems.TrueForAll(static system => !system.IsPlaying)) Object.Destroy();
    }

    protected override void OnStart()
    {
        Log.Info("ParticleAutoDestruction");
        particleSystems = [.. Object.GetAll<ParticleSystem>()];
    }
}
