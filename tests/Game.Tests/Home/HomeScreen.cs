using UIFramework;

namespace MatchGame.Tests;

internal static class HomeScreen
{
    /// <summary>For a player who has come to that level.</summary>
    public static GamePlayer Open(int level)
    {
        var player = new GamePlayer(level);
        player.OpenHome();
        return player;
    }

    /// <summary>The main screen, free: all lessons are given, and what opens by itself is closed.</summary>
    public static MainUIForm OpenHome(this GamePlayer player)
    {
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, Enumerable.Range(1, 8).ToList());
        var form = player.WaitFor<MainUIForm>();
        player.Play(1);
        while (player.Top != nameof(MainUIForm))
        {
            UIMgr.GetInstance().CloseUIForms(player.Top);
            player.Step(10);
        }
        var pass = ServiceMgr.Get<PassCheckServices>();
        if (pass.IsPopUp())
        {
            pass.OpenPopUp();
            pass.TutorialEnd();
        }
        return form;
    }

    public static void OpenDoor(this GamePlayer player, int level)
    {
        UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()!.Init(level, null);
        player.Play(0.5);
    }

    public static void EnterLevel(this GamePlayer player, int level)
    {
        player.OpenDoor(level);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(3);
    }

    /// <summary>After a won level the next one's window opens. Offers that open first are closed.</summary>
    public static void WaitForNextLevel(this GamePlayer player) => player.Until(() =>
    {
        if (player.Top is not (nameof(MainUIForm) or nameof(LevelFrontUIForm) or nameof(OccludeUIForm))) UIMgr.GetInstance().CurrentShowUIFormsTop()?.OnClose();
        return player.Form<LevelFrontUIForm>() is not null;
    }, "The next level's window");

    /// <summary>What else opens by itself is closed until that form comes.</summary>
    public static void CloseOthers(this GamePlayer player, string form)
    {
        for (int i = 0; i < 20 && player.Top != form; i++)
        {
            player.Play(3);
            if (player.Top != form && player.Top is not (nameof(MainUIForm) or nameof(OccludeUIForm))) UIMgr.GetInstance().CloseUIForms(player.Top);
        }
        Assert.Equal(form, player.Top);
    }
}
