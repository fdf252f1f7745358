/*
 * Draws figures as boards, with Picture reading the outline, the letters and the legend of each.
 * All but the spider have a line of e=entry cells, which lies below the hat, hair, crown or
 * goggles and above the rest of the figure. Faces are made by leaving cells out, so a hyphen
 * beneath that line is often an eye and not a margin.
 */
namespace Levels;

// Creatures and people from head to foot, or only their heads.
internal static partial class LevelBook
{
    /// <summary>
    /// The wizard's entry line, ee-eee-ee, has its own gaps at columns 2 and 6, so its cells are in
    /// three pieces. The diver's snorkel is column 8, kept apart from the face by hyphens in column
    /// 7 through the top nine lines; it meets the board only at row 2, where the r cells run from
    /// column 3 to 8. Filling one of those hyphens would join them earlier. The penguin's two pails
    /// are single p cells set in the ice.
    /// </summary>
    private static IEnumerable<LevelDesign> Portraits =>
    [
        .. Picture("A penguin has two pails of lollies in its tummy", """
            --nnnnn--
            -neeeeen-
            -n.-.-.n-
            -...y...-
            n..iii..n
            n.ipiii.n
            niiiiiiin
            n.iiipi.n
            -..iii..-
            --.....--
            -yy---yy-
            """, "i=ice1 p=~pail n=~nut1 y=~yellow2 e=entry 4 +Popsicle:6"),

        .. Picture("A spider hangs on its thread", """
            ----.----
            nnn-.-nnn
            n-c...c-n
            n-.-.-.-n
            --.....--
            nc.....cn
            n-.....-n
            --.....--
            ncc...ccn
            n--...--n
            n-------n
            """, "n=~nut1 c=cookie2 4 through"),

        .. Picture("A wizard carries his bottles in his hat", """
            ----.----
            ---...---
            ---.y.---
            --.v.v.--
            --.....--
            bbbbbbbbb
            ee-eee-ee
            .........
            iii.r.iii
            -iiiiiii-
            --iiiii--
            ---iii---
            """, "v=~bottle b=blue1 i=ice1 y=~yellow2 r=~red1 e=entry 4"),

        .. Picture("The cook twirls his moustache", """
            -hhh-hhh-
            hhhhhhhhh
            hhhhhhhhh
            -hhhhhhh-
            -eeeeeee-
            -.-...-.-
            -...c...-
            n.nn.nn.n
            nnn...nnn
            --.....--
            -rrr.rrr-
            """, "h=ice1 n=nut1 c=~clay r=~red1 e=entry 4"),

        .. Picture("A diver with goggles and a snorkel", """
            --...---r
            -.....--r
            .......-r
            .......-r
            nnnnnnn-r
            .--n--.-r
            .--n--.-r
            nnnnnnn-r
            eeeeeee-r
            ...rrrrrr
            .......--
            -.....---
            """, "n=nut1 r=~red1 e=entry 4"),

        .. Picture("A king with a crown and a full beard", """
            y---y---y
            yy-yyy-yy
            yyyyryyyy
            -eeeeeee-
            -.-...-.-
            -...c...-
            nnn...nnn
            nnnn.nnnn
            -nnnnnnn-
            --nnnnn--
            """, "n=nut1 y=~yellow2 r=~red2 c=~clay e=entry 4"),

        .. Picture("A guardsman in his bearskin hat", """
            --nnnnn--
            --nnnnn--
            --nnnnn--
            --nnnnn--
            -neeeeen-
            -n.-.-.n-
            --.....--
            --.....--
            rrr...rrr
            rrr.y.rrr
            rr.....rr
            rr..y..rr
            """, "n=nut1 r=~red1 y=~yellow2 e=entry 4"),
    ];
}
