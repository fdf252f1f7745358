namespace Levels;

// Far from home: ice and jungle, harbours and forts, and what comes from other stars.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Expeditions =>
    [
        .. Picture("Two penguins on towers of ice", """
            ....-....
            .aa.-.aa.
            .aa.-.aa.
            .ii.-.ii.
            .ii...ii.
            .ii...ii.
            .........
            .........
            """, "a=penguin i=ice1"),

        .. Picture("An igloo, and a penguin at home", """
            --....--
            -.iiii.-
            .iiiiii.
            .ii..ii.
            .i.aa.i.
            .i.aa.i.
            ........
            ........
            """, "a=penguin i=ice2"),

        .. Picture("Three penguins on one floe", """
            ........
            aa.aa.aa
            aa.aa.aa
            ........
            iiiiiiii
            -iiiiii-
            --....--
            """, "a=penguin i=ice1 4"),

        .. Picture("A penguin on the iceberg's peak", """
            ---..---
            ---aa---
            ---aa---
            --.ii.--
            -..ii..-
            -.iiii.-
            ..iiii..
            .iiiiii.
            ........
            """, "a=penguin i=ice1"),

        .. Picture("A rope bridge between two cliffs", """
            .........
            .........
            cc.....cc
            ccrrrrrcc
            ccrrrrrcc
            cc-----cc
            cc-----cc
            cc-----cc
            """, "c=nut1 r=rope1 4"),

        .. Picture("A parcel tied with string", """
            -rr---rr-
            -r.r.r.r-
            ...rrr...
            .........
            ccc.r.ccc
            ccc.r.ccc
            rrrrrrrrr
            ccc.r.ccc
            ccc.r.ccc
            """, "c=clay r=rope1 4"),

        .. Picture("A net full of shells", """
            .........
            .........
            rrrrrrrrr
            -rr.s.rr-
            -r.s.s.r-
            --r.s.r--
            --rr.rr--
            ---rrr---
            """, "r=rope1 s=shell 4"),

        .. Picture("A pyramid of barrels on a hidden hoard", """
            ---...---
            -.......-
            .........
            ....b....
            ...bbb...
            ..bbbbb..
            .bbbbbbb.
            ggggggggg
            ggggggggg
            """, "b=barrel1 g=gem1 4"),

        .. Picture("Barrels on the brewer's cart", """
            .........
            .........
            ..b...b..
            .bbb.bbb.
            .bbb.bbb.
            ccccccccc
            -nn---nn-
            -nn---nn-
            """, "b=barrel1 c=crate2 n=~nut1 4"),

        .. Picture("A barrel with iron hoops and a tap", """
            --.....--
            -ccccccc-
            .........
            ..b.b.b..
            .........
            .........
            -ccc.ccc-
            --.....--
            ----b----
            """, "b=~barrel2 c=crate4 4"),

        .. Picture("A bone, and a kennel at either side", """
            -..-..-
            .......
            .cc.cc.
            --.c.--
            --.c.--
            --kck--
            --.c.--
            --.c.--
            .cc.cc.
            .......
            -..-..-
            """, "c=nut1 k=kennel1 4"),

        .. Picture("A paw print in the sand", """
            .........
            ..cc.cc..
            ..cc.cc..
            cc.....cc
            cc.ccc.cc
            ..ccccc..
            .ccccccc.
            .ccc.ccc.
            .........
            """, "c=clay 4"),

        .. Picture("A dog house with its name over the door", """
            ----.----
            ---...---
            --.....--
            -.......-
            ..kkkkk..
            -.......-
            -cc---cc-
            -cc---cc-
            -cc---cc-
            """, "k=kennel1 c=red1 4"),

        .. Picture("A bonsai in its pot", """
            ---...---
            --.mmm.--
            -.mmmmm.-
            ..mmmmm..
            .........
            ---.t.---
            -..tt...-
            -ccccccc-
            --ccccc--
            """, "m=~moss t=~crate1 c=clay 4"),

        .. Picture("A frog with a broad mouth", """
            -..---..-
            .e.---.e.
            .........
            mm.....mm
            mmm...mmm
            .........
            .rrrrrrr.
            -r.....r-
            --.....--
            """, "e=~pearl m=~moss r=red1 4"),

        .. Picture("A green monster shows its teeth", """
            .........
            m.......m
            mm--m--mm
            mm--m--mm
            mm.....mm
            .........
            e.e.e.e.e
            eeeeeeeee
            """, "m=~moss e=nut1 through 4"),

        .. Picture("A temple in the jungle", """
            ----.----
            ---...---
            ---...---
            --.....--
            -m.ccc.m-
            -mccccc.-
            mm.ccc.mm
            mccccccc.
            .........
            """, "m=~moss c=clay 4"),

        .. Picture("A turtle, seen from above", """
            ---...---
            ---...---
            ..-...-..
            .........
            -..mmm..-
            -.mcccm.-
            -..mmm..-
            .........
            ..-...-..
            ----.----
            """, "m=~moss c=gem1 4"),

        .. Picture("Four cannons aim at the treasure", """
            .........
            .........
            r.ccccc.l
            ..c...c..
            ..c.g.c..
            ..c.g.c..
            ..c...c..
            r.ccccc.l
            .........
            """, "r=~gunright l=~gunleft c=crate2 g=~acorn 4"),

        .. Picture("A tank takes its aim", """
            --...----
            --.....rr
            --...----
            .........
            .........
            ccccccccc
            .n.n.n.n.
            -ccccccc-
            """, "r=~gunright c=crate2 n=~nut1 4"),

        .. Picture("A galleon with its broadside", """
            ---...---
            -.......-
            -.......-
            ---...---
            ---...---
            .........
            cucucucuc
            -ccccccc-
            --ccccc--
            """, "u=~gunup c=crate1 4"),

        .. Picture("Cannons in the four corners of the yard", """
            d.......d
            .........
            ..ggggg..
            ..g...g..
            ..g.e.g..
            ..g...g..
            ..ggggg..
            .........
            u.......u
            """, "d=~gundown u=~gunup g=gem1 e=~acorn"),

        .. Picture("A saucer over the cornfield", """
            --....--
            -..aa..-
            ...aa...
            ........
            ........
            cccccccc
            cccccccc
            cccccccc
            """, "a=~saucer c=yellow1"),

        .. Picture("A mother ship with its small one on board", """
            ---..---
            --....--
            -..aa..-
            -..aa..-
            ........
            cccccccc
            -cccccc-
            --....--
            """, "a=~saucer c=crate3"),

        .. Picture("A visitor with very large eyes", """
            --....--
            -......-
            ...aa...
            ...aa...
            .--..--.
            .--..--.
            .g....g.
            -gg..gg-
            --gggg--
            ---..---
            """, "a=~saucer g=green2"),

        .. Picture("A saucer in its hangar", """
            ........
            ........
            cccccccc
            c......c
            c..aa..c
            c..aa..c
            c......c
            c......c
            """, "a=~saucer c=clay"),

        .. Picture("Two saucers circle the planet", """
            .........
            aa.....aa
            aa.ggg.aa
            ..ggggg..
            ..ggggg..
            ..ggggg..
            ...ggg...
            .........
            .........
            """, "a=saucer g=gem2"),

        .. Picture("An old friend from the arcade", """
            -.-----.-
            --.---.--
            -.......-
            ..-...-..
            ..-...-..
            .........
            .ccccccc.
            .c-----c.
            -cc---cc-
            """, "c=green1 4"),

        .. Picture("A ghost with a friendly face", """
            ---...---
            -.......-
            ..--.--..
            ..--.--..
            .........
            ...eee...
            .........
            eeeeeeeee
            ee-eee-ee
            """, "e=nut1 through 4"),

        .. Picture("A lighthouse sends out its beams", """
            ---...---
            yyy...yyy
            yyy...yyy
            --.....--
            --rr.rr--
            --.....--
            --rr.rr--
            -.......-
            -rrr.rrr-
            .........
            """, "y=ice1 r=red1 4"),

        .. Picture("A whale blows its fountain", """
            -ww-ww---
            w--w--w--
            ---w-----
            -.....--.
            .......-.
            .-.......
            .........
            -......--
            """, "w=ice1 4"),

        .. Picture("Three gates before the treasure", """
            .........
            .........
            .........
            ccccccccc
            .........
            .........
            kkkkkkkkk
            .........
            .ggg.ggg.
            .ggg.ggg.
            """, "c=~crate1 k=~crate2 g=gem1 4"),
    ];
}
