using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels281To300 =>
    [
        Picture("A wine glass, filled from the barrels", """
            -h-----h-
            -hbbbbbh-
            -heeeeeh-
            -h15115h-
            -h11511h-
            -h51151h-
            --h511h--
            ---h5h---
            ----h----
            ----h----
            ---hhh---
            --hhhhh--
            """, "b=~barrel1 h=gem1 e=entry colours=1345 through below=1/10,7/10"),

        Picture("A hand mirror with a gleam on its glass", """
            --nnnnn--
            -n31334n-
            n3133w33n
            n433w33wn
            n13w33w3n
            n3w13w33n
            n323w314n
            -n33133n-
            --nnnnn--
            ---nnn---
            ---nnn---
            ---nnn---
            """, page => page.SpawnBelowRoof(10, [2, 3, 4, 5, 6], FourColours).SpawnBelowRoof(9, [1, 7], FourColours), "n=~cookie2 w=~cookie1 4 +Match3:75"),

        Picture("A ladybird with six dots", """
            --c---c--
            ---ccc---
            --cwcwc--
            -1r141r1-
            12n242n21
            r1r1r1r1r
            1n11411n1
            r1r242r1r
            r1n1r1n1r
            -r12421r-
            --r141r--
            """, page => page.SpawnBelowRoof(7, [2, 3, 4, 5, 6], FourColours), "r=red1 n=nut3 c=~cookie2 w=~cookie1 4 through"),

        Picture("A ripe strawberry", """
            .........
            .........
            ....g....
            .ggggggg.
            rrgggggrr
            rwrrgrrwr
            rrrrrrrrr
            rrrwrwrrr
            -rrrrrrr-
            -rrrwrrr-
            --rrrrr--
            ---rrr---
            """, "r=red1 g=green1 w=cookie1 4"),

        Picture("A raft on barrels, far out at sea", """
            ---rr----
            ---n...--
            ---n....-
            ---n.....
            ---n.....
            ---n-----
            .d.n.d.d.
            .........
            .........
            ccccccccc
            bbbbbbbbb
            """, "d=doughnut r=~red1 n=~nut1 c=crate2 b=barrel1 doughnuts=3:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("The rescue dog brings a barrel", """
            -----...-
            .----n-..
            .----n..k
            .....n...
            .......b.
            .......--
            .cccccc--
            .cccccc--
            .......--
            ..---..--
            """, "n=~nut1 k=~nut2 b=~barrel1 c=cookie2 4 through"),

        Picture("Puppies go on a cruise", """
            --rr-rr--
            --rr-rr--
            -.ee.ee.-
            -.k.k.k.-
            -.......-
            .........
            .........
            aaaaaaaaa
            abbbbbbba
            -bbbbbbb-
            w3bbbbb3w
            33w33w33w
            """, "k=kennel1 r=~red1 w=~blue1 a=crate1 b=crate2 e=entry 4 through"),

        Picture("A first-aid box", """
            ---...---
            --.---.--
            .........
            .b.rrr.b.
            ...rrr...
            .rrrrrrr.
            .rrrrrrr.
            .rrrrrrr.
            ...rrr...
            .b.rrr.b.
            .........
            """, "r=red1 b=bottle 4 through"),

        Picture("Untie the laces of the ice skate", """
            -vvvvv---
            -wwwww---
            -eeeee---
            -.rrr.---
            -.....---
            -.rrr.---
            -.....---
            -.rrr....
            -........
            --.---.--
            iiiiiiiii
            """, "r=~rope1 i=~ice1 v=nut2 w=nut1 e=entry through 4 below=1/9"),

        Picture("Four puppies in the dog catcher's van", """
            cccccc---
            ceeeec---
            ck.k.c..-
            c....c--.
            ck.k.c--.
            c....c...
            cccccc...
            .........
            -nn---nn-
            -nn---nn-
            """, "k=~kennel2 c=clay e=entry n=nut1 4 through"),

        Picture("A ghost says boo", """
            ---...---
            -.......-
            -.--.--.-
            ..--.--..
            .........
            ...lll...
            ...lll...
            ...lll...
            .........
            iiiiiiiii
            ii-iii-ii
            i---i---i
            """, "l=lamps i=ice1 4 through"),

        Picture("Three bears share a hammock", """
            -gg---gg-
            ggg...ggg
            ggg...ggg
            -c.....c-
            -crdddrc-
            -c.rrr.c-
            -c.....c-
            .........
            .........
            """, "d=doughnut c=crate1 g=~ivy2 r=~rope2 doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        Picture("A slice of watermelon in its green rind", """
            .........
            .........
            .........
            mgg...ggm
            mgn.g.ngm
            mgggggggm
            mggngnggm
            mmgggggmm
            -mmgggmm-
            --mmmmm--
            """, "m=~moss g=gem1 n=~nut1 4"),

        Picture("The last piece of the puzzle", """
            --www----
            ---w-----
            .b...b.--
            .......--
            ...b...--
            .-.....-w
            --.....ww
            .-.....-w
            .......--
            .......--
            .b---b.--
            ...-...--
            """, page => page.Jigsaw(7, 2), "w=cookie1 b=~box rain=box:25:6 +Jigsaw:1 4 through below=8/5,3/9,3/10"),

        Picture("Mice in the cheese", """
            -------yy
            -----yyyy
            ---yyy-yy
            -yyyyyyyy
            yyy-yyyyy
            ymmyyymmy
            ymmy-ymmy
            eeeeeeeee
            .........
            .........
            .........
            """, "y=~yellow1+entry m=moles e=entry +Match4:50 4"),

        Picture("A giraffe stretches its neck", """
            -c-c-----
            -4424----
            4-441n---
            44244n---
            --424n---
            --442n---
            --144n---
            --4144244
            --4nn4nn4
            --244n442
            --44--42-
            --nn--nn-
            """, "n=nut2 c=~crate1 through 4"),

        Picture("An igloo, and a penguin at home", """
            --iiii--
            -iiiiii-
            iiiiiiii
            iiccccii
            iicppcii
            iicppcii
            ........
            ........
            ........
            ...--...
            """, "p=penguin i=ice1 c=~cookie1 4"),

        Picture("Father Christmas has biscuits in his beard", """
            ----b----
            ---rrr---
            --rrrrr--
            -rrrrrrr-
            wwwwwwwww
            eeeeeeeee
            ...-.-...
            ....r....
            w.......w
            www.r.www
            -wwwwwww-
            --wwwww--
            """, "r=~red1 w=cookie1 b=~ice1 e=entry through 4"),

        Picture("The keys of a piano", """
            .........
            .........
            wnwnwwnwn
            wnwnwwnwn
            wnwnwwnwn
            wnwnwwnwn
            wwwwwwwww
            wwwwwwwww
            eeeeeeeee
            .........
            """, "w=cookie1 n=nut1 e=entry 4"),

        Picture("A van delivers lemonade", """
            ......---
            ......---
            ......---
            lll.....-
            lll...--.
            lll...--.
            lll......
            .........
            -nn---nn-
            -nn---nn-
            """, "l=lemonade n=nut1 4 through"),
    ];
}
