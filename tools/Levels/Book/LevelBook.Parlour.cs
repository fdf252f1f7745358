using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Each special thing in a board that has its shape: bowls for fish, hives for honey, a kennel for the whole pack.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Parlour =>
    [
        .. Picture("A honey pot with the lid off", """
            -......-
            --....--
            -......-
            .aa..aa.
            .aa..aa.
            .aa..aa.
            .aa..aa.
            -......-
            --....--
            """, "a=honey"),

        .. Picture("One scoop on a waffle cone", """
            -.......-
            .........
            ...iii...
            ...iii...
            .........
            -c.c.c.c-
            --c.c.c--
            ---c.c---
            ----.----
            """, "i=scoops c=cookie1", "i=scoops c=nut1"),

        .. Picture("A cat dreams of two tins", """
            .-------.
            ..-----..
            .........
            ..e...e..
            .........
            .aa...aa.
            .aa...aa.
            -.......-
            --.....--
            """, "a=tin e=pearl 4"),

        .. Picture("A kennel for the whole pack", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            -kk...kk-
            -k.b.b.k-
            -kkbbbkk-
            -k..b..k-
            -..bbb..-
            """, "k=kennel2 b=nut2"),

        .. Picture("A bowl of goldfish on the table", """
            --.....--
            -.......-
            .........
            ..bfbfb..
            ..bbfbb..
            .........
            -.......-
            --.....--
            ccccccccc
            """, "b=bowl2+carpet1 f=fish2+carpet1 c=crate1 through"),

        .. Picture("Popcorn in front of the big screen", """
            .........
            ..-----..
            ..-----..
            ..-----..
            .........
            .p.p.p.p.
            .........
            p.p.p.p.p
            c.c.c.c.c
            """, "p=popcorn c=crate1 +Popcorn:36 through 4"),

        .. Picture("A suitcase, packed to the brim", """
            --.....--
            --.---.--
            .........
            .aa.c.aa.
            .aa.c.aa.
            ....c....
            .........
            cc.....cc
            """, "a=trunk c=crate2 through", "a=trunk c=nut1 through 4"),

        .. Picture("A basket of fresh laundry", """
            .........
            .........
            .aa...aa.
            .aa...aa.
            c.......c
            -c.c.c.c-
            -.c.c.c.-
            --ccccc--
            """, "a=~laundry c=cookie1"),

        .. Picture("Two ovens under one chimney", """
            ---...---
            ---...---
            .........
            .aa...aa.
            .aa...aa.
            .........
            ddd...ddd
            ddd...ddd
            .........
            """, "a=~oven d=crate1 +DoughNut:6 4", "a=~oven d=clay +DoughNut:6 4", "a=~oven d=gem1 +DoughNut:6 4"),

        .. Picture("A cookie shop under its striped awning", """
            .........
            r.r.r.r.r
            .........
            .b..b..b.
            .........
            .........
            ccc...ccc
            ccc...ccc
            """, "r=red1 b=cookiebox c=~crate1 +Cookie2:9", "r=ice1 b=cookiebox c=~nut1 +Cookie2:9"),

        .. Picture("A glass jar, half full of cookies", """
            -.......-
            --.....--
            -.......-
            .b..b..b.
            .........
            .c.c.c.c.
            ..c.c.c..
            -.......-
            """, "b=cookiebox c=cookie1 +Cookie2:16"),

        .. Picture("A box of cookie boxes for the journey", """
            .........
            .........
            .ccccccc.
            .c.b.b.c.
            .c.....c.
            .c.b.b.c.
            .ccc.ccc.
            .........
            """, "b=cookiebox c=ice1 +Cookie2:12 4"),

        .. Picture("A popsicle as large as the board", """
            --.....--
            -.......-
            -.iiiii.-
            -.i.p.i.-
            -.i.p.i.-
            -.iiiii.-
            -.......-
            ---...---
            ---...---
            """, "i=ice1 p=~pail +Popsicle:9"),

        .. Picture("A parasol over two pails", """
            ----.----
            --.....--
            rr.yyy.rr
            .........
            -..-.-..-
            -..-.-..-
            .........
            .pp...pp.
            .........
            """, "r=ice1 y=nut1 p=~pail +Popsicle:9 through 4"),

        .. Picture("Milk pails on the cart", """
            .........
            .p..p..p.
            .........
            ccccc.ccc
            .........
            -oo---oo-
            -oo---oo-
            """, "p=~pail c=crate1 o=nut1 +Popsicle:9 4", "p=~pail c=clay o=honey +Popsicle:9 4"),

        .. Picture("A white bathtub on two feet", """
            .........
            .s..s..s.
            .........
            n.......n
            nn.....nn
            -nnn.nnn-
            -..---..-
            """, "s=~soap n=nut2 4", "s=~soap n=ice1"),

        .. Picture("A cave with crystals above and below", """
            g.g...g.g
            g.g...g.g
            .........
            .........
            .........
            ..g...g..
            g.g.g.g.g
            ggg.g.ggg
            """, "g=gem1"),

        .. Picture("A coconut shy at the fair", """
            .........
            .n.n.n.n.
            .c.c.c.c.
            .........
            n.n.n.n.n
            c.c.c.c.c
            .........
            .........
            """, "n=nut2 c=crate2 4"),

        .. Picture("A window with a flower box", """
            .........
            .--...--.
            .--...--.
            .........
            .f.f.f.f.
            .........
            ccccccccc
            -ccc.ccc-
            """, "f=flower c=crate1 through"),

        .. Picture("A flask that bubbles over", """
            ---...---
            ---...---
            --.....--
            -.......-
            ..gbgbg..
            .ggg.ggg.
            ..ggbgg..
            -.......-
            --.....--
            """, "g=purple2 b=~bottle colours=1345"),

        .. Picture("Moles in their hill", """
            ----.----
            ---...---
            --.....--
            -.......-
            -.aa.aa.-
            ..aa.aa..
            .........
            gggg.gggg
            """, "a=moles g=green1"),

        .. Picture("A picture hangs on the wall", """
            ----.----
            --.....--
            .........
            .b.000.b.
            ...000...
            .b.000.b.
            .........
            ccc.c.ccc
            """, page => page.Jigsaw(4, 3), "b=~box c=crate2 rain=box:25:6 +Jigsaw:1 4"),
    ];
}
