namespace Engine;

/// <summary>Plays when it is activated, unless told not to.</summary>
public sealed class ParticleSystem : Renderer, IAnimated
{
    public bool PlayOnEnable { get; set; } = true;

    public bool Loop { get; set; }

    public float SimulationSpeed { get; set; } = 1;

    public int MaxParticles { get; set; } = 200;

    /// <summary>A new seed for each play; else <see cref="Seed"/>.</summary>
    public bool AutoSeed { get; set; } = true;

    /// <summary>Set it only while stopped.</summary>
    public int Seed { get; set; }

    /// <summary>From the call of <see cref="Play"/> until the last particle has died.</summary>
    public bool IsPlaying => false;

    public void Play() { }

    /// <summary>No new particles; living ones end by themselves unless <paramref name="clear"/> is set.</summary>
    public void Stop(bool clear = false) { }

    public void Advance(float step) { }

    protected internal override void Draw(QuadBatch batch) { }
}
