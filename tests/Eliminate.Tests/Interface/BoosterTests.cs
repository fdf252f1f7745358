/*
 * Checks the bar of boosters: what its badges show, when a tap buys, chooses or uses one, and when
 * a choice is dropped. Many tests call the bar's handlers directly; Tap and Click send real
 * pointer input instead, through the camera of the board or of the interface. xUnit builds the
 * class anew for each case, so the shared board and both lists start fresh. Tests that need other
 * pieces build a board of their own.
 */
using System.Numerics;
using Engine;

namespace EliminateModule.Tests;

public class BoosterTests
{
    /// <summary>
    /// Nothing matches by itself on a TestBoard, so the pieces stay put until a booster is used.
    /// </summary>
    private readonly TestBoard board = new(new LevelBuilder(20).Page("123\n451\n234").Target(EliminateItemType.Match1, 50).Build());
    private readonly List<PropType> bought = [];
    private readonly List<PropType> used = [];

    public BoosterTests()
    {
        // The two lists record what the bar reports, in order, so a test can also see that nothing
        // was reported.
        board.Manager.OnBuyProp = bought.Add;
        board.Manager.OnPropUsed = used.Add;
    }

    private EliminateGamingUI Bar => board.Manager.gamingUI!;

    private string Badge(SceneObject button)
    {
        // Assert.Single also proves that exactly one of the four badges is visible. Number and
        // time come back as their text, the other two as their names.
        string shown = Assert.Single((string[])["numberBG", "add", "free", "infinite"], part => button.Find(part)!.ActiveSelf);
        return shown switch { "numberBG" => button.Find("numberBG/num")!.Get<Text>()!.Content, "infinite" => button.Find("infinite/time")!.Get<Text>()!.Content, _ => shown };
    }

    [Theory]
    [InlineData(0, 0, "add", true)]
    [InlineData(3, 0, "3", false)]
    [InlineData(0, 65, "01:05", false)]
    [InlineData(2, 7500, "02h 05m", false)]
    [InlineData(2, 90000, "01d 01h", false)]
    public void Without_any_left_or_free_time_a_tap_asks_to_buy(int count, int freeSeconds, string badge, bool buys)
    {
        // Free time goes before the count: 2 in stock with 7500 seconds shows 02h 05m. From a day
        // on, days and hours are shown: 90000 seconds are 25 hours, so 01d 01h.
        Bar.ChangePropCount(PropType.Horizon, count, freeSeconds);
        Assert.Equal(badge, Badge(Bar.horizonGO!));
        Bar.OnHorizonClicked();
        // A tap either asks to buy or chooses the booster, not both.
        Assert.Equal((buys ? 1 : 0, !buys), (bought.Count, Bar.IsFunctionButtonClicked()));
    }

    [Theory]
    [InlineData(0, "1")]
    [InlineData(60, "01:00")]
    public void A_row_is_paid_at_once_unless_it_is_free(int freeSeconds, string badge)
    {
        Bar.ChangePropCount(PropType.Horizon, 2, freeSeconds);
        Bar.OnHorizonClicked();
        Bar.OnOneGridClicked(board[1, 1]);
        Assert.True(Bar.IsPropReacting());
        // The use is reported in both cases, but only the paid one lowers the number, from 2 to 1.
        // With free time the badge still reads 01:00, since no step has passed.
        Assert.Equal([PropType.Horizon], used);
        Assert.Equal(badge, Badge(Bar.horizonGO!));
        // Long enough for the row to be cleared, after which the bar must be free again.
        board.Step(200);
        Assert.False(Bar.IsPropReacting() || Bar.IsFunctionButtonClicked());
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(11, false)] // by then the player has forgotten it
    public void A_booster_asked_for_while_pieces_fall_comes_when_they_have_landed(int seconds, bool comes)
    {
        Bar.ChangePropCount(PropType.Horizon, 1, 0);
        // Set by hand, since the TestBoard's driver runs only falling and interaction and does not
        // update this flag.
        board.Manager.lastStateIsIdle = false;
        Bar.OnHorizonClicked();
        // 360 or 660 steps: the wish still holds after six seconds and has lapsed after eleven.
        board.Step(60 * seconds);
        Assert.False(Bar.IsFunctionButtonClicked());
        board.Manager.lastStateIsIdle = true;
        // One step with the board idle is enough for the bar to take up the wish.
        board.Step();
        Assert.Equal(comes, Bar.IsFunctionButtonClicked());
    }

