/*
 * Builds boards whose outline is itself the picture, so the holes matter as much as the things.
 * Picture takes a drawing and a single legend for each animal, and the spreads join the results in
 * the order written. Some drawings also fix the colours of single cells by digits, which paint the
 * animal's skin or fur. As the property has an expression body, each read runs the Picture calls
 * again and nothing is kept between reads.
 */
namespace Levels;

// Animals and ghosts cut out of the board, with holes for eyes.
internal static partial class LevelBook
{
    /// <summary>
    /// Digits need no entry in the legend, but they must suit its colours: the bat and the one-eyed
    /// monster have colours=1235 and draw no 4, while drawings with digits and a bare 4 in the
    /// legend stay within 1 to 4. Two letters may name one thing: in the first crab p and q are
    /// both wafer, one for each claw, so either claw can be changed alone. Boards are nine cells
    /// wide, the monster eight, and 8 to 12 rows high. The raw strings lose the indentation of
    /// their closing quotes, so rows must stay aligned with those.
    /// </summary>
    private static IEnumerable<LevelDesign> Beasts =>
    [
        .. Picture("A toucan with a great yellow beak", """
            --...----
            -.....---
            -..-.yyyy
            -....yyyy
            -.....--y
            nn....---
            nnn...---
            nnn...---
            -nn..----
            ccccccccc
            -..------
            -..------
            """, "n=nut1 y=yellow1 c=crate1 4 through"),

        .. Picture("A squirrel on its hoard of acorns", """
            -----.nn-
            .-.--nnnn
            ....-nnnn
            .-..--nnn
            ....--nn-
            -aa..nn--
            -aa..nn--
            --....n--
            --....---
            .........
            aaaaaaaaa
            """, "n=~nut1 a=acorn 4 through"),

        .. Picture("A sheep with popcorn wool", """
            ---ppppp-
            -nneeeepp
            n-nn....p
            nnnn....p
            -nn.....p
            --p.....p
            --pp...pp
            --ppppppp
            --n-n-n-n
            --n-n-n-n
            """, "n=~nut1 p=popcorn e=entry +Popcorn:60 4 through"),

        .. Picture("A crab with its claws up", """
            p-p---q-q
            ppp---qqq
            -p-n-n-q-
            -pe...eq-
            c.......c
            -.......-
            c.......c
            -.......-
            c.......c
            --.....--
            """, "p=wafer q=wafer n=~nut1 c=crate1 e=entry 4 through"),

        .. Picture("A parrot on its perch", """
            --....---
            -......--
            -.-....--
            ........-
            -..rrr...
            -..rrrr..
            --..bbb..
            ccccccccc
            -----....
            -----.bb.
            ------bb.
            """, "r=red1 b=blue1 c=~crate1 4 through"),

        .. Picture("A bat spreads its wings", """
            ---5-5---
            5--553--5
            55-355-55
            355n3n551
            tttt5tttt
            ttt553ttt
            t-t535t-t
            ---355---
            ----5----
            """, "n=nut1 t=clay colours=1235"),

        .. Picture("A chick hatches from its speckled egg", """
            ---441---
            --44344--
            -4434414-
            -42-4-44-
            -144r442-
            k4434414k
            kk14k24kk
            kkkkkkkkk
            ckkkkkkkc
            cckkkkkcc
            -ccccccc-
            """, "r=~red1 k=cookie1 c=crate1 4 through"),

        .. Picture("A snake has swallowed seven eggs", """
            --2232122
            --2-22323
            12o2132g2
            ------4g2
            -42234224
            2o12o22o2
            2g2------
            422422442
            -2o22o22o
            -------22
            --------2
            """, "g=green1 o=egg 4 through"),

        .. Picture("A hedgehog with spines of crystal", """
            ---ggggg-
            --ggggggg
            -244ggggg
            -4-44gggg
            n44144244
            414414424
            441441441
            -4414424-
            -24---41-
            """, "g=gem1 n=~nut1 4"),

        .. Picture("A one-eyed monster shows its teeth", """
            c------c
            cc----cc
            -525535-
            55iiii55
            53ihhi35
            35ihhi52
            55iiii55
            5u5255u5
            3uuuuuu3
            55eeee55
            5cc55cc5
            cc----cc
            """, "c=crate1 h=~honey i=ice1 u=cups e=entry colours=1235"),

        .. Picture("A whale dives, and only its tail is left", """
            bb-----bb
            b33b-b33b
            -3233234-
            ---343---
            ---233---
            3--332--3
            33-323-33
            iiiiiiiii
            33s332s33
            -3323323-
            """, "b=blue1 i=ice1 s=shell 4 through"),

        .. Picture("A bumble bee", """
            .-n...n-.
            ..-nnn-..
            ...nnn...
            ...hhh...
            ...nnn...
            ...hhh...
            ..-nnn-..
            ---hhh---
            ----n----
            """, "h=~hive n=nut1 4 +Match6:5 through"),

        .. Picture("A swan on the lake", """
            -...-----
            c.-..----
            ---..----
            --..---..
            --..--...
            --...ww..
            ---..ww..
            iiiiiiiii
            .........
            .........
            """, "c=~crate1 w=cookie2 i=ice1 4 through"),

        .. Picture("A dinosaur on its big feet", """
            ----....-
            ----.-...
            ----.....
            g---...--
            gg-.....-
            gg......-
            -gggggg--
            --ggggg--
            --gg-gg--
            --gg-gg--
            """, "g=green1 through 4"),

        .. Picture("The snout of a pig", """
            cc-...-cc
            ccc...ccc
            .........
            ..-...-..
            .........
            ..ccccc..
            ..c-c-c..
            ..ccccc..
            -.......-
            --.....--
            """, "c=clay through 4"),

        .. Picture("A lion with its mane", """
            --ccccc--
            -cc...cc-
            cc.....cc
            c..-.-..c
            c.......c
            c...n...c
            cc.nnn.cc
            -cc...cc-
            --ccccc--
            """, "c=clay n=~nut2 through 4"),

        .. Picture("A jellyfish", """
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

        .. Picture("A flamingo on one leg", """
            --...----
            -..-.----
            nn--..---
            n---..---
            --...----
            -........
            -.ppppppp
            -.ppppppp
            -.......-
            --.....--
            ----.----
            ---..----
            """, "p=gem1 n=nut1 4 through"),

        .. Picture("A white rabbit with long ears", """
            -ii---ii-
            -ii---ii-
            -ii---ii-
            -.......-
            .........
            ..-...-..
            ....c....
            .........
            -..i.i..-
            ---i.i---
            """, "i=ice1 c=~cookie1 4 through"),

        .. Picture("A crab with open claws", """
            r-r---r-r
            rrr---rrr
            -rr.-.rr-
            -ee...ee-
            e.......e
            .........
            -.......-
            c-c-c-c-c
            """, "c=cookie1 r=red1 e=entry 4 through"),

        .. Picture("The rescue dog brings a barrel", """
            -----...-
            .----n-..
            .----n..k
            .....n...
            .......b.
            .cccccc--
            .cccccc--
            .......--
            ..---..--
            """, "n=~nut1 k=~nut2 b=~barrel1 c=cookie2 4 through"),
    ];
}
