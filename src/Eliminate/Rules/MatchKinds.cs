using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>The kinds of matches, the best first. A kind takes its pieces away from those after it.</summary>
internal static class MatchKinds
{
    public const int Plain = 5;

    /// <summary>Matches as they lie on the board. The special is born at the O.</summary>
    public static readonly MatchKind[] Complete =
    [
        new(Exchange,
            "o../o../Ooo/o../o..", "..o/..o/ooO/..o/..o", "..o../..o../ooOoo", "ooOoo/..o../..o..", "o/o/O/o/o", "ooOoo"),
        new(Bomb,
            ".o../.o../oOoo/.o..", "..o./..o./ooOo/..o.", "..o./ooOo/..o./..o.", ".o../oOoo/.o../.o..", "o../o../Ooo/o..",
            ".o../.o../oOoo", "..o/..o/ooO/..o", "..o./..o./ooOo", "..o/ooO/..o/..o", "ooOo/..o./..o.", "o../Ooo/o../o..",
            "oOoo/.o../.o..", "o../o../Ooo", "..o/..o/ooO", "Ooo/o../o..", "ooO/..o/..o", ".o./.o./oOo", "..o/ooO/..o",
            "oOo/.o./.o.", "o../Ooo/o..", ".o./oOo/.o."),
        new(Horizon, "o/o/O/o"),
        new(Vertical, "oOoo"),
        new(Missle,
            "o./oo/Oo", ".o/oo/oO", ".oo/ooO", "ooO/.oo", "oO/oo/.o", "Oo/oo/o.", "Ooo/oo.", "oo./Ooo", "oo/Oo"),
        new(None, "o/O/o", "oOo"),
    ];

    /// <summary>
    /// The same, one swap away. The third kind ends as a row of four and the fourth as a column: the difficulty strategy
    /// plans with their names, although the specials that they make are the other way round.
    /// </summary>
    public static readonly MatchKind[] OneSwapAway =
    [
        new(Exchange, "..v../oo.oo", "oo.oo/..^..", ".o/.o/>./.o/.o", "o./o./.</o./o."),
        new(Bomb,
            "..o./..o./oo.</..o.", ".o../.o../>.oo/.o..", "..o./oo.</..o./..o.", ".o../>.oo/.o../.o..", "..o./..o./oo.<",
            "..o/..o/oo./..^", ".o../.o../>.oo", "o../o../.oo/^..", "oo.</..o./..o.", "..v/oo./..o/..o", ">.oo/.o../.o..",
            "v../.oo/o../o..", ".v./o.o/.o./.o.", ".o./.o./o.o/.^.", ".o../>.oo/.o..", "..o./oo.</..o."),
        new(Horizon, "..v./oo.o", "oo.o/..^.", ".v../o.oo", "o.oo/.^.."),
        new(Vertical, ".o/>./.o/.o", "o./.</o./o.", ".o/.o/>./.o", "o./o./.</o."),
        new(Missle,
            ".v/o./oo/.o", "o.</oo./.o.", "v./.o/oo/o.", ">.o/.oo/.o.", ".oo./>.oo", "oo./.oo/^..", ">.oo/.oo.", "v../.oo/oo.",
            ".o/oo/o./.^", ".o./oo./o.<", "o./oo/.o/^.", ".o./.oo/>.o", "oo.</.oo.", "..v/oo./.oo", ".oo./oo.<", ".oo/oo./..^",
            ".v/o./oo", "o.</oo.", "v./.o/oo", ">.o/.oo", "oo./o.<", "oo/o./.^", ".oo/>.o", "oo/.o/^."),
        new(None,
            ">./.o/.o", ".</o./o.", ".o/>./.o", "o./.</o.", ".o/.o/>.", "o./o./.<", "..v/oo.", "oo./..^", ".v./o.o", "o.o/.^.",
            "v../.oo", ".oo/^..", "oo.<", ">.oo", "o/o/./^", "v/./o/o"),
    ];
}
