namespace Engine;

/// <summary>Makes sound. Without one everything runs as usual, unheard.</summary>
public interface IAudioOutput
{
    /// <summary>Begins at the start of the clip; a looped one goes on until it is stopped.</summary>
    IAudioVoice Play(AudioClip clip, float volume, bool loop);
}
