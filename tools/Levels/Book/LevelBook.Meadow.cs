namespace Levels;

// Plants, weather and the sky.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Meadow =>
    [
        .. Picture("A cloud and its rain", """
            -..ccc...
            .cccccc..
            cccccccc.
            .........
            .d..d..d.
            ...d..d..
            .d..d..d.
            .........
            """, "c=cookie1 d=ice1", "c=clay d=drop"),

        .. Picture("A rainbow in four stripes", """
            ..aaaaa..
            .abbbbba.
            abbcccbba
            abc...cba
            abc...cba
            ab.....ba
            .........
            .........
            """, "a=purple1 b=. c=yellow1"),

        .. Picture("A toadstool ring in the lawn", """
            -.......-
            ...a.a...
            .a..s..a.
            ...sss...
            .a..s..a.
            ...a.a...
            -.......-
            """, "a=crate1 s=lawn 4", "a=flower s=lawn 4"),
    ];
}