    [Fact]
    public void The_cannon_breaks_the_walls_in_its_way()
    {
        // Puts walls on the upper side of row 1 in both columns. The cannon goes up column 0, so
        // the wall there breaks and the one in column 1 stays.
        var walled = new TestBoard("12\n34\n12\n34", page => page.Wall(EliminateDirection.Up, 1, 0, 2));
        walled.Manager.VerticalButtonEvent(walled[0, 0], null);
        walled.Step(200);
        Assert.Equal((false, true), (walled[1, 0].ExistClapBoard(EliminateDirection.Up), walled[1, 1].ExistClapBoard(EliminateDirection.Up)));
    }

    [Fact]
    public void A_swipe_uses_no_booster_and_a_tap_does()
    {
        Bar.ChangePropCount(PropType.Horizon, 2, 0);
        Bar.OnHorizonClicked();
        var (from, to) = (Place(1, 0), Place(1, 1));
        var input = board.Scene.Input;
        // Steps lie between the pointer's events so that the game sees press, move and release
        // separately.
        input.PointerDown(0, from);
        board.Step(2);
        input.PointerMoved(0, to);
        board.Step(2);
        input.PointerUp(0, to);
        board.Step(2);
        // After the swipe the booster is still chosen and unpaid; the tap that follows uses it.
        Assert.True(Bar.IsFunctionButtonClicked() && used.Count == 0);
        Tap(board, board[1, 0].Object.Position);
        Assert.Equal([PropType.Horizon], used);

        Vector2 Place(int row, int column) => board.Manager.baseCamera!.WorldToScreen(board[row, column].Object.Position);
    }

    /// <summary>On a board with an even number of columns that is the middle of the screen.</summary>
    [Fact]
    public void A_tap_on_the_line_between_two_cells_hits_one_of_them()
    {
        Bar.OnVerticalClicked();
        board.Step(70);
        // Halfway between the centres of two neighbouring cells, exactly on their common edge.
        var line = (board[1, 1].Object.Position + board[1, 2].Object.Position) / 2;
        Tap(board, line);
        Assert.True(Bar.IsPropReacting());
    }

    [Theory]
    [InlineData(1, true)] // the gap between the board's halves
    [InlineData(4, false)] // beside the board: the player changes their mind
    public void The_dice_takes_any_tap_within_the_board(int column, bool thrown)
    {
        var split = new TestBoard(new LevelBuilder(20).Page("1.2\n3.4").Target(EliminateItemType.Match1, 50).Build());
        var bar = split.Manager.gamingUI!;
        bar.ChangePropCount(PropType.Shuffle, 1, 0);
        split.Step(70);
        bar.OnShuffleClicked();
        // The columns run from 0 to 2, so 1 is the gap in the middle and 4 lies beyond the right
        // edge. GetGridPosition gives a place for both, though no cell is there.
        Tap(split, split.Manager.GetGridPosition(0, column));
        // Outside the board the tap does not throw the dice and also drops the choice.
        Assert.Equal((thrown, thrown), (bar.IsPropReacting(), bar.IsFunctionButtonClicked()));
    }

    [Fact]
    public void When_free_time_runs_out_the_choice_ends_and_the_number_returns()
    {
        Bar.ChangePropCount(PropType.Hammer, 4, 2);
        Bar.OnHammerClicked();
        // Two free seconds are 120 steps. After 61 less than a second is left, which shows as
        // 00:00 but is still free; after 122 the time is over, and the 4 in stock returns.
        board.Step(61);
        Assert.Equal("00:00", Badge(Bar.hammerGO!));
        Assert.True(Bar.IsFunctionButtonClicked());
        board.Step(61);
        Assert.Equal("4", Badge(Bar.hammerGO!));
        Assert.False(Bar.IsFunctionButtonClicked());
    }

    [Fact]
    public void Another_booster_takes_the_choice_and_a_second_tap_gives_it_up()
    {
        Bar.OnHammerClicked();
        Bar.OnVerticalClicked();
        var copies = board.Manager.uiCover!.Get<EliminateCoverUI>()!;
        // The cover holds its own copy of each booster's button; the one that is active shows
        // which booster is chosen.
        Assert.Equal((false, true), (copies.uiHammer!.ActiveSelf, copies.uiVertical!.ActiveSelf));
        board.Step(20);
        Click(Bar.shuffleGO!); // meets the sign that covers the boosters now
        Assert.False(Bar.IsFunctionButtonClicked() || copies.uiPropMask!.ActiveSelf);
    }

