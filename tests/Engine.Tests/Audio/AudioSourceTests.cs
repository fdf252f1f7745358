namespace Engine.Tests;

public class AudioSourceTests
{
    private readonly Scene scene = new() { Assets = new Assets(new AssetFolder(null)) };
    private readonly Speaker speaker = new();
    private readonly AudioSource source;

    public AudioSourceTests()
    {
        scene.Assets.Register(key => key == "ding" ? new AudioClip(key, 1000, 2, new short[1000]) : null, key => key == "ding"); // half a second
        scene.Audio.Output = speaker;
        source = new SceneObject("bell", scene.Root).Add(new AudioSource { Clip = "ding" });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ends_by_the_steps_of_its_length_heard_or_not(bool heard)
    {
        if (!heard) scene.Audio.Output = null;
        source.Play();
        int steps = 0;
        for (; source.IsPlaying && steps < 1000; steps++) scene.Step();
        Assert.Equal(30, steps);

        source.Loop = true;
        source.Play();
        for (int i = 0; i < 100; i++) scene.Step();
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Deactivating_the_object_stops_the_sound()
    {
        source.Loop = true;
        source.Play();
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
        Assert.Equal("ding 1, stop", speaker.ToString());

        source.Object.SetActive(true);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Switches_silence_what_plays_without_ending_it()
    {
        source.Loop = source.Music = true;
        source.Volume = 0.5f;
        source.Play();
        scene.Audio.SoundOn = false;
        scene.Audio.MusicOn = false;
        Assert.True(source.IsPlaying);
        scene.Audio.MusicOn = true;
        source.Play();
        Assert.Equal("ding 0.5, 0.5, 0, 0.5, stop, ding 0.5", speaker.ToString());
    }

    [Fact]
    public void Music_that_began_before_there_was_a_device_is_heard()
    {
        scene.Audio.Output = null;
        source.Loop = true;
        source.Play();
        scene.Step();
        scene.Audio.Output = speaker;
        Assert.Equal("ding 1", speaker.ToString());
    }

    private sealed class Speaker : IAudioOutput, IAudioVoice
    {
        private readonly List<string> heard = [];

        public IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1)
        {
            heard.Add(FormattableString.Invariant($"{clip.Name} {volume}"));
            return this;
        }

        public void SetVolume(float volume) => heard.Add(FormattableString.Invariant($"{volume}"));

        public void Stop() => heard.Add("stop");

        public override string ToString() => string.Join(", ", heard);
    }
}
