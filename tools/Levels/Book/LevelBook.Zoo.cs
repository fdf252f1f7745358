using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Who lives in the zoo: penguins, puppies, goldfish, moles, pandas and oysters.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Zoo =>
    [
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

        .. Picture("A panda climbs down through the bamboo", """
            .........
            b..b.b..b
            b..b.b..b
            b..b.b..b
            b..b.b..b
            .........
            .........
            """, Pandas([1, 7], [0, 1, 2, 4, 6, 7, 8]), "b=green1 +DoughNut1:2"),
    ];

    /// <summary>They come in at the first columns and leave at the others.</summary>
    private static Action<PageBuilder> Pandas(int[] from, int[] gates) => page => page
        .SpawnIn(from, [.. FiveColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut1, 8, AtLeast: 1, AtMost: 2, AsNeeded: true)]).Picture(from, DoughNut1).Exits(gates, DoughNut1);
}
