/*
 * Collects boards on which things cover several cells, drift along or leave at the foot, so that
 * numbers in the legend have to agree with the drawing. Picture reads both; only the river passes
 * a page step as well. There Flow takes a second map of the same size, with an arrow for each cell
 * and hyphens over the same gaps, and SpawnAt adds single cells by row and column. A doughnuts
 * entry holds a count, then columns, then > and more columns. A plus inside a value joins two
 * things in one cell, as h=row+ivy1 does for the guns.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Out of doors: sports, seasons and feasts; turf, mud, badges and gargoyles have their first levels here.
internal static partial class LevelBook
{
    /// <summary>
    /// The moustache board matches turf to the length of a run: aa and bb are turf2, ccc is turf3.
    /// Its +Grass:83 equals the cells that are not hyphens, from the top 5+7+9+9+5+5+9+9+9+9+2+5,
    /// so a new outline changes the sum. On the river, doughnuts=3:&gt;6,7,8 has nothing before the
    /// &gt; while three d cells are drawn; 6, 7 and 8 are the columns where the lowest flow line
    /// points down. SpawnAt(4, 8) and SpawnAt(0, 0) are corners where the flow down the side turns
    /// inwards.
    /// </summary>
    private static IEnumerable<LevelDesign> Outings =>
    [
        .. Picture("A hand with a heart in it", """
            --.-.-.--
            --.-.-.-.
            .-.-.-.-.
            .-.-.-.-.
            .........
            -.ww.ww..
            -.wwwww.-
            -..www..-
            -...w...-
            --ccccc--
            --ccccc--
            """, "w=gem1 c=crate1 4 through"),

        .. Picture("The giant's eyebrows and moustache are rolls of turf", """
            --.....--
            -.......-
            .........
            .aa...bb.
            .--...--.
            .--...--.
            .........
            ...nnn...
            .ccc.ccc.
            .........
            -.-----.-
            --.....--
            """, "a=~turf2 b=~turf2 c=~turf3 n=~nut1 4 through +Grass:83"),

        .. Picture("The moles' meadow lies behind a hedge", """
            .........
            .........
            .ggggggg.
            .gaa.aag.
            .gaa.aag.
            .g.....g.
            .g.....g.
            .ggggggg.
            .........
            """, "g=~ivy2 a=moles 4"),

        .. Picture("A pumpkin with a carved grin", """
            ---gg----
            --.....--
            -.......-
            ..-...-..
            .---.---.
            .........
            .........
            .-.-.-.-.
            .-------.
            ..-.-.-..
            -ccccccc-
            --ccccc--
            """, "g=~green1 c=clay 4 through"),

        .. Picture("Thumbs up", """
            ---..----
            ---...---
            ---...---
            --....---
            ssw......
            ssw.....-
            ssw......
            ssw.....-
            ssw......
            ssw....--
            """, "s=crate1 w=cookie1 4"),

        .. Picture("A telescope looks at the stars", """
            ------.cc
            ----...cc
            ---.....c
            -.......-
            cc.....--
            cc.....--
            cc.nnn---
            ---n-n---
            --n---n--
            -n-----n-
            """, "c=crate1 n=~nut1 4 through"),

        .. Picture("The flag on the eighteenth hole", """
            .........
            ...nrrr..
            ...nrrrr.
            ...nrrr..
            ...n.....
            ...n.....
            ...n.....
            lll-lllll
            lllllllll
            """, "n=nut2 r=red2 l=~lawn 4"),

        .. Picture("A doughnut with pink icing", """
            --.....--
            -.......-
            ...ggg...
            ..g---g..
            ..g---g..
            ..g---g..
            ...ggg...
            -.......-
            --.....--
            """, "g=cookie1 doughnuts=2:3,4,5>2,3,4,5,6 through 4"),

        .. Picture("Doughnuts fall through the floors of a tower", """
            -.-.-.-.-
            -.......-
            --.....--
            --cccc.--
            --.....--
            --.cccc--
            --.....--
            --cccc.--
            --.....--
            -.......-
            """, "c=crate1 doughnuts=3:3,5>2,3,4,5,6 through 4"),

        .. Picture("Doughnuts drift down a river with three locks", """
            .....a...
            ..d..a...
            .....a...
            ------...
            ...a.....
            ...a..d..
            ...a.....
            ...------
            .....a...
            ..d..a...
            .....a...
            """, page => page.Flow("""
            >>>>>>>>v
            >>>>>>>vv
            >>>>>>vvv
            ------vvv
            v<<<<<<vv
            vv<<<<<<v
            vvv<<<<<<
            vvv------
            vv>>>>>>v
            v>>>>>>vv
            >>>>>>vvv
            """).SpawnAt(4, 8).SpawnAt(0, 0), "d=doughnut a=crate1 doughnuts=3:>6,7,8 4"),

        .. Picture("Lightning strikes out of a thundercloud", """
            ---334---
            -3323323-
            343343323
            iiiiiiiii
            -iiiiiii-
            ----y4y--
            ---y4y---
            --41y4y4-
            ----y4y--
            ---y4y---
            ---414---
            --41-----
            """, "y=yellow1 i=ice1 rain=drop:6:9 4 through"),

        .. Picture("Three guns are aimed at the castle", """
            n...c-c-c
            h...ccccc
            n...ccccc
            h...cc.cc
            n...cc.cc
            h...cc.cc
            n........
            .........
            """, "h=row+ivy1 n=~nut1 c=crate1 4 through"),

        .. Picture("A volcano spits fire", """
            --www----
            -wwwwww--
            -wwwwwww-
            ---ere---
            ---rr.---
            --.r.r.--
            --rr.rr--
            -.r..rr.-
            -rr...rr-
            .........
            """, "w=cookie1 r=gem1 e=entry 4"),

        .. Picture("The ball drops into the basket", """
            ccccccccc
            ceeeeeeec
            c..rrr..c
            c..r.r..c
            c...o...c
            -rrrrrrr-
            --x-x-x--
            --xxxxx--
            ---x-x---
            ---xxx---
            """, "r=red1 c=crate1 x=rope1 o=~ball e=entry through 4"),
    ];
}
