using System.Diagnostics;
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
    private volatile bool ended;
    private bool paused;
    private SoundDevice? sound;

    public Host(Scene scene, GameWindow window)
    {
        this.scene = scene;
        this.window = window;
        input = new WindowInput(scene.Input, window, painter);
        painter.Attach(scene, window.Skia, window.Width, window.Height);
        scene.Application.OpenPage = static address => SDL_OpenURL(address);
    }

    /// <summary>Returns when the window was closed, the game asked to quit, or the shot was taken.</summary>
    public void Run(HostOptions options)
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        SynchronizationContext.SetSynchronizationContext(new SceneContext(scene));
        var pacer = new FramePacer(Now);
        bool heard = false;
        while (!ended && !scene.Application.QuitAsked)
        {
            double wait = paused ? 1 : pacer.Wait(Now);
            SDL_Event happening;
            if (wait > 0 && SDL_WaitEventTimeout(&happening, (int)Math.Ceiling(wait * 1000))) Handle(happening);
            while (SDL_PollEvent(&happening)) Handle(happening);
            if (paused)
            {
                pacer.Restart(Now);
                continue;
            }
            if (pacer.Wait(Now) > 0) continue;

            for (int steps = pacer.Take(Now); steps > 0; steps--) scene.Step();
            bool shoot = options.Shot is not null && scene.Clock.Elapsed >= options.ShotAfter;
            if (!scene.NeedsDrawing && !shoot) continue;
            if (shoot) scene.Assets.Folder.Sprites.Prepare(painter.Scale).Wait(); // pictures still being made would be missing
            window.Show(canvas => painter.Paint(scene, canvas, window.Width, window.Height), shoot ? options.Shot : null);
            ended |= shoot;
            // Opening the device takes a while, so the first picture comes before it.
            if (!heard && !options.Mute) scene.Audio.Output = sound = SoundDevice.Open();
            heard = true;
        }
        scene.Application.End();
        sound?.Dispose();
    }

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    private void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        ended = true;
    }

    private void Handle(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                ended = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                window.Resized();
                painter.Attach(scene, window.Skia, window.Width, window.Height);
                scene.Changed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                scene.Changed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED when !paused:
                paused = true;
                sound?.Pause();
                scene.Application.Pause();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED when paused:
                paused = false;
                sound?.Resume();
                scene.Application.Resume();
                break;
            default:
                input.Handle(happening);
                break;
        }
    }
}
