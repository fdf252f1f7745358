using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels301To320 =>
    [
        Picture("An alarm clock with two bells", """
            rr.---.rr
            rrr...rrr
            -.......-
            ....-....
            ....-....
            ....---..
            .........
            -.......-
            --.....--
            -cc---cc-
            cc-----cc
            """, "r=red1 c=crate1 4 through"),

        Picture("Thumbs up", """
            ---..----
            ---...---
            ---...---
            --....---
            ssw......
            ssw.....-
            ssw......
            ssw.....-
            ssw......
            ssw....--
            """, "s=crate1 w=cookie1 4"),

        Picture("A picture on its easel", """
            ----.----
            .........
            .b.....b.
            .b.000.b.
            .b.000.b.
            .b.000.b.
            .........
            cccc.cccc
            .........
            -..-.-..-
            ..--.--..
            """, page => page.Jigsaw(7, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4"),

        Picture("A whale blows its fountain", """
            -ww-ww---
            w--w--w--
            ---w-----
            -.....--.
            .......-.
            .-.......
            .........
            .........
            wwwwwwwww
            """, "w=ice1 through 4"),

        Picture("A cactus in flower", """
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

        Picture("The bath runs over", """
            .........
            .s.....s.
            c.......c
            cciiiiicc
            -ciiiiic-
            -ccccccc-
            --c---c--
            ggggggggg
            ggggggggg
            """, "s=~soap c=clay i=~ice1 g=glaze 4 through"),

        Picture("A saucer over the cornfield", """
            --....--
            -..aa..-
            ...aa...
            ...ii...
            ..iiii..
            .iiiiii.
            cccccccc
            cccccccc
            """, "a=~saucer i=ice1 c=yellow2 4"),

        Picture("A hamburger with fresh lettuce", """
            --nnnnn--
            -nnnnnnn-
            nnnnnnnnn
            eeeeeeeee
            .........
            ttttttttt
            ccccccccc
            .........
            .........
            nnnnnnnnn
            -nnnnnnn-
            """, "n=cookie1 t=~turf3 c=nut1 e=entry 4"),

        Picture("A merry-go-round on candy poles", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            rwrwrwrwr
            -.......-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            -0..0..0-
            ccccccccc
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 4, 1).CandyStripe(CandyStripeHardDown, 3, 4, 4).CandyStripe(CandyStripeHardDown, 3, 4, 7), "r=red1 w=cookie1 c=crate1 4 through"),

        Picture("A game for the journey, with a cross and four buttons", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            ..c...r..
            .ccc.r.r.
            ..c...r..
            .........
            -..ccc..-
            """, "c=crate2 r=gem1 through 4"),

        Picture("A red bus with two decks", """
            -.......-
            .........
            .--.--.--
            .--.--.--
            .rrrrrrr.
            .........
            .--.--.--
            .--.--.--
            .rrrrrrr.
            .........
            -nn---nn-
            -nn---nn-
            """, "r=red1 n=~nut1 4 through"),

        Picture("The lemonade has frozen into the lake", """
            --.....--
            -.......-
            ..iiiii..
            .ijjjjji.
            .illlkkki
            .illlkkki
            ..iiiiii.
            -.......-
            """, "l=lemonade k=lemonade i=ice1 j=ice2 4"),

        Picture("Two penguins on a seesaw", """
            ---......
            .........
            pp.......
            pp.......
            ccc....pp
            ---ccc.pp
            ---nnnccc
            ---nnn---
            --nnnnn--
            """, "p=penguin n=nut1 c=crate1 through 4"),

        Picture("A shopping trolley full of jugs", """
            cc-------
            -c.......
            -c.......
            -c.jj.jj.
            -c.jj.jj.
            --.......
            --wjjwjjw
            --wjjwjjw
            --ccccccc
            --c------
            --ccccccc
            --n----n-
            """, "j=jugs w=cookie2 c=~crate1 n=~nut2 through 4"),

        Picture("A padlock with its keyhole", """
            --.....--
            -..---..-
            -..---..-
            -..---..-
            .........
            .yykkkyy.
            .yykkkyy.
            .yyykyyy.
            .yyykyyy.
            .........
            """, "k=nut2 y=yellow1 4 through"),

        Picture("A shirt with pink stripes", """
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

        Picture("A green stranger with great dark eyes", """
            -g-uu-g-
            g--uu--g
            -gggggg-
            -gggggg-
            geeeeeeg
            ........
            .-....-.
            .--..--.
            ..-..-..
            -......-
            --g..g--
            ---gg---
            """, "u=~saucer g=green1 e=entry through 4"),

        Picture("A lemonade to go, with a sugar straw", """
            -----0---
            -----0---
            -----0---
            ccccc0ccc
            -eeee0ee-
            -.......-
            -.lll...-
            -.lll...-
            --.....--
            --.....--
            """, page => page.CandyStripe(CandyStripeHardUp, 4, 5, 5), "l=lemonade c=crate2 e=entry 4"),

        Picture("The keys of a piano", """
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

        Picture("The television has lost its picture", """
            .-------.
            -.-----.-
            --.---.--
            .........
            .0000..b.
            .0000..b.
            .0000..b.
            .........
            ccccccccc
            -c-----c-
            """, page => page.Jigsaw(5, 1, 4, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4"),
    ];
}
