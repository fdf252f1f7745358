using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>Reads WAV files with 16-bit PCM or IMA ADPCM.</summary>
public static class WavFile
{
    const int Pcm = 1, Ima = 0x11;

    /// <summary>Longer sounds are music: they stay in their file and are read from there as they play.</summary>
    const int LongestInMemory = 1 << 19;

    /// <exception cref="InvalidDataException">The file is damaged, or of a kind that the game doesn't use.</exception>
    public static AudioClip Read(Stream stream, string name)
    {
        var whole = new byte[stream.Length - stream.Position];
        stream.ReadExactly(whole);
        ReadOnlySpan<byte> file = whole;

        if (file.Length < 12 || !file[..4].SequenceEqual("RIFF"u8) || !file[8..12].SequenceEqual("WAVE"u8))
            throw Damaged(name, "it is no WAV file");

        ReadOnlySpan<byte> format = default;
        ReadOnlyMemory<byte> data = default;
        int start = 0;
        int? frames = null;
        for (var rest = file[12..]; rest.Length >= 8;)
        {
            var kind = rest[..4];
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]);
            if (size > rest.Length - 8)
                throw Damaged(name, $"its part '{Encoding.ASCII.GetString(kind)}' is cut off");
            var body = rest.Slice(8, (int)size);
            if (kind.SequenceEqual("fmt "u8)) format = body;
            else if (kind.SequenceEqual("data"u8)) data = whole.AsMemory(start = whole.Length - rest.Length + 8, (int)size);
            else if (kind.SequenceEqual("fact"u8) && size >= 4) frames = BinaryPrimitives.ReadInt32LittleEndian(body);
            // Parts begin at even places.
            rest = rest[Math.Min(rest.Length, 8 + (int)size + (int)(size & 1))..];
        }

        if (format.Length < 16) throw Damaged(name, "it doesn't say its format");
        int coding = BinaryPrimitives.ReadUInt16LittleEndian(format);
        int channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        int blockSize = BinaryPrimitives.ReadUInt16LittleEndian(format[12..]);
        int bits = BinaryPrimitives.ReadUInt16LittleEndian(format[14..]);

        if (channels is not (1 or 2) || rate <= 0) throw Damaged(name, $"it has {channels} channels at {rate} Hz");
        if (data.IsEmpty) throw Damaged(name, "it holds no sound");
        var clip = (coding, bits) switch
        {
            (Pcm, 16) => new AudioClip(name, rate, channels, ReadPcm(data.Span, channels, name)),
            (Ima, 4) => ReadIma(data, rate, channels, blockSize, frames, name),
            _ => throw Damaged(name, $"its coding {coding} with {bits} bits is not known"),
        };
        if (data.Length > LongestInMemory && stream is FileStream { CanWrite: false } opened) clip.LeaveIn(opened.Name, opened.Length - whole.Length + start);
        return clip;
    }

    static short[] ReadPcm(ReadOnlySpan<byte> data, int channels, string name)
    {
        if (data.Length % (2 * channels) != 0) throw Damaged(name, "it ends inside a sample");
        var samples = new short[data.Length / 2];
        for (int i = 0; i < samples.Length; i++) samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(2 * i)..]);
        return samples;
    }

    static AudioClip ReadIma(ReadOnlyMemory<byte> data, int rate, int channels, int blockSize, int? frames, string name)
    {
        int header = 4 * channels;
        if (blockSize <= header || blockSize % header != 0 || data.Length % blockSize != 0)
            throw Damaged(name, $"{data.Length} bytes are no whole number of blocks of {blockSize}");

        var blocks = new ImaBlocks(data, channels, blockSize);
        long held = (long)blocks.Count * blocks.Samples / channels;
        // The last block is filled up; only the count of frames tells where the sound ends.
        long wanted = frames ?? held;
        if (wanted <= 0 || wanted > held) throw Damaged(name, $"it promises {wanted} samples and holds {held}");
        if (blocks.Damaged is { } block) throw Damaged(name, $"block {block} begins with an unknown step");
        return new AudioClip(name, rate, channels, (int)wanted * channels, blocks);
    }

    static InvalidDataException Damaged(string name, string why) => new($"Sound '{name}' can't be read: {why}.");
}
