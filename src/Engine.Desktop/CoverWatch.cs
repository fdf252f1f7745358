using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>
/// Whether other windows hide all of ours. macOS and Wayland tell SDL by themselves; an X server has to be asked for it, and Windows doesn't know.
/// </summary>
internal sealed unsafe class CoverWatch : IDisposable
{
    private const nint VisibilityChanges = 1 << 16;
    private const int VisibilityNotify = 15, FullyObscured = 2;

    private const int LookPause = 250; // milliseconds
    private readonly SDL_Window* window;
    private readonly nint onWindows;
    private GCHandle self;
    private bool obscured;
    private ulong nextLook;

    public CoverWatch(SDL_Window* window)
    {
        this.window = window;
        var properties = SDL_GetWindowProperties(window);
        onWindows = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        nint display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        nuint number = (nuint)SDL_GetNumberProperty(properties, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0);
        WindowAttributes now;
        if (display == 0 || XGetWindowAttributes(display, number, &now) == 0) return;
        self = GCHandle.Alloc(this);
        SDL_SetX11EventHook(&Hear, GCHandle.ToIntPtr(self));
        XSelectInput(display, number, now.OurEvents | VisibilityChanges);
    }

    public bool Covered
    {
        get
        {
            if (onWindows != 0 && SDL_GetTicks() >= nextLook)
            {
                obscured = WindowsAbove.Hide(onWindows);
                nextLook = SDL_GetTicks() + LookPause;
            }
            return obscured || (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_OCCLUDED) != 0;
        }
    }

    public void Dispose()
    {
        if (!self.IsAllocated) return;
        SDL_SetX11EventHook(null, 0);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Hear(nint self, nint happening)
    {
        var told = (VisibilityEvent*)happening;
        if (told->Type == VisibilityNotify) ((CoverWatch)GCHandle.FromIntPtr(self).Target!).obscured = told->State == FullyObscured;
        return true;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct VisibilityEvent
    {
        public int Type;
        private readonly nuint serial;
        private readonly int sent;
        private readonly nint display;
        private readonly nuint window;
        public int State;
    }

    [StructLayout(LayoutKind.Explicit, Size = 136)]
    private struct WindowAttributes
    {
        [FieldOffset(104)] public nint OurEvents;
    }

    [DllImport("libX11.so.6")] private static extern int XGetWindowAttributes(nint display, nuint window, WindowAttributes* attributes);
    [DllImport("libX11.so.6")] private static extern int XSelectInput(nint display, nuint window, nint events);
}
