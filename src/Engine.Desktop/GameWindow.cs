using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The native window with its OpenGL picture, drawn on through Skia.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const uint Rgba8 = 0x8058;
    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly CoverWatch cover;
    private SKSurface? surface;
    private bool resized;

    /// <summary>Without a size the window takes most of the display's height.</summary>
    public GameWindow(string title, (int Width, int Height)? size = null)
    {
        // A finger is a finger, and the mouse is the mouse.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"); // a click that brings the window to the front is a click
        SDL_SetAppMetadata(title, (string?)null, title.Replace(" ", ""));
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY") && IsUnset("SDL_VIDEO_DRIVER"))
            throw new HostException("No display to open a window on: neither DISPLAY nor WAYLAND_DISPLAY is set.");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new HostException($"No display to open a window on ({SDL_GetError()}).");
        // Skia clips well without a stencil, and a software driver draws a sixth faster when there is none.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);

        if (SDL_GetCurrentVideoDriver() == "x11") SetErrorHandler(&Ignore);
        var (width, height) = size ?? StartSize();
        window = SDL_CreateWindow(title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window is null) throw NoOpenGl(SDL_GetError());
        context = SDL_GL_CreateContext(window);
        if (context is null) throw NoOpenGl(SDL_GetError());
        SDL_SetWindowMinimumSize(window, 180, 320);
        SDL_SetWindowAspectRatio(window, (float)Screen.Width / Screen.Height, 0); // a taller one would only have empty strips
        SDL_GL_SetSwapInterval(1);
        // Skia's own search knows only one of the two ways in which Linux hands out a context.
        var gl = GRGlInterface.Create() ?? GRGlInterface.Create(static name => SDL_GL_GetProcAddress(name)) ?? throw NoOpenGl("its functions were not found");
        Skia = GRContext.CreateGl(gl) ?? throw NoOpenGl("version too old");
        KeepsPicture = SDL_GetCurrentVideoDriver() == "x11" && Renderer().StartsWith("llvmpipe", StringComparison.Ordinal);
        cover = new CoverWatch(window);
        Resized();
    }

    public GRContext Skia { get; }

    /// <summary>
    /// The next picture is painted onto the last one. Software drivers do so where they copy each picture to the screen; no driver tells, so
    /// it is known by name. Graphics cards change between several pictures.
    /// </summary>
    public bool KeepsPicture { get; }

    /// <summary>In pixels, not in the units of the desktop.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>Pixels for each unit in which the desktop counts; 2 on many small displays.</summary>
    public float Density { get; private set; }

    /// <summary>What the task bar shows.</summary>
    public void SetIcon(Action<SKCanvas, SKRect> draw)
    {
        const int size = 64;
        using var bitmap = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            draw(canvas, SKRect.Create(size, size));
        }
        var icon = SDL_CreateSurfaceFrom(size, size, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    public bool Minimized => IsMinimized(window);

    /// <summary>Other windows hide all of it.</summary>
    public bool Covered => cover.Covered;

    /// <summary>Any thread may call. It waits for no step: a minimised game makes none.</summary>
    public void ComeToFront() => SDL_RunOnMainThread(&ComeToFront, (nint)window, false);

    /// <summary>
    /// Windows lets only the program that the player has just used or started bring a window to the front. This one passes that right on to
    /// the game that is open already.
    /// </summary>
    public static void LetOthersComeToFront()
    {
        const uint anyProcess = uint.MaxValue;
        if (OperatingSystem.IsWindows()) AllowSetForegroundWindow(anyProcess);
    }

    /// <summary>Whether keys are to be made into text, with the system's help for accents and foreign scripts.</summary>
    public void TakeText(bool value)
    {
        if (value == SDL_TextInputActive(window)) return;
        if (value) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    public void Resized()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Density = SDL_GetWindowPixelDensity(window) is > 0 and var density ? density : 1;
        if (surface is not null && (width, height) == (Width, Height)) return;
        (Width, Height) = (width, height);
        resized = true;
        surface?.Dispose();
        using var target = new GRBackendRenderTarget(width, height, 0, 0, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(Skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw NoOpenGl("no surface for the window");
    }

    /// <summary>Shows the scene as it is now, if anything has changed; waits for the display where it can.</summary>
    public void Show(Scene scene, Painter painter, string? saveTo = null)
    {
        SDL_PumpEvents(); // steps may take a while, above all the first ones
        Resized();
        if (!painter.Paint(scene, surface!.Canvas, Width, Height) && saveTo is null) return;
        NativeHeap.Expect(painter.Runs);
        Skia.Flush();
        if (saveTo is not null) Save(saveTo);
        SDL_GL_SwapWindow(window);
        if (!resized) return;
        // Some drivers look at the window's size only after a picture. So this one may have had the last size, and the next begins black.
        resized = false;
        painter.Forget();
        Show(scene, painter);
    }

    /// <summary>Gives back what the driver keeps in case that it has to make more programs. When it has to, it needs a few milliseconds to get it again.</summary>
    public void ReleaseCompiler()
    {
        var release = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glReleaseShaderCompiler");
        if (release is not null) release();
    }

    /// <summary>
    /// A software driver has several pictures under way, and each holds on to its textures, deleted or not, until another one takes its place.
    /// So a few small ones are asked for, faster than they can be painted.
    /// </summary>
    public void ReleasePictures()
    {
        const int pictures = 8, side = 256, layers = 50;
        var begin = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
        if (!KeepsPicture || begin is null) return;
        using var small = SKSurface.Create(Skia, true, new SKImageInfo(side, side));
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(1) };
        for (int i = 0; i < pictures; i++)
        {
            for (int layer = 0; layer < layers; layer++) small.Canvas.DrawRect(0, 0, side, side, paint);
            Skia.Flush(submit: true);
            begin();
        }
    }

    private void Save(string file)
    {
        using var image = surface!.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        try
        {
            using var stream = File.Create(file);
            data.SaveTo(stream);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new HostException($"Cannot save the picture: {fault.Message}");
        }
    }

    /// <summary>Before there is a window, or in place of one.</summary>
    public static void ShowMessage(string title, string message) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);

    /// <summary>Asks whether to try again what has failed. No without a display.</summary>
    public static bool AsksToTryAgain(string title, string problem)
    {
        const int close = 0, again = 1;
        int answer = close;
        fixed (byte* name = Text(title), message = Text(problem), no = "Close\0"u8, yes = "Try Again\0"u8)
        {
            var buttons = stackalloc SDL_MessageBoxButtonData[]
            {
                new() { flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT, buttonID = close, text = no },
                new() { flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT, buttonID = again, text = yes },
            };
            var box = new SDL_MessageBoxData { flags = SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, title = name, message = message, numbuttons = 2, buttons = buttons };
            return SDL_ShowMessageBox(&box, &answer) && answer == again;
        }

        static byte[] Text(string text) => Encoding.UTF8.GetBytes(text + '\0');
    }

    public void Dispose()
    {
        cover.Dispose();
        surface?.Dispose();
        Skia.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static bool IsMinimized(SDL_Window* window) => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void ComeToFront(nint window)
    {
        if (IsMinimized((SDL_Window*)window)) SDL_RestoreWindow((SDL_Window*)window); // a maximised one would shrink
        if (OperatingSystem.IsWindows())
        {
            // Seen even when whoever asks had no right to the front to give away, as a script.
            SDL_SetWindowAlwaysOnTop((SDL_Window*)window, true);
            SDL_SetWindowAlwaysOnTop((SDL_Window*)window, false);
        }
        SDL_RaiseWindow((SDL_Window*)window);
    }

    /// <summary>What the driver calls itself.</summary>
    private static string Renderer()
    {
        const uint renderer = 0x1F01;
        var ask = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return ask is null ? "" : Marshal.PtrToStringUTF8(ask(renderer)) ?? "";
    }

    private static bool IsUnset(string variable) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    private static (int, int) StartSize()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) return (540, 960);
        // The frame and title of the window need some of the height.
        int height = Math.Min(room.h * 9 / 10, room.w * Screen.Height / Screen.Width);
        return (height * Screen.Width / Screen.Height, height);
    }

    /// <summary>Without a driver the X server refuses a request, which would end the program before it could say why.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint display, nint error) => 0;

    [DllImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static extern nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [DllImport("user32.dll")]
    private static extern int AllowSetForegroundWindow(uint process);

    private static HostException NoOpenGl(string? reason) => new(
        OperatingSystem.IsLinux() ? $"No OpenGL here ({reason}). Install the packages libgl1 and libgl1-mesa-dri."
        : $"No OpenGL here ({reason}). Install the driver of your graphics card.");
}
