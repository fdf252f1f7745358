using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels161To180 =>
    [
        Picture("A popsicle stand under its awning", """
            rwrwrwrwr
            rwrwrwrwr
            r-r-r-r-r
            -eeeeeee-
            -.......-
            -.......-
            -.......-
            -sp.p.ps-
            ccccccccc
            -.......-
            -.......-
            """, "r=~red1 w=~cookie1 e=entry c=crate1 p=pail s=~soap 4 +Popsicle:9"),

        Picture("A penguin has two pails of lollies in its tummy", """
            --nnnnn--
            -neeeeen-
            -n.-.-.n-
            -...y...-
            n..iii..n
            n.ipiii.n
            niiiiiiin
            n.iiipi.n
            -..iii..-
            --.....--
            -yy---yy-
            """, "i=ice1 p=~pail n=~nut1 y=~yellow2 e=entry 4 +Popsicle:6"),

        Picture("An invader from an old video game", """
            -c-----c-
            -.c---c.-
            -.......-
            ..-...-..
            .........
            c.......c
            c-c...c-c
            --cc-cc--
            """, "c=gem1 4 through below=1/6,7/6,2/5,6/5"),

        Picture("Three bears climb down the ladder", """
            14--d--44
            44kkkkk41
            41-----14
            14--d--44
            44kkkkk41
            41-----14
            14--d--44
            44kkkkk41
            41-----14
            322322322
            223223223
            232232232
            """, "k=crate1 d=doughnut doughnuts=3:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A guardsman in his bearskin hat", """
            --nnnnn--
            --nnnnn--
            --nnnnn--
            --nnnnn--
            -neeeeen-
            -n.-.-.n-
            --.....--
            --.....--
            rrr...rrr
            rrr.y.rrr
            rr.....rr
            rr..y..rr
            """, "n=nut1 r=~red1 y=~yellow2 e=entry 4 below=2/8,2/9,2/10"),

        Picture("A knight's shield with a red cross", """
            iiiit....
            iiiit....
            iiiit....
            ttttttttt
            eeeeteeee
            ....tiiii
            -...tiii-
            -...tiii-
            --..tii--
            ---.ti---
            ----t----
            """, "t=clay i=ice1 e=entry 4"),

        Picture("Three bears come down from the Tower Bridge", """
            -t-----t-
            ttt---ttt
            414---414
            14d3d3d44
            441---441
            414---414
            ccccccccc
            4143b3414
            141b3b141
            33b33b33b
            3b33b33b3
            b33b33b33
            """, page => page.SpawnBelowRoof(9, [0, 1, 2, 6, 7, 8], FourColours), "t=~clay c=crate1 b=blue1 d=doughnut doughnuts=3:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A red-nosed reindeer brings two presents", """
            n-n---n-n
            nnnn-nnnn
            --ccccc--
            ccccccccc
            --c-c-c--
            --ccccc--
            eecrrrcee
            ..crrrc..
            ...eee...
            .........
            tt.....tt
            tt.....tt
            """, "n=~nut1 c=~crate1 r=red1 t=tin e=entry 4 through below=3/4,4/4,5/4"),

        Picture("Three presents ride on the sledge", """
            --tt-----
            --tt-----
            -tttt--cc
            -tttt---c
            ccccccc-c
            -c---c--c
            ccccccccc
            .........
            .........
            .........
            .........
            """, "c=crate1 t=tin 4 flow=^ through rain=missile:3:20"),

        Picture("First the present, then the teddy in it", """
            -rr---rr-
            r-rr-rr-r
            -rrrrrrr-
            3323r3323
            3233r3233
            rrrrrrrrr
            3323r3323
            3233r3233
            2332r2332
            =
            cc-----cc
            cc44144cc
            -4414424-
            441442442
            42n424n14
            144www442
            44wwnww44
            -1wwwww2-
            --44244--
            """, "r=clay c=~crate1 w=cookie1 n=~nut1 4 through"),

        Picture("A pair of striped socks", """
            .........
            .........
            .........
            .........
            rrr--rrr-
            www--www-
            rrr--rrr-
            www--www-
            rrr--rrr-
            wwww-wwww
            wwww-wwww
            """, "r=red1 w=cookie1 rain=1:10:999 4"),

        Picture("A fishbone sticks in the mud", """
            .........
            .........
            .........
            ...d.d...
            mmwmwmmmm
            wmwmwmwwm
            mwwwwww-w
            wmwmwmwww
            mmwmwmmmm
            mmmmmmmmm
            """, "m=mud w=cookie1 d=~drop rain=drop:4:6 4"),

        Picture("The city by night", """
            ----...--
            ----.y.--
            ..--...--
            .y--.y.-.
            ..--...-.
            .y...y...
            .........
            .y.y.y.y.
            .........
            .y.y.y.y.
            .........
            """, "y=yellow1 4"),

        Picture("A jellyfish", """
            --.....--
            -.......-
            .........
            .........
            fffffffff
            g-g-g-g-g
            g-g-g-g-g
            g-g-g-g-g
            --g---g--
            """, "f=cookie1 g=gem1 4"),

        Picture("A wooden chair with a red cushion", """
            ccc------
            cee------
            c1r------
            c11------
            c41------
            11r151151
            r114r1411
            5r11r411r
            cc-----cc
            cc-----cc
            cc-----cc
            """, "r=red1 c=crate1 e=entry colours=1345 through"),

        Picture("A camera with its great lens", """
            -r-yy---
            323yy332
            233nn323
            33nttn33
            32nttn32
            233nn323
            33233233
            """, "t=trunk n=cookie2 r=red1 y=yellow1 4 below=1/5,3/5"),

        Picture("A T-shirt with a heart on it", """
            -43---32-
            4323-3234
            323432343
            K-4r2r4-K
            --3rrr3--
            --23r32--
            --34323--
            --43234--
            --IKIJI--
            """, "r=red1 I=3+ice1 J=4+ice1 K=2+ice1 4"),

        Picture("A sharpened pencil", """
            gkyyyyw--
            gkyyyywn-
            gkyyyywnn
            gkyyyywn-
            gkyyyyw--
            .........
            .........
            .........
            .........
            """, "g=gem1 k=~cookie2 y=yellow1 w=cookie1 n=~nut1 4 flow=^ rain=4:10:999"),

        Picture("A diver with goggles and a snorkel", """
            --...---r
            -.....--r
            .......-r
            .......-r
            nnnnnnn-r
            .--n--.-r
            .--n--.-r
            nnnnnnn-r
            eeeeeee-r
            ...rrrrrr
            .......--
            -.....---
            """, "n=nut1 r=~red1 e=entry 4"),

        Picture("The treasure chest is open", """
            -kkkkkkk-
            kkeeeeekk
            k.......k
            k.......k
            -.......-
            -.g...g.-
            .ggg.ggg.
            ggggggggg
            kkkkykkkk
            kkkyyykkk
            kkkkykkkk
            """, "g=coin k=~crate1 y=~yellow1 e=entry" + Gold),
    ];
}
