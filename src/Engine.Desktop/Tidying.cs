using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Gives back the memory that loading has left over. That takes as long as a step or two, so it waits until the picture stands still.</summary>
internal sealed class Tidying
{
    private const int Stillness = 40; // steps
    private const long WorthIt = 12 << 20; // bytes that were allocated since the last time

    private readonly GRContext skia;
    private readonly Painter painter;
    private readonly bool ownsHeap;
    private long known;

    public Tidying(GRContext skia, Painter painter)
    {
        (this.skia, this.painter) = (skia, painter);
        ownsHeap = OperatingSystem.IsLinux() && KeepPicturesApart();
    }

    /// <param name="still">Steps since anything but ambience has moved.</param>
    public void Follow(long still)
    {
        if (still < Stillness || GC.GetTotalAllocatedBytes() - known < WorthIt) return;
        painter.DropUnseen();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // pictures that nobody has disposed of
        skia.PurgeUnlockedResources(scratchResourcesOnly: false); // earlier states of the letters, mostly
        if (ownsHeap) _ = malloc_trim(0);
        known = GC.GetTotalAllocatedBytes();
    }

    /// <summary>
    /// The C library would soon put pictures among small things, where they leave holes. False with another one than most systems have, which
    /// does neither.
    /// </summary>
    private static bool KeepPicturesApart()
    {
        const int mmapThreshold = -3, picture = 512 << 10;
        try
        {
            return mallopt(mmapThreshold, picture) != 0;
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            return false;
        }
    }

    [DllImport("libc")] private static extern int malloc_trim(nuint pad);
    [DllImport("libc")] private static extern int mallopt(int parameter, int value);
}
