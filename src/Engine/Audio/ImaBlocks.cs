using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// Sound as IMA ADPCM. A block begins with 4 bytes a channel (its first sample and step); then the channels take turns with 4 bytes,
/// which are 8 samples, the low half of a byte first.
/// </summary>
internal sealed class ImaBlocks(ReadOnlyMemory<byte> data, int channels, int size)
{
    private readonly int header = 4 * channels;

    public int Count => data.Length / size;

    /// <summary>In one block, of all channels.</summary>
    public int Samples => channels + (size - header) * 2;

    /// <summary>The first block that can't be unpacked.</summary>
    public int? Damaged
    {
        get
        {
            var all = data.Span;
            for (int block = 0; block < Count; block++)
                for (int channel = 0; channel < channels; channel++)
                    if (all[block * size + 4 * channel + 2] > ImaAdpcm.MaxStepIndex) return block;
            return null;
        }
    }

    public void Unpack(int number, Span<short> samples)
    {
        var block = data.Span.Slice(number * size, size);
        for (int channel = 0; channel < channels; channel++)
        {
            var head = block.Slice(4 * channel, 4);
            var state = new ImaAdpcm(BinaryPrimitives.ReadInt16LittleEndian(head), head[2]);
            int at = channel;
            samples[at] = (short)state.Sample;
            for (int group = header + 4 * channel; group < block.Length; group += header)
                for (int i = 0; i < 8; i++)
                    samples[at += channels] = state.Next(block[group + i / 2] >> 4 * (i & 1) & 15);
        }
    }
}
