/*
 * Checks which windows that want to open by themselves over the map are chosen, in which order,
 * and when each may open. A window is given with its maps, a priority, a question whether it is
 * due and an action that opens it. InitPopUp asks the questions and makes the list, and NextPopUp
 * takes from it. The first test uses bare lists, the others a whole game with real windows and a
 * server whose answer can be held back.
 */
using UIFramework;

namespace MatchGame.Tests;

public sealed class PopUpServicesTests
{
    private const string Map = "test";

    /// <summary>
    /// Of seven windows "late" is not due and "no room" is left out, although its 8 is more than
    /// the 4, 3 and 0 that get a place. Places are therefore not given by priority, but opening
    /// follows it: 999, 9, 4, 3, 0.
    /// </summary>
    [Fact]
    public void Room_is_given_in_one_order_and_filled_in_another()
    {
        using var player = new Player();
        var popUps = new PopUpServices();
        var shown = new List<string>();
        var asked = new List<string>();
        Add("small", 3);
        Add("late", 5, due: false);
        Add("must", 4, must: true);
        Add("big", 9);
        Add("no room", 8);
        Add("last", 0);
        Add("first", 999);
        popUps.InitPopUp(Map);
        Assert.Equal(5, popUps.GetPrepareList());
        Assert.Equal(7, asked.Count); // their questions have effects of their own
        while (popUps.GetPrepareList() > 0) popUps.NextPopUp();
        Assert.Equal(["first", "big", "must", "small", "last"], shown);

        // Notes the question and the opening in separate lists, so that being asked and being
        // shown can be told apart.
        void Add(string name, int priority, bool due = true, bool must = false) => popUps.AddPopUp([Map], priority, _ =>
        {
            asked.Add(name);
            return due;
        }, _ => shown.Add(name), must);
    }

    /// <summary>Neither closes as it should: one is closed by the back key, the other fails. None opens over another one.</summary>
    [Fact]
    public void The_next_one_opens_when_nothing_lies_over_the_map()
    {
        using var player = new GamePlayer(9);
        player.OpenHome();
        var popUps = ServiceMgr.Get<PopUpServices>();
        popUps.AddPopUp([Map], 3, _ => true, _ => UIMgr.GetInstance().ShowUIForms<GameQuitUIForm>(), true);
        popUps.AddPopUp([Map], 2, _ => true, _ => throw new InvalidOperationException("It fails."), true);
        popUps.AddPopUp([Map], 1, _ => true, _ => UIMgr.GetInstance().ShowUIForms<UnlimitedMoreLivesUIForm>()!.FullLivesInit(), true);
        popUps.InitPopUp(Map);
        // The second call comes while the first window is open and must not put another one over
        // it.
        popUps.NextPopUp();
        popUps.NextPopUp();
        Assert.Equal(nameof(GameQuitUIForm), player.Top);
        player.Step(30);
        player.Form<GameQuitUIForm>()!.OnClose();
        // Once the map is free the list goes on by itself: the second window throws, which leaves
        // the one error expected below, and the third one opens all the same.
        player.Step(5);
        Assert.Equal(nameof(UnlimitedMoreLivesUIForm), player.Top);
        Assert.Null(player.Form<GameQuitUIForm>());
        Assert.Single(player.Errors);
    }

    /// <summary>The season that the server tells of is offered as soon as the map is free, once, and nothing else waits for it.</summary>
    [Theory]
    [InlineData("map")]
    [InlineData("page")]
    [InlineData("window")]
    [InlineData("level")]
    public void What_a_late_answer_brings_opens_over_nobodys_head(string where)
    {
        using var player = HomeScreen.Open(9);
        DataMgr.SaveObjectData(ProConst.DATA_PASS_CHECK, new PassCheckServicesData { first = false });
        DataMgr.SaveObjectData(ProConst.DAILY_BOUNS, new DailyBonusData());
        var launch = new TaskCompletionSource();
        // Holds back the answer to the launch call alone; other calls are answered at once, so the
        // game starts as usual without it. It must be set before the game is killed and starts
        // again.
        player.Server.Between = async (call, ask) =>
        {
            if (call == "v5/launch") await launch.Task;
            return ask();
        };
        player.Kill();
        player.WaitFor<DailyBonusUIForm>();
        // In the "window" row the daily bonus stays open and is what lies over the map.
        if (where != "window") player.CloseOthers(nameof(MainUIForm));
        if (where == "page") MessageCenter.SendMessage(ProConst.MESSAGE_MAP_SHOP);
        if (where == "level") player.EnterLevel(9);
        player.Play(5);
        // Completed from within the scene, so that the code waiting for the answer goes on where
        // the game's own code runs.
        player.Scene.Post(launch.SetResult);
        player.Play(5);
        if (where != "map")
        {
            Assert.Null(player.Form<PassCheckStartUIForm>());
            // Each row undoes what kept the map busy. CloseOthers spares the awaited window, as it
            // may have opened already.
            if (where == "page") MessageCenter.SendMessage(ProConst.MESSAGE_MAP_HOME);
            if (where == "level") HomeScreenProcessServices.LeaveBoard();
            player.CloseOthers(nameof(PassCheckStartUIForm));
        }
        Assert.Equal(nameof(PassCheckStartUIForm), player.Top);
        UIMgr.GetInstance().CloseUIForms(player.Top);
        // Time for a second offer to appear, if the window were wrongly kept in the list.
        player.Play(5);
        Assert.Equal(nameof(MainUIForm), player.Top);
        Assert.Empty(player.Errors);
    }
}
