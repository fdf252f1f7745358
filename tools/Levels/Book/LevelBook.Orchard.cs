namespace Levels;

// Fruit, flowers and trees: the board itself has their shape.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Orchard =>
    [
        .. Picture("Bees have found the jam", """
            .h..h..h.
            .........
            .........
            .........
            jj.jjj.jj
            ccccccccc
            .c.....c.
            .c.....c.
            """, "h=~hive j=jam c=crate1 4 +Match6:12"),

        .. Picture("The moss is after the tulips", """
            .........
            mm....f.f
            mmm....f.
            mmm...f.f
            mmm....f.
            mm....f.f
            .........
            ccccccccc
            """, "m=~moss f=flower c=crate2 4"),

        .. Picture("A tulip, and its stem is a roll of turf", """
            -l--l--l-
            -l.-l-.l-
            -.ccccc.-
            -.ccccc.-
            --.ccc.--
            ---.s.---
            l.-.s.-.l
            l...s...l
            -..lll..-
            """, "c=~cookie1 s=~standingturf3 l=lawn 4 through"),

        .. Picture("A cactus in flower", """
            --..g..--
            --.....--
            m-.....-m
            m..mmm..m
            mm.mmm.mm
            -..mmm..-
            --.....--
            --.....--
            -ccc.ccc-
            --ccccc--
            """, "m=~moss g=~gem1 c=crate2 through 4"),

        .. Picture("A toadstool with white spots", """
            --ppppp--
            -ppwppwp-
            ppppppppp
            pwppwppwp
            eeeeeeeee
            -.......-
            --.....--
            --.....--
            -.......-
            a.......a
            aaa...aaa
            """, "p=wafer w=cookie1 a=acorn e=entry 4 through"),

        .. Picture("An apple with a bite missing", """
            ----n----
            ----n..--
            -...n...-
            .......--
            ......---
            ......---
            r......--
            rr.....r.
            -rrrrrrr-
            --rr-rr--
            """, "n=~nut1 r=clay 4"),

        .. Picture("A clover leaf brings luck", """
            -..---..-
            ....-....
            .gg...gg.
            .gg...gg.
            --.....--
            .gg...gg.
            .gg...gg.
            ....-....
            -..---..-
            """, "g=gem1 through"),

        .. Picture("A pineapple with its crown of leaves", """
            --g-g-g--
            --ggggg--
            ---ggg---
            --eeeee--
            -.y.y.y.-
            .........
            ..y.y.y..
            .........
            -.y.y.y.-
            --.....--
            """, "g=green1 y=yellow1 e=entry 4"),

        .. Picture("A carrot fresh from the ground", """
            -g--g--g-
            -gg-g-gg-
            --ggggg--
            -eeeeeee-
            -cccc...-
            -....ccc-
            -cccc...-
            --..ccc--
            --cc...--
            ---.cc---
            ---cc.---
            ----.----
            """, "c=clay g=ivy1 e=entry 4"),

        .. Picture("A green pear has brown spots", """
            -----k---
            ----k----
            ---22.---
            --22.22--
            --..22.--
            --22n.2--
            -2n.22.2-
            ..22.22n2
            22n2.n22.
            2.2.22n22
            -2n22n2.-
            --22.22--
            """, "n=cookie2 k=~crate1 +Match2:95 4 through"),

        .. Picture("The sun laughs", """
            ----4----
            -c4-4-4c-
            -4.4.4.4-
            --4-4-4--
            c4.44.44c
            --n4.4n--
            -44nnn44-
            -c4-4-4c-
            ----4----
            """, "c=cookie1 n=cookie2 +Match4:45 4 through"),
    ];
}
