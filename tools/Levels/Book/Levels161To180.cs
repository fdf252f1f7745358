using static EliminateModule.EliminateDirection;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels161To180 =>
    [
        Picture("The bathtub is full of foam", """
            ---.-.---
            --.....--
            s.......s
            ci.i.i.ic
            cgggggggc
            cgggggggc
            ccccccccc
            -ccccccc-
            --n---n--
            """, "s=~soap i=ice1 c=~cookie1 g=glaze n=~nut1 1345"),

        Picture("A popsicle stand under its awning", """
            rwrwrwrwr
            rwrwrwrwr
            r-r-r-r-r
            -eeeeeee-
            -.......-
            -.......-
            -.......-
            -.p.p.p.-
            ccccccccc
            -.......-
            -.......-
            """, "r=~red1 w=~cookie1 e=entry c=clay p=pail 4 +Popsicle:9"),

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
            """, "m=mud w=cookie1 d=~drop rain=drop:4:6 2345"),

        Picture("Three bears climb down the ladder", """
            14--d--44
            4.kkkkk.1
            .1-----14
            14--d--4.
            4.kkkkk.1
            .1-----14
            14--d--44
            44kkkkk41
            41-----14
            32.32.322
            2.32.3223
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
            """, "n=nut1 r=~red1 y=~yellow2 e=entry 1345 below=2/8,2/9,2/10"),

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
            """, "t=clay i=ice1 e=entry 2345"),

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
            """, "i=ice1 p=~pail n=~nut1 y=~yellow2 e=entry 1345 +Popsicle:6"),

        Picture("A red-nosed reindeer brings two presents", """
            n-n---n-n
            nnnn-nnnn
            --ccccc--
            ccccccccc
            --c-c-c--
            --ccccc--
            eecrrrcee
            ...rrr...
            ...eee...
            .........
            tt.....tt
            tt.....tt
            """, "n=~nut1 c=~crate1 r=red1 t=tin e=entry 1245 through below=3/4,4/4,5/4"),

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
            """, "c=crate1 t=tin 1345 flow=^ through rain=missile:3:20"),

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

        Picture("Whose socks are these? Wash them", """
            s.......s
            .........
            .........
            ---------
            -www-www-
            -eee-eee-
            -rrr-rrr-
            -eee-eee-
            -...-...-
            r..w-w..r
            rr.w-w.rr
            -rr---rr-
            """, "s=~soap r=red1 w=~cookie1 e=entry 1235 through rain=1:8:999"),

        Picture("An invader from an old video game is under fire", """
            -c-----c-
            -.c---c.-
            -.......-
            ..-...-..
            .........
            c.......c
            c-c...c-c
            --cc-cc--
            ---------
            .........
            ..v...v..
            """, "c=gem1 v=column 4 through below=1/9,7/9,2/8,6/8"),

        Picture("A windmill turns with the wind", """
            .w.-.-.w.
            ..w...w..
            ...w.w...
            ....c....
            ...w.w...
            ..w.c.w..
            .w.ccc.w.
            ...ccc...
            ..ccccc..
            ..cc-cc..
            """, page => page.Wind(15, Blowing(10, ">>>>>>>>>")), "w=cookie2 c=crate1 12345 through"),

        Picture("A jellyfish", """
            --prprp--
            -pr515rp-
            51-151-15
            151515151
            g1g1g1g1g
            1-15-51-1
            5-gg-gg-5
            1-15-51-1
            --51-15--
            --1---1--
            """, "p=~5+ice1 r=~1+ice1 g=shell 1235"),

        Picture("Three bears are lost in the maze", """
            45h411441
            h1h1hhhh4
            4145hd151
            4hhhh5hhh
            544141h45
            hhhh5hh5h
            45dh1554h
            1h4hhhh45
            1h5441hd5
            4hhh4hhh4
            115454544
            """, page => page.Wall(Right, 0, 4).Wall(Right, 10, 4), "h=~2+ivy1 d=doughnut doughnuts=3:>0,1,2,3,4,5,6,7,8 1245 +Match2:80"),

        Picture("A camera with its great lens", """
            -r-yy---
            323yy332
            233nn323
            3.nttn3.
            32nttn32
            233nn323
            3.23.233
            """, "t=trunk n=nut2 r=red1 y=yellow1 4 below=1/5,3/5"),

        Picture("Breakfast in bed: honey, eggs and tea", """
            -.......-
            .........
            .aa.e.aa.
            .aa.e.aa.
            .........
            .uuuuuuu.
            .........
            k.......k
            kk-----kk
            """, "a=honey e=egg u=cups k=~crate1 1235"),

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
            """, "g=gem1 k=~cookie2 y=yellow1 w=cookie1 n=~nut1 1245 flow=^ rain=4:10:999"),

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
            nnnrrrrrr
            .......--
            -.....---
            """, "n=gem2 r=~red1 e=entry rain=drop:2:6 1345"),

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
            """, "g=coin k=~crate1 y=~purple1 e=entry" + Gold),
    ];
}
