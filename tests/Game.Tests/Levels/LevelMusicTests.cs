using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>One piece of music at a time, and none is missing: from the level to its end and home again.</summary>
public sealed class LevelMusicTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_win_has_its_music_until_the_map_is_back(bool music)
    {
        using var player = Enter(music);
        player.WinLevel();
        player.Until(() => player.Board.GetManager().IsInWinState());
        player.Step(5);
        Assert.Equal(music ? "music_won" : "", Music(player));
        player.Board.SetMusicAndSound(true, music); // the settings may still lie open
        player.WaitFor<LevelWinUIForm>(150);
        Assert.Equal(music ? "music_won" : "", Music(player));
        player.Press("LevelWinUIForm/btn");
        player.WaitFor<MainUIForm>();
        Assert.Equal(music ? "sound_main" : "", Music(player));
    }

    [Fact]
    public void A_loss_has_its_music_until_the_level_goes_on()
    {
        using var player = Enter(music: true);
        string level = Music(player);
        player.Board.AddSteps(-player.Board.GetCurrentStepCount());
        var window = player.WaitFor<LevelResurreclUIForm>();
        Assert.Equal("music_lost", Music(player));
        player.Board.AddSteps(5);
        window.CloseUIForm();
        player.Step(5);
        Assert.Equal(level, Music(player));
    }

    private static GamePlayer Enter(bool music)
    {
        var player = HomeScreen.Open(level: 45);
        SoundMgr.GetInstance().SetMusic(music);
        player.Press("playButton");
        player.WaitFor<LevelFrontUIForm>();
        player.Press("LevelFrontUIForm/play");
        player.Until(() => player.Board.GetManager().IsPlayersTurn());
        return player;
    }

    /// <summary>All that is playing.</summary>
    private static string Music(GamePlayer player) =>
        string.Join(' ', player.Scene.Root.GetAll<AudioSource>().Where(static source => source is { Music: true, IsPlaying: true }).Select(static source => source.Clip!["Audios/".Length..]));
}
