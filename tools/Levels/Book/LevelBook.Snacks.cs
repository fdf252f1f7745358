namespace Levels;

// Large things to eat and to drink.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Snacks =>
    [
        .. Picture("A sundae with three scoops", """
            ---iii---
            ---iii---
            -iiieiii-
            -iii.iii-
            eeeeeeeee
            .........
            -.......-
            --.....--
            ---ggg---
            --ggggg--
            """, "i=scoops e=entry g=gem1 4"),

        .. Picture("A popsicle stand under its awning", """
            rwrwrwrwr
            rwrwrwrwr
            r-r-r-r-r
            -eeeeeee-
            -.......-
            -.......-
            -sp.p.ps-
            ccccccccc
            -.......-
            """, "r=~red1 w=~cookie1 e=entry c=crate1 p=pail s=~soap 4 +Popsicle:9"),

        .. Picture("A lollipop whose swirl turns", """
            --.....--
            -.......-
            ........s
            ..ssss..s
            .ss..s..s
            .s..ss..s
            -ss....ss
            --ssssss-
            ----c----
            ----c----
            ----c----
            """, page => page.Belts("""
            --.....--
            -.......-
            ........v
            ..>>>v..v
            .>^..v..v
            .^..<<..v
            -^<....v<
            --^<<<<<-
            ----.----
            ----.----
            ----.----
            """), "s=shell c=~crate1 4"),

        .. Picture("A slice of pizza", """
            -ccccccc-
            ccccccccc
            eeeeeeeee
            -..nn...-
            -..nn...-
            --...nn--
            --...nn--
            ---...---
            ---n..---
            ----.----
            """, "c=crate1 n=nut1 e=entry 4"),

        .. Picture("Grapes, ripe for the picking", """
            ....s....
            .ll.s.ll.
            ..llsll..
            .ggggggg.
            ..ggggg..
            .ggggggg.
            ..ggggg..
            ...ggg...
            ....g....
            .........
            """, "g=gem1 s=~crate1 l=~green1 4"),

        .. Picture("A cup of tea on its saucer", """
            .......--
            .........
            .ccccc.-.
            .ccccc.-.
            .ccccc...
            -.....---
            ggggggggg
            -ggggggg-
            """, "c=blue1 g=nut1 through 4"),

        .. Picture("A bag of hot chips", """
            --w--w---
            --ww-ww--
            w-ww-ww-w
            wwwwwwwww
            reeeeeeer
            r.......r
            -r.....r-
            -r.....r-
            --rrrrr--
            """, "w=cookie1 r=~red1 e=entry 4"),

        .. Picture("A cake with a cherry on its stand", """
            ----r----
            --.....--
            -.......-
            -..sss..-
            -..sss..-
            .........
            ccccccccc
            ---ccc---
            ----c----
            --ccccc--
            """, "s=scoops c=gem1 r=~red1 4 through"),

        .. Picture("A piece of cheese with a red rind", """
            -------.c
            -----...c
            ---.....c
            .....-..c
            ..-.....c
            .....-..c
            .-......c
            ccccccccc
            """, "c=clay through 4"),

        .. Picture("A sweet with twisted ends", """
            ---...---
            t-.....-t
            tt.ggg.tt
            tt.ggg.tt
            tt.ggg.tt
            tt.ggg.tt
            t-.....-t
            ---...---
            """, "t=clay g=gem1 4"),

        .. Picture("Two cherries on one stem", """
            ......s..
            .....ss..
            ....s.s..
            ...s...s.
            .jjj..jjj
            .jjj..jjj
            .jjj..jjj
            .........
            .........
            """, "j=jam s=~crate1 4"),

        .. Picture("A tankard with foam on top", """
            iiiiiii--
            iiiiiii--
            .........
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y...
            .......--
            .......--
            """, "i=ice1 y=yellow1 through 4"),

        .. Picture("A fried egg in the pan", """
            --.....--
            -.......-
            ..www....
            .wwwwww..
            .wwyywww.
            .wwyyww..
            ..wwwww..
            -...ww..-
            --.....--
            ----n----
            ----n----
            """, "w=cookie1 y=yellow1 n=~nut1 4"),
    ];
}
