namespace Engine;

/// <summary>
/// Plays one clip at a time. It counts the clip's length in steps, so that the game takes the same course with and without
/// a sound device. On a deactivated object it stops.
/// </summary>
public sealed class AudioSource : Component
{
    private AudioClip? playing;
    private IAudioVoice? voice;
    private long end;
    private bool looping;

    /// <summary>The key of the clip.</summary>
    public string? Clip { get; set; }

    public float Volume { get; set => Change(ref field, value); } = 1;

    /// <summary>Counts from the next <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    /// <summary>2 is an octave higher, and over in half the time. Counts from the next <see cref="Play"/>.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Unheard, but it goes on.</summary>
    public bool Mute { get; set => Change(ref field, value); }

    /// <summary>Belongs to the switch for music, not to that for sounds.</summary>
    public bool Music { get; set; }

    public bool PlayOnEnable { get; set; }

    public bool IsPlaying => playing is not null && (looping || Scene.Clock.Steps < end);

    private float Loudness => Mute || !(Music ? Scene.Audio.MusicOn : Scene.Audio.SoundOn) ? 0 : Volume;

    /// <summary>From the start, also while it is playing.</summary>
    public void Play()
    {
        Stop();
        if (!Running || string.IsNullOrEmpty(Clip) || Scene.Assets.Load<AudioClip>(Clip) is not { } clip) return;
        playing = clip;
        looping = Loop;
        end = Scene.Clock.Steps + (long)MathF.Ceiling(clip.Length / Pitch / SceneClock.Sixtieth);
        Adjust();
    }

    public void Stop()
    {
        playing = null;
        voice?.Stop();
        voice = null;
    }

    protected override void OnEnable()
    {
        Scene.Audio.Changed += Adjust;
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable()
    {
        Stop();
        Scene.Audio.Changed -= Adjust;
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        Adjust();
    }

    private void Adjust()
    {
        if (!Running || !IsPlaying) return;
        if (voice is null) voice = Scene.Audio.Output?.Play(playing!, Loudness, looping, Pitch);
        else voice.SetVolume(Loudness);
    }
}
