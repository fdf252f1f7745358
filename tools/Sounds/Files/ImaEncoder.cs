using Engine;

namespace Sounds;

/// <summary>
/// Encodes one channel. It tries every code for the next samples and keeps the few best paths: a step that is
/// a little worse now often leaves a better step size for a loud attack. That is about 2 dB less noise than
/// taking the nearest code each time.
/// </summary>
sealed class ImaEncoder(short[] samples, int channel, int channels)
{
    const int Paths = 12, GroupLength = 8;

    readonly record struct Path(ImaAdpcm State, uint Codes, long Error);

    ImaAdpcm state;

    public void BeginBlock(BinaryWriter file, int frame)
    {
        state = new ImaAdpcm(SampleAt(frame), frame == 0 ? FirstStep() : state.StepIndex);
        file.Write((short)state.Sample);
        file.Write((byte)state.StepIndex);
        file.Write((byte)0);
    }

    public void WriteGroup(BinaryWriter file, int frame)
    {
        // The samples after the group take part in the search, or each group would end on a bad step size.
        const int ahead = 4;
        var paths = new List<Path> { new(state, 0, 0) };
        var next = new List<Path>(Paths * 16);
        for (int i = 0; i < GroupLength + ahead; i++)
        {
            next.Clear();
            int wanted = SampleAt(frame + i);
            foreach (var path in paths)
                for (uint code = 0; code < 16; code++)
                {
                    var after = path.State;
                    long miss = after.Next((int)code) - wanted;
                    uint codes = i < GroupLength ? path.Codes | code << 4 * i : path.Codes;
                    next.Add(new Path(after, codes, path.Error + miss * miss));
                }
            next.Sort((a, b) => a.Error.CompareTo(b.Error));
            paths.Clear();
            paths.AddRange(next.Take(Paths));
        }

        uint best = paths[0].Codes;
        for (int i = 0; i < GroupLength; i++) state.Next((int)(best >> 4 * i & 15));
        file.Write(best);
    }

    int FirstStep()
    {
        int rise = Math.Abs(SampleAt(1) - SampleAt(0));
        int index = 0;
        while (index < ImaAdpcm.MaxStepIndex && new ImaAdpcm(0, index).Next(4) < rise) index++;
        return index;
    }

    int SampleAt(int frame)
    {
        int at = frame * channels + channel;
        return at < samples.Length ? samples[at] : samples[samples.Length - channels + channel];
    }
}
