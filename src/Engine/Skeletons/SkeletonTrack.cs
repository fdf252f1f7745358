namespace Engine;

/// <summary>The clip that plays on a track, and those that wait for their turn.</summary>
internal sealed class SkeletonTrack
{
    private readonly Queue<(AnimationClip Clip, bool Loop, float Delay)> waiting = new();
    private bool loop;
    private double elapsed; // since the clip's start, which may be days ago; on an empty track since something waits

    public AnimationClip? Clip { get; private set; }

    /// <summary>Where the clip is now.</summary>
    public float Time => Clip is null ? 0 : (float)(!loop || Clip.Length <= 0 ? Math.Min(elapsed, Clip.Length) : elapsed % Clip.Length);

    /// <summary>The pose still changes, or will.</summary>
    public bool Moves => waiting.Count > 0 || Clip is not null && (loop || elapsed < Clip.Length);

    /// <summary>It goes round in its clip and waits for nothing.</summary>
    public bool Rests => loop && waiting.Count == 0;

    public void Set(AnimationClip? clip, bool loop)
    {
        (Clip, this.loop, elapsed) = (clip, loop, 0);
        waiting.Clear();
    }

    public void Queue(AnimationClip clip, bool loop, float delay)
    {
        if (Clip is null && waiting.Count == 0) elapsed = 0;
        waiting.Enqueue((clip, loop, delay));
    }

    /// <summary>Adds the clips that come to their end, or to the end of a round, to <paramref name="completed"/>.</summary>
    public void Advance(double step, int track, List<(int Track, string Clip)> completed)
    {
        while (true)
        {
            double before = elapsed, end = waiting.TryPeek(out var next) ? EndBefore(next.Delay) : double.MaxValue;
            elapsed = Math.Min(before + step, end);
            if (Clip is { Length: > 0 } clip)
            {
                int rounds = (int)(elapsed / clip.Length) - (int)(before / clip.Length);
                for (int i = 0; i < rounds && (loop || before < clip.Length && i == 0); i++) completed.Add((track, clip.Name));
            }
            if (elapsed < end) return;
            step = Math.Max(before + step - end, 0);
            waiting.Dequeue();
            (Clip, loop, elapsed) = (next.Clip, next.Loop, 0);
        }
    }

    /// <summary>When the next clip takes over: at its time, or when the round in progress is over.</summary>
    private double EndBefore(float delay)
    {
        if (delay > 0) return delay;
        if (Clip is null || Clip.Length <= 0) return elapsed;
        return loop ? (Math.Floor(elapsed / Clip.Length) + 1) * Clip.Length : Math.Max(Clip.Length, elapsed);
    }
}
