/*
 * Describes boards as small character drawings, each followed by three legends that say what its
 * letters stand for. One outline thus serves three sets of things: the bear's ears are cookie1 in
 * the first legend, acorn in the second and barrel1 in the third. Picture turns title, drawing and
 * legends into designs, and the spreads join its results into the one list that this part adds to
 * LevelBook.
 */
namespace Levels;

// Faces and animals.
internal static partial class LevelBook
{
    /// <summary>
    /// Each legend must explain each letter of its drawing, so a new letter needs an entry in all
    /// three strings. The signs '.' and '-' have none; '-' cuts a cell out of the outline, as in
    /// the corners of the bear. Rows are nine signs wide, and a missing sign would shift the rest
    /// of its row. Shapes matter too: b in the paw prints is drawn in blocks of two by two, the
    /// form in which honey appears in the drawings, so the blocks must stay whole even though the
    /// first legend puts cookie2 there.
    /// </summary>
    private static IEnumerable<LevelDesign> Animals =>
    [
        .. Picture("A bear's face with round ears", """
            aa.....aa
            aa.....aa
            .........
            ..e...e..
            .........
            ...nnn...
            ...nnn...
            .........
            -.......-
            """, "a=cookie1 e=crate1 n=cookie2", "a=acorn e=gem2 n=nut1", "a=barrel1 e=shell n=cookie3"),

        .. Picture("A cat with long whiskers", """
            a.-...-.a
            aa.....aa
            .........
            ..e...e..
            .........
            w...n...w
            .ww...ww.
            w.......w
            -.......-
            """, "a=crate1 e=cookie2 n=cookie2 w=carpet1", "a=nut1 e=egg n=gem1 w=ivy1", "a=kennel1 e=pearl n=pearl w=rope1"),

        .. Picture("An owl on its branch", """
            a.......a
            aa.....aa
            .ee...ee.
            .e.....e.
            ....n....
            ....n....
            .........
            bbbbbbbbb
            -.......-
            """, "a=cookie1 e=ice1 n=crate1 b=crate1", "a=acorn e=gem1 n=egg b=ivy1", "a=crate1 e=gem2 n=acorn b=cookie1"),

        .. Picture("A rabbit with a snub nose", """
            -aa---aa-
            -aa---aa-
            -aa...aa-
            .........
            ..e...e..
            .........
            ...nnn...
            ....n....
            -.......-
            """, "a=cookie1 e=crate2 n=cookie1", "a=clay e=nut2 n=gem1", "a=kennel1 e=shell n=flower"),

        .. Picture("A fish with a big eye", """
            --.....--
            -..fff...
            ..fffff.f
            .fefffff.
            ..fffff.f
            -..fff...
            --.....--
            """, "f=cookie1 e=cookie3", "f=gem1 e=egg", "f=gem1 e=jam"),

        .. Picture("A snail takes its house along", """
            ...sss...
            ..s...s..
            ..s.s.s..
            ..s.ss..b
            ..s....bb
            ...sssbb.
            bbbbbbb..
            .........
            """, "s=crate1 b=ice1", "s=nut1 b=ivy1", "s=shell b=carpet2"),

        .. Picture("A butterfly rests", """
            aa.....aa
            aba...aba
            .aa.c.aa.
            ....c....
            .aa.c.aa.
            aba...aba
            aa.....aa
            """, "a=cookie1 b=crate2 c=ice1", "a=gem1 b=nut2 c=acorn", "a=purple1 b=egg c=barrel1"),

        .. Picture("A ladybird and its seven dots", """
            --.....--
            -..hhh..-
            ...hhh...
            .d.....d.
            ....d....
            .d.....d.
            .........
            -..d.d..-
            --.....--
            """, "h=crate1 d=cookie2", "h=acorn d=red1", "h=barrel1 d=bowl2"),

        .. Picture("Paw prints lead down the board", """
            .a.a.....
            a...a....
            .bb......
            .bb..a.a.
            ....a...a
            .....bb..
            .....bb..
            .........
            """, "a=cookie1 b=cookie2", "a=nut1 b=honey", "a=nut1 b=moles"),
    ];
}
