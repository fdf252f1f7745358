using Engine;
using Sounds;

namespace EliminateModule.Tests;

/// <summary>Mixes the scene's sounds as a device does, a sixtieth of a second with each step.</summary>
internal sealed class Mixdown : IAudioOutput
{
    public const int Rate = Sound.Rate;
    private const int Step = Rate / 60;
    private const int Moment = Rate / 5; // about what the ear takes in at once

    private readonly List<Voice> voices = [];
    private readonly Dictionary<string, float[][]> channels = [];
    private int steps;

    /// <summary>All that was heard, left and right by turns.</summary>
    public float[] Samples
    {
        get
        {
            var mix = new float[steps * Step * 2];
            foreach (var voice in voices) voice.AddTo(mix, 0);
            return mix;
        }
    }

    public IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1)
    {
        if (!channels.TryGetValue(clip.Name, out float[][]? samples)) channels[clip.Name] = samples = Resampling.Channels(clip);
        voices.Add(new Voice(this, clip.Name, samples, volume, loop, pitch));
        return voices[^1];
    }

    public void Advance() => steps++;

    /// <summary>For each time that the sound played: how much of it was heard among all others.</summary>
    public IEnumerable<float> Heard(params string[] clips)
    {
        float[] mix = Samples;
        foreach (var voice in voices.Where(voice => clips.Contains(voice.Clip) && voice.Start + Moment < steps * Step))
        {
            int first = voice.Start - Masking.Lead;
            var own = new float[2 * (Masking.Lead + Moment)];
            voice.AddTo(own, first);
            var all = mix.AsSpan(2 * first, own.Length).ToArray();
            yield return Masking.Heard(Middle(own), Middle([.. all.Zip(own, (all, own) => all - own)]));
        }

        static float[] Middle(float[] both) => [.. both.Chunk(2).Select(static sides => sides.Average())];
    }

    private sealed class Voice(Mixdown mix, string clip, float[][] channels, float volume, bool loop, float pitch) : IAudioVoice
    {
        private readonly List<(int From, float Volume)> volumes = [(mix.steps * Step, volume)];
        private int end = int.MaxValue;

        public string Clip => clip;

        public int Start => volumes[0].From;

        public void SetVolume(float value) => volumes.Add((mix.steps * Step, value));

        public void Stop() => end = Math.Min(end, mix.steps * Step);

        /// <param name="first">The frame of the mix at which the part begins.</param>
        public void AddTo(Span<float> part, int first)
        {
            int frames = channels[0].Length;
            for (int i = Start, change = 0; i < end && 2 * (i - first) < part.Length; i++)
            {
                while (change + 1 < volumes.Count && volumes[change + 1].From <= i) change++;
                int frame = (int)((i - Start) * (double)pitch);
                if (frame >= frames && !loop) return;
                part[2 * (i - first)] += volumes[change].Volume * channels[0][frame % frames];
                part[2 * (i - first) + 1] += volumes[change].Volume * channels[^1][frame % frames];
            }
        }
    }
}
