using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Gives back the memory that is left over, in steps that need no picture.</summary>
internal sealed class Tidying(Scene scene, GRContext skia, Painter painter)
{
    private const int Stillness = 40, LongStillness = 600; // steps
    private const long WorthIt = 12 << 20; // bytes that were allocated since the last time
    private const int LongUnused = 5000; // milliseconds

    private long known;
    private long settled = -1; // the hurry after which it was done for good

    public void Follow()
    {
        skia.PurgeUnusedResources(LongUnused);
        if (painter.PutAway()) return;
        long still = scene.Clock.Steps - scene.LastHurry;
        if (still >= LongStillness && settled != scene.LastHurry) settled = scene.LastHurry;
        else if (still < Stillness || GC.GetTotalAllocatedBytes() - known < WorthIt) return;
        Tidy();
        known = GC.GetTotalAllocatedBytes();
    }

    /// <summary>Takes as long as a step or two.</summary>
    private void Tidy()
    {
        scene.Assets.Tidy();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // pictures that nobody has disposed of
        skia.PurgeUnlockedResources(scratchResourcesOnly: false); // earlier states of the letters, mostly
        NativeHeap.Trim();
    }
}
