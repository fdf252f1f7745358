namespace Levels;

// Pictures with large things in them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Workshop =>
    [
        .. Picture("A lawn mower with big wheels", """
            ll-------
            -ll------
            --ll-----
            --.......
            --.ttttt.
            --.ttttt.
            --.......
            --nnn.nnn
            --nln.nln
            --nnnlnnn
            """, "t=~turf5 n=nut1+lawn l=lawn 4 through"),

        .. Picture("A claw hammer", """
            .......--
            cccccc..-
            cccccc...
            .......-.
            --...----
            --...----
            --...----
            --...----
            --...----
            """, "c=crate2 4"),
    ];
}
