using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels181To200 =>
    [
        Picture("The fox has stolen an egg", """
            r-------r
            rr-----rr
            rre...err
            re.....er
            e..-.-..e
            .........
            cc.....cc
            -cc.n.cc-
            --ccncc--
            ---ckc---
            """, "r=red1 c=~cookie1 n=~nut1 k=egg e=entry 4 below=0/8,8/8,1/7,7/7"),

        Picture("Flower boxes under both windows", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .--...--.
            .--...--.
            .ff...ff.
            .........
            ...kkk...
            ...kkk...
            """, "f=flower k=crate3 4 through"),

        Picture("A cup of tea on its saucer", """
            .......--
            .........
            .........
            .ccccc.-.
            .ccccc.-.
            .ccccc...
            .......--
            -.....---
            ggggggggg
            -ggggggg-
            """, "c=blue1 g=nut1 through 4"),

        Picture("The sun sets over the sea", """
            515151515
            15144y151
            5144y4415
            144y44y41
            54y44y445
            3b33b33b3
            b33y44b33
            33b33b33b
            3b33y33b3
            """, "y=yellow1 b=blue1 +Match4:70 colours=1345"),

        Picture("The baker's house has two ovens", """
            ----r----
            ---rrr---
            --rr.rr--
            -rr...rr-
            rr.....rr
            -.......-
            -.oo.oo.-
            -.oo.oo.-
            -.......-
            """, "o=~oven r=clay +DoughNut:6 4"),

        Picture("The washing machine is running", """
            wwwwwwwww
            wbbbbwwrw
            wwwwwwwww
            wwiijiiww
            wi35335jw
            wi53353iw
            wj3aa33jw
            wi3aa35iw
            wwjiijiww
            wwwwwwwww
            -f-----f-
            """, page => page.SpawnBelowRoof(7, [2, 3, 4, 5, 6], Match1, Match2, Match3, Match5).SpawnBelowRoof(8, [1, 2, 3, 4, 5, 6, 7], Match1, Match2, Match3, Match5), "w=~cookie1 f=~cookie2 i=3+ice1 j=5+ice1 a=laundry r=~red1 b=~blue1 +Match3:50 colours=1235"),

        Picture("A cake with a cherry on its stand", """
            ----r----
            --.....--
            -.......-
            -.......-
            -..sss..-
            -..sss..-
            .........
            ccccccccc
            ---ccc---
            ----c----
            --ccccc--
            """, "s=scoops c=gem1 r=~red1 4 through"),

        Picture("A shopping list on a clipboard", """
            ---tt---
            bbttttbb
            bppppppb
            blllllpb
            bppppppb
            blllpppb
            bppppppb
            bllllppb
            bppppppb
            ........
            ........
            ........
            """, "t=widetin b=~crate1 p=cookie1 l=cookie2 flow=^ colours=124"),

        Picture("A bumble bee", """
            --.---.--
            --.....--
            --.-.-.--
            ...hhh...
            ...nnn...
            ...hhh...
            ...nnn...
            ..-...-..
            ..-...-..
            ----h----
            """, "h=~hive n=nut1 4 +Match6:4 through below=4/3,4/5"),

        Picture("The great fruit machine: pull the lever", """
            --.....--
            -.......n
            -.......n
            -..mmm..n
            -..mmm...
            -.......-
            -.......-
            -ggggggg-
            -ggggggg-
            """, "m=~machine g=acorn n=~nut1 4"),

        Picture("A yellow submarine puts up its periscope", """
            ----nn---
            ----n----
            ----n----
            ---44y---
            ---4y4---
            -44y442--
            44y44244c
            4-4-2-4yc
            y44244y4c
            -4244y4--
            """, "n=~nut1 y=yellow1 c=~cookie2 4 flow=^ through +Match4:75"),

        Picture("A pair of scales", """
            ....n....
            .nnnnnnn.
            .n..n..n.
            ggg.n.ggg
            ggg.n.ggg
            ....n....
            ....n....
            ..nnnnn..
            .........
            """, "n=crate1 g=gem1 4"),

        Picture("A cloud waters the tulips", """
            ---ii----
            -iiii-ii-
            iiiiiiiii
            -iiiiiii-
            -3--3--3-
            .........
            .........
            .f.f.f.f.
            2.2.2.2.2
            .........
            """, "i=ice1 f=flower 4 through"),

        Picture("A spider comes down on its thread", """
            ....t....
            c...t...c
            c.c.t.c.c
            .c.ccc.c.
            ..ccccc..
            ..ccccc..
            ..cecec..
            .c.ccc.c.
            c.c...c.c
            c.......c
            .........
            """, "t=~nut1 c=cookie2 e=egg 4"),

        Picture("Watch out, says the exclamation mark", """
            .......
            ..nnn..
            ..nnn..
            ..nnn..
            ..nnn..
            ..nnn..
            ..nnn..
            ..nnn..
            .......
            ..nnn..
            ..nnn..
            .......
            """, "n=cookie1 5"),

        Picture("Gargoyles watch over the castle gate", """
            g-g-g-g-g
            .........
            .........
            .........
            kkk...kkk
            kkk---kkk
            kkk---kkk
            kkk---kkk
            """, "g=~gargoyle k=crate1 4 through"),

        Picture("A tank rolls along on its tracks", """
            ----ggg--
            ccccgggg-
            ----gggg-
            -2422422-
            242242242
            134313431
            34nnnnn13
            -3134313-
            """, page => page.Belts("""
            >>>>>>>>v
            ^<.....v<
            -^<<<<<<-
            """).SpawnBelowRoof(6, [4, 5, 6, 7], FourColours).SpawnBelowRoof(5, [4, 5, 6, 7], FourColours).SpawnBelowRoof(4, [1, 2, 3, 4, 5, 6, 7], FourColours).SpawnBelowRoof(3, [0, 8], FourColours), "c=cookie1 n=nut1 g=green1 4"),

        Picture("A corn cob peeks out of its leaves", """
            ---y44---
            --y44y4--
            --44y44--
            --4y44y--
            i-y44yy-i
            ii44y44ii
            ii4y4y4ii
            ii24y42ii
            -i24y42i-
            -ii242ii-
            --i22gi--
            ---iii---
            """, "y=~yellow1 g=~green1 i=2+ivy1 +Match4:70 4"),

        Picture("A wheelbarrow full of tulips", """
            ---.f.---
            --f...f--
            -f..f..f-
            -.......-
            rrrrrrrcc
            rr141rr--
            -rr11r---
            --crrc---
            -nn--c---
            n--n-c---
            n--n-c---
            -nn--c---
            """, "f=flower r=red1 n=~nut1 c=~crate1 4"),

        Picture("A trunk lies buried under the palm", """
            -22--22-
            22122122
            21-21-12
            1--kk--1
            ---kk---
            ---kk---
            -..kk..-
            ........
            wwwwwwww
            wwwwwwww
            wwwttwww
            wwwttwww
            """, "t=trunk w=cookie1 k=crate1 4 through"),
    ];
}
