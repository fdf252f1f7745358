using Engine;
using MatchGame;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class RestartTests
{
    /// <summary>The soft restart leaves what runs as it was after the first one, and the game plays, pays and counts down.</summary>
    [Fact]
    public void Ten_soft_restarts_are_as_good_as_one()
    {
        using var player = new GamePlayer(level: 9);
        player.WaitFor<MainUIForm>();
        for (int i = 0; i < 4; i++) Restart(player); // today's offers open by themselves only once, two at each start
        var first = Restart(player);
        for (int i = 0; i < 8; i++) Assert.Equal(first, Restart(player));

        Assert.True(GameData.GetInstance().AddData(GameDataEnum.LIFE, -1, "test"));
        int lives = GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num, coins = GameData.GetInstance().GetData(GameDataEnum.CION);
        player.Sleep(TimeSpan.FromDays(1));
        player.Play(10);
        Assert.Equal(lives + 1, GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num);

        Enter(player, 9);
        ServiceMgr.Get<EliminateServices>().GameWinned(20);
        player.WaitFor<LevelWinUIForm>();
        Assert.Equal((coins + 20, 10), (GameData.GetInstance().GetData(GameDataEnum.CION), ServiceMgr.Get<AllLevelData>().CurrentMaxLevel));
        Assert.Empty(player.Errors);
    }

    /// <summary>What a service hears of, it hears of after the soft restart, too.</summary>
    [Fact]
    public void Whoever_listened_before_listens_again()
    {
        using var player = new GamePlayer(level: 9);
        player.Step();
        var before = Listeners();
        StartGame.Reload();
        Assert.Equal(before, Listeners());
    }

    /// <summary>The computer speaks another language. Whoever plays finishes the level first, and who chose a language keeps it.</summary>
    [Fact]
    public void The_game_follows_the_computers_language_but_not_out_of_a_level()
    {
        using var player = HomeScreen.Open(level: 12);
        player.ChangeDeviceLanguage("de");
        player.WaitFor<LoagingUIForm>();
        Assert.Equal(LanguageType.DE, Texts.GetCrrLanguage());
        player.OpenHome();

        Enter(player, 12);
        player.ChangeDeviceLanguage("ru");
        player.Play(5);
        Assert.Equal((true, LanguageType.DE), (TemporaryData.Current.IsInLevel, Texts.GetCrrLanguage()));
        ServiceMgr.Get<EliminateServices>().GameWinned(20);
        player.WaitFor<LevelWinUIForm>();
        player.Press("LevelWinUIForm/btn");
        player.Until(() => Texts.GetCrrLanguage() == LanguageType.RU);
        player.OpenHome();

        DataMgr.SaveObjectData(ProConst.LANGUAGE_TYPE, LanguageType.FR);
        Texts.UpdateLauguageCache(LanguageType.FR);
        player.ChangeDeviceLanguage("ja");
        player.Play(10);
        Assert.Equal(LanguageType.FR, Texts.GetCrrLanguage());
        Assert.Empty(player.Errors);
    }

    /// <summary>The window closes after the last goal is met, before bonus time: the level is won, also after a soft restart.</summary>
    [Fact]
    public void A_won_level_counts_after_a_soft_restart_too()
    {
        using var player = new GamePlayer(level: 12);
        player.WaitFor<MainUIForm>();
        Restart(player);
        Enter(player, 12);
        player.WinLevel();
        player.Restart();
        player.WaitFor<MainUIForm>();
        Assert.Equal(13, ServiceMgr.Get<AllLevelData>().CurrentMaxLevel);
    }

    private static LanguageMgr Texts => LanguageMgr.GetInstance();

    private static string[] Listeners() =>
        [.. MessageCenter.Listeners.Where(static listener => listener.Handler.Target is not Component).Select(static listener => $"{listener.Message}: {listener.Handler.Method.DeclaringType}").Order()];

    private static void Enter(GamePlayer player, int level)
    {
        TemporaryData.Current.InLevel = level;
        UIMgr.GetInstance().CloseALLUIForms();
        ServiceMgr.Get<EliminateServices>().EnterGame(level, EliminateModule.LevelDifficulty.Normal, [], EliminateModule.ActivityPropSendShowStyle.None, []);
        player.Until(() => TemporaryData.Current.IsInLevel);
    }

    private static (int Listeners, int Objects, int Forms) Restart(GamePlayer player)
    {
        StartGame.GetInstance().Afresh();
        UIMgr.GetInstance().ShowUIForms<LoagingUIForm>();
        player.WaitFor<MainUIForm>();
        player.Until(() => player.Form<LoagingUIForm>() is null);
        player.Play(3);
        return (MessageCenter.Listeners.Count(), player.Scene.Root.GetAll<Component>().Count, UIMgr.GetInstance().ShowALLUIFormCount());
    }
}
