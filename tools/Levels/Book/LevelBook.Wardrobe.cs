using static EliminateModule.EliminateItemType;

namespace Levels;

// Clothes, games and presents.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Wardrobe =>
    [
        .. Picture("A wristwatch on its strap", """
            ---c.c---
            ---c.c---
            --.....--
            -.......-
            -...n...-
            -...n....
            -...nnn.-
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            """, "c=crate1 n=nut2 4"),

        .. Picture("A telephone with its receiver on", """
            -ccccccc-
            ccccccccc
            cc-eee-cc
            ---...---
            --.....--
            -..lll..-
            -..lll..-
            ...lll...
            .........
            .........
            """, "l=lamps c=crate1 e=entry 4"),

        .. Picture("Trousers with a patch on each knee", """
            -ccyyycc-
            -eeeeeee-
            -.......-
            -.......-
            .........
            ....-....
            ....-....
            ....-....
            ...---...
            ...---...
            www---www
            """, page => page.Collector(Match1, 8, 5, 0, 3, 3).Collector(Match3, 8, 5, 6, 3, 3), "c=crate1 y=~yellow1 w=cookie1 e=entry 4 through"),

        .. Picture("Hi, says the speech bubble", """
            -.......-
            .........
            .w.w.www.
            .w.w..w..
            .www..w..
            .w.w..w..
            .w.w.www.
            .........
            -.......-
            --...----
            --..-----
            """, "w=cookie2 4"),

        .. Picture("A top hat with a ribbon", """
            --.....--
            --.....--
            --.....--
            --.....--
            --rrrrr--
            --rrrrr--
            .........
            .........
            """, "r=cookie2 4 +Match1:25"),

        .. Picture("A mitten with a woolly cuff", """
            --....---
            -..i...--
            -i.i.i.--
            -.iii..--
            -i.i.i.-.
            -..i.....
            -........
            -.......-
            -......--
            -cccccc--
            -cccccc--
            """, "i=ice1 c=cookie1 4"),

        .. Picture("A rook from the chessboard", """
            ..-...-..
            .........
            -.......-
            --.....--
            --.....--
            --.....--
            -.......-
            .ccccccc.
            ccccccccc
            """, "c=clay 4"),

        .. Picture("A cake with one candle", """
            ----f----
            ----.----
            -.......-
            .........
            .nnnnnnn.
            .........
            .ccccccc.
            .........
            ppppppppp
            """, "f=yellow2 n=nut2 c=cookie2 p=~crate1 4"),

        .. Picture("A crown with three jewels, and a badge on each point", """
            p---p---p
            ..-...-..
            .........
            .........
            .r..b..g.
            .........
            yyyy.yyyy
            """, "p=~moves1 r=red2 b=blue2 g=green2 y=yellow1 4"),

        .. Picture("The keys of a piano", """
            .........
            .........
            wnwnwwnwn
            wnwnwwnwn
            wnwnwwnwn
            wnwnwwnwn
            wwwwwwwww
            wwwwwwwww
            .........
            .........
            """, "w=cookie1 n=nut1 4"),

        .. Picture("A shirt with pink stripes", """
            --..-..--
            .........
            c.......c
            c.ccccc.c
            --.....--
            --ccccc--
            --.....--
            --ccccc--
            --.....--
            --ccccc--
            """, "c=gem1 4"),

        .. Picture("A stocking with a furry rim", """
            ssssss---
            ssssss---
            -eeee----
            -....----
            -.....---
            -.......-
            rr.....rr
            rr.....rr
            -r.....r-
            """, "s=cookie1 r=red1 e=entry 4"),

        .. Picture("A glass slipper", """
            -------gg
            ------ggg
            -----....
            ---......
            -........
            ......-.g
            ggggg---g
            --------g
            """, "g=gem1 through 4"),

        .. Picture("Patched trousers with a belt", """
            cccyycccc
            eeeeeeeee
            .........
            .........
            ....-....
            .rr.-....
            .rr.-....
            ....-....
            wwww-wwww
            """, "c=crate1 y=yellow1 r=red1 w=cookie1 e=entry 4"),

        .. Picture("A boot with a thick sole", """
            .....----
            rrrrr----
            eeeee----
            .....----
            .....----
            ......---
            ........-
            .........
            .........
            ccccccccc
            ccc--cccc
            """, "r=red2 c=crate2 e=entry 4"),

        .. Picture("A bow tie with red dots", """
            ..-----..
            ...---...
            .r..-..r.
            ...ccc...
            .r.ccc.r.
            ...ccc...
            .r..-..r.
            ...---...
            ..-----..
            """, "r=red1 c=cookie2 through 4"),

        .. Picture("A button with four holes", """
            --nnnnn--
            -neeeeen-
            n.......n
            n..-r-..n
            n..rrr..n
            n..-r-..n
            n.......n
            -n.....n-
            --nnnnn--
            """, "n=nut1 r=red1 e=entry through 4"),

        .. Picture("A roller skate", """
            ..ccc----
            .....----
            rrr..----
            .....----
            rrr...---
            .......--
            .........
            kkkkkkkkk
            -nn---nn-
            -nn---nn-
            """, "r=red1 c=~cookie1 k=crate1 n=nut1 4 through"),

        .. Picture("A suitcase with stickers from two journeys", """
            --.....--
            --.---.--
            .........
            .k.....k.
            .kaabaak.
            .kaabaak.
            .k.g.r.k.
            .k.baa.k.
            .k.baa.k.
            .........
            """, "a=laundry b=talllaundry k=crate2 g=green1 r=red1 4 through"),
    ];
}
