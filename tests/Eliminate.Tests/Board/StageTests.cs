/*
 * Opens small drawn levels, and the first thirty real ones, in the whole game and checks what the
 * scene then holds. Show turns a drawing into a level and opens it, Step lets time pass, and
 * Corners reads a cover's outline from the names of its objects. The scene is a field, so it
 * exists before a test body calls Show, and xUnit makes a new one for each test case.
 */
using Engine;
using SkiaSharp;

namespace EliminateModule.Tests;

/// <summary>What a level's board stands in, with the game's own templates.</summary>
public class StageTests
{
    /// <summary>
    /// Runs once, before the first instance and thus before the first scene.
    /// </summary>
    static StageTests() => ComponentTypes.Add(typeof(EliminateItem).Assembly);

    private readonly Scene scene = new() { Assets = new Assets() };

    [Theory]
    [InlineData('s', "e_gsss")]
    [InlineData('p', "e_plast_show")]
    [InlineData('j', "e_jam_show")]
    public void A_cover_has_the_same_outline_whatever_its_kind(char cover, string piece)
    {
        // X is a placeholder for the cover's letter, so one expected outline serves for all three
        // kinds.
        Show("""
            . . . . .
            . . . X .
            . X X . .
            . X . . .
            . . . . .
            """.Replace('X', cover));
        Step(2);
        // Names are row_column of the points where cells meet, counted from the lower left; point
        // r_c is the lower left corner of cell r,c. The covered cells are 1,1 2,1 2,2 and 3,3.
        // Point 2_2 touches the first three and lacks the cell to its lower right, hence
        // inRightBottom. At 3_3 the cells 2,2 and 3,3 meet only diagonally, so it shows two outer
        // corners at once.
        Assert.Equal("1_1:outLeftBottom 1_2:outRightBottom 2_1:left 2_2:inRightBottom 2_3:outRightBottom 3_1:outLeftTop 3_2:up "
            + "3_3:outLeftBottom+outRightTop 3_4:outRightBottom 4_3:outLeftTop 4_4:outRightTop", string.Join(' ', Corners(piece)));
    }

    [Theory]
    [InlineData('V', "e_virus_show", "e_virus_mshow", EliminateItemType.Virus)]
    [InlineData('p', "e_plast_show", "e_plast_mshow", EliminateItemType.Plasticine)]
    public void What_creeps_flows_into_its_new_cell_and_is_drawn_anew_and_goes_with_its_last_cell(char cover, string piece, string merged, EliminateItemType type)
    {
        var manager = Show("""
            . . . .
            . X . .
            . . . .
            """.Replace('X', cover));
        Step(2);
        var page = manager.currentPage!;
        Assert.Equal(4, Corners(piece).Count());
        Assert.NotNull(scene.FindByName(merged));

        if (type == EliminateItemType.Virus) page.PlayVirusSpreadAnimation(manager.reactions!.VirusSpread());
        else page.PlayPlasticineSpreadAnimation(manager.reactions!.PlasticineSpread());
        Step(5);
        // Looked at twice: five steps in, the flow must be running, and forty steps later it must
        // be over.
        Assert.True(Flows());
        Step(40);
        Assert.False(Flows());
        // One cell has four corner points. A neighbour adds four more but shares two of them,
        // which makes 4 + 4 - 2 = 6.
        Assert.Equal(6, Corners(piece).Count());

        // Holes in the page are null in this array, hence the check on grid.
        foreach (var grid in page.GetGrids())
            if (grid?.GetAllItems().FirstOrDefault(item => item?.itemType == type) is { } item) grid.RemoveItem(item, true);
        // Both refreshes run whichever kind is tested; with no cell of the kind left, the merged
        // object has to be gone.
        page.RefreshVirusShow();
        page.RefreshPlasticineShow();
        Assert.Null(scene.FindByName(merged));

        // Inactive objects are left out of the walk, so an animation that is merely switched off
        // counts as finished.
        bool Flows() => scene.Root.Walk(includeInactive: false).Any(item => item.Get<Animator>() is not null && item.Parent!.Get<EliminateLiquidAnimation>() is not null);
    }

