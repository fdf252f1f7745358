/*
 * Turns character drawings of figures and scenes into level designs. Picture takes a title, the
 * drawing and a legend that says what the letters stand for; where letters are not enough, a page
 * step between drawing and legend places collectors or pandas by number. Those numbers point back
 * into the same drawing, so the two must change together. Each call yields a sequence that is
 * spread into the result, and the whole list is built whenever the property is read. A letter has
 * meaning only inside its own legend: e is clay beside the three pigs' houses but an entry on the
 * desert island.
 */
using static EliminateModule.EliminateItemType;

namespace Levels;

// Beasts and people, each in the middle of something.
internal static partial class LevelBook
{
    /// <summary>
    /// The last four Collector numbers are top row, left column, width and height, with row 0 at
    /// the bottom: 8, 0, 2, 7 covers the curtain's left 00 block, rows 8 down to 2. Pandas([7], [5,
    /// 6, 7]) names the open column beside the chimney and then the three crate columns. The sofa
    /// gives wafer eight letters, since touching pieces under one letter could not be told apart in
    /// the drawing. The +PiggyBank number follows no fixed rate per pig: three p cells go with 15,
    /// 20 or 12, so review it by hand when pigs are added or removed.
    /// </summary>
    private static IEnumerable<LevelDesign> Company =>
    [
        .. Picture("A gentleman in a bowler hat", """
            --nnnnn--
            --nnnnn--
            --nnnnn--
            nnnnnnnnn
            -.......-
            -.-...-.-
            .........
            ..nn.nn..
            .nnnnnnn.
            nn.....nn
            -.......-
            --.....--
            """, "n=nut1 flow=^ 4"),

        .. Picture("A pink sofa", """
            --.....--
            -.......-
            -.......-
            p.......q
            pp.....qq
            pprrrssqq
            aarrrssbb
            aattttubb
            -n-----n-
            """, "p=wafer q=wafer r=wafer s=wafer t=wafer u=wafer a=wafer b=wafer n=~nut1 4"),

        .. Picture("The curtain opens on a star", """
            rrr...rrr
            00.....00
            00..g..00
            00..g..00
            00ggggg00
            00.ggg.00
            00gg.gg00
            00.....00
            .........
            ccccccccc
            """, page => page.Collector(Match2, 8, 8, 0, 2, 7).Collector(Match3, 8, 8, 7, 2, 7), "r=~red1 g=cookie1 c=crate1 4"),

        .. Picture("A bed with a jelly bear in it", """
            ccccccccc
            cwww.wwwc
            cwww.wwwc
            .........
            .kkkkkkk.
            .kakkkkk.
            .kkkkkkk.
            .kkkkkkk.
            .........
            c-------c
            """, "c=~crate1 w=~cookie1 k=carpet2 a=carpet2+bear4x2 flow=^ 4"),

        .. Picture("A punk in dark glasses", """
            ---ggg---
            ---ggg---
            --.ggg.--
            -.......-
            .........
            njjnnnjjn
            .jj...jj.
            .........
            ..w...w..
            -..www..-
            --.....--
            """, "j=jugs n=nut2 w=~cookie2 g=gem1 4"),

        .. Picture("Two pandas come down the chimney", """
            ----k----
            ---kkk-.-
            --kkkkk.-
            -kkkkkk.-
            kkkkkkk.k
            -ee.....-
            -.--....-
            -....ccc-
            -....ccc-
            -....ccc-
            """, Pandas([7], [5, 6, 7]), "k=~clay c=crate1 e=entry through 4 +DoughNut1:2"),

        .. Picture("A desert island", """
            -ggggggg-
            ggggggggg
            gg-cc--gg
            g--cc---g
            ---.cc---
            --e...e--
            -e.....e-
            e.......e
            .........
            sssssssss
            iiiiiiiii
            """, "g=~moss c=~crate1 s=cookie1 i=ice1 e=entry 4"),

        .. Picture("Three little pigs, and a house for each", """
            -r--s--t-
            rrrsssttt
            apabpbepe
            a.ab.be.e
            .........
            .........
            .........
            .........
            """, "a=~cookie1 b=~crate1 e=~clay p=piggy r=~wafer s=~wafer t=~wafer +PiggyBank:15 flow=^ 4"),

        .. Picture("A saucer steals four pigs", """
            ---uu---
            ---uu---
            --i..i--
            --i..i--
            -i....i-
            -i....i-
            i......i
            .pp..pp.
            ........
            """, "u=~saucer i=ice1 p=piggy +PiggyBank:24 4"),

        .. Picture("A piggy bank on four feet", """
            -----.---
            .-......-
            -.....-.-
            -.......k
            -..pp...k
            -..pp...-
            -.......-
            -nn--nn--
            -nn--nn--
            """, "p=piggy n=nut1 k=~wafer +PiggyBank:16 through 4"),

        .. Picture("Three muddy pigs and a bar of soap", """
            --.....--
            .mm...mm.
            mpmm.mmpm
            .mm...mm.
            ...mmm...
            s.mmpmm.s
            -..mmm..-
            --.....--
            """, "s=~soap m=mud p=piggy +PiggyBank:20 4"),

        .. Picture("Three pigs tucked up in bed", """
            ---...---
            -.......-
            cp.cpc.pc
            00.000.00
            00.000.00
            00.000.00
            .........
            .........
            .........
            """, page => page.Collector(Match1, 6, 5, 0, 2, 3).Collector(Match2, 8, 5, 3, 3, 3).Collector(Match3, 6, 5, 7, 2, 3), "c=crate1 p=piggy +PiggyBank:12 4"),

        .. Picture("The old fisherman thinks of nothing but fish", """
            --ccccc--
            --ccccc--
            ccccccccc
            eeeeeeeee
            l.......l
            l.tt.tt.l
            l.tt.tt.l
            l...n...l
            ll.....ll
            -lllllll-
            --lllll--
            """, "c=crate1 l=chain t=tin n=~nut1 e=entry 4"),
    ];
}
