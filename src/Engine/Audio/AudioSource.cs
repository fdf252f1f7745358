namespace Engine;

/// <summary>Plays one clip. On a deactivated object it stops.</summary>
public sealed class AudioSource : Component
{
    /// <summary>The key of the clip.</summary>
    public string? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    public bool Mute { get; set; }

    public bool PlayOnEnable { get; set; }

    public bool IsPlaying => false;

    /// <summary>From the start, also while it is playing.</summary>
    public void Play() { }

    public void Stop() { }
}