    [Fact]
    public void Open_settings_keep_the_board_still_and_cover_the_boosters()
    {
        board.Step(70); // the bar has slid in
        Click(Bar.settingUnfoldButton!);
        Assert.False(board.Manager.enableInteraction);
        board.Step(40);
        // Once the panel has unfolded, the music button stands in line with the fold button.
        Assert.Equal(Bar.settingFoldButton!.Position.X, Bar.settingMusicButton!.Position.X, 0.001f);
        Click(Bar.settingMusicButton!);
        // Muting the music must leave the sound on.
        Assert.True(board.Manager.IsMusicMuted() && Bar.settingMusicButton!.Find("no")!.ActiveSelf && !board.Manager.IsSoundMuted());
        Click(Bar.hammerGO!); // meets the backdrop, which folds the panel
        Assert.False(Bar.IsFunctionButtonClicked());
        Assert.True(board.Manager.enableInteraction);
        // Leaves time for the panel to fold, after which the unfold button is back.
        board.Step(30);
        Assert.True(Bar.settingUnfoldButton!.ActiveSelf && !Bar.settingFoldPanel!.ActiveSelf);
    }

    [Fact]
    public void What_the_hammer_may_not_hit_shakes_and_the_hammer_stays_chosen()
    {
        // Needs a board of its own, with the piece that the hammer may not hit in the middle.
        var board = new TestBoard(new LevelBuilder(20).Page("1d2").Target(EliminateItemType.Match1, 50).Build());
        board.Step(70); // the bar has slid in
        var bar = board.Manager.gamingUI!;
        bar.OnHammerClicked();
        bar.OnOneGridClicked(board[0, 1]);
        // The refusal shows in the piece's animator, which enters the state "held"; the hammer
        // stays chosen and no blow begins.
        Assert.Equal("held", board[0, 1].GetMatchItem()!.Object.Find("wave/show")!.Get<Animator>()!.CurrentState);
        Assert.Equal((true, false), (bar.IsFunctionButtonClicked(), bar.IsPropReacting()));
    }

    /// <summary>Seconds after the tap with the hammer, which comes down after one and a half.</summary>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(1.9f)]
    public void A_move_made_while_the_hammer_plays_is_played_after_its_blow(float after)
    {
        var board = new TestBoard(new LevelBuilder(20).Page("1232\n4514\n2343\n3h52").Target(EliminateItemType.Match1, 50).Build());
        board.Step(70); // the bar has slid in
        board.Manager.gamingUI!.OnHammerClicked();
        board.Manager.gamingUI.OnOneGridClicked(board[3, 3]);
        // The blow falls after about 90 steps. 0.4 seconds are 24 steps, well before it, and 1.9
        // seconds are about 114, after it.
        board.Step((int)(after * 60));
        var place = board.Manager.baseCamera!.WorldToScreen(board[0, 1].Object.Position);
        board.Scene.Input.PointerDown(1, place);
        board.Step();
        board.Scene.Input.PointerUp(1, place);
        board.Step(2);
        // A tap before the blow is kept and not yet counted; one after it is played right away.
        // Two seconds later both cases have used exactly one move, so the early tap is neither
        // lost nor played twice.
        Assert.Equal(after > 1.5f ? 1 : 0, board.Manager.interactionUsedCount);
        board.Step(120);
        Assert.Equal(1, board.Manager.interactionUsedCount);
    }

    private void Click(SceneObject button)
    {
        // Buttons are placed by the interface's camera, cells by the base camera that Tap uses;
        // the wrong one would give another point on the screen.
        var place = board.Manager.uiCamera!.WorldToScreen(button.Position);
        board.Scene.Input.PointerDown(1, place);
        board.Step();
        board.Scene.Input.PointerUp(1, place);
        board.Step();
    }

    /// <summary>
    /// Takes the board as an argument, for tests that do not use the shared one. The step between
    /// press and release lets the game see both.
    /// </summary>
    private static void Tap(TestBoard board, Vector3 place)
    {
        var point = board.Manager.baseCamera!.WorldToScreen(place);
        board.Scene.Input.PointerDown(1, point);
        board.Step();
        board.Scene.Input.PointerUp(1, point);
        board.Step();
    }
}
