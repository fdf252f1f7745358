/*
 * Turns drawn scenes into level designs, most of them from a map and a legend alone. Where a piece
 * has a direction or covers several cells, a lambda also receives the page and places it by row
 * and column, while the map keeps a 0 on the cells of rockets and phonograph. Map and lambda
 * therefore describe the same board twice and have to be changed together.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// What people come to watch: the circus, races and matches, fireworks.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows in the page calls count from 0 at the bottom, columns from 0 at the left. The red
    /// rocket at (4, 1) thus starts in the seventh of eleven lines, on the upper of its two 0
    /// cells; a line added below it would shift its row by one, a line added on top would not.
    /// Ring(1, 1, 7, 7) fits the bombs' map in the same way: b, h and v all lie in row or column 1
    /// or 7. The guns face inward, gundown from the top and gunup from the bottom, so moving one to
    /// another side needs another direction too. The podium is eight columns wide, the other maps
    /// nine.
    /// </summary>
    private static IEnumerable<LevelDesign> Shows =>
    [
        .. Picture("Three penguins on the winners' podium", """
            ........
            ...pp...
            .pppp...
            .ppccpp.
            .ccccpp.
            .cccccc.
            ........
            ........
            ........
            """, "p=penguin c=crate1 4"),

        .. Picture("The juggler keeps seven pearls in the air", """
            ---p.q---
            -q.....p-
            p.......q
            ...www...
            c..www..c
            cc.www.cc
            .ccccccc.
            ...ccc...
            ...ccc...
            ..cc.cc..
            """, "p=pearl q=oyster w=cookie2 c=~crate1 4"),

        .. Picture("Three rockets, and the stars they will burst into", """
            ----y----
            ---yyy---
            -r..y..b-
            rrr...bbb
            .r.....b.
            ....0....
            .0..0..0.
            .0.....0.
            .........
            .........
            .........
            """, page => page.Rocket(CollectRocketRedUp, 8, 4, 1).Rocket(CollectRocketYellowUp, 8, 5, 4).Rocket(CollectRocketBlueUp, 8, 4, 7), "r=red2 y=yellow2 b=blue2 4"),

        .. Picture("All guns on the vault", """
            -...d...-
            .........
            ..ccccc..
            ..cgggc..
            r.cgggc.l
            ..cgggc..
            ..ccccc..
            .........
            -...u...-
            """, "d=~gundown u=~gunup r=~gunright l=~gunleft c=crate2 g=gem1 4"),

        .. Picture("Bombs ride round the robbers' tower", """
            -.......-
            .b..h..b.
            .........
            ...ccc...
            .v.cgc.v.
            ...ccc...
            .........
            .b..h..b.
            -.......-
            """, page => page.Belts(Ring(1, 1, 7, 7)), "b=~bomb h=~row v=~column c=crate5 g=gem2"),

        .. Picture("The clown has popcorn hair", """
            ----h----
            ---hhh---
            --hhhhh--
            ppeeeeepp
            pp-...-pp
            p.......p
            ....r....
            .w.....w.
            .wwwwwww.
            -.......-
            --.....--
            """, "h=wafer p=popcorn r=~red2 w=cookie1 e=entry +Popcorn:24 4"),

        .. Picture("A guitar plays itself", """
            ---.0.---
            ----.----
            ----.----
            ----.----
            -cceeecc-
            -c.....c-
            --c...c--
            -c.....c-
            c...-...c
            c.......c
            c..bbb..c
            -ccccccc-
            """, page => page.Phonograph(Down, 11, 4, 4), "c=crate1 b=crate3 e=entry 4 through"),

        .. Picture("Puppies perform in the circus tent", """
            ----y----
            ---rwr---
            --wrwrw--
            -rwrwrwr-
            wrwrwrwrw
            eeeeeeeee
            -.......-
            -.......-
            -k..k..k-
            -ccccccc-
            -.......-
            -.......-
            """, "y=~yellow1 r=~red1 w=cookie1 k=~kennel1 c=~crate1 e=entry 4"),

        .. Picture("A pig in the winner's cup", """
            .........
            .-.....-.
            .-.....-.
            ..y.p.y..
            --yyyyy--
            ---yyy---
            ----c----
            ---ccc---
            --ccccc--
            """, "y=yellow1 p=piggy c=~crate1 +PiggyBank:18 4 through"),
    ];
}
