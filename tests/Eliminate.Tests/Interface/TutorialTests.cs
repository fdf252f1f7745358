/*
 * Runs tutorials on small boards and checks what each wave allows, shows and leaves behind. A wave
 * names cells, a booster or some words; StartOn hangs a copy of the tutorial template under the
 * cover, gives it to the manager and hands it the waves. Tests then go on through the manager, by
 * ShowTutoral, DismissInformation or a real press, or call the tutorial itself. Rows count from
 * the bottom, so the last line of a drawing is row 0.
 */
using Engine;
using Levels.Playing;

namespace EliminateModule.Tests;

public class TutorialTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no test sees the board or tutorial of another.
    /// The drawing holds no match.
    /// </summary>
    private readonly TestBoard board = new(new LevelBuilder(20).Page("1234\n4512\n2345").Target(EliminateItemType.Match1, 50).Build());

    private EliminateTutoral Start(params EliminateTutoralData.TutoralWave[] waves) => StartOn(board, waves);

    private static EliminateTutoral StartOn(TestBoard board, params EliminateTutoralData.TutoralWave[] waves)
    {
        var tutorial = BoardAssets.Shared.Load<SceneObject>("templates/e_tuto")!.Copy(board.Manager.uiCover).Get<EliminateTutoral>()!;
        // The manager must know the tutorial, because the tests drive it and ask about it through
        // calls such as Manager.ShowTutoral and Manager.ShouldTutoral.
        board.Manager.tutoral = tutorial;
        tutorial.InitialTutoral(new() { waves = waves }, board.Manager, board.Manager.uiCover!);
        return tutorial;
    }

    /// <summary>
    /// The row and column arrays are read in pairs, so this wave names the cells (1,1) and (1,2),
    /// both to use and to show.
    /// </summary>
    private static EliminateTutoralData.TutoralWave Swap(bool inOrder, bool tap) =>
        new() { interactGridsH = [1, 1], interactGridsW = [1, 2], showGridsH = [1, 1], showGridsW = [1, 2], isInOrder = inOrder, enableTap = tap, uiProp = PropType.None, target = -1 };

    /// <summary>
    /// The order is 0 for the first cell touched and 1 for the second. A wave in order takes column
    /// 1 first and column 2 second, one without order takes either first, and a tap needs enableTap
    /// as well.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1, 0, false, true)]
    [InlineData(false, false, 2, 0, false, true)]
    [InlineData(true, false, 2, 0, false, false)] // from the second cell
    [InlineData(true, false, 2, 1, false, true)]
    [InlineData(false, false, 3, 0, false, false)] // another cell
    [InlineData(false, false, 1, 0, true, false)] // a tap
    [InlineData(false, true, 1, 0, true, true)]
    public void Only_the_cells_of_the_wave_may_be_used(bool inOrder, bool mayTap, int column, int order, bool tap, bool allowed) =>
        Assert.Equal(allowed, Start(Swap(inOrder, mayTap)).IsInteractGrid(board[1, column], order, tap));

    [Fact]
    public void Waves_follow_each_other_and_then_everything_is_allowed()
    {
        var steps = new List<int>();
        board.Manager.OnTutoralFinishStep = steps.Add;
        // Three kinds of wave follow each other: words alone, a booster, and a swap of two cells.
        var tutorial = Start(new() { uiProp = PropType.None, info = "Look" }, new() { uiProp = PropType.Vertical, target = -1 }, Swap(false, false));
        Assert.True(tutorial.IsNoInteractTutoral());
        board.Manager.ShowTutoral(false, 0);
        // With true the tutorial moves on to its next wave, here from the words to the booster.
        board.Manager.ShowTutoral(true, 0);
        Assert.Equal((true, false), (tutorial.IsInteractUIProp(PropType.Vertical), tutorial.IsInteractUIProp(PropType.Hammer)));
        // The player owns none, yet the booster has to be offered as free for as long as the wave
        // teaches it.
        board.Manager.gamingUI!.ChangePropCount(PropType.Vertical, 0, 0);
        Assert.True(board.Manager.gamingUI.verticalGO!.Find("free")!.ActiveSelf);
        board.Manager.gamingUI.OnVerticalClicked(); // free while it is taught, and leads on to the next wave
        Assert.True(board.Manager.gamingUI.IsFunctionButtonClicked() && tutorial.IsInteractGrid(board[1, 1], 0, false));
        board.Manager.ShowTutoral(true, 0);
        // After the third wave nothing is left to teach, so even a tap on a cell that no wave
        // named is allowed.
        Assert.False(tutorial.ShouldTutoral());
        Assert.True(tutorial.IsInteractGrid(board[0, 0], 0, true));
        board.Step();
        Assert.Equal([0, 1, 2], steps);
    }

    [Fact]
    public void A_touch_on_any_button_dismisses_what_is_only_told()
    {
        var tutorial = Start(new() { uiProp = PropType.None, target = 1, info = "Look" }, Swap(false, false));
        board.Manager.ShowTutoral(false, 0);
        // The first press ends the words and brings the swap, the second finds the swap still
        // waiting. Cell (1,1) is allowed after both, and neither press may choose the hammer.
        for (int presses = 0; presses < 2; presses++) // the second wave asks for a move, so it stays
        {
            PressHammer();
            Assert.True(tutorial.IsInteractGrid(board[1, 1], 0, false));
        }
        Assert.False(board.Manager.gamingUI!.IsFunctionButtonClicked());
    }

    [Fact]
    public void The_touch_that_ends_a_lesson_does_nothing_else()
    {
        Start(new EliminateTutoralData.TutoralWave { uiProp = PropType.None, info = "Look" });
        board.Manager.lastStateIsIdle = true;
        board.Manager.gamingUI!.ChangePropCount(PropType.Hammer, 1, 0);
        board.Step(70); // until the boosters have slid in
        var chosen = new List<bool>();
        // The press that ends the lesson is used up by it, so the hammer is chosen by the second
        // press and not by the first.
        for (int presses = 0; presses < 2; presses++)
        {
            PressHammer();
            chosen.Add(board.Manager.gamingUI.IsFunctionButtonClicked());
        }
        Assert.Equal([false, true], chosen);
    }

    [Fact]
    public void Boosters_make_way_for_the_words_that_ask_for_a_tap()
    {
        Start(new() { uiProp = PropType.None, target = -1, info = "Look" }, Swap(false, false));
        // The group's alpha tells whether the boosters can be seen: 0 while the words wait for a
        // tap, 1 again once the swap follows. The 30 steps leave time for the fade.
        var boosters = board.Manager.gamingUI!.endHideGO[0].Object.Get<CanvasGroup>()!;
        board.Manager.ShowTutoral(false, 0);
        board.Step(30);
        Assert.Equal(0, boosters.Alpha);
        board.Manager.DismissInformation();
        board.Step(30);
        Assert.Equal(1, boosters.Alpha);
    }

    /// <summary>It stays while lessons follow each other, and keeps nothing from the player while it goes.</summary>
    [Fact]
    public void The_dark_goes_softly_after_the_last_lesson()
    {
        Start(new() { uiProp = PropType.None, target = -1, info = "Look" }, new() { uiProp = PropType.None, target = -1, info = "There" });
        var cover = board.Manager.uiCover!.Get<EliminateCoverUI>()!;
        var dark = cover.tutoralMask!.Object;
        board.Manager.ShowTutoral(false, 0);
        board.Step(30);
        board.Manager.DismissInformation();
        // Another lesson follows, so the dark must not even begin to fade between the two.
        board.Step(2);
        Assert.Equal((true, 1), (cover.IsDark, dark.Get<CanvasGroup>()!.Alpha));
        board.Manager.DismissInformation();
        // Five steps after the last lesson the mask is still partly visible, but IsDark and
        // ShouldTutoral are already false, so the fade holds up nothing. Ten steps later the
        // object is switched off.
        board.Step(5);
        Assert.InRange(dark.Get<CanvasGroup>()!.Alpha, 0.1f, 0.9f);
        Assert.False(cover.IsDark || board.Manager.ShouldTutoral());
        board.Step(10);
        Assert.False(dark.ActiveSelf);
    }

    [Fact]
    public void The_first_level_can_be_played_on_while_the_bear_speaks_of_its_goal()
    {
        using var game = new LevelInPlay(1, 1, attempt: 1);
        game.Settle();
        // The swap that the lesson asks for is the first move and leads to a wave of words alone.
        Play(game.Manager.tutoral!.TutoralHintInfo()!);
        Assert.True(game.Manager.tutoral.IsNoInteractTutoral());
        // An ordinary hint is played while the words are still up. It has to count as the second
        // move and end the tutorial.
        Play(game.Manager.rules!.FindMostHint()!);
        Assert.Equal((2, false), (game.Board.GetInteractionUsedCount(), game.Manager.tutoral.ShouldTutoral()));

        void Play(EliminateHintInfo swap) => game.Play(new(swap.switchFromGrid!, swap.switchToGrid));
    }

    [Fact]
    public void A_special_that_is_gone_is_not_asked_for()
    {
        // The cell (1,1) holds a plain 5, so there is no special to tap; the wave is passed over
        // and the tutorial ends.
        var tap = new EliminateTutoralData.TutoralWave { interactGridsH = [1], interactGridsW = [1], enableTap = true, uiProp = PropType.None, target = -1 };
        var tutorial = Start(Swap(false, false), tap);
        board.Manager.ShowTutoral(true, 0);
        Assert.False(tutorial.ShouldTutoral());
    }

    [Theory]
    [InlineData(0, 2, 0, 2)] // what it stood on is gone
    [InlineData(1, 2, 1, 0)] // it is gone itself, but there is another one
    public void A_lesson_follows_the_special_that_it_had_the_player_make(int clearedRow, int clearedColumn, int row, int column)
    {
        // Swapping the 2 in row 1 with the 1 above it makes four in a row, which leaves a special
        // at (1,2). Clearing (0,2) lets it fall to (0,2). If it is cleared itself, the lesson
        // turns to the v, which has dropped from (2,0) to (1,0) because the match emptied the cell
        // below it.
        var lesson = new TestBoard("v313\n1121\n2345");
        var swap = new EliminateTutoralData.TutoralWave { interactGridsH = [2, 1], interactGridsW = [2, 2], uiProp = PropType.None, target = -1 };
        var tap = new EliminateTutoralData.TutoralWave { interactGridsH = [1], interactGridsW = [2], enableTap = true, uiProp = PropType.None, target = -1 };
        var tutorial = StartOn(lesson, swap, tap);
        lesson.Swap(2, 2, 1, 2);
        lesson.Settle();
        lesson.Clear(clearedRow, clearedColumn);
        lesson.Settle();
        lesson.Manager.ShowTutoral(true, 0);
        Assert.True(tutorial.IsInteractGrid(lesson[row, column], 0, isTap: true), lesson.ToString());
    }

    /// <summary>It is written for the first two cookies in the lowest row, which take two hits.</summary>
    [Theory]
    [InlineData("0,1", "0,0")]
    [InlineData("0,0 0,1", "1,0 2,2")]
    [InlineData("0,0 0,1 1,0 2,2", "")]
    public void What_is_told_of_an_obstacle_is_shown_on_one_that_has_not_been_hit(string hit, string bright)
    {
        // The cookies lie at (0,0), (0,1), (1,0) and (2,2). With one of the two named cells hit,
        // the other stays bright; with both hit, the untouched ones elsewhere take over; with none
        // left, the wave is dropped.
        var lesson = new TestBoard("12k\nk31\nkk2");
        var tutorial = StartOn(lesson, Swap(false, false), new EliminateTutoralData.TutoralWave { showGridsH = [0, 0], showGridsW = [0, 1], uiProp = PropType.None, target = -1 });
        // Each cell is written as row, comma, column with single digits, so characters 0 and 2 are
        // the numbers.
        foreach (string cell in hit.Split(' ')) lesson[cell[0] - '0', cell[2] - '0'].GetMatchItem()!.LifeIndex--;
        tutorial.NextTutoral();
        Assert.Equal(bright, string.Join(' ', tutorial.ShowGrids().Select(static cell => $"{cell.hIndex},{cell.wIndex}")));
        Assert.Equal(bright.Length > 0, tutorial.ShouldTutoral());
    }

    /// <summary>The lesson offers four cells; what the player swaps first matches nothing.</summary>
    [Theory]
    [InlineData("1234\n4152\n1435", true)] // another swap of theirs does
    [InlineData("1234\n4512\n2345", false)]
    public void A_step_stays_while_one_of_its_swaps_does_something(string drawing, bool stays)
    {
        var lesson = new TestBoard(drawing);
        // In the first drawing, swapping (1,0) with (1,1) puts three 1s into column 0, so the step
        // still has a use. In the second no swap among the four cells makes a match, and the
        // tutorial lets the player go.
        var tutorial = StartOn(lesson, new EliminateTutoralData.TutoralWave { interactGridsH = [1, 1, 0, 0], interactGridsW = [0, 1, 0, 1], uiProp = PropType.None, target = -1 });
        lesson.Swap(0, 0, 0, 1);
        lesson.Settle();
        // A swap without a match is undone, so the board must look as it did before.
        lesson.AssertShows(drawing);
        Assert.Equal(stays, tutorial.ShouldTutoral());
    }

    [Fact]
    public void After_a_tap_on_a_special_that_was_to_be_swapped_the_pieces_soon_go_with_the_hand_again()
    {
        var lesson = new TestBoard("1234\n4b12\n2345");
        StartOn(lesson, Swap(false, false));
        lesson.Manager.ShowTutoral(false, 0);
        lesson.Manager.InteractionBegin(true);
        lesson.Manager.TryDoubleTap(lesson[1, 1]);
        // Each element runs one step when the predicate tests it, and the search ends at the first
        // step in which the piece at (1,1) has moved to the right, towards the cell it is to be
        // swapped with.
        Assert.Contains(Enumerable.Range(0, 280), _ =>
        {
            lesson.Step();
            return lesson[1, 1].GetMatchItem()!.waveTransform!.LocalPosition.X > 0;
        });
    }

    /// <summary>
    /// Press and release each get a step of their own, so the scene handles them one after the
    /// other, as with a real touch.
    /// </summary>
    private void PressHammer()
    {
        var button = board.Manager.gamingUI!.GetPropScreenPosition(PropType.Hammer);
        board.Scene.Input.PointerDown(0, new(button.X, button.Y));
        board.Step();
        board.Scene.Input.PointerUp(0, new(button.X, button.Y));
        board.Step();
    }

    [Fact]
    public void Missiles_may_only_aim_at_the_cells_that_a_wave_names()
    {
        var tutorial = Start(new() { missleGridH = [2], missleGridW = [3], uiProp = PropType.None }, Swap(false, false));
        // True marks a cell that missiles may not aim at: the named (2,3) stays open and its
        // neighbour is closed. The next wave names no cells for missiles, so nothing is forbidden
        // any more.
        tutorial.TutoralMissleGrids(out var forbidden);
        Assert.Equal((false, true), (forbidden![2, 3], forbidden[2, 2]));
        tutorial.NextTutoral();
        tutorial.TutoralMissleGrids(out forbidden);
        Assert.DoesNotContain(true, forbidden!.Cast<bool>());
    }

    [Fact]
    public void Nothing_can_be_touched_while_a_wave_is_still_to_come()
    {
        var tutorial = Start(Swap(false, false));
        tutorial.ShowTutoral(3);
        var forbidden = new List<bool>();
        // The state is read before each step, so a delay of 3 gives three forbidden readings and
        // then free ones.
        for (int i = 0; i < 5; i++)
        {
            forbidden.Add(tutorial.ShouldForbidInteraction());
            board.Step();
        }
        Assert.Equal([true, true, true, false, false], forbidden);
    }

    /// <summary>
    /// A lone cell gets four outer corners. Two side by side have outer corners at the far ends and
    /// straight pieces where they meet. In the L shape the dark cell (1,1) gets a piece too,
    /// inBottomLeft, which rounds the inner corner.
    /// </summary>
    [Theory]
    [InlineData("x", "0,0: background outBottomLeft outBottomRight outTopLeft outTopRight")]
    [InlineData("xx", "0,0: background bottomRight outBottomLeft outTopLeft topRight|0,1: background bottomLeft outBottomRight outTopRight topLeft")]
    [InlineData("x.\nxx", "0,0: background leftUp outBottomLeft bottomRight|0,1: background bottomLeft outBottomRight outTopRight|1,0: background leftDown outTopLeft outTopRight|1,1: inBottomLeft")]
    public void Bright_cells_join_into_one_hole(string drawing, string pieces)
    {
        // Reversed, so that row 0 is the lowest line of the drawing, as on the board.
        var rows = drawing.Split('\n').Reverse().ToArray();
        var bright = new bool[12, 9];
        for (int h = 0; h < rows.Length; h++)
            for (int w = 0; w < rows[h].Length; w++) bright[h, w] = rows[h][w] == 'x';
        var cells = new List<(string Place, EliminateGridBackground Cell)>();
        HoleShape.Build(bright, (h, w) =>
        {
            var cell = BoardAssets.Shared.Load<SceneObject>("templates/level_parts/hole_cell")!.Copy().Get<EliminateGridBackground>()!;
            cells.Add(($"{h},{w}", cell));
            return cell;
        }, quarters: false);
        Assert.Equal(pieces.Split('|').Select(Sorted), cells.Select(cell => Sorted($"{cell.Place}: {string.Join(' ', Shown(cell.Cell))}")));

        // The first five characters, such as "0,0: ", stay in front and the names behind them are
        // sorted, because the order in which reflection gives the fields is not to be relied on.
        static string Sorted(string line) => line[..5] + string.Join(' ', line[5..].Split(' ').Order(StringComparer.Ordinal));

        static IEnumerable<string> Shown(EliminateGridBackground cell) => typeof(EliminateGridBackground).GetFields()
            .Where(field => field.GetValue(cell) is SceneObject { ActiveSelf: true }).Select(field => field.Name);
    }
}
