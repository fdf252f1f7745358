using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>What items do by themselves from move to move.</summary>
public class TurnTests
{
    private static void PlayTurn(TestBoard board, Action? reactions = null)
    {
        board.Page.SpreadOneInteractionDoneBeforeReactionEvent();
        board.Page.SpreadOneInteractionDoneAfterReactionEvent();
        reactions?.Invoke();
        board.Page.SpreadOneInteractionReactionDoneEvent();
        board.Step(60);
        board.Page.SpreadOneInteractionDoneEvent();
    }

    [Fact]
    public void Shells_open_and_close_by_turns_unless_something_covers_them()
    {
        var board = new TestBoard("SFS", page => page.Legend('S', Scallop).Legend('F', ScallopFold).Put(CoverGrass, "..x"));
        var seen = new List<string>();
        for (int turn = 0; turn < 3; turn++)
        {
            seen.Add(board.Draw(cell => cell.GetMatchItem()!.EnableDestroy(All) ? 'o' : '.'));
            PlayTurn(board);
        }
        Assert.Equal(["o.o", ".oo", "o.o"], seen);
    }

    [Fact]
    public void The_hammer_opens_a_shell_and_takes_it()
    {
        var board = new TestBoard("F", page => page.Legend('F', ScallopFold));
        board.Manager.HammerButtonEvent(board[0, 0]);
        board.Step(60);
        Assert.Equal("0", board.ToString());
    }

    [Fact]
    public void A_flower_grows_again_after_a_turn_without_a_hit()
    {
        var board = new TestBoard("F", page => page.Legend('F', Flower));
        PlayTurn(board, () => board[0, 0].GetMatchItem()!.PropDestroy(false, 1, Bomb));
        Assert.Equal("1", board.Lives());
        PlayTurn(board);
        Assert.Equal("2", board.Lives());
    }

    /// <summary>The colours of a panel with nine cells over the turns; until the fade ends the old one counts.</summary>
    [Theory]
    [InlineData(EliminateConstant.BULB_NEW_STATE_TAG | 32 | 4 << 6, "141")]
    [InlineData(16 | 8 << 5 | 3 << 10, "121")] // 3 is no colour
    [InlineData(EliminateConstant.BULB_USE_SPAWN_TAG, "535")]
    [InlineData(0, "111")]
    public void A_lamp_panel_shows_one_colour_a_turn(long state, string colours)
    {
        var board = new TestBoard(new LevelBuilder(20).Page("000\n000\n000", page => page.Spawn(Match5, Match3).Block(Bulb, 2, 0, item => item.typeState = state)).Target(Bulb, 6).Build());
        var panel = board[1, 1].GetMatchItem()!.GetItemController()!;
        board.Manager.GetTargetCurrentInfo(out var goals, out _);
        int hits = 0;
        string seen = "";
        for (int turn = 0; turn < 3; turn++)
        {
            int taken = Enumerable.Range(1, 6).Single(colour =>
            {
                int lives = panel.lifeIndex;
                panel.FromListenerDestroy((EliminateItemType)colour, null, hits++);
                return panel.lifeIndex < lives;
            });
            seen += taken;
            Assert.Equal(board.Manager.GetItemIcon((EliminateItemType)taken), goals[0]!.Find("with")!.Get<Image>()!.Sprite); // the goal tells it too
            PlayTurn(board);
        }
        Assert.Equal(colours, seen);
    }

    [Fact]
    public void A_lamp_panel_takes_the_colour_that_it_showed_before_a_colour_ball()
    {
        var board = new TestBoard(new LevelBuilder(20).Page("000x\n0001\n0001\n2312", page => page.Spawn(Match2, Match3, Match4)
            .Block(Bulb, 3, 0, item => item.typeState = EliminateConstant.BULB_NEW_STATE_TAG | 32 | 4 << 6)).Target(Bulb, 6).Build());
        var panel = board[2, 1].GetMatchItem()!.GetItemController()!;
        int lives = panel.lifeIndex;
        board.Swap(3, 3, 2, 3);
        board.Settle();
        Assert.True(panel.lifeIndex < lives);
    }

