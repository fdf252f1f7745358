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

    [Theory]
    [InlineData("playOnCoin", 3000)]
    [InlineData("playOnAD", 0)]
    public void A_loss_has_its_music_until_the_level_goes_on(string button, int coins)
    {
        using var player = Enter(music: true);
        GameData.GetInstance().AddData(GameDataEnum.CION, coins, "test");
        string level = Music(player);
        player.Board.AddSteps(-player.Board.GetCurrentStepCount());
        player.WaitFor<LevelResurreclUIForm>();
        Assert.Equal("music_lost", Music(player));
        player.Press($"LevelResurreclUIForm/{button}");
        if (coins == 0) player.WatchAdvert();
        player.Until(() => player.Top == "");
        Assert.Equal(level, Music(player));
    }

    /// <summary>Nothing cheerful sounds beside the offer to try again.</summary>
    [Theory]
    [InlineData(true, "play", "music_level_3")]
    [InlineData(true, "close", "sound_main")]
    [InlineData(false, "play", "music_level_3")]
    public void Without_more_moves_it_lasts_until_the_player_leaves(bool outOfMoves, string button, string next)
    {
        using var player = Enter(music: true);
        if (outOfMoves)
        {
            player.Board.AddSteps(-player.Board.GetCurrentStepCount());
            player.WaitFor<LevelResurreclUIForm>();
            player.Press("LevelResurreclUIForm/close");
        }
        else ServiceMgr.Get<EliminateServices>().RefreshTooMany();
        player.WaitFor<LevelRestartUIForm>();
        Assert.Equal("music_lost", Music(player));
        foreach (bool music in new[] { false, true }) SoundMgr.GetInstance().SetMusic(music);
        Assert.Equal("music_lost", Music(player));
        player.Press($"LevelRestartUIForm/{button}");
        player.Play(3);
        Assert.Equal(next, Music(player));
    }

    private static GamePlayer Enter(bool music)
    {
        var player = HomeScreen.Open(level: 9);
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
