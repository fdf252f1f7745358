namespace Levels;

// Fruit, flowers and trees: the board itself has their shape.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Orchard =>
    [
        .. Picture("A cactus with its arms up", """
            ---...---
            .--...--.
            ..-...-..
            ..-...-..
            .........
            -.......-
            ---...---
            ss.....ss
            sss...sss
            """, "s=cookie2 through 4"),

        .. Picture("A clover leaf brings luck", """
            -..---..-
            ....-....
            .gg...gg.
            .gg...gg.
            --.....--
            .gg...gg.
            .gg...gg.
            ....-....
            -..---..-
            """, "g=gem1 through"),

        .. Picture("A fir tree in three tiers", """
            ----.----
            ---...---
            --g...g--
            ---...---
            --.....--
            -gg...gg-
            --.....--
            -.......-
            ggg...ggg
            ---ttt---
            """, "g=ice1 t=crate1", "g=nut1 t=crate2"),

        .. Picture("A tulip, and its stem is a roll of turf", """
            -l--l--l-
            -l.-l-.l-
            -.ccccc.-
            -.ccccc.-
            --.ccc.--
            ---.s.---
            l.-.s.-.l
            l...s...l
            -..lll..-
            """, "c=~cookie1 s=~standingturf3 l=lawn 4 through"),
    ];
}
