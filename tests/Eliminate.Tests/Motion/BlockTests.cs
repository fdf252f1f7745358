/*
 * Checks how an item that covers several cells falls, slides, follows the flow and passes through
 * portals. Each case pairs a drawing before with the one expected after. The theory picks a case
 * by its rule, lets Join tie the pieces drawn as 5 into one block, settles the board and compares.
 * A new rule needs only a new entry in the list.
 */
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>The pieces drawn as 5 are one item.</summary>
public class BlockTests
{
    /// <summary>
    /// Cases that say nothing else use Bottles on a page without further design.
    /// </summary>
    private sealed record Case(string Rule, string Before, string After, EliminateItemType Type = Bottles, Action<PageBuilder>? Design = null);

    /// <summary>
    /// The last line of a drawing is row 0, and a portal is given as entry, then exit. Portal((0,
    /// 0), (2, 3)) takes what leaves the bottom left cell to the top line in column 3.
    /// </summary>
    private static readonly Case[] cases =
    [
        new("A block falls as one", """
            5 5
            5 5
            0 0
            0 0
            """, """
            0 0
            0 0
            5 5
            5 5
            """),
        new("What carries one end carries all", """
            5 5 5
            0 0 A
            """, """
            5 5 5
            0 0 A
            """),
        new("It slides where every part finds room", """
            5 5 0
            5 5 0
            A 0 0
            A 0 0
            """, """
            0 0 0
            0 0 0
            A 5 5
            A 5 5
            """),
        new("It does not slide past a piece beside it", """
            5 5 0
            5 5 A
            A 0 0
            """, """
            5 5 0
            5 5 A
            A 0 0
            """),
        new("Penguins only fall straight", """
            5 5 0
            5 5 0
            A 0 0
            """, """
            5 5 0
            5 5 0
            A 0 0
            """, Penguin),
        new("Where pieces flow aside, it needs room beside all its cells", """
            0 5 A
            0 5 0
            """, """
            0 5 A
            0 5 0
            """, Bottles, page => page.Flow("> > >\n> > >")),
        new("A wide block flows aside as well", """
            5 5 0 0
            5 5 0 0
            """, """
            0 0 5 5
            0 0 5 5
            """, Bottles, page => page.Flow("> > > >\n> > > >")),
        new("And up", """
            0 0
            5 5
            5 5
            """, """
            5 5
            5 5
            0 0
            """, Bottles, page => page.Flow("^ ^\n^ ^\n^ ^")),
        new("Portals side by side let it through", """
            5 5 - 0 0
            5 5 - 0 0
            0 0 - 0 0
            """, """
            0 0 - 0 0
            0 0 - 5 5
            0 0 - 5 5
            """, Bottles, page => page.Portal((0, 0), (2, 3)).Portal((0, 1), (2, 4))),
        new("Not when they lead to different rows", """
            5 5 - 0 0
            0 0 - 0 0
            """, """
            0 0 - 0 0
            5 5 - 0 0
            """, Bottles, page => page.Portal((0, 0), (1, 3)).Portal((0, 1), (0, 4))),
        new("One end goes through a portal, the other falls beside it", """
            5 5
            - 0
            0 0
            """, """
            0 0
            - 0
            5 5
            """, Bottles, page => page.Portal((2, 0), (0, 0))),
        new("What slides in behind its first half doesn't hold the other half back", """
            5 1
            5 2
            - -
            0 -
            0 -
            0 -
            """, """
            0 0
            0 2
            - -
            1 -
            5 -
            5 -
            """, Bottles, page => page.Portal((4, 0), (2, 0))),
    ];

    /// <summary>
    /// Only the rule's name is handed to xUnit, so each case is listed under its sentence. The
    /// names must differ, because the lookup takes the first match.
    /// </summary>
    public static TheoryData<string> Rules => new(cases.Select(one => one.Rule));

    [Theory, MemberData(nameof(Rules))]
    public void Blocks_come_to_rest_where_the_rules_say(string rule)
    {
        var example = cases.First(one => one.Rule == rule);
        var board = new TestBoard(example.Before, example.Design);
        // Has to come before settling, or the pieces would fall one by one.
        var block = Join(board, example.Type);
        board.Settle();
        board.AssertShows(example.After);
        // Besides being in the right cell, each part must stand exactly on it and not be left on
        // the way.
        Assert.All(block.itemListeners!, part => Assert.Equal(part.parentGrid!.Object.Position, part.Object.Position));
    }

    private static EliminateItem Join(TestBoard board, EliminateItemType type)
    {
        // Kept in the order of the board's cells. The first part gives the block its cell, so a
        // drawing without a 5 fails here.
        var parts = board.Cells.Select(cell => cell.GetMatchItem()).OfType<EliminateItem>().Where(item => item.itemType == Match5).ToArray();
        var block = new SceneObject("block", board.Page.Object).Add<EliminateItem>();
        (block.itemType, block.parentGrid, block.itemListeners) = (type, parts[0].parentGrid, parts);
        // The tie goes both ways: the block lists its parts, and each part points back to the
        // block.
        foreach (var part in parts) part.itemController = block;
        block.controllerMoveInfor = new EliminateMove.ControllerMove();
        // Comes last, when block and parts already know each other, and starts from the same part
        // that gave the block its cell.
        block.controllerMoveInfor.Initialize(parts[0]);
        return block;
    }
}
