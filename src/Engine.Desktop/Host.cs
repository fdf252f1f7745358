using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>Runs a scene in the window: steps it sixty times a second, and draws it when anything has changed.</summary>
public sealed unsafe class Host
{
    private readonly Scene scene;
    private readonly GameWindow window;
    private readonly Painter painter = new();
    private readonly WindowInput input;
    private readonly Tidying tidying;
    private SoundDevice? sound;
    private double lastPicture;
    private long lastDrawn;
    private volatile bool ended;
    private bool paused;

    public Host(Scene scene, GameWindow window)
    {
        this.scene = scene;
        this.window = window;
        SynchronizationContext.SetSynchronizationContext(new SceneContext(scene)); // before the game opens and waits for its first answer
        input = new WindowInput(scene.Input, window, painter);
        painter.Attach(scene, window.Skia, window.Width, window.Height);
        painter.KeepsPicture = window.KeepsPicture;
        tidying = new Tidying(scene, window, painter);
        scene.Application.OpenPage = static address =>
        {
            if (!SDL_OpenURL(address)) Log.Warning($"Cannot open {address}: {SDL_GetError()}");
        };
        ReadLocale();
    }

    /// <summary>The key of the picture that is the window's icon.</summary>
    public string? Icon { get; set; }

    /// <summary>Returns when the window was closed, the game asked to quit, or the shot was taken.</summary>
    public void Run(HostOptions options)
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(self));

        var pacer = new FramePacer(Now);
        bool opened = false;
        while (!ended && !scene.Application.QuitAsked)
        {
            HandleEvents(paused ? 1 : pacer.Wait(Now));
            FollowWindow();
            if (paused) pacer.Restart(Now);
            if (paused || pacer.Wait(Now) > 0) continue;

            for (int steps = pacer.Take(Now) * scene.Application.Speed; steps > 0; steps--) scene.Step();
            bool shoot = options.Shot is not null && scene.Clock.Elapsed >= options.ShotAfter;
            if (!shoot && !PictureIsDue)
            {
                lastPicture = 0;
                tidying.Follow();
                continue;
            }
            lastDrawn = scene.Clock.Steps;
            window.Show(scene, painter, shoot ? options.Shot : null);
            ended |= shoot;
            TellPace(Now);
            if (opened) continue;
            // Opening the sound device takes a while, so the first picture comes before it.
            opened = true;
            if (Icon is not null) window.SetIcon((canvas, place) => scene.Assets.Folder.Sprites.Draw(Icon, canvas, place));
            if (!options.Mute && !ended) scene.Audio.Output = sound = SoundDevice.Open();
            pacer.Restart(Now);
        }

        scene.Application.End();
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(self));
        self.Free();
        sound?.Dispose();
        painter.Dispose();
    }

    /// <summary>What changes while nobody can see it is shown when the window is seen again.</summary>
    private bool PictureIsDue => !window.Covered && (scene.NeedsDrawing || scene.Stirs && scene.Clock.Steps / Scene.AmbiencePace > lastDrawn / Scene.AmbiencePace);

    /// <summary>Only pictures one right after the other say how fast the computer is; after a standstill, as when a level loads, they don't.</summary>
    private void TellPace(double now)
    {
        const double standstill = 0.25;
        if (lastPicture > 0 && now - lastPicture < standstill) scene.ReportPicture(now - lastPicture);
        lastPicture = now;
    }

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    private void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        ended = true;
    }

    /// <summary>Waits for the next event that long, in seconds, and handles all that have come.</summary>
    private void HandleEvents(double wait)
    {
        SDL_Event happening;
        if (wait > 0)
        {
            if (!SDL_WaitEventTimeout(&happening, (int)Math.Ceiling(wait * 1000))) return;
            Handle(happening);
        }
        while (SDL_PollEvent(&happening)) Handle(happening);
    }

    private void Handle(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Close();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                Resize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                painter.Forget();
                scene.Changed();
                break;
            case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                scene.Application.ReportLowMemory();
                break;
            case SDL_EventType.SDL_EVENT_LOCALE_CHANGED:
                ReadLocale();
                break;
            default:
                input.Handle(happening);
                break;
        }
    }

    /// <summary>Nobody sees a question in a minimised window, and one that fails holds nobody up.</summary>
    private void Close()
    {
        bool asks = false;
        if (!paused) Guard.Run(() => asks = scene.Application.AsksBeforeClosing());
        if (asks) window.ComeToFront();
        else ended = true;
    }

    private void ReadLocale()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is { Count: > 0 })
            scene.Application.Locale = (Marshal.PtrToStringUTF8((nint)locales[0].language)!, Marshal.PtrToStringUTF8((nint)locales[0].country) ?? "");
    }

    private void Resize()
    {
        window.Resized();
        painter.Attach(scene, window.Skia, window.Width, window.Height);
        painter.Forget();
        scene.Changed();
    }

    private void FollowWindow()
    {
        window.TakeText(scene.Input.TakesText);
        if (paused == window.Minimized) return;
        paused = window.Minimized;
        if (paused)
        {
            sound?.Pause();
            scene.Application.Pause();
        }
        else
        {
            sound?.Resume();
            scene.Application.Resume();
        }
    }

    /// <summary>On some systems the loop stands still while the player drags the window's border; the picture follows from here.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint self, SDL_Event* happening)
    {
        const int whileDragging = 1;
        if (happening->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happening->window.data1 == whileDragging)
        {
            var host = (Host)GCHandle.FromIntPtr(self).Target!;
            host.Resize();
            host.window.Show(host.scene, host.painter);
        }
        return true;
    }
}
