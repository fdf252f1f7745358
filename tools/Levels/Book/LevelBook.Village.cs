namespace Levels;

// Houses, towers and what stands around them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Village =>
    [
        .. Picture("A little house with a smoking chimney", """
            ......s..
            .....s...
            ....r.c..
            ...rrrc..
            ..rrrrr..
            .rrrrrrr.
            ..w...w..
            ..w.d.w..
            ..w.d.w..
            """, "s=ice1 r=cookie1 c=crate1 w=crate1 d=."),
    ];
}
