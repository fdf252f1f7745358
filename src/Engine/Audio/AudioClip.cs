namespace Engine;

/// <summary>A sound in memory. Samples of several channels are interleaved.</summary>
public sealed class AudioClip : ISharedData
{
    private readonly ImaBlocks? packed;
    private short[]? samples;

    public AudioClip(string name, int sampleRate, int channels, short[] samples) : this(name, sampleRate, channels, samples.Length) => this.samples = samples;

    /// <summary>Stays packed while it plays.</summary>
    internal AudioClip(string name, int sampleRate, int channels, int count, ImaBlocks packed) : this(name, sampleRate, channels, count) => this.packed = packed;

    private AudioClip(string name, int sampleRate, int channels, int count) => (Name, SampleRate, Channels, Count) = (name, sampleRate, channels, count);

    public string Name { get; }

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>Of the samples of all channels.</summary>
    public int Count { get; }

    /// <summary>All at once, unpacked for good. Whoever plays them takes an <see cref="AudioReader"/>.</summary>
    public short[] Samples => samples ??= Unpack();

    /// <summary>In seconds.</summary>
    public float Length => (float)Count / Channels / SampleRate;

    /// <summary>Room for the samples that are unpacked at once.</summary>
    internal short[] NewBlock() => packed is null ? [] : new short[packed.Samples];

    /// <summary>The samples from a place on, up to the end of their block, which is unpacked if another one is held.</summary>
    internal ReadOnlySpan<short> From(int position, short[] block, ref int held)
    {
        if (packed is null) return samples.AsSpan(position);
        int number = position / block.Length, start = number * block.Length;
        if (held != number) packed.Unpack(held = number, block);
        return block.AsSpan(0, Math.Min(block.Length, Count - start))[(position - start)..];
    }

    private short[] Unpack()
    {
        var all = new short[Count];
        var reader = new AudioReader(this);
        for (int at = 0; at < Count;)
        {
            var part = reader.From(at);
            part.CopyTo(all.AsSpan(at));
            at += part.Length;
        }
        return all;
    }
}
