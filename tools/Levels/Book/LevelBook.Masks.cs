using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Faces for a fancy-dress party.
internal static partial class LevelBook
{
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

            
                
                
        ];
}
