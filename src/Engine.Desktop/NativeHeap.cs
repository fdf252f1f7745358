using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The C library's memory, where the graphics library and the driver keep their things. On Linux it holds much more than is in use unless
/// it is told otherwise. With another library than most systems have, and elsewhere, nothing happens here.
/// </summary>
public static class NativeHeap
{
    private const int TrimThreshold = -1, MmapThreshold = -3, MostArenas = -8;

    private static bool told;
    private static bool begun;

    /// <summary>To be called first of all: threads keep the part of the memory that they began with.</summary>
    public static void Spare()
    {
        const int picture = 512 << 10, arenas = 2, slack = 16 << 20;
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Pictures would soon lie among small things, where they leave holes.
            told = mallopt(MmapThreshold, picture) != 0 && mallopt(MostArenas, arenas) != 0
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
        if (begun) return;
        // For each program of a shader the driver takes dozens of blocks of nearly 32 KB and uses little of them. The rest takes no room if
        // they lie apart. While the game starts that would cost more time than it is worth.
        const int block = 31 << 10;
        begun = mallopt(MmapThreshold, block) != 0;
    }

    [DllImport("libc")] private static extern int malloc_trim(nuint pad);
    [DllImport("libc")] private static extern int mallopt(int parameter, int value);
}
