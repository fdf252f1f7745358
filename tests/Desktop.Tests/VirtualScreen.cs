using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>An X screen in memory with a mouse of its own. It has no window manager, so windows have no frames.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private const nuint AllPlanes = 0xFFFFFF;
    private const int WholePixels = 2;
    private const nuint Escape = 0xFF1B, Return = 0xFF0D;
    private readonly Process server;
    private readonly nint display;
    private readonly nuint root;
    private nuint window; // the one that was hidden
    private nuint cover;

    public VirtualScreen(int width, int height)
    {
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        string name = ":" + server.StandardOutput.ReadLine();
        setenv("DISPLAY", name, 1); // for native libraries
        Environment.SetEnvironmentVariable("DISPLAY", name);
        display = XOpenDisplay(name);
        Assert.NotEqual(0, display);
        root = XDefaultRootWindow(display);
    }

    /// <summary>The place on the screen of the only window.</summary>
    public (int X, int Y, int Width, int Height) Window
    {
        get
        {
            XGetGeometry(display, TopWindow(), out _, out int x, out int y, out uint width, out uint height, out _, out _);
            return (x, y, (int)width, (int)height);
        }
    }

    public void PlaceWindow(int x, int y, int width, int height)
    {
        XMoveResizeWindow(display, TopWindow(), x, y, (uint)width, (uint)height);
        XSync(display, 0);
    }

    /// <summary>What a window manager does when it minimises the window, and when it brings it back.</summary>
    public void ShowWindow(bool shown)
    {
        if (!shown) XUnmapWindow(display, window = TopWindow());
        else XMapWindow(display, window);
        XSync(display, 0);
    }

    /// <summary>It is not minimised.</summary>
    public bool IsWindowShown
    {
        get
        {
            const int mapState = 23, viewable = 2;
            int[] attributes = new int[34]; // an XWindowAttributes
            XGetWindowAttributes(display, TopWindow(), attributes);
            return attributes[mapState] == viewable;
        }
    }

    /// <summary>Puts another window over the whole screen, or takes it away.</summary>
    public void Cover(bool covered)
    {
        if (covered)
        {
            cover = XCreateSimpleWindow(display, root, 0, 0, 3000, 3000, 0, 0, 0);
            XMapRaised(display, cover);
        }
        else XDestroyWindow(display, cover);
        XSync(display, 0);
    }

    /// <summary>Presses the button that a window manager puts in the corner.</summary>
    public void CloseWindow()
    {
        const int clientMessage = 33;
        nint[] message = new nint[24]; // an XEvent: type, serial, sent, display, window, kind, bits of a value, values
        (message[0], message[4], message[5], message[6], message[7]) =
            (clientMessage, (nint)TopWindow(), XInternAtom(display, "WM_PROTOCOLS", 0), 32, XInternAtom(display, "WM_DELETE_WINDOW", 0));
        XSendEvent(display, TopWindow(), 0, 0, message);
        XSync(display, 0);
    }

    public void MoveTo(int x, int y)
    {
        XTestFakeMotionEvent(display, -1, x, y, 0);
        XSync(display, 0);
    }

    public void Click(int x, int y) => Drag(x, y, x, y);

    /// <summary>Presses the button at the first place and lets it go at the second.</summary>
    public void Drag(int fromX, int fromY, int toX, int toY)
    {
        XTestFakeMotionEvent(display, -1, fromX, fromY, 0);
        XTestFakeButtonEvent(display, 1, 1, 0);
        if ((fromX, fromY) != (toX, toY)) XTestFakeMotionEvent(display, -1, toX, toY, 0);
        XTestFakeButtonEvent(display, 1, 0, 0);
        XSync(display, 0);
    }

    /// <summary>As a hand does it, which takes longer than one step of the game.</summary>
    public void DragSlowly(int fromX, int fromY, int toX, int toY)
    {
        XTestFakeMotionEvent(display, -1, fromX, fromY, 0);
        XTestFakeButtonEvent(display, 1, 1, 0);
        for (int i = 1; i <= 10; i++)
        {
            XTestFakeMotionEvent(display, -1, fromX + (toX - fromX) * i / 10, fromY + (toY - fromY) * i / 10, 0);
            XSync(display, 0);
            Thread.Sleep(30);
        }
        XTestFakeButtonEvent(display, 1, 0, 0);
        XSync(display, 0);
    }

    /// <summary>Presses the button there and lets it go at the second place, after the window has lost the focus to another program.</summary>
    public void DragOutOfFocus(int fromX, int fromY, int toX, int toY)
    {
        XSetInputFocus(display, TopWindow(), 0, 0);
        XTestFakeMotionEvent(display, -1, fromX, fromY, 0);
        XTestFakeButtonEvent(display, 1, 1, 0);
        XSync(display, 0);
        Thread.Sleep(300); // the window waits a moment before it believes what it hears of the focus
        XSetInputFocus(display, 0, 0, 0);
        XSync(display, 0);
        Thread.Sleep(500);
        XTestFakeMotionEvent(display, -1, toX, toY, 0);
        XTestFakeButtonEvent(display, 1, 0, 0);
        XSync(display, 0);
    }

    public void PressEscape() => Press(Escape);

    public void PressReturn() => Press(Return);

    private void Press(nuint name)
    {
        // Keys go to a window only when somebody gives them to it.
        XSetInputFocus(display, TopWindow(), 0, 0);
        uint key = XKeysymToKeycode(display, name);
        XTestFakeKeyEvent(display, key, 1, 0);
        XTestFakeKeyEvent(display, key, 0, 0);
        XSync(display, 0);
    }

    /// <summary>Red, green and blue as one number.</summary>
    public uint Pixel(int x, int y)
    {
        nint image = XGetImage(display, root, x, y, 1, 1, AllPlanes, WholePixels);
        uint pixel = (uint)XGetPixel(image, 0, 0);
        XDestroyImage(image);
        return pixel & 0xFFFFFF;
    }

    public void Dispose()
    {
        XCloseDisplay(display);
        server.Kill();
        server.WaitForExit();
    }

    private nuint TopWindow()
    {
        // The window system's own helpers are tiny.
        XQueryTree(display, root, out _, out _, out nint list, out uint count);
        var windows = new nint[count];
        Marshal.Copy(list, windows, 0, (int)count);
        XFree(list);
        return (nuint)windows.Single(window =>
        {
            XGetGeometry(display, (nuint)window, out _, out _, out _, out uint width, out _, out _, out _);
            return width > 100;
        });
    }

    [DllImport("libc")] private static extern int setenv(string name, string value, int overwrite);
    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(string name);
    [DllImport("libX11.so.6")] private static extern int XCloseDisplay(nint display);
    [DllImport("libX11.so.6")] private static extern nuint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] private static extern int XSync(nint display, int discard);
    [DllImport("libX11.so.6")] private static extern int XFree(nint data);
    [DllImport("libX11.so.6")] private static extern int XQueryTree(nint display, nuint window, out nuint root, out nuint parent, out nint children, out uint count);
    [DllImport("libX11.so.6")] private static extern int XGetGeometry(nint display, nuint window, out nuint root, out int x, out int y, out uint width, out uint height, out uint border, out uint depth);
    [DllImport("libX11.so.6")] private static extern int XGetWindowAttributes(nint display, nuint window, int[] attributes);
    [DllImport("libX11.so.6")] private static extern int XMoveResizeWindow(nint display, nuint window, int x, int y, uint width, uint height);
    [DllImport("libX11.so.6")] private static extern int XMapWindow(nint display, nuint window);
    [DllImport("libX11.so.6")] private static extern nuint XCreateSimpleWindow(nint display, nuint parent, int x, int y, uint width, uint height, uint border, nuint borderColor, nuint color);
    [DllImport("libX11.so.6")] private static extern int XMapRaised(nint display, nuint window);
    [DllImport("libX11.so.6")] private static extern int XDestroyWindow(nint display, nuint window);
    [DllImport("libX11.so.6")] private static extern int XUnmapWindow(nint display, nuint window);
    [DllImport("libX11.so.6")] private static extern nint XInternAtom(nint display, string name, int onlyIfExists);
    [DllImport("libX11.so.6")] private static extern int XSendEvent(nint display, nuint window, int propagate, nint mask, nint[] message);
    [DllImport("libX11.so.6")] private static extern int XSetInputFocus(nint display, nuint window, int revertTo, nuint time);
    [DllImport("libX11.so.6")] private static extern byte XKeysymToKeycode(nint display, nuint key);
    [DllImport("libX11.so.6")] private static extern nint XGetImage(nint display, nuint window, int x, int y, uint width, uint height, nuint planes, int format);
    [DllImport("libX11.so.6")] private static extern nuint XGetPixel(nint image, int x, int y);
    [DllImport("libX11.so.6")] private static extern int XDestroyImage(nint image);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeKeyEvent(nint display, uint key, int press, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint display, uint button, int press, nuint delay);
}