    [Fact]
    public void A_panel_that_lies_in_a_single_cell_stays_as_it_is()
    {
        var board = new TestBoard("L", page => page.Legend('L', Bulb));
        PlayTurn(board);
        board.Step(60);
        Assert.Equal(Bulb, board[0, 0].GetMatchItem()!.itemType);
    }

    [Fact]
    public void A_new_move_lets_every_reaction_hit_again()
    {
        var board = new TestBoard("00\n00", page => page.Block(HardBottles, 1, 0));
        var cell = board[0, 0].GetMatchItem()!;
        for (int turn = 0; turn < 2; turn++) PlayTurn(board, () => cell.GetItemController()!.FromListenerDestroy(Match1, cell, 7));
        Assert.Equal(2, cell.GetItemController()!.lifeIndex + 1);
    }

    [Fact]
    public void Pieces_in_a_bubble_change_places_every_turn_but_the_first()
    {
        var board = new TestBoard("1");
        PutIntoBubble(board, board[0, 0], isSetRound: true);
        string seen = "";
        for (int turn = 0; turn < 4; turn++)
        {
            PlayTurn(board);
            seen += board;
        }
        Assert.Equal("1212", seen);
        board[0, 0].GetMatchItem()!.PropDestroy(false, 1, Bomb);
        Assert.Equal((0, 0), (board.Manager.GetItemCount(Match1), board.Manager.GetItemCount(Match2)));
    }

    [Fact]
    public void A_bubble_whose_pieces_change_places_in_mid_air_falls_on_as_one_piece()
    {
        for (int steps = 1; steps < 40; steps++)
        {
            var board = new TestBoard("1\n0\n0\n0");
            PutIntoBubble(board, board[3, 0], isSetRound: false);
            board.Step(steps);
            board.Page.SpreadOneInteractionDoneEvent();
            board.Settle();
            board.AssertShows("0\n0\n0\n2");
            board.AssertAtRest();
            Assert.Equal(board[0, 0].Object.Position, board[0, 0].GetMatchItem()!.Object.Position);
        }
    }

    /// <summary>The hidden piece is green.</summary>
    private static void PutIntoBubble(TestBoard board, EliminateGrid cell, bool isSetRound)
    {
        var (shown, hidden) = (cell.GetMatchItem()!, board.Manager.TakeItem(Match2)!);
        hidden.InitialItem(cell);
        hidden.SetBubbleItem(new Engine.SceneObject("bubble"), shown, false);
        shown.SetBubbleItem(new Engine.SceneObject("bubble"), hidden, isSetRound);
        hidden.Object.SetActive(false);
    }

    [Fact]
    public void A_reel_shows_what_its_weights_allow()
    {
        var board = new TestBoard("000\n000", page => page.Block(Slots, 1, 0, item => item.slotRates = [0, 0, 0, 0, 1, 3]));
        var machine = board[0, 0].GetMatchItem()!.GetItemController()!;
        var counts = new Dictionary<string, int>();
        for (int spin = 0; spin < 300; spin++)
        {
            machine.SlotScroll();
            foreach (var reel in machine.slotTargetRenderers) counts[reel!.Sprite!.Name] = counts.GetValueOrDefault(reel.Sprite.Name) + 1;
        }
        Assert.Equal(2, counts.Count);
        Assert.All(counts.Values, count => Assert.InRange(count, 400, 500)); // the first type that can come has one draw more than its weight
    }

    [Fact]
    public void With_enough_of_them_popcorn_goes_and_piggy_banks_close()
    {
        var board = new TestBoard("CP", page => page.Legend('C', Popcorn).Legend('P', PiggyBank));
        board.Manager.OnTargetCollectDone(PiggyBank);
        Assert.Equal("??", board.ToString());
        Assert.True(board[0, 1].GetMatchItem()!.showGO!.Find("closed")!.ActiveSelf);
        board.Manager.OnTargetCollectDone(Popcorn);
        Assert.Equal("0?", board.ToString());
    }
}
