namespace Levels;

// What a child draws with a few strokes.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Sketches =>
    [
        .. Picture("A question mark", """
            .........
            ..aaaa...
            .aa..aa..
            .....aa..
            ....aa...
            ...aa....
            .........
            ...bb....
            ...bb....
            """, "a=purple1 b=honey"),

        .. Picture("An arrow that points up", """
            .........
            ....a....
            ...aaa...
            ..aaaaa..
            ....b....
            ....b....
            ....b....
            ....b....
            .........
            """, "a=nut1 b=egg flow=^"),

        .. Picture("A ladder in the apple tree", """
            .aa...aa.
            .a.....a.
            ..l...l..
            ..lllll..
            ..l...l..
            ..lllll..
            ..l...l..
            .........
            """, "a=flower l=barrel1"),

        .. Picture("Two notes of a song", """
            ...aaaaa.
            ...aaaaa.
            ...a...a.
            ...a...a.
            .bba.bba.
            .bb..bb..
            .........
            .........
            """, "a=gem1 b=moles"),

        .. Picture("A spider waits in its web", """
            a...a...a
            .a..a..a.
            ..a.a.a..
            ...bbb...
            aaabbbaaa
            ...bbb...
            ..a.a.a..
            .........
            .........
            """, "a=ice1 b=lamps"),

        .. Picture("An elephant with its trunk down", """
            .........
            .aaaaa...
            .aaaabbb.
            .aaaabeb.
            .aaaabbb.
            .a..a..b.
            .a..a..b.
            .......b.
            """, "a=gem1 b=clay e=egg"),

        .. Picture("A pretzel", """
            .........
            .aaa.aaa.
            a...a...a
            a..a.a..a
            .aa...aa.
            .a.aaa.a.
            ..a...a..
            .........
            """, "a=crate1 +Match3:20"),

        .. Picture("A traffic light: stop, wait, go", """
            ..fffff..
            ..frrrf..
            ..frrrf..
            ..fyyyf..
            ..fyyyf..
            ..fgggf..
            ..fgggf..
            ....p....
            .........
            """, "f=. r=red1 y=yellow1 g=green1 p=."),
    ];
}
