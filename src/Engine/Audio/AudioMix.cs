namespace Engine;

/// <summary>The scene's sound as a whole: where it goes, and the switches of the settings.</summary>
public sealed class AudioMix
{
    private IAudioOutput? output;
    private bool soundOn = true;
    private bool musicOn = true;

    /// <summary>Null while there is no device. What is playing when one arrives is heard from its start.</summary>
    public IAudioOutput? Output
    {
        get => output;
        set => Set(ref output, value);
    }

    public bool SoundOn
    {
        get => soundOn;
        set => Set(ref soundOn, value);
    }

    public bool MusicOn
    {
        get => musicOn;
        set => Set(ref musicOn, value);
    }

    internal event Action? Changed;

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed?.Invoke();
    }
}
