using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>
/// A stream of the sound device that plays one clip after another. The device's thread fetches the samples bit by bit,
/// so a loop has no seam, also while the game is busy.
/// </summary>
internal sealed unsafe class SoundStream : IDisposable
{
    // A volume that jumps clicks. Music takes its time.
    private const float SoundFade = 0.01f;
    private const float MusicFade = 0.4f;
    private const int MostAtOnce = 1024;

    private readonly SDL_AudioStream* stream;
    private readonly float scale;
    private GCHandle self;

    // Shared with the device's thread, under the stream's lock.
    private AudioClip? clip;
    private AudioReader? samples;
    private int position;
    private bool loop;
    private float volume;
    private float wantedVolume;
    private float fade; // of the volume, with each frame
    private bool stopping;
    private Voice? voice;

    /// <param name="scale">Of one step of a sample in the device's mix.</param>
    public SoundStream(SDL_AudioDeviceID device, float scale)
    {
        this.scale = scale;
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
        stream = SDL_CreateAudioStream(&spec, &spec);
        self = GCHandle.Alloc(this);
        SDL_SetAudioStreamGetCallback(stream, &Feed, GCHandle.ToIntPtr(self));
        SDL_BindAudioStream(device, stream);
    }

    public bool Loops => loop;

    /// <summary>Heard to the last sample.</summary>
    public bool Idle
    {
        get
        {
            SDL_LockAudioStream(stream);
            bool idle = clip is null && SDL_GetAudioStreamAvailable(stream) <= 0;
            SDL_UnlockAudioStream(stream);
            return idle;
        }
    }

    public IAudioVoice Play(AudioClip next, float loudness, bool looped, float pitch)
    {
        SDL_LockAudioStream(stream);
        SDL_ClearAudioStream(stream);
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = next.Channels, freq = next.SampleRate };
        SDL_SetAudioStreamFormat(stream, &spec, null);
        SDL_SetAudioStreamFrequencyRatio(stream, pitch);
        volume = wantedVolume = loudness;
        fade = 1 / (next.SampleRate * (looped ? MusicFade : SoundFade));
        stopping = false;
        (clip, samples, position, loop) = (next.Count > 0 ? next : null, new AudioReader(next), 0, looped);
        var made = voice = new Voice(this);
        SDL_UnlockAudioStream(stream);
        return made;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        self.Free();
    }

    private void FadeTo(float loudness, bool stop)
    {
        SDL_LockAudioStream(stream);
        wantedVolume = loudness;
        stopping |= stop;
        SDL_UnlockAudioStream(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint self, SDL_AudioStream* stream, int bytes, int total) =>
        ((SoundStream)GCHandle.FromIntPtr(self).Target!).Feed(bytes / sizeof(float));

    private void Feed(int wanted)
    {
        float* part = stackalloc float[MostAtOnce];
        while (wanted > 0 && clip is not null)
        {
            var next = samples!.From(position);
            int count = Math.Min(Math.Min(wanted, MostAtOnce), next.Length);
            for (int i = 0; i < count; i++)
            {
                if (i % clip.Channels == 0) volume += Math.Clamp(wantedVolume - volume, -fade, fade);
                part[i] = next[i] * volume * scale;
            }
            SDL_PutAudioStreamData(stream, (nint)part, count * sizeof(float));
            position += count;
            wanted -= count;
            bool silenced = stopping && volume == 0;
            if (position < clip.Count && !silenced) continue;
            position = 0;
            if (loop && !silenced) continue;
            clip = null;
            SDL_FlushAudioStream(stream);
        }
    }

    /// <summary>Speaks for the stream until that plays something else.</summary>
    private sealed class Voice(SoundStream stream) : IAudioVoice
    {
        public void SetVolume(float volume)
        {
            if (stream.voice == this) stream.FadeTo(volume, stop: false);
        }

        public void Stop()
        {
            if (stream.voice == this) stream.FadeTo(0, stop: true);
        }
    }
}
