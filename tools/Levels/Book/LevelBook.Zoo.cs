using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Who lives in the zoo: penguins, puppies, goldfish, moles, pandas and oysters.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Zoo =>
    [
        .. Picture("An ark full of puppies", """
            ----.----
            ---...---
            --.....--
            --.kkk.--
            .-.....-.
            ..kkkkk..
            .........
            .ccccccc.
            -ccccccc-
            --.....--
            """, "k=kennel1 c=crate2 4"),

        .. Picture("Pandas come down from the pagoda", """
            ----.----
            ---...---
            -rr...rr-
            -r-...-r-
            --.....--
            rrr...rrr
            r-.....-r
            -.......-
            -.......-
            -..---..-
            """, Pandas([4], [1, 2, 3, 4, 5, 6, 7]), "r=red1 4 through +DoughNut1:2"),

        .. Picture("A panda climbs down the bamboo", """
            ---...---
            ---...---
            ---...-gg
            ---ggg.gg
            ---...---
            ---...---
            gg-...---
            gg.ggg---
            ---...---
            ---...---
            -.......-
            -.......-
            """, Pandas([4], [1, 2, 3, 4, 5, 6, 7]), "g=green1 4 through +DoughNut1:2"),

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
    ];

    /// <summary>They come in at the first columns and leave at the others.</summary>
    private static Action<PageBuilder> Pandas(int[] from, int[] gates) => page => page
        .SpawnIn(from, [.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut1, 8, AtLeast: 1, AtMost: 2, AsNeeded: true)]).Picture(from, DoughNut1).Exits(gates, DoughNut1);
}
