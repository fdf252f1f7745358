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

        TemporaryData.Current.InLevel = 9;
        ServiceMgr.Get<EliminateServices>().EnterGame(9, EliminateModule.LevelDifficulty.Normal, [], EliminateModule.ActivityPropSendShowStyle.None, []);
        player.Until(() => TemporaryData.Current.IsInLevel);
        ServiceMgr.Get<EliminateServices>().GameWinned(20);
        player.WaitFor<LevelWinUIForm>();
        Assert.Equal((coins + 20, 10), (GameData.GetInstance().GetData(GameDataEnum.CION), ServiceMgr.Get<AllLevelData>().CurrentMaxLevel));
        Assert.Empty(player.Errors);
    }

    private static (int Listeners, int Objects, int Forms) Restart(GamePlayer player)
    {
        StartGame.GetInstance().Afresh();
        UIMgr.GetInstance().ShowUIForms<LoagingUIForm>();
        player.WaitFor<MainUIForm>();
        player.Until(() => player.Form<LoagingUIForm>() is null);
        player.Play(3);
        return (MessageCenter.ListenerCount, player.Scene.Root.GetAll<Component>().Count, UIMgr.GetInstance().ShowALLUIFormCount());
    }
}
