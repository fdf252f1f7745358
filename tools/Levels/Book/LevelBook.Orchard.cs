namespace Levels;

// Fruit, flowers and trees: the board itself has their shape.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Orchard =>
    [
        .. Picture("Moss escapes from its pots", """
            .........
            .p.p.p.p.
            .m.m.m.m.
            .m.mmm.m.
            ...m.m...
            .........
            .........
            .g.g.g.g.
            ggggggggg
            """, "p=~mosspot m=moss g=crate2 4"),

        .. Picture("Bees have found the jam", """
            .h..h..h.
            .........
            .........
            .........
            jj.jjj.jj
            ccccccccc
            .c.....c.
            .c.....c.
            """, "h=~hive j=jam c=crate1 4 +Match6:12"),

        .. Picture("The moss is after the tulips", """
            .........
            mm....f.f
            mmm....f.
            mmm...f.f
            mmm....f.
            mm....f.f
            .........
            ccccccccc
            """, "m=~moss f=flower c=crate2 4"),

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
