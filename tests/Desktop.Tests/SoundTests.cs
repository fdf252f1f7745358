using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using SDL;

namespace Desktop.Tests;

[Collection("SDL")]
public class SoundTests
{
    [Fact]
    public void Sounds_mix_and_neither_loops_nor_changes_of_volume_click()
    {
        // Ten whole waves, so that the end meets the start; and a short steady tone that lifts them.
        var wave = new AudioClip("wave", 44100, 1, [.. Enumerable.Range(0, 1000).Select(i => (short)(8000 * Math.Sin(i * Math.Tau / 100)))]);
        var left = Record((device, file) =>
        {
            var lift = new AudioClip("lift", 44100, 1, [.. Enumerable.Repeat((short)12000, 4410)]);
            var music = device.Play(wave, 1, loop: true);
            var ended = device.Play(lift, 1, loop: false);
            WaitForMore(file);
            ended.Stop(); // long over: must not touch what plays now
            music.SetVolume(0.5f);
            WaitForMore(file);
            music.Stop();
            WaitForMore(file);
        });
        Assert.Equal(20_000, left.Max());
        Assert.Contains(left.Chunk(1000), part => part.Order().SequenceEqual(wave.Samples.Order())); // untouched while nothing is too loud
        Assert.Contains(left.Chunk(1000), part => part.Max() is > 3990 and < 4010); // at half the volume for a while
        Assert.Equal(0, left[^2000..].Max());
        // The steepest place of the wave rises by 502. Only the tone's two ends may jump.
        Assert.Equal(2, left.Zip(left.Skip(1), (one, next) => Math.Abs(next - one)).Count(jump => jump > 510));
    }

    [Theory]
    [InlineData(1, 100)]
    [InlineData(2, 50)]
    public void Pitch_shortens_the_waves(float pitch, int length)
    {
        var wave = new AudioClip("wave", 44100, 1, [.. Enumerable.Range(0, 1000).Select(i => (short)(8000 * Math.Sin(i * Math.Tau / 100)))]);
        var left = Record((device, file) =>
        {
            device.Play(wave, 1, loop: true, pitch);
            WaitForMore(file);
        })[^20_000..];
        Assert.InRange(left.Zip(left.Skip(1)).Count(pair => pair is { First: < 0, Second: >= 0 }), 20_000 / length - 1, 20_000 / length + 1);
    }

    [Fact]
    public void Many_loud_sounds_do_not_clip()
    {
        var wave = new AudioClip("wave", 44100, 1, [.. Enumerable.Range(0, 1000).Select(i => (short)(25000 * Math.Sin(i * Math.Tau / 100)))]);
        var left = Record((device, file) =>
        {
            device.Pause(); // they begin together: waves that are out of step may cancel each other
            for (int i = 0; i < 3; i++) device.Play(wave, 1, loop: true);
            device.Resume();
            WaitForMore(file);
        });
        Assert.InRange(left.Max(), 30000, 32200);
        // A wave that is turned down keeps its round tops; one that is cut has the same sample again and again.
        Assert.Equal(0, left.Zip(left.Skip(1)).Count(pair => pair.First == pair.Second && Math.Abs((int)pair.First) > 20000));
    }

    /// <summary>Plays into a file in place of a device.</summary>
    /// <returns>The samples of the left side.</returns>
    private static short[] Record(Action<SoundDevice, string> play)
    {
        string file = Path.GetTempFileName();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "disk");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_TIMESCALE, "0.1");
        using (var device = SoundDevice.Open()!) play(device, file);
        short[] samples = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file)).ToArray();
        File.Delete(file);
        return [.. samples.Where((_, i) => i % 2 == 0)];
    }

    /// <summary>Another second of sound; the file grows ten times as fast.</summary>
    private static void WaitForMore(string file)
    {
        long enough = new FileInfo(file).Length + 200_000;
        Assert.True(SpinWait.SpinUntil(() => new FileInfo(file).Length >= enough, 20_000), "the device takes no samples");
    }
}
