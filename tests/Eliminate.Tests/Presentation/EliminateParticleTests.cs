using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class EliminateParticleTests
{
    private readonly EliminateParticle effect;

    public EliminateParticleTests()
    {
        _ = new Scene();
        effect = new SceneObject("effect").Add<EliminateParticle>();
    }

    [Fact]
    public void Systems_that_share_a_seed_stay_in_step()
    {
        int[] seeds = [7, 9, 7, 5];
        var systems = seeds.Select(seed => new SceneObject("part", effect.Object).Add(new ParticleSystem { AutoSeed = seed == 5, Seed = seed })).ToArray();
        effect.ResetRandomSeed();
        Assert.Equal(systems[0].Seed, systems[2].Seed);
        Assert.NotEqual(systems[0].Seed, systems[1].Seed);
        Assert.Equal(5, systems[3].Seed);
    }

    [Theory]
    [InlineData(Horizon, 7)]
    [InlineData(Coin, -1)]
    public void A_pop_shows_the_counter_of_its_type_alone(EliminateItemType type, int shown)
    {
        effect.pops = [.. Enumerable.Range(0, 10).Select(i => new SceneObject($"{i}", effect.Object))];
        foreach (var pop in effect.pops) new SceneObject("count", pop).Add<TextRenderer>();
        effect.SetPop(12, type);
        Assert.Equal(Enumerable.Range(0, 10).Select(i => i == shown), effect.pops.Select(pop => pop!.ActiveSelf));
        if (shown >= 0) Assert.Equal("12", effect.pops[shown]!.Find("count")!.Get<TextRenderer>()!.Text);
    }

    [Theory]
    [InlineData(3, 2, 4, 2, 90, 90)]
    [InlineData(4, 2, 3, 2, -90, 90)]
    [InlineData(3, 5, 3, 4, 180, 0)]
    [InlineData(3, 4, 3, 5, 0, 0)]
    public void A_line_and_a_bomb_turn_with_their_swap(int fromRow, int fromColumn, int toRow, int toColumn, float angle, float particles)
    {
        effect.lineBombRotateRoot = new SceneObject("root", effect.Object);
        effect.lineBombRotateParticles = [new SceneObject("particles", effect.Object)];
        effect.lineBombLeftGOs = [new SceneObject("left", effect.Object)];
        effect.LineBombRotate(Cell(fromRow, fromColumn), Cell(toRow, toColumn));
        Assert.Equal((angle, -angle, particles), (effect.lineBombRotateRoot.LocalAngle, effect.lineBombLeftGOs[0]!.LocalAngle, effect.lineBombRotateParticles[0]!.LocalAngle));

        static EliminateGrid Cell(int row, int column) => new SceneObject("cell").Add(new EliminateGrid { hIndex = row, wIndex = column });
    }

    [Fact]
    public void The_late_part_comes_after_its_delay()
    {
        effect.particleDelayGO = new SceneObject("late", effect.Object);
        effect.particleDelayTime = 0.3f;
        effect.SetRightNowOrDelay(false);
        int steps = 0;
        for (; !effect.particleDelayGO.ActiveSelf && steps < 60; steps++) effect.Scene.Step();
        Assert.Equal(18, steps);
    }
}
