/*
 * Drives particle systems through scene steps of a sixtieth of a second and checks when they play,
 * how many particles live and what a step costs. Each test adds a system to the object in the
 * scene, and StepsUntilOver counts the steps until it no longer plays. Expected numbers follow
 * from that rate: 0.3 s of life is 18 steps.
 */
namespace Engine.Tests;

public class ParticleSystemTests
{
    private readonly Scene scene = new();
    private readonly SceneObject item = new("effect");

    private int StepsUntilOver(ParticleSystem particles)
    {
        int steps = 0;
        // The limit of 1000 lets a system that never ends fail the test instead of hanging it.
        for (; particles.IsPlaying && steps < 1000; steps++) scene.Step();
        return steps;
    }

    /// <summary>
    /// In the second case 0.5 s of emission makes 30 steps and the last particle's 0.1 s another 6,
    /// so 36. In the third nothing is ever born, so it ends after one step in spite of its
    /// duration.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 0, 0.3f, 19)] // 18 steps of life after the one of its birth
    [InlineData(0, 120, 0.5f, 0.1f, 36)]
    [InlineData(0, 0, 0.5f, 0.3f, 1)]
    public void It_plays_from_its_activation_until_the_last_particle_has_died(int count, float rate, float duration, float life, int steps)
    {
        // Adding it to an inactive object keeps it from playing, so that the activation below is
        // what starts it.
        item.SetActive(false);
        var particles = item.Add(new ParticleSystem { Count = new(count), Rate = rate, Duration = duration, Life = new(life) });
        Assert.False(particles.IsPlaying);
        item.SetActive(true);
        Assert.True(particles.IsPlaying);
        Assert.Equal(steps, StepsUntilOver(particles));
        item.SetActive(false);
        item.SetActive(true);
        Assert.Equal(steps, StepsUntilOver(particles));
    }

    [Fact]
    public void Stopped_it_lets_the_living_end_and_bears_no_more()
    {
        var particles = item.Add(new ParticleSystem { Rate = 60, Loop = true, Life = new(0.5f), MaxParticles = 20 });
        for (int i = 0; i < 100; i++) scene.Step();
        Assert.Equal(20, particles.ParticleCount);
        particles.Stop();
        Assert.True(particles.IsPlaying);
        // The youngest particle has at most 30 steps of life and the one of its birth before it.
        Assert.InRange(StepsUntilOver(particles), 10, 31);
    }

    [Fact]
    public void Bursts_come_once_a_round_after_the_delay()
    {
        var particles = item.Add(new ParticleSystem { Delay = 0.1f, Count = new(1), Bursts = [new(0, 10), new(0.1f, 100)], Life = new(10), Loop = true, Duration = 0.2f, MaxParticles = 1000 });
        var seen = new List<int>();
        for (int i = 0; i < 26; i++)
        {
            scene.Step();
            if (seen.Count == 0 || seen[^1] != particles.ParticleCount) seen.Add(particles.ParticleCount);
        }
        // A round brings 1 + 10 particles and, 6 steps later, 100 more. The delay comes once:
        // repeated, it would push 222 to about step 30, beyond the 26 that run.
        Assert.Equal([0, 11, 111, 122, 222], seen);
    }

    [Fact]
    public void A_running_fountain_allocates_nothing()
    {
        item.Add(new ParticleSystem { Rate = 300, Loop = true, Life = new(0.2f, 0.5f), Speed = new(1, 2), Gravity = 3, SizeOverLife = Curve.Line(1, 0) });
        // 100 steps outlast the longest life of 0.5 s, so the number of particles has levelled out
        // before anything is measured.
        for (int i = 0; i < 100; i++) scene.Step();
        Assert.Equal(0, Allocations.Of(() =>
        {
            for (int i = 0; i < 100; i++) scene.Step();
        }));
    }

    /// <summary>Ambience is drawn less often, so it must be told from an effect that the player waits for.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Only_an_effect_that_ends_needs_a_picture_in_every_step(bool loop, bool needsPicture)
    {
        item.Add(new ParticleSystem { Rate = 60, Duration = 1, Life = new(1), Loop = loop });
        scene.Step();
        // Cleared after the first step, so that the flag tells what the second step alone asks
        // for.
        scene.NeedsDrawing = false;
        scene.Step();
        Assert.Equal((needsPicture, !needsPicture), (scene.NeedsDrawing, scene.Stirs));
    }
}
