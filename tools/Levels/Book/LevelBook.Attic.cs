using static EliminateModule.EliminateDirection;

namespace Levels;

// Things that one finds in the attic: games, papers, pens and machines.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Attic =>
    [
        .. Picture("A pendant on a long chain", """
            .l.---.l.
            .l.---.l.
            .l.---.l.
            .ll.-.ll.
            ..ll.ll..
            -..ccc..-
            -.ccccc.-
            -..ccc..-
            --.....--
            ---...---
            """, "l=~chain c=cookie2 4 +Match1:25"),

        .. Picture("A swing on two chains", """
            .........
            .l.---.l.
            .l.---.l.
            .l.---.l.
            .l.---.l.
            ccccccccc
            .........
            .........
            .........
            """, "l=~chain c=crate1 through 4 +Match2:30"),

        .. Picture("A wooden bucket for drops", """
            --.....--
            -..---..-
            w.-----.w
            w.......w
            w.......w
            w.......w
            -w.....w-
            -wwwwwww-
            """, "w=crate1 +Match3:25 through"),

        .. Picture("A die that shows five", """
            ........
            .cc..cc.
            .cc..cc.
            ...cc...
            ...cc...
            .cc..cc.
            .cc..cc.
            ........
            """, "c=crate1"),

        .. Picture("Four crayons with their points up", """
            .-.-.-.
            r.y.g.b
            r.y.g.b
            r.y.g.b
            r.y.g.b
            .......
            .......
            .......
            """, "r=red1 y=yellow1 g=green1 b=blue1 4"),

        .. Picture("A draughts board, ready to begin", """
            w.w.w.w.
            .w.w.w.w
            w.w.w.w.
            ........
            ........
            b.b.b.b.
            .b.b.b.b
            b.b.b.b.
            """, "w=nut1 b=nut2 4"),

        .. Picture("A camera and its round lens", """
            ---...---
            .........
            c.nnnnn.c
            c.n...n.c
            c.n.-.n.c
            c.n...n.c
            c.nnnnn.c
            .........
            """, "n=nut2 c=crate1 through 4"),

        .. Picture("A battery, and two badges to charge it", """
            ---...---
            -.......-
            -.ttttt.-
            -.......-
            -..p.p..-
            -.ttttt.-
            -.......-
            -.ttttt.-
            -.......-
            """, "t=clay p=~moves3"),

        .. Picture("A stamp with a heart on it", """
            .-.-.-.-.
            .........
            -.tt.tt.-
            ..ttttt..
            -.ttttt.-
            ...ttt...
            -...t...-
            .........
            .-.-.-.-.
            """, "t=clay through"),

        .. Picture("A strip of film with two pictures", """
            .........
            .-.....-.
            ..ccccc..
            .-c...c-.
            ..ccccc..
            .-.....-.
            ..ccccc..
            .-c...c-.
            ..ccccc..
            .-.....-.
            """, "c=crate2 through 4"),

        .. Picture("A bell and its clapper", """
            ----.----
            --.....--
            -.......-
            -.ttttt.-
            -.ttttt.-
            -.ttttt.-
            -.......-
            ttt...ttt
            ---nnn---
            """, "t=clay n=nut2 4"),

        .. Picture("Lightning strikes out of a cloud", """
            --.....--
            -.......-
            .........
            ...yyy...
            ..yyy....
            ..yyyyy..
            --..yy.--
            --.yy..--
            --.y...--
            """, "y=yellow1 4"),

        .. Picture("A treasure chest with a golden lock", """
            -.......-
            .........
            cccc.cccc
            c.......c
            c..yyy..c
            c..yyy..c
            c.......c
            ccccccccc
            """, "c=crate1 y=yellow1 4"),

        .. Picture("An acorn as large as the board", """
            ----.----
            --.....--
            -.......-
            .........
            aaa.a.aaa
            -.......-
            -.a.a.a.-
            --.....--
            --..a..--
            ---...---
            """, "a=acorn 4"),

        .. Picture("A striped jersey", """
            ...---...
            ....-....
            .........
            ..rrrrr..
            --.....--
            --rrrrr--
            --.....--
            --rrrrr--
            --.....--
            """, "r=red1 4"),

        .. Picture("A present in a present in a present", """
            --rr.rr--
            ....r....
            ....r....
            rrrr.rrrr
            ....r....
            ....r....
            ....r....
            =
            -...r...-
            -...r...-
            -rrr.rrr-
            -...r...-
            -...r...-
            -...r...-
            =
            --.....--
            --.....--
            --.kkk.--
            --.kkk.--
            --.....--
            --.....--
            """, "r=crate1 k=cookie2 4"),

        .. Picture("A striped planet and its ring", """
            ---...---
            --.....--
            -.ccccc.-
            -.......-
            kkkk.kkkk
            -.......-
            -.ccccc.-
            --.....--
            ---...---
            """, "c=crate1 k=cookie2 4"),
    ];
}
