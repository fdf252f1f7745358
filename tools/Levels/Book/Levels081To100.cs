/*
 * Adds twenty designs to LevelBook, together with Slide, the helper that turns the toboggan
 * level's plain board into a winding run. That level's callback first sets what may spawn and what
 * the goal shows, then hands the page to Slide, which lays the flow, closes some entrances and
 * opens the exits. Other entries add portals, walls or exits directly in their callbacks. Two
 * legends have Gold appended to a literal that ends without a space, so any separator has to come
 * from Gold itself. No entry carries a level number; only its place in the list ties it to one.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    /// <summary>
    /// The house draws its cups as 0s: Block(Bottles, 4, 1) and Block(Bottles, 4, 6) name the upper
    /// left cell of two patches, so rows 3 and 4 in columns 1, 2, 6 and 7 make the 8 of the Bottles
    /// goal, and the nine x in row 0 make the 9 of the Linker goal. The taught swap drops the 4
    /// from (5, 4) between the 4s at (4, 3) and (4, 5), which touch both patches. The balloon flows
    /// upward, so ExitsAt lists the top cell of each column, from (7, 0) over (10, 4) to (7, 8).
    /// </summary>
    private static IEnumerable<LevelDesign> Levels081To100 =>
    [
        Level("A house with honey in its windows", level => level
            .Page("""
                - - - - 1 - - A -
                - - - 1 R 1 - A -
                - - 1 4 1 1 4 A -
                - 1 4 1 1 R 1 1 -
                1 R 1 R 4 R 1 R 1
                4 0 0 4 1 4 0 0 4
                4 0 0 4 1 4 0 0 1
                1 H 4 A A A 4 H 4
                4 1 4 A A A 4 1 4
                0 0 0 0 0 0 0 0 0
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Legend('R', ObstacleColorRed1).Legend('H', ObstacleColorYellow1)
                .SpawnBelowRoof(6, [7])
                .Block(Bottles, 4, 1).Block(Bottles, 4, 6)
                .Shape(Linker, """
                    - - - - . - - . -
                    - - - . . . - . -
                    - - . . . . . . -
                    - . . . . . . . -
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    . . . . . . . . .
                    x x x x x x x x x
                    """)
                .TeachSwap(Lessons.CratesAndCups, (5, 4), (4, 4), [(4, 3), (4, 5), .. from row in (int[])[3, 4] from column in (int[])[1, 2, 6, 7] select (row, column), .. Enumerable.Range(0, 9).Select(column => (0, column))]))
            .Target(Bottles, 8)
            .Target(Linker, 9)
            .Target(Match1, 70)),

        Picture("A basket full of acorns", """
            -1244112-
            42-----42
            14-----14
            42--a--21
            14-aaa-42
            224a2a121
            212244242
            ttttttttt
            -t4t4t4t-
            --ttttt--
            """, "a=acorn t=clay 1245 through below=4/5,3/4"),

        Picture("Behind the doors of the bear's pantry there is nothing but honey", """
            ........
            .HH..HH.
            .HH..HH.
            ........
            HH.bb.HH
            HH....HH
            ........
            .HH..HH.
            .HH..HH.
            uuuuuuuu
            """, page => page.Wall(Right, 1, 3, 8), "H=honey b=~moves1 u=carpet1 1235"),

        Picture("A traffic light on its post", """
            --nnnn--
            --nrrn--
            --nrrn--
            --nyyn--
            --nyyn--
            --nggn--
            --nggn--
            --nnnn--
            ---..---
            ........
            ........
            ........
            """, "n=~cookie2 r=red1 y=yellow1 g=green1 4 flow=^ through rain=missile:2:14"),

        Picture("A tea party: all the cups stand on one tablecloth", """
            ..-...-..
            .........
            ..uuuuu..
            .ueeeeeu.
            .u.....u.
            .u..k..u.
            .u.....u.
            ..uuuuu..
            ..eeeee..
            .........
            ..-...-..
            """, "u=cups k=cookie3 e=entry"),

        Picture("Fireworks on the Eiffel Tower", """
            ----h----
            ----4----
            ---4.3---
            ---115---
            ---554---
            --aavaa--
            --51534--
            --45511--
            -aahhhaa-
            -131-454-
            -15v-v14-
            153---535
            """, "h=row v=column a=crate2 3514 +Match5:40"),

        Picture("An owl with ringed eyes", """
            c-------c
            ccc...ccc
            ooo...ooo
            o-o.y.o-o
            oooyyyooo
            cee.y.eec
            c.......c
            c.......c
            -.......-
            --yy-yy--
            """, "o=nut1 e=entry c=~cookie2 y=~yellow1 2345"),

        Picture("A bear comes down by parachute", """
            --44144--
            -414r414-
            1y1y1y1y1
            -2-----2-
            --2-d-2--
            ---313---
            ---3-3---
            ---------
            .........
            .........
            .........
            vvv...vvv
            """, page => page.Portal((6, 4), (3, 4)).Portal((5, 3), (3, 3)).Portal((5, 5), (3, 5)), "d=doughnut v=ivy2 r=~red1 y=~yellow1 doughnuts=1:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A magnet pulls everything up to it", """
            -rrrrrrr-
            rrr---rrr
            rr-----rr
            ww-----ww
            .........
            .a..a..a.
            ...r.r...
            .a..a..a.
            .........
            """, "r=red1 w=~cookie1 a=~crate2 flow=^ through 1245 rain=1:14:999"),

        Picture("Three bombs in front of the safe", """
            wwwwwwwww
            wcccccccw
            wccnnnccw
            wccn-nccw
            wccnnnccw
            wcccccccw
            wwwwwwwww
            eeeeeeeee
            .........
            .........
            .b..b..b.
            """, "c=coin w=~crate1 n=~nut1 b=bomb e=entry" + Gold),

        Picture("A monster looks out of the lake", """
            -525-----
            52-25----
            25252----
            52-------
            25--25---
            52-2525-5
            25-5252-2
            jijijijij
            ijijijiji
            .........
            .........
            .........
            """, "i=3+ice1 j=1+ice1 1235 through"),

        Picture("A parrot on its perch", """
            --....---
            -......--
            k.-....--
            kk......-
            k..rrr...
            -..rrrr..
            --..bbb..
            lllllllll
            -----....
            -----.bb.
            ------bb.
            """, "r=red1 b=blue1 k=~cookie1 l=~chain 1345 through +Match3:30"),

        Picture("A bear jumps into the swimming pool", """
            ...------
            ...------
            .....d---
            cccccc---
            c-c------
            c-c------
            c-c------
            k-------k
            khghghghk
            kghghghgk
            khghghghk
            kghghghgk
            """, page => page.SpawnBelowRoof(3, [0, 1, 2, 3, 4]), "g=3+glaze h=5+glaze c=~crate1 k=~cookie1 d=doughnut 1345 doughnuts=1:>1,2,3,4,5,6,7 through"),

        Picture("Three bears rise in a balloon, and get out at the top", """
            ---211---
            --11332--
            -1y211y1-
            21y332y11
            23y113y33
            13y131y11
            -1y211y1-
            --11231--
            ---...---
            --cdddc--
            --c...c--
            """, page => page.ExitsAt([(7, 0), (8, 1), (9, 2), (10, 3), (10, 4), (10, 5), (9, 6), (8, 7), (7, 8)], DoughNut), "c=~crate1 y=~yellow1 d=doughnut doughnuts=3:> flow=^ 4 +Match1:60"),

        Picture("A hedge maze, and water balloons against its thorns", """
            -.......-
            .ggg.ggg.
            .g.....g.
            .g.ggg.g.
            .g.g.....
            .g.ggg.g.
            .g.....g.
            .ggggggg.
            -.......-
            """, "g=2+ivy2 2345 rain=drop:6:12"),

        Parcels("A cross on the treasure map: dig there, and see", """
            .-..-.-..
            .........
            .ccccccc.
            .cxcccxc.
            .ccxcxcc.
            .cccxccc.
            .ccxcxcc.
            .cxcccxc.
            .ccccccc.
            .........
            ..-.--..-
            """, "c=clay x=~cookie3 1235", Cookie3, [Missle, Horizon, Vertical, Bomb]),

        Picture("The red boots have walked across the lawn", """
            ggggggggg
            ggmmggggg
            gmmmggggg
            gmmmggmmg
            gmmmggmmm
            ggmmggmmm
            ggggggmmm
            ggmmggmmg
            ggmmggggg
            ggggggmmg
            ggggggmmg
            ggggggggg
            """, "m=~mud g=lawn 1345 rain=drop:6:20"),

        Picture("Who is in the egg? Crack it and see", """
            ...ccc...
            ..ceeec..
            ..c144c..
            .c41144c.
            .ck441kc.
            .c44k44c.
            ..ccccc..
            t.eeeee.t
            ttttttttt
            =
            ---4-1---
            --44141--
            -1k114k4-
            -414r114-
            441414414
            414141144
            -4411441-
            --14414--
            --cc-cc--
            """, "c=cookie1 k=cookie2 t=glaze e=entry r=~red1 124"),

        Picture("A dozen bears on the toboggan run", """
            .........
            .......d.
            -------ii
            ..d.....i
            .d..d....
            i.-------
            ii..d..d.
            ..d..d..d
            -------i.
            .d..d..di
            .........
            """, page => Slide(page.SpawnIn([0], [.. page.EachColour, new(DoughNut, 8, AtLeast: 1, AtMost: 12, AsNeeded: true)]).Picture([0], DoughNut)), "d=doughnut i=~ice1 doughnuts=12:> 4 +Match1:65"),

        Picture("A hundred in coins, with a bomb in each nought", """
            .-.-.-.-.
            .........
            c.ccc.ccc
            c.cec.cec
            c.cbc.cbc
            c.c.c.c.c
            c.ccc.ccc
            e.eee.eee
            .........
            """, "c=coin b=bomb e=entry" + Gold),
    ];

    /// <summary>Two lanes from the upper left corner, to and fro, down to the finish: bears get off anywhere along the last row.</summary>
    private static PageBuilder Slide(PageBuilder page)
    {
        // Each arrow is the way a piece leaves that cell, and the map must match the level's
        // drawing cell for cell, with - in the same places. The lanes never join before the last
        // row. One runs along row 10 to (10, 8), down to (6, 8), left to (6, 1), down to (4, 1),
        // right to (4, 8) and down to (0, 8). The other runs along row 9 to (9, 7), down to (7,
        // 7), left to (7, 0), down to (3, 0), right to (3, 7), down to (1, 7) and left to (1, 0),
        // ending at (0, 0).
        page.Flow("""
            >>>>>>>>v
            >>>>>>>vv
            -------vv
            v<<<<<<<v
            vv<<<<<<<
            vv-------
            v>>>>>>>v
            >>>>>>>vv
            -------vv
            v<<<<<<<v
            vvvvvvvvv
            """);
        // Rows count from the bottom, so (10, 8) is the upper right corner and (0, 8) the lower
        // right one, while (6, 8) and (3, 0) are the bends where a lane turns from down to
        // sideways. Each spawner of such a cell is replaced by a new one with direction None,
        // which keeps the number of slots; a cell without spawners is left as it is. The spread
        // copies the index pairs into an array before the first write, so the loop does not
        // enumerate the collection it is changing.
        foreach (var (row, column) in (ReadOnlySpan<(int, int)>)[(10, 8), (6, 8), (3, 0), (0, 8)]) // the outer corners: nothing comes in there
            page.Cell(row, column, cell => Array.ForEach([.. cell.spawners.Index()], spawner => cell.spawners[spawner.Index] = new() { direction = EliminateDirection.None }));
        // Opens columns 0 to MAX_GRID_WIDTH - 1 as exits for doughnuts, because the two lanes
        // reach the last row at opposite ends and a bear may drop into it from row 1 at either
        // side. The level's legend says doughnuts=12:> with no columns after the >, so the exits
        // come from here; the 12 equals the d cells in its drawing and the AtMost of its spawn
        // entry. The result of Exits is returned so that the level's callback can hand the page
        // on.
        return page.Exits([.. Enumerable.Range(0, EliminateConstant.MAX_GRID_WIDTH)], DoughNut);
    }
}
