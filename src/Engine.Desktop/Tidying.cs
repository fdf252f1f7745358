using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Gives back the memory that loading has left over. That takes as long as a step or two, so it waits until the picture stands still.</summary>
internal sealed class Tidying(GRContext skia)
{
    private const int Stillness = 40; // steps
    private const long WorthIt = 12 << 20; // bytes that were allocated since the last time

    private long known;

    /// <param name="still">Steps since anything but ambience has moved.</param>
    public void Follow(long still)
    {
        if (still < Stillness || GC.GetTotalAllocatedBytes() - known < WorthIt) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // pictures that nobody has disposed of
        skia.PurgeUnlockedResources(scratchResourcesOnly: true);
        if (OperatingSystem.IsLinux()) TrimHeap();
        known = GC.GetTotalAllocatedBytes();
    }

    private static void TrimHeap()
    {
        try
        {
            _ = malloc_trim(0);
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Other C libraries keep less of what was freed.
        }
    }

    [DllImport("libc")] private static extern int malloc_trim(nuint pad);
}
