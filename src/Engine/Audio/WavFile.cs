/*
 * Walks the chunks of a RIFF stream, noting the format, where the sound lies and how many frames
 * it has, and only then chooses by coding and bits how to build the AudioClip. PCM becomes shorts
 * at once; IMA ADPCM stays packed in ImaBlocks. The stream must be seekable, since chunks are
 * skipped by setting its position. What fails a check ends in an InvalidDataException that names
 * the sound.
 */
using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>Reads WAV files with 16-bit PCM or IMA ADPCM.</summary>
public static class WavFile
{
    const int Pcm = 1, Ima = 0x11;

    /// <summary>Longer sounds are music: they stay in their file and are read from there as they play, so they begin as promptly as any other.</summary>
    const int LongestInMemory = 1 << 19;

    /// <exception cref="InvalidDataException">The file is damaged, or of a kind that the game doesn't use.</exception>
    public static AudioClip Read(Stream stream, string name)
    {
        Span<byte> head = stackalloc byte[12];
        if (stream.ReadAtLeast(head, 12, throwOnEndOfStream: false) < 12 || !head[..4].SequenceEqual("RIFF"u8) || !head[8..].SequenceEqual("WAVE"u8))
            throw Damaged(name, "it is no WAV file");

        byte[] format = [];
        var (start, length) = (0L, 0);
        int? frames = null;
        while (stream.ReadAtLeast(head[..8], 8, throwOnEndOfStream: false) == 8)
        {
            // A view into head, not a copy: reading the "fact" value overwrites it, so the name
            // must be compared before that.
            var kind = head[..4];
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(head[4..]);
            long body = stream.Position;
            if (size > stream.Length - body)
                throw Damaged(name, $"its part '{Encoding.ASCII.GetString(kind)}' is cut off");
            // The sound itself is only located here, since the format that tells how to read it
            // may come later.
            if (kind.SequenceEqual("fmt "u8)) stream.ReadExactly(format = new byte[size]);
            else if (kind.SequenceEqual("data"u8)) (start, length) = (body, (int)size);
            else if (kind.SequenceEqual("fact"u8) && size >= 4)
            {
                stream.ReadExactly(head[..4]);
                frames = BinaryPrimitives.ReadInt32LittleEndian(head);
            }
            // Parts begin at even places.
            stream.Position = Math.Min(stream.Length, body + size + (size & 1));
        }

        // The fields below reach up to byte 15; a file without a "fmt " chunk leaves the array
        // empty and fails here too.
        if (format.Length < 16) throw Damaged(name, "it doesn't say its format");
        int coding = BinaryPrimitives.ReadUInt16LittleEndian(format);
        int channels = BinaryPrimitives.ReadUInt16LittleEndian(format.AsSpan(2));
        int rate = BinaryPrimitives.ReadInt32LittleEndian(format.AsSpan(4));
        int blockSize = BinaryPrimitives.ReadUInt16LittleEndian(format.AsSpan(12));
        int bits = BinaryPrimitives.ReadUInt16LittleEndian(format.AsSpan(14));

        if (channels is not (1 or 2) || rate <= 0) throw Damaged(name, $"it has {channels} channels at {rate} Hz");
        if (length == 0) throw Damaged(name, "it holds no sound");
        return (coding, bits) switch
        {
            (Pcm, 16) => new AudioClip(name, rate, channels, ReadPcm(Load(), channels, name)),
            (Ima, 4) => ReadIma(),
            _ => throw Damaged(name, $"its coding {coding} with {bits} bits is not known"),
        };

        // Runs only once a coding is chosen, so long music that stays in its file is never read
        // whole.
        byte[] Load()
        {
            var data = new byte[length];
            stream.Position = start;
            stream.ReadExactly(data);
            return data;
        }

        AudioClip ReadIma()
        {
            int header = 4 * channels;
            // The first test also keeps a block size of 0 away from the divisions. In stereo the
            // header is 8 bytes, so blocks of 1024 pass and 1020 fail.
            if (blockSize <= header || blockSize % header != 0 || length % blockSize != 0)
                throw Damaged(name, $"{length} bytes are no whole number of blocks of {blockSize}");

            int count = length / blockSize;
            // Only a read-only FileStream has a path to open again later; other streams are
            // loaded, however long.
            var blocks = length > LongestInMemory && stream is FileStream { CanWrite: false } file
                ? new ImaBlocks(file.Name, start, channels, blockSize) : new ImaBlocks(Load(), channels, blockSize);
            // The last block is filled up; only the count of frames tells where the sound ends.
            long held = (long)count * blocks.Samples / channels, wanted = frames ?? held;
            if (wanted <= 0 || wanted > held) throw Damaged(name, $"it promises {wanted} samples and holds {held}");
            // Checks blocks in memory only; for those left in the file, Unpack limits the step
            // instead.
            if (blocks.Damaged is { } block) throw Damaged(name, $"block {block} begins with an unknown step");
            return new AudioClip(name, rate, channels, (int)wanted * channels, blocks);
        }
    }

    static short[] ReadPcm(ReadOnlySpan<byte> data, int channels, string name)
    {
        // A frame takes 2 bytes a channel: 6 bytes are three mono frames, but one and a half in
        // stereo.
        if (data.Length % (2 * channels) != 0) throw Damaged(name, "it ends inside a sample");
        var samples = new short[data.Length / 2];
        for (int i = 0; i < samples.Length; i++) samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(2 * i)..]);
        return samples;
    }

    static InvalidDataException Damaged(string name, string why) => new($"Sound '{name}' can't be read: {why}.");
}
