namespace Engine;

/// <summary>
/// Sprite parts that move, turn, scale and swap by named clips on tracks; higher tracks override lower ones,
/// and setting a clip on track 0 clears the higher tracks.
/// </summary>
public sealed class Skeleton : Component, IAnimated
{
    public SkeletonData? Data { get; set; }

    /// <summary>Null is the first skin.</summary>
    public string? Skin { get; set; }

    /// <summary>Played in a loop or once when the skeleton is set up.</summary>
    public string? StartingClip { get; set; }

    public bool Loop { get; set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Off: somebody else calls <see cref="Pose"/> to move it on.</summary>
    public bool SelfUpdating { get; set; } = true;

    public int SortingOrder { get; set; }

    /// <summary>A clip that does not loop has reached its end, or a looping one the end of a round: the track and the clip's name.</summary>
    public event Action<int, string>? Completed { add { } remove { } }

    /// <summary>Back to the first pose and the starting clip, with the skin of the moment.</summary>
    public void Initialize() { }

    public void Set(int track, string clip, bool loop) { }

    /// <summary>Plays the clip <paramref name="delay"/> seconds after the start of the one before it on the track, on an empty track from now; 0 waits for the end of the one before.</summary>
    public void Queue(int track, string clip, bool loop, float delay = 0) { }

    /// <summary>The name of the clip on that track; null when it is empty.</summary>
    public string? Current(int track) => null;

    public void ClearTracks() { }

    public void ClearTrack(int track, float mix = 0) { }

    /// <summary>Moves all tracks on and shows the new pose.</summary>
    public void Pose(float step) { }

    public void Advance(float step) { }
}
