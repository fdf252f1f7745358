using System.Text;

namespace Sounds;

/// <summary>Writes WAV files with IMA ADPCM.</summary>
static class WavWriter
{
    const int BlockSizePerChannel = 512;
    const int FramesInBlock = 1 + (BlockSizePerChannel - 4) * 2;

    public static void Write(Stream stream, int sampleRate, int channels, short[] samples)
    {
        int frames = samples.Length / channels;
        int blockSize = BlockSizePerChannel * channels;
        int dataSize = (frames + FramesInBlock - 1) / FramesInBlock * blockSize;

        using var file = new BinaryWriter(stream, Encoding.ASCII, leaveOpen: true);
        file.Write("RIFF"u8);
        file.Write(4 + 8 + 20 + 8 + 4 + 8 + dataSize);
        file.Write("WAVEfmt "u8);
        file.Write(20);
        file.Write((short)0x11);
        file.Write((short)channels);
        file.Write(sampleRate);
        file.Write((int)((long)sampleRate * blockSize / FramesInBlock));
        file.Write((short)blockSize);
        file.Write((short)4);
        file.Write((short)2);
        file.Write((short)FramesInBlock);
        file.Write("fact"u8);
        file.Write(4);
        file.Write(frames);
        file.Write("data"u8);
        file.Write(dataSize);

        var codes = new ImaEncoder[channels];
        for (int channel = 0; channel < channels; channel++) codes[channel] = new ImaEncoder(samples, channel, channels);
        for (int start = 0; start < frames; start += FramesInBlock)
        {
            foreach (var channel in codes) channel.BeginBlock(file, start);
            for (int group = 1; group < FramesInBlock; group += 8)
                foreach (var channel in codes) channel.WriteGroup(file, start + group);
        }
    }
}
