namespace Engine;

/// <summary>One sound that is being heard. Once it has ended, the calls do nothing.</summary>
public interface IAudioVoice
{
    void SetVolume(float volume);

    void Stop();
}
