using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>
/// The system's sound device. Each sound has a stream of its own; the device mixes them, and a limiter keeps the mix within bounds.
/// The device cuts whatever its mix holds above 1, so all streams are mixed so quietly that together they stay below, and lifted for the limiter.
/// </summary>
public sealed unsafe class SoundDevice : IAudioOutput, IDisposable
{
    private const int MostSounds = 32; // a power of two, so that lifting the mix gives the very samples back
    private readonly SDL_AudioDeviceID device;
    private readonly List<SoundStream> streams = [];
    private readonly GCHandle self;
    private Limiter limiter = new(2);

    private SoundDevice(SDL_AudioDeviceID device)
    {
        this.device = device;
        self = GCHandle.Alloc(this);
        SDL_SetAudioPostmixCallback(device, &Limit, GCHandle.ToIntPtr(self));
    }

    /// <summary>Null where nothing can be heard; the log says why.</summary>
    public static SoundDevice? Open()
    {
        if (OperatingSystem.IsLinux()) HushAlsa();
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) is var device and not 0)
            return new SoundDevice(device);
        string? reason = OperatingSystem.IsLinux() && !NativeLibrary.TryLoad("libpulse.so.0", out _) ? "the package libpulse0 is missing" : SDL_GetError();
        Log.Info($"No sound device, so the game is silent ({reason}).");
        return null;
    }

    public IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1)
    {
        var stream = streams.Find(static one => one.Idle);
        if (stream is null && streams.Count < MostSounds) streams.Add(stream = new SoundStream(device, 1f / -short.MinValue / MostSounds));
        // Among so many the oldest is missed least, unless it is music.
        stream ??= streams.Find(static one => !one.Loops) ?? streams[0];
        streams.Remove(stream);
        streams.Add(stream);
        return stream.Play(clip, volume, loop, pitch);
    }

    public void Pause() => SDL_PauseAudioDevice(device);

    public void Resume() => SDL_ResumeAudioDevice(device);

    // On the device's thread. Its channels change when the player plugs something in.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Limit(nint self, SDL_AudioSpec* spec, float* mix, int bytes)
    {
        ref var limiter = ref ((SoundDevice)GCHandle.FromIntPtr(self).Target!).limiter;
        if (limiter.Channels != spec->channels) limiter = new Limiter(spec->channels);
        var samples = new Span<float>(mix, bytes / sizeof(float));
        foreach (ref float sample in samples) sample *= MostSounds;
        limiter.Apply(samples);
    }

    /// <summary>Where there is no sound card, the system's library writes eight lines of its own about it.</summary>
    private static void HushAlsa()
    {
        try
        {
            SetErrorHandler(&Ignore);
        }
        catch (DllNotFoundException)
        {
            // Then it is silent anyway.
        }
    }

    // The library passes more arguments after these.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(nint file, int line, nint function, int error, nint format) { }

    [DllImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static extern int SetErrorHandler(delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void> handler);

    public void Dispose()
    {
        SDL_CloseAudioDevice(device);
        self.Free();
        foreach (var stream in streams) stream.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
