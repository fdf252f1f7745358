/*
 * Draws faces as boards, with gaps in the drawing for many of the eyes and mouths, and lets a
 * string beside each drawing say what its letters are. Meanings hold for one board only: r is
 * ~red1 for the cat, red2 for the troll and crate1 for the face with the music, so a row copied
 * from one face to another changes its contents. Only the girl with the plaits passes a function,
 * because her plaits are laid by builder calls and not by letters.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Faces for a fancy-dress party.
internal static partial class LevelBook
{
    /// <summary>
    /// The plaits show how CandyStripe counts: 4, 6, 0 goes with zeros in column 0 from row 6 down
    /// to row 2, so 6 is the top row and 4 is one less than the five cells. A longer plait needs
    /// both the zeros and the number changed. In fish1+carpet1 the plus joins two things under one
    /// letter, so they share a cell. The skull's teeth alternate o and p in both rows, seven of
    /// each. The green stranger is eight columns wide, not nine, and all its rows keep to that
    /// width.
    /// </summary>
    private static IEnumerable<LevelDesign> Masks =>
    [
        .. Picture("A cat has caught a goldfish", """
            n-------n
            nn-----nn
            nnn...nnn
            eeeeeeeee
            ..-...-..
            ..-...-..
            ww..r..ww
            .........
            ww.bfb.ww
            -.......-
            --.....--
            """, "n=nut1 e=entry w=~cookie1 r=~red1 f=fish1+carpet1 b=bowl1+carpet1 4 through"),

        .. Picture("A broad grin, and fruit machines for eyes", """
            --.....--
            -.......-
            .mmm.mmm.
            .mmm.mmm.
            .........
            .g.....g.
            .gg...gg.
            .ggggggg.
            -.ggggg.-
            --.....--
            """, "m=~machine g=gem2 4"),

        .. Picture("A girl with long plaits of sugar", """
            --nnnnn--
            -nnnnnnn-
            -neeeeen-
            eeeeeeeee
            0..-.-..0
            0.......0
            0.......0
            0.r...r.0
            0.rrrrr.0
            b.......b
            --.....--
            """, page => page.CandyStripe(CandyStripeHardDown, 4, 6, 0).CandyStripe(CandyStripeHardDown, 4, 6, 8), "n=~nut1 r=red1 b=~cookie1 e=entry 4"),

        .. Picture("A skull grinds its teeth", """
            --.....--
            -.......-
            .........
            .--...--.
            .--...--.
            .........
            ....-....
            -.......-
            -opopopo-
            -popopop-
            --.....--
            """, "p=pearl o=oyster 4 through"),

        .. Picture("A ghost says boo", """
            ---...---
            -.......-
            -..-.-..-
            ...-.-...
            .........
            ...lll...
            ...lll...
            ...lll...
            iiiiiiiii
            iiiiiiiii
            ii-iii-ii
            i---i---i
            """, "l=lamps i=ice1 4 through"),

        .. Picture("A puppy puts out its tongue", """
            -.......-
            nn.....nn
            nn.-.-.nn
            nn.-.-.nn
            nn.....nn
            nn..k..nn
            -n.....n-
            -.wwwww.-
            --.rrr.--
            ---rrr---
            ----r----
            """, "n=nut1 k=~kennel1 w=~cookie1 r=red1 4 through"),

        .. Picture("Father Christmas has biscuits in his beard", """
            ----b----
            ---rrr---
            --rrrrr--
            -rrrrrrr-
            wwwwwwwww
            eeeeeeeee
            ...-.-...
            w...r...w
            ww.....ww
            www.r.www
            -wwwwwww-
            --wwwww--
            """, "r=~red1 w=cookie1 b=~ice1 e=entry through 4"),

        .. Picture("A green stranger with great dark eyes", """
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

        .. Picture("A monkey with large ears", """
            ---nnn---
            --nnnnn--
            -nneeenn-
            nn.....nn
            wn.-.-.nw
            nn.....nn
            -n.....n-
            -..www..-
            -.wwwww.-
            -.w...w.-
            -.wwwww.-
            --.....--
            """, "w=cookie1 n=nut1 e=entry through 4"),

        .. Picture("A Viking in his horned helmet", """
            w--ccc--w
            wwcccccww
            -wcycycw-
            --ccccc--
            -eeeeeee-
            -..-.-..-
            -.......-
            -nnn.nnn-
            -nnnnnnn-
            -nn...nn-
            --nnnnn--
            ---nnn---
            """, "w=~cookie1 n=nut1 c=crate1 y=~yellow1 e=entry through 4"),

        .. Picture("The troll's hair grows and grows", """
            --m-m-m--
            --mmmmm--
            -mmmmmmm-
            -mmmpmmm-
            -eeeeeee-
            ..-...-..
            ....r....
            -w.....w-
            -.r...r.-
            -..rrr..-
            --.....--
            -ccccccc-
            """, "r=red2 w=cookie1 c=crate1 m=~moss p=mosspot e=entry through 4"),

        .. Picture("Nothing but music in his ears", """
            --.....--
            -.-----.-
            -.-...-.-
            rp.....pr
            rp.-.-.pr
            rp.....pr
            rp.....pr
            --.---.--
            --.....--
            ---...---
            """, "r=crate1 p=cookie2 4 through"),

        .. Picture("An eye with long lashes", """
            -.--.--.-
            -.......-
            ...iii...
            ..iinii..
            ..innni..
            ..iinii..
            -..iii..-
            ---...---
            """, "i=ice1 n=nut1 4 through"),
    ];
}
