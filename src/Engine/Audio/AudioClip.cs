namespace Engine;

/// <summary>A sound in memory. Samples of several channels are interleaved.</summary>
public sealed class AudioClip(string name, int sampleRate, int channels, short[] samples) : ISharedData
{
    public string Name { get; } = name;
    public int SampleRate { get; } = sampleRate;
    public int Channels { get; } = channels;
    public short[] Samples { get; } = samples;

    /// <summary>In seconds.</summary>
    public float Length => (float)Samples.Length / Channels / SampleRate;
}
