using UIFramework;

namespace MatchGame.Tests;

public sealed class HiddenFormsTests
{
    /// <summary>Each opens from the testers' panel, and the back key leads home again.</summary>
    [Fact]
    public void Testers_reach_what_no_player_does()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        foreach (var (name, _) in HiddenForms.All.Where(static entry => !entry.Name.StartsWith("Streak", StringComparison.Ordinal)))
        {
            Open(player, name);
            player.Play(3);
            for (int i = 0; i < 10 && player.Top != nameof(MainUIForm); i++)
            {
                player.BackKey();
                player.Play(1.5);
            }
            Assert.True(player.Top == nameof(MainUIForm) && !player.Errors.Any(), $"After '{name}' {player.Top} is open. {string.Join('\n', player.Errors)}");
        }
    }

    [Fact]
    public void A_flying_box_is_caught_and_opened_for_an_advert()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        Open(player, "Mystery box flies");
        player.Play(8);
        int things = Count();
        player.Press("mysteryBox/box");
        player.WaitFor<MysteryBoxUIForm>();
        player.Press("MysteryBoxUIForm/open");
        player.WaitFor<RewardUIForm2>();
        Assert.True(Count() > things);
        Assert.Null(player.Form<MysteryBoxUIForm>());
        Assert.Empty(player.Errors);

        static int Count() => GameData.GetInstance().GetData(GameDataEnum.CION) + GameData.GetInstance().GetData(GameDataEnum.DICE);
    }

    /// <summary>The earlier windows of a lost streak: who goes on keeps it, who gives up comes to the next try without it.</summary>
    [Fact]
    public void A_streak_at_risk_is_told_of()
    {
        using var player = new GamePlayer(12, testMode: true);
        player.OpenHome();
        var streak = ServiceMgr.Get<ThirdOrderActivityServices>();
        streak.Fail();
        streak.Victory(pd: true);
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(12, null);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(4);

        Open(player, "Streak: leave?");
        Assert.True(player.WaitFor<ThirdOrderQuitUIForm>()._Risk._ActivityStage[0].ActiveInHierarchy);
        player.Press("ThirdOrderQuitUIForm/close");
        player.Play(0.5);
        Assert.Equal("", player.Top);

        Open(player, "Streak: out of moves");
        Assert.True(player.WaitFor<ThirdOrderFillUIForm>()._Risk._ActivityStage[0].ActiveInHierarchy);
        player.Press("ThirdOrderFillUIForm/close");
        var again = player.WaitFor<LevelRestartUIForm>();
        Assert.Equal(0, again._LevelFrontThirdOrderActivity.schedule.FillAmount);
        Assert.Empty(player.Errors);
    }

    private static void Open(GamePlayer player, string name)
    {
        UIMgr.GetInstance().ShowUIForms<GMUIForm>();
        player.Play(0.5);
        if (!player.Form<GMUIForm>()!._HiddenButtons.ActiveSelf) player.Press("GMUIForm/hidden");
        player.Press($"hiddenButtons/{name}");
    }
}