    /// <summary>Its outline and its buds are there before it becomes a part of the whole.</summary>
    [Fact]
    public void Moss_that_has_crept_into_a_cell_looks_as_it_will_stay()
    {
        using var painter = new Painter();
        painter.Attach(scene, null, 360, 640);
        var manager = Show("""
            V V V
            V . V
            V V .
            """);
        Step(60);
        manager.currentPage!.PlayVirusSpreadAnimation(manager.reactions!.VirusSpread());
        Step(19);
        // The two pictures are taken one step apart, at steps 19 and 20 of the spread, around the
        // moment when the new piece joins the whole. A change to the animation's length moves that
        // moment and these counts with it.
        using var creeping = Board();
        Step(1);
        using var whole = Board();
        // Compares the green channel alone. Up to 100 of the 12100 pixels may differ by more than
        // 25.
        Assert.InRange(creeping.Pixels.Zip(whole.Pixels, (one, other) => Math.Abs(one.Green - other.Green) > 25).Count(differs => differs), 0, 100);

        SKBitmap Board()
        {
            var picture = new SKBitmap(110, 110);
            using var canvas = new SKCanvas(picture);
            // Moves the part of the 360 by 640 screen from 125,293 to 235,403 onto the small
            // bitmap.
            canvas.Translate(-125, -293);
            painter.Paint(scene, canvas, 360, 640);
            return picture;
        }
    }

    [Fact]
    public void Every_shake_ends_and_can_come_again()
    {
        var manager = Show("""
            . . .
            . . .
            """);
        Step(2);
        // Each area shakes twice, as a shake that leaves something behind would spoil the second
        // one.
        foreach (var area in Enum.GetValues<ScreenShakeArea>().Where(area => area != ScreenShakeArea.None))
            for (int time = 0; time < 2; time++)
            {
                manager.ShakeScreen(area);
                // The moving background is active during a shake and the static one at rest, so
                // the pair tells which state the board is in.
                Assert.True(manager.backgroundGO!.ActiveSelf, $"{area} does not shake");
                Step(60);
                Assert.True(manager.backgroundStaticGO!.ActiveSelf && !manager.backgroundGO.ActiveSelf, $"{area} does not end");
                Assert.Equal(0, manager.baseCamera!.Object.Position.Y, 3);
            }
    }

    [Fact]
    public void The_first_levels_find_the_templates_they_ask_for()
    {
        var game = Eliminate.instance;
        game.InitialEliminate(null);
        using var log = Log.Collect();
        for (int level = 1; level <= 30; level++)
        {
            Assert.Equal(LoadingState.OK, game.Show(level, 1, LevelDifficulty.Normal));
            // Gives the level half a second to ask for its templates before it is closed; what
            // goes wrong on the way is expected in the log.
            Step(30);
            game.Close();
            Step(1);
        }
        Assert.Empty(log.Lines);
    }

    private EliminateManager Show(string drawing)
    {
        // Each of these letters stands for a random piece with the cover on it.
        string level = new LevelBuilder(20).Target(EliminateItemType.Match1, 9).Page(drawing, page => page
            .Legend('V', EliminateItemType.Random, EliminateItemType.Virus)
            .Legend('p', EliminateItemType.Random, EliminateItemType.Plasticine)
            .Legend('j', EliminateItemType.Random, EliminateItemType.Jam)).ToText();
        var game = Eliminate.instance;
        game.InitialEliminate(null);
        // The loader ignores the level number, so Show(1, ...) opens the drawing.
        game.SetLoadLevelABData(_ => level);
        Assert.Equal(LoadingState.OK, game.Show(1, 1, LevelDifficulty.Normal));
        return game.GetManager();
    }

    private void Step(int count)
    {
        for (; count > 0; count--) scene.Step();
    }

    /// <summary>The pieces that a cover was put together from, by row and column, with the parts they show.</summary>
    private IEnumerable<string> Corners(string piece) => scene.Root.Walk()
        .Where(item => item.Name.StartsWith(piece + "_", StringComparison.Ordinal) && item.Get<CornerShow>() is not null)
        .Select(item => $"{item.Name[(piece.Length + 1)..]}:{string.Join('+', item.Children.Where(part => part.ActiveSelf && part.Get<SpriteRenderer>() is not null).Select(part => part.Name))}");
}
