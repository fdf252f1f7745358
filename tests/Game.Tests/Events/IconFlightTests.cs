using Engine;

namespace MatchGame.Tests;

public sealed class IconFlightTests
{
    private readonly Scene scene = new() { Assets = new Assets { AtOnce = true } };
    private readonly PassCheckIconAni flight;
    private int ends;

    public IconFlightTests()
    {
        ComponentTypes.Add(typeof(PassCheckIconAni).Assembly);
        flight = scene.Assets.Load<SceneObject>("templates/entrances/icon_flight")!.Copy(Canvas.CreateRoot("canvas").Object).Get<PassCheckIconAni>()!;
    }

    private int Flying => flight.Object.Children.Count(child => child != flight.flyItem && child.Name == flight.flyItem.Name && child.ActiveSelf);

    [Fact]
    public void Icons_appear_one_after_the_other_and_the_end_is_told_when_the_last_one_does()
    {
        flight.CreatFly("test", 3, true, () => ends++, isAudio: false);
        var seen = new List<(float Time, int Flying, int Ends, bool Effect)>();
        foreach (float time in (float[])[0.3f, 0.4f, 0.6f, 0.7f, 0.95f, 1.5f, 2.5f])
        {
            Play(time);
            seen.Add((time, Flying, ends, flight.colloectEff.ActiveSelf));
        }
        Assert.Equal([(0.3f, 0, 0, false), (0.4f, 1, 0, false), (0.6f, 2, 0, false), (0.7f, 3, 1, false), (0.95f, 3, 1, true), (1.5f, 0, 1, true), (2.5f, 0, 1, false)], seen);
        Assert.Equal("+3", flight.countIcon.Get<Text>()!.Content);
    }

    [Fact]
    public void Another_flight_clears_the_last_one_away_but_both_ends_are_told()
    {
        flight.CreatFly("test", 7, false, () => ends++, isAudio: false);
        Play(0.6f);
        flight.CreatFly("test", 1, false, () => ends++, isAudio: false);
        Play(1.1f);
        Assert.Equal((1, 1), (Flying, ends));
        Play(4);
        Assert.Equal((0, 2, false), (Flying, ends, flight.colloectEff.ActiveSelf));
    }

    private int steps;

    private void Play(float until)
    {
        for (; steps < until * 60; steps++) scene.Step();
    }
}
