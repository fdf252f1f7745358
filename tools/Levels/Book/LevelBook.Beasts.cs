namespace Levels;

// Animals and ghosts cut out of the board, with holes for eyes.
internal static partial class LevelBook
{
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

        .. Picture("A bee, brimful of honey", """
            -.----.-
            --.--.--
            --....--
            ii.hh.ii
            iiihhiii
            iii..iii
            ii.hh.ii
            --.hh.--
            --....--
            --....--
            ---..---
            """, "h=honey i=ice1 4"),

        .. Picture("A whale dives, and only its tail is left", """
            nn-----nn
            nnnn-nnnn
            -nnnnnnn-
            ---eee---
            ---...---
            --.....--
            eiiiiiiie
            .........
            .........
            """, "n=nut1 i=ice1 e=entry 4"),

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
