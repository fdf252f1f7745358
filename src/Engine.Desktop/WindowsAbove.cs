using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Microsoft Windows keeps a picture of each window and tells none that others lie over it. So those above are looked at: what remains of
/// ours when their rectangles are taken away. One that may be seen through hides nothing.
/// </summary>
internal static unsafe class WindowsAbove
{
    private const int Cloaked = 14, FrameBounds = 9; // questions about a window
    private const int ExtendedStyle = -20, SeenThrough = 0x80000 | 0x20; // layered, transparent
    private const int Difference = 4, Nothing = 1; // of regions

    /// <summary>Also when the window is on another virtual desktop.</summary>
    public static bool Hide(nint window)
    {
        if (IsCloaked(window)) return true;
        Rectangle area;
        if (GetClientRect(window, &area) == 0) return false;
        MapWindowPoints(window, 0, &area, 2);
        var search = new Search { Window = window, Rest = CreateRectRgnIndirect(&area) };
        EnumWindows(&Look, &search);
        DeleteObject(search.Rest);
        return search.Hidden;
    }

    /// <summary>Gets the windows from the uppermost down. Returns whether it wants another one.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static int Look(nint above, Search* search)
    {
        if (above == search->Window) return 0;
        if (IsWindowVisible(above) == 0 || IsIconic(above) != 0 || (GetWindowLong(above, ExtendedStyle) & SeenThrough) != 0 || IsCloaked(above)) return 1;
        Rectangle bounds; // without the shadow, where the system tells
        if (DwmGetWindowAttribute(above, FrameBounds, &bounds, sizeof(Rectangle)) != 0 && GetWindowRect(above, &bounds) == 0) return 1;
        nint covered = CreateRectRgnIndirect(&bounds);
        if (GetWindowRgn(above, covered) == 0) search->Hidden = CombineRgn(search->Rest, search->Rest, covered, Difference) == Nothing; // not of a shape of its own
        DeleteObject(covered);
        return search->Hidden ? 0 : 1;
    }

    private static bool IsCloaked(nint window)
    {
        int cloaked;
        return DwmGetWindowAttribute(window, Cloaked, &cloaked, sizeof(int)) == 0 && cloaked != 0;
    }

    private struct Rectangle
    {
        private readonly int left, top, right, bottom;
    }

    private struct Search
    {
        public nint Window;
        public nint Rest;
        public bool Hidden;
    }

    [DllImport("user32.dll")] private static extern int EnumWindows(delegate* unmanaged[Stdcall]<nint, Search*, int> look, Search* search);
    [DllImport("user32.dll")] private static extern int GetClientRect(nint window, Rectangle* area);
    [DllImport("user32.dll")] private static extern int GetWindowRect(nint window, Rectangle* area);
    [DllImport("user32.dll")] private static extern int MapWindowPoints(nint from, nint to, Rectangle* area, uint points);
    [DllImport("user32.dll")] private static extern int IsWindowVisible(nint window);
    [DllImport("user32.dll")] private static extern int IsIconic(nint window);
    [DllImport("user32.dll", EntryPoint = "GetWindowLongW")] private static extern int GetWindowLong(nint window, int question);
    [DllImport("user32.dll")] private static extern int GetWindowRgn(nint window, nint region);
    [DllImport("gdi32.dll")] private static extern nint CreateRectRgnIndirect(Rectangle* area);
    [DllImport("gdi32.dll")] private static extern int CombineRgn(nint result, nint first, nint second, int how);
    [DllImport("gdi32.dll")] private static extern int DeleteObject(nint region);
    [DllImport("dwmapi.dll")] private static extern int DwmGetWindowAttribute(nint window, int question, void* answer, int size);
}
