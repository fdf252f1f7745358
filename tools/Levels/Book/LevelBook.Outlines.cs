/*
 * Lists boards known by their silhouette, each made by a Picture call from a drawing and a legend
 * and spread into one sequence. Some legends name things that fill two by two groups of one
 * letter: trunk in the camera, honey in the submarine, laundry on the camel. Such a group has to
 * stay whole when a drawing is edited. The camera is eight signs wide and the others nine, so
 * column numbers do not carry over.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Things that everybody knows by their outline.
internal static partial class LevelBook
{
    /// <summary>
    /// The aeroplane is the one design here with a page step. Its exits are for DoughNut1, the same
    /// item that the Pandas helper brings in and lets out. They name all nine columns, although
    /// columns 0 and 8 have no cell in the bottom line: their lowest cells are in the wings, at row
    /// 3. In the lucky bags, a full line of hyphens at row 3 cuts the b cells off from the rest, so
    /// no neighbouring cell joins the two parts.
    /// </summary>
    private static IEnumerable<LevelDesign> Outlines =>
    [
        .. Picture("Two pandas on board the aeroplane", """
            ----.----
            ---...---
            ---...---
            --.....--
            -c.....c-
            cc.p.p.cc
            cc.....cc
            ---...---
            --c...c--
            -cc...cc-
            """, page => page.Exits([0, 1, 2, 3, 4, 5, 6, 7, 8], DoughNut1), "p=panda c=crate1 4"),

        .. Picture("A camera with its great lens", """
            -r-..-..
            ........
            c.n..n.c
            cn.tt.nc
            cn.tt.nc
            c.n..n.c
            ........
            """, "t=trunk n=cookie2 c=crate2 r=~red1 4"),

        .. Picture("A submarine with its periscope", """
            ----..---
            ----.----
            ---...---
            ---...---
            -.......-
            .........
            .nn.nn.nn
            .nn.nn.nn
            .........
            -ccccccc-
            """, "n=honey c=nut2 4"),

        .. Picture("A fried egg in the pan", """
            --nnnnn--
            -neeeeen-
            n.......n
            n..iii..n
            n.iiyyi.n
            n..iyyi.n
            n..iii..n
            -n.....n-
            --nnnnn--
            ----n----
            ----n----
            ----n----
            """, "n=~nut1 i=ice2 y=yellow2 e=entry 4"),

        .. Picture("A camel with two humps", """
            ...------
            ...-..-..
            -........
            -..gg.gg.
            -..gg.gg.
            --.......
            --.......
            --cc---cc
            --cc---cc
            --cc---cc
            """, "g=laundry c=cookie1 4"),

        .. Picture("Two notes of a song", """
            --.......
            --.......
            --ccccccc
            --..---..
            --..---..
            --..---..
            -...-....
            nnnn-nnnn
            nnnn-nnnn
            -nn---nn-
            """, "n=nut1 c=cookie1 4 through"),

        .. Picture("A pair of cherries", """
            -----gg--
            ----gggg-
            ----ggg--
            ---k-k---
            --k---k--
            -eee-eee-
            .........
            rrrr.rrrr
            rrrr-rrrr
            -rr---rr-
            """, "g=ivy1 k=~crate1 r=gem1 e=entry 4"),

        .. Picture("A pair of scissors", """
            .-------.
            ..-----..
            ...---...
            -...-...-
            --iiiii--
            --.....--
            --.....--
            .ccc-ccc.
            c--.-.--c
            .--.-.--.
            ....-....
            """, "c=cookie1 i=ice1 n=~nut1 4 through"),

        .. Picture("What may be in the lucky bags?", """
            -.......-
            .........
            .ddd-ddd.
            ...---...
            -----....
            ---.....-
            ---.cc.--
            ---ccc---
            ---------
            ---...---
            ---bbb---
            ---bbb---
            """, "b=~bag c=nut3 d=nut2 4 through"),
    ];
}
