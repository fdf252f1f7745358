using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class FallTests
{
    private sealed record Case(string Rule, string Before, string After, Action<PageBuilder>? Design = null);

    private static readonly Case[] cases =
    [
        new("Pieces fall to the ground and onto each other", """
            1 2
            0 0
            0 3
            """, """
            0 0
            0 2
            1 3
            """),
        new("A piece slides where nothing comes from above", """
            1 1 A
            2 2 0
            """, """
            1 0 A
            2 2 1
            """),
        new("It does not slide below a falling piece", """
            0 0 3
            1 1 0
            2 2 0
            """, """
            0 0 0
            1 1 0
            2 2 3
            """),
        new("Stones and what lies on them stay", """
            1 1 1
            A A A
            0 0 0
            """, """
            1 1 1
            A A A
            0 0 0
            """),
        new("A wall carries pieces", """
            1 1
            0 0
            """, """
            1 0
            0 1
            """, page => page.Wall(Down, 1, 0).Wall(Right, 0, 0)),
        new("What falls out through a portal comes in at its other end and falls on", """
            1 - 0
            2 - 0
            0 - 0
            """, """
            0 - 0
            0 - 1
            0 - 2
            """, page => page.Portal((0, 0), (2, 2))),
        new("Pieces wait before a portal whose other end is taken", """
            1 - 4
            2 - 3
            """, """
            1 - 4
            2 - 3
            """, page => page.Portal((0, 0), (1, 2))),
        new("A chained piece stays, and bears what lies on it", """
            1 2
            3 4
            0 0
            """, """
            1 0
            3 2
            0 4
            """, page => page.Put(Locker, """
            . .
            x .
            . .
            """)),
        new("Pieces fall where the cells point", """
            1 2 0 0
            0 0 3 4
            """, """
            0 0 1 2
            3 4 0 0
            """, page => page.Flow("""
            > > > >
            < < < <
            """)),
        new("A spawner fills its column in the order of its queue", """
            0
            0
            0
            """, """
            4
            3
            2
            """, page => page.Spawn(Match1).Queue(0, Match2, Match3, Match4)),
        new("A spawner behind a wall feeds nothing, its neighbour lends a hand", """
            0 0
            """, """
            2 2
            """, page => page.SpawnAt(0, 0, new SpawnEntry(Match1, 10)).SpawnAt(0, 1, new SpawnEntry(Match2, 10)).Wall(Up, 0, 0)),
        new("With walls on its sides too the cell stays empty", """
            0 0
            """, """
            0 2
            """, page => page.SpawnAt(0, 0, new SpawnEntry(Match1, 10)).SpawnAt(0, 1, new SpawnEntry(Match2, 10)).Wall(Up, 0, 0).Wall(Right, 0, 0)),
        new("Below a stone that stands in a spawner's cell the column fills from the side", """
            1 A
            2 0
            """, """
            1 A
            1 2
            """, page => page.SpawnAt(1, 0, new SpawnEntry(Match1, 10)).SpawnAt(1, 1, new SpawnEntry(Match1, 10)).Queue(0, Match1)),
    ];

    public static TheoryData<string> Rules => new(cases.Select(one => one.Rule));

    [Theory, MemberData(nameof(Rules))]
    public void Pieces_come_to_rest_where_the_rules_say(string rule)
    {
        var example = cases.First(one => one.Rule == rule);
        for (int seed = 1; seed <= 5; seed++)
        {
            var board = new TestBoard(example.Before, example.Design, seed);
            board.Settle();
            board.AssertShows(example.After);
        }
    }
}
