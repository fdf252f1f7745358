using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Who lives in the zoo: penguins, puppies, goldfish, moles, pandas and oysters.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Zoo =>
    [
        .. Picture("Pandas climb down the leaning tower", """
            -----...-
            -----...-
            ----wwwww
            ----.....
            ---.....-
            ---wwwww-
            ---.....-
            --.....--
            --wwwww--
            --.....--
            -wwwww---
            -..-..---
            """, Pandas([5], [1, 2, 3, 4, 5, 6, 7, 8]), "w=cookie1 4 through +DoughNut1:2"),

        .. Picture("An ark full of puppies", """
            ------.--
            --.....--
            --.....--
            --.kkk.--
            --.....--
            .-.....-.
            .........
            ..kkkkk..
            aaaaaaaaa
            -ccccccc-
            --ccccc--
            """, "k=kennel1 a=crate1 c=crate2 4 through"),

        .. Picture("Pandas come down from the pagoda", """
            ----.----
            ---...---
            -rrr.rrr-
            --.....--
            --.....--
            rrrr.rrrr
            -.......-
            -.......-
            -..---..-
            -g.---.g-
            """, Pandas([4], [1, 2, 3, 4, 5, 6, 7]), "r=red1 g=~gargoyle 4 through +DoughNut1:2"),

        .. Picture("A string of pearls", """
            .p.....p.
            p.......p
            p.......p
            .p.....p.
            ..p...p..
            ...ppp...
            ...ggg...
            ...ggg...
            ....g....
            .........
            """, "p=pearl g=gem1 4"),

        .. Picture("A woolly sheep on fresh grass", """
            --l.....l
            aa.ccccc.
            a-accccc.
            aaaccccc.
            --lccccc.
            --l......
            --la...a.
            --la...a.
            ttttt.ggg
            lllllllll
            """, "a=crate1+lawn c=cookie1+lawn t=~turf5 g=~turf3 l=lawn 4 through"),

        .. Picture("An elephant in its festive blanket", """
            ---......
            -........
            ....rryyr
            ..-.yrryy
            ....rryyr
            .-.......
            .-..--..-
            .-..--..-
            ..-------
            """, "r=red1 y=yellow1 4"),
    ];

    /// <summary>They come in at the first columns and leave at the others.</summary>
    private static Action<PageBuilder> Pandas(int[] from, int[] gates) => page => page
        .SpawnIn(from, [.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut1, 8, AtLeast: 1, AtMost: 2, AsNeeded: true)]).Picture(from, DoughNut1).Exits(gates, DoughNut1);
}
