using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The C library's memory, where the graphics library and the driver keep their things. On Linux it holds much more than is in use unless
/// it is told otherwise. With another library than most systems have, and elsewhere, nothing happens here.
/// </summary>
public static class NativeHeap
{
    private const int TrimThreshold = -1, MmapThreshold = -3, MostArenas = -8;

    /// <summary>Bytes from which on a block lies apart from the heap.</summary>
    private const int Picture = 512 << 10, ProgramPart = 31 << 10;

    /// <summary>Few pictures of menus have as many, but all those in the middle of a cascade.</summary>
    private const int ManyRuns = 40;

    private static bool told;
    private static bool sparing;
    private static int mapped = Picture;
    private static int lastRuns;

    /// <summary>To be called first of all: threads keep the part of the memory that they began with.</summary>
    public static void Spare()
    {
        const int arenas = 2, slack = 16 << 20;
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Pictures would soon lie among small things, where they leave holes.
            told = mallopt(MmapThreshold, Picture) != 0 && mallopt(MostArenas, arenas) != 0
                && mallopt(TrimThreshold, slack) != 0; // or each picture of the window would give memory back and ask for it again
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            told = false;
        }
    }

    /// <summary>Gives back what is free.</summary>
    public static void Trim()
    {
        if (!told) return;
        _ = malloc_trim(0);
        // For each program of a shader the driver takes dozens of blocks of nearly 32 KB and uses little of them. The rest takes no room if
        // they lie apart. While the game starts that would cost more time than it is worth.
        sparing = true;
    }

    /// <summary>
    /// To be told before each picture is handed to the driver. For each of its runs a software driver takes 64 KB and gives them back afterwards.
    /// Apart from the heap that takes several times as long as all the rest, so pictures of many runs get them from the heap: not the first one
    /// of them, as that is where new programs are made.
    /// </summary>
    public static void Expect(int runs)
    {
        int wanted = sparing && Math.Min(runs, lastRuns) < ManyRuns ? ProgramPart : Picture;
        lastRuns = runs;
        if (wanted != mapped && mallopt(MmapThreshold, wanted) != 0) mapped = wanted;
    }

    [DllImport("libc")] private static extern int malloc_trim(nuint pad);
    [DllImport("libc")] private static extern int mallopt(int parameter, int value);
}
