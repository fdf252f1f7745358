namespace Engine;

/// <summary>Hands out a clip's samples while it plays, and unpacks them as they come.</summary>
public sealed class AudioReader(AudioClip clip)
{
    private readonly short[] block = clip.NewBlock();
    private int held = -1;

    /// <summary>As many samples from that place on as are at hand: at least one before the clip's end.</summary>
    public ReadOnlySpan<short> From(int position) => clip.From(position, block, ref held);
}
