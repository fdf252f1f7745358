using Engine;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class SoundMgrTests : IDisposable
{
    private readonly Player player = new();

    private static SoundMgr Sounds => SoundMgr.GetInstance();

    /// <summary>The clips that are playing.</summary>
    private static IEnumerable<string> Heard => Scene.Current.Root.GetAll<AudioSource>().Where(source => source.IsPlaying).Select(source => source.Clip![7..]);

    public void Dispose() => player.Dispose();

    [Fact]
    public void Music_waits_for_its_switch_which_is_kept()
    {
        Sounds.SetMusic(false);
        Sounds.PlayBGAudio("music_level_2");
        Sounds.PlayBGAudio("no such music");
        Step(3);
        Assert.Empty(Heard);
        player.Restart();
        Assert.False(Sounds.GetMusic());
        Assert.True(Sounds.GetVoice());

        Sounds.PlayBGAudio("music_level_2");
        Sounds.SetMusic(true);
        Assert.Equal(["music_level_2"], Heard); // at once: a fanfare may begin with it
        Sounds.StopSound();
        Assert.Empty(Heard);
    }

    [Fact]
    public void Sounds_play_one_after_the_other_and_their_players_are_used_again()
    {
        Sounds.PlayAudioEffect("UI_Btn", 0, 3, 0.1f);
        Assert.Empty(Heard);
        Step(1);
        Assert.Equal(["UI_Btn"], Heard);
        Step(120);
        Assert.Empty(Heard);
        int players = Scene.Current.Root.GetAll<AudioSource>().Count;
        Sounds.PlayAudioEffect("coin");
        Step(1);
        Assert.Equal(players, Scene.Current.Root.GetAll<AudioSource>().Count);
    }

    [Fact]
    public void A_pack_of_presents_is_hardly_louder_than_one()
    {
        for (int i = 0; i < 7; i++) Sounds.PlayAudioEffect("sound_getlife");
        Step(40);
        float[] volumes = [.. Scene.Current.Root.GetAll<AudioSource>().Where(static source => source.IsPlaying).Select(static source => source.Volume)];
        Assert.Equal((7, 1), (volumes.Length, volumes.Max()));
        Assert.InRange(volumes.Sum(static volume => volume * volume), 1, 2);
    }

    [Fact]
    public void What_comes_at_once_is_heard_once_and_coins_are_counted()
    {
        for (int i = 0; i < 3; i++)
        {
            Sounds.PlayAudioEffect("UI_PopUp");
            Sounds.PlayAudioEffect("UI_Coin");
        }
        Step(1);
        Assert.Equal(["UI_Coin", "UI_PopUp"], Heard.Order());
        Step(12);
        var coins = Scene.Current.Root.GetAll<AudioSource>().Where(source => source is { IsPlaying: true, Clip: "Audios/UI_Coin" }).ToList();
        Assert.Equal(3, coins.Select(coin => coin.Pitch).Distinct().Count());
    }

    [Fact]
    public void Whatever_is_done_has_one_answer()
    {
        SoundMgr.Answer("UI_Btn", () => { });
        SoundMgr.Answer("UI_Btn", () => Sounds.PlayAudioEffect("coin"));
        Step(1);
        Assert.Equal(["UI_Btn", "coin"], Heard.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Switched_off_sounds_stop_at_once_and_are_not_made_up_for()
    {
        Sounds.PlayAudioEffect("UI_fail");
        Sounds.PlayAudioEffect("UI_Btn", 0.5f);
        Step(1);
        Sounds.SetSound(false);
        Assert.Empty(Heard);
        Step(60);
        Sounds.SetSound(true);
        Step(60);
        Assert.Empty(Heard);
    }

    private static void Step(int count)
    {
        for (int i = 0; i < count; i++) Scene.Current.Step();
    }
}
