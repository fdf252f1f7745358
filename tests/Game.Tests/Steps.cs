using Engine;

namespace MatchGame.Tests;

/// <summary>For what other threads bring: the game goes on meanwhile.</summary>
internal static class Steps
{
    /// <summary>Only a fault ever takes so long, on the slowest machine.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    public static void Until(Func<bool> condition)
    {
        var scene = Scene.Current;
        Assert.True(SpinWait.SpinUntil(() =>
        {
            scene.Step();
            return condition();
        }, patience));
    }
}
