using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The system's sound device. Each sound has a stream of its own; the device mixes them.</summary>
public sealed unsafe class SoundDevice : IAudioOutput, IDisposable
{
    private const int MostSounds = 32;
    private readonly SDL_AudioDeviceID device;
    private readonly List<SoundStream> streams = [];

    private SoundDevice(SDL_AudioDeviceID device) => this.device = device;

    /// <summary>Null where nothing can be heard; the log says why.</summary>
    public static SoundDevice? Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) is var device and not 0)
            return new SoundDevice(device);
        Log.Info($"No sound device, so the game is silent ({SDL_GetError()}).");
        return null;
    }

    public IAudioVoice Play(AudioClip clip, float volume, bool loop)
    {
        var stream = streams.Find(static one => one.Idle);
        if (stream is null && streams.Count < MostSounds) streams.Add(stream = new SoundStream(device));
        // Among so many the oldest is missed least, unless it is music.
        stream ??= streams.Find(static one => !one.Loops) ?? streams[0];
        streams.Remove(stream);
        streams.Add(stream);
        return stream.Play(clip, volume, loop);
    }

    public void Pause() => SDL_PauseAudioDevice(device);

    public void Resume() => SDL_ResumeAudioDevice(device);

    public void Dispose()
    {
        SDL_CloseAudioDevice(device);
        foreach (var stream in streams) stream.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
