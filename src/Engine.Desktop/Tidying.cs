namespace Engine.Desktop;

/// <summary>Gives back the memory that is left over, in steps that need no picture.</summary>
internal sealed class Tidying(Scene scene, GameWindow window, Painter painter)
{
    private const int Stillness = 40, LongStillness = 600; // steps
    private const long WorthIt = 12 << 20; // bytes that were allocated since the last time
    private const int LongUnused = 5000; // milliseconds

    private long known;
    private long settled = -1; // the hurry after which it was done for good
    private long? putAway; // the step in which the last pictures were, until their room is given back

    public void Follow()
    {
        window.Skia.PurgeUnusedResources(LongUnused);
        long now = scene.Clock.Steps, still = now - scene.LastHurry;
        if (painter.PutAway(scene))
        {
            putAway = now;
            return;
        }
        if (still < Stillness) return;
        bool packed = now - putAway >= Stillness, settles = still >= LongStillness && settled != scene.LastHurry;
        if (!packed && !settles && GC.GetTotalAllocatedBytes() - known < WorthIt) return;
        Tidy();
        putAway = null;
        if (settles) settled = scene.LastHurry;
        known = GC.GetTotalAllocatedBytes();
    }

    /// <summary>Takes as long as a step or two.</summary>
    private void Tidy()
    {
        scene.Assets.Tidy();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // pictures that nobody has disposed of
        window.Skia.PurgeUnlockedResources(scratchResourcesOnly: false); // earlier states of the letters, mostly
        window.ReleaseCompiler();
        NativeHeap.Trim();
    }
}
