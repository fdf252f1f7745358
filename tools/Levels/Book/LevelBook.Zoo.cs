using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Who lives in the zoo: a giraffe, penguins, puppies, goldfish, moles, pandas and oysters.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Zoo =>
    [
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

        .. Picture("Three bears share a hammock", """
            -gg---gg-
            ggg...ggg
            ggg...ggg
            -c.....c-
            -crdddrc-
            -c.rrr.c-
            -c.....c-
            .........
            """, "d=doughnut c=crate1 g=~ivy2 r=~rope2 doughnuts=3:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("Two penguins on a seesaw", """
            ---......
            .........
            pp.......
            pp.......
            ccc....pp
            ---ccc.pp
            ---nnnccc
            ---nnn---
            --nnnnn--
            """, "p=penguin n=nut1 c=crate1 through 4"),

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

        .. Picture("Four puppies in the dog catcher's van", """
            cccccc---
            ceeeec---
            ck.k.cc--
            c.k.k...-
            c......cc
            ccccccccc
            .........
            .........
            -nn---nn-
            """, "c=clay e=entry k=~kennel2 n=~nut1 4 through"),

        .. Picture("A giraffe stretches its neck", """
            -c-c-----
            -....----
            .-..n----
            ....n----
            --..n----
            --...----
            --.n.----
            --...n...
            --.nn.nn.
            --..n..n.
            --..--..-
            --nn--nn-
            """, "n=nut2 c=~crate1 through 4"),

        .. Picture("A walrus with long tusks", """
            --.....--
            -.......-
            -.-...-.-
            .........
            ..ccncc..
            .cccnccc.
            .ccc.ccc.
            ..cc.cc..
            --0---0--
            --0---0--
            """, page => page.Rocket(CollectRocketRedDown, 8, 1, 2).Rocket(CollectRocketBlueDown, 8, 1, 6), "n=nut2 c=cookie2 4 through"),
    ];

    /// <summary>They come in at the first columns and leave at the others.</summary>
    private static Action<PageBuilder> Pandas(int[] from, int[] gates) => page => page
        .SpawnIn(from, [.. FourColours.Select(colour => new SpawnEntry(colour, 10)), new(DoughNut1, 8, AtLeast: 1, AtMost: 2, AsNeeded: true)]).Picture(from, DoughNut1).Exits(gates, DoughNut1);
}
