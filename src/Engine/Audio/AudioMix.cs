namespace Engine;

/// <summary>The scene's sound as a whole: where it goes, and the switches of the settings.</summary>
public sealed class AudioMix
{
    /// <summary>Null while there is no device. What is playing when one arrives is heard from its start.</summary>
    public IAudioOutput? Output { get; set => Set(ref field, value); }

    public bool SoundOn { get; set => Set(ref field, value); } = true;

    public bool MusicOn { get; set => Set(ref field, value); } = true;

    internal event Action? Changed;

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed?.Invoke();
    }
}
