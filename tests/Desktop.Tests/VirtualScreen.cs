using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>An X screen in memory with a mouse of its own. It has no window manager, so windows have no frames.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private const nuint AllPlanes = 0xFFFFFF;
    private const int WholePixels = 2;
    private readonly Process server;
    private readonly nint display;
    private readonly nuint root;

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

    public void Click(int x, int y)
    {
        XTestFakeMotionEvent(display, -1, x, y, 0);
        XTestFakeButtonEvent(display, 1, 1, 0);
        XTestFakeButtonEvent(display, 1, 0, 0);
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
    [DllImport("libX11.so.6")] private static extern int XMoveResizeWindow(nint display, nuint window, int x, int y, uint width, uint height);
    [DllImport("libX11.so.6")] private static extern nint XGetImage(nint display, nuint window, int x, int y, uint width, uint height, nuint planes, int format);
    [DllImport("libX11.so.6")] private static extern nuint XGetPixel(nint image, int x, int y);
    [DllImport("libX11.so.6")] private static extern int XDestroyImage(nint image);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint display, uint button, int press, nuint delay);
}
