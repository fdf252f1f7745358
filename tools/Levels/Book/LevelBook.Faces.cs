namespace Levels;

// Whoever looks out of the board: its outline is a head, or the whole animal.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Faces =>
    [
        .. Picture("A cat with green eyes", """
            .-------.
            ..-----..
            .........
            .gg...gg.
            .gg...gg.
            .........
            ww.nnn.ww
            -...n...-
            --.....--
            """, "g=green1 n=cookie2 w=. 4"),

        .. Picture("A rabbit, all ears and teeth", """
            -g.---.g-
            -g.---.g-
            -g.---.g-
            -.......-
            .........
            ..e...e..
            .........
            -..ttt..-
            --.ttt.--
            """, "g=red1 e=crate1 t=nut1"),

        .. Picture("An owl with ringed eyes", """
            ..-----..
            .........
            ooo...ooo
            o-o...o-o
            ooo...ooo
            ....b....
            -...b...-
            -.......-
            --.....--
            """, "o=nut1 b=acorn"),

        .. Picture("A bear cub with a pale muzzle", """
            ...---...
            .b.---.b.
            .........
            .........
            ..e...e..
            ...mmm...
            ...mnm...
            -..mmm..-
            --.....--
            """, "b=acorn e=nut2 m=clay n=gem1"),

        .. Picture("A chick looks out of its egg", """
            ---...---
            --.....--
            --.e.e.--
            -...b...-
            .........
            w.w.w.w.w
            wwwwwwwww
            -wwwwwww-
            """, "e=crate1 b=crate1 w=ice1 4"),

        .. Picture("A jellyfish with three arms", """
            --.....--
            -.......-
            ..e...e..
            .........
            p.......p
            pp.ppp.pp
            p.-.p.-.p
            ..-...-..
            ..-...-..
            """, "e=crate1 p=ice1"),

        .. Picture("A broad smile", """
            --.....--
            -.......-
            ..c...c..
            ..c...c..
            .........
            .r.....r.
            .rr...rr.
            -.rrrrr.-
            --.....--
            """, "c=nut2 r=gem2", "c=crate2 r=cookie1"),
    ];
}
