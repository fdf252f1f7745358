using Engine;

namespace MatchGame.Tests;

/// <summary>For what other threads bring: the game goes on meanwhile.</summary>
internal static class Steps
{
    /// <summary>Only a fault ever takes so long, on the slowest machine.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    /// <param name="step">Lets the game go on; a step of the scene without it.</param>
    public static void Until(Func<bool> condition, Action? step = null)
    {
        step ??= Scene.Current.Step;
        Assert.True(SpinWait.SpinUntil(() =>
        {
            step();
            return condition();
        }, patience));
    }
}
