using System.Runtime.InteropServices;
using Engine;

namespace EliminateModule.Tests;

/// <summary>Mixes the scene's sounds as a device does, a sixtieth of a second with each step.</summary>
internal sealed class Mixdown : IAudioOutput
{
    public const int Rate = 32000; // of all the game's sounds
    private const int Step = Rate / 60 * 2;

    private readonly List<Voice> voices = [];
    private readonly List<float> mix = [];

    /// <summary>All that was heard, left and right by turns.</summary>
    public float[] Samples => [.. mix];

    public IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1)
    {
        Assert.Equal(Rate, clip.SampleRate);
        voices.Add(new Voice(clip, volume, loop, pitch));
        return voices[^1];
    }

    public void Advance()
    {
        int start = mix.Count;
        CollectionsMarshal.SetCount(mix, start + Step);
        var step = CollectionsMarshal.AsSpan(mix)[start..];
        step.Clear();
        foreach (var voice in voices) voice.AddTo(step);
        voices.RemoveAll(static voice => voice.Over);
    }

    private sealed class Voice(AudioClip clip, float volume, bool loop, float pitch) : IAudioVoice
    {
        private double frame;

        public bool Over { get; private set; }

        public void SetVolume(float value) => volume = value;

        public void Stop() => Over = true;

        public void AddTo(Span<float> step)
        {
            for (int i = 0; i < step.Length && !Over; i += 2)
            {
                int at = (int)frame * clip.Channels;
                step[i] += volume * clip.Samples[at] / -short.MinValue;
                step[i + 1] += volume * clip.Samples[at + clip.Channels - 1] / -short.MinValue;
                if ((int)(frame += pitch) * clip.Channels < clip.Samples.Length) continue;
                frame = 0;
                Over = !loop;
            }
        }
    }
}
