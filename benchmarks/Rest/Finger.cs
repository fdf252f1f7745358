/*
 * Plays a player's finger by sending made-up mouse events to the X server. Touch is a drag without
 * distance, and Drag moves, presses, passes the halfway point, arrives and lets go, resting after
 * each event.
 */
using System.Runtime.InteropServices;

namespace MatchGame.Benchmarks;

/// <summary>Touches the screen. Places are pixels of the game's window, which fills it.</summary>
sealed class Finger : IDisposable
{
    /// <summary>
    /// Null takes the display that DISPLAY names, so the screen must be set up before this object
    /// is made.
    /// </summary>
    private readonly nint display = XOpenDisplay(null);

    /// <summary>
    /// Five events of 80 ms each: a touch takes about 0.4 seconds.
    /// </summary>
    public void Touch(int x, int y) => Drag(x, y, x, y);

    public void Drag(int fromX, int fromY, int toX, int toY)
    {
        const int aMoment = 80; // milliseconds: the game looks at a finger once a step
        Move(fromX, fromY);
        Press(1);
        Move((fromX + toX) / 2, (fromY + toY) / 2);
        Move(toX, toY);
        Press(0);

        void Move(int x, int y) => Wait(XTestFakeMotionEvent(display, -1, x, y, 0));

        void Press(int down) => Wait(XTestFakeButtonEvent(display, 1, down, 0));

        void Wait(int done)
        {
            if (done == 0) throw new InvalidOperationException("The screen takes no touches.");
            // Without the flush the event could stay in the library's buffer while the thread
            // sleeps.
            _ = XFlush(display);
            Thread.Sleep(aMoment);
        }
    }

    public void Dispose() => _ = XCloseDisplay(display);

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(string? name);
    [DllImport("libX11.so.6")] private static extern int XCloseDisplay(nint display);
    [DllImport("libX11.so.6")] private static extern int XFlush(nint display);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint display, uint button, int press, nuint delay);
}
