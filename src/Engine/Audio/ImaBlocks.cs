using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// Sound as IMA ADPCM. A block begins with 4 bytes a channel (its first sample and step); then the channels take turns with 4 bytes,
/// which are 8 samples, the low half of a byte first.
/// </summary>
internal sealed class ImaBlocks(byte[] data, int channels, int size)
{
    private readonly int header = 4 * channels;
    private readonly SafeFileHandle? file;
    private readonly long start;

    /// <summary>Keeps nothing in memory, but reads each block from the file when it is unpacked.</summary>
    /// <param name="start">Where the first one begins.</param>
    public ImaBlocks(string path, long start, int channels, int size) : this([], channels, size)
    {
        file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        this.start = start;
    }

    /// <summary>In one block, of all channels.</summary>
    public int Samples => channels + (size - header) * 2;

    /// <summary>The first of those in memory that can't be unpacked.</summary>
    public int? Damaged
    {
        get
        {
            for (int at = 0; at < data.Length; at += size)
                for (int channel = 0; channel < channels; channel++)
                    if (data[at + 4 * channel + 2] > ImaAdpcm.MaxStepIndex) return at / size;
            return null;
        }
    }

    public void Unpack(int number, Span<short> samples)
    {
        Span<byte> room = stackalloc byte[file is null ? 0 : size];
        var block = file is null ? data.AsSpan(number * size, size) : Read(number, room);
        for (int channel = 0; channel < channels; channel++)
        {
            var head = block.Slice(4 * channel, 4);
            var state = new ImaAdpcm(BinaryPrimitives.ReadInt16LittleEndian(head), Math.Min(head[2], (byte)ImaAdpcm.MaxStepIndex));
            int at = channel;
            samples[at] = (short)state.Sample;
            for (int group = header + 4 * channel; group < block.Length; group += header)
                for (int i = 0; i < 8; i++)
                    samples[at += channels] = state.Next(block[group + i / 2] >> 4 * (i & 1) & 15);
        }
    }

    /// <summary>Whatever has become of the file since, the device's thread must go on: what is missing is silent.</summary>
    private ReadOnlySpan<byte> Read(int number, Span<byte> room)
    {
        int read = 0;
        try
        {
            read = RandomAccess.Read(file!, room, start + (long)number * size);
        }
        catch (IOException)
        {
        }
        room[read..].Clear();
        return room;
    }
}
