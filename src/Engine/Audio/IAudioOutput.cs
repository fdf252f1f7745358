namespace Engine;

/// <summary>Makes sound. Without one everything runs as usual, unheard.</summary>
public interface IAudioOutput
{
    /// <summary>Begins at the start of the clip; a looped one goes on until it is stopped.</summary>
    /// <param name="pitch">2 is an octave higher, and over in half the time.</param>
    IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1);
}
