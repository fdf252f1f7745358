namespace Engine;

/// <summary>
/// Turns a mix down for as long as it is too loud for the device, and leaves the rest of it as it is. It hears two blocks ahead,
/// so the sound is quieter before the peak comes, and nothing clicks.
/// </summary>
/// <param name="channels">Interleaved in the mix; all are turned down together.</param>
public sealed class Limiter(int channels)
{
    private const int Frames = 64; // 1.5 ms a block
    private const float Loudest = 0.98f;

    /// <summary>The part of the way back to full volume that each block goes: most of it in a tenth of a second.</summary>
    private const float Recovery = 0.03f;

    private readonly float[] held = new float[2 * Frames * channels];
    private int next;
    private float peak;
    private float allowed = 1; // by the block that came last
    private float from = 1;
    private float to = 1;

    public int Channels => channels;

    /// <summary>Puts the sound of three milliseconds ago in place of the new one.</summary>
    public void Apply(Span<float> mix)
    {
        int block = held.Length / 2;
        for (int i = 0; i < mix.Length; i++)
        {
            float arriving = mix[i];
            mix[i] = held[next] * (from + (to - from) * (next % block) / block);
            held[next] = arriving;
            peak = Math.Max(peak, Math.Abs(arriving));
            if (++next % block > 0) continue;
            next %= held.Length;
            TurnTo(peak > Loudest ? Loudest / peak : 1);
            peak = 0;
        }
    }

    /// <summary>What is heard next lies between two volumes that it and the blocks beside it allow.</summary>
    private void TurnTo(float volume)
    {
        from = to;
        float recovered = from > 0.999f ? 1 : from + (1 - from) * Recovery;
        to = Math.Min(Math.Min(allowed, volume), recovered);
        allowed = volume;
    }
}
