using Engine;

namespace EliminateModule;

// How often a spawner repeats its last colour. A small rate is a hindrance: when the repeat fails, that colour is left out of the draw.
public sealed partial class EliminateDynamicStrategy
{
    /// <summary>One level of a strategy. Its first segment whose time has come decides.</summary>
    public sealed class Item : ITemplateData
    {
        public string name = "";
        public Segment[] segments = [];
    }

    /// <summary>Without a rule by moves left it acts after every so many moves.</summary>
    public class Segment : ITemplateData
    {
        public string name = "";

        /// <summary>Acts while the moves left are such a part of all moves.</summary>
        public bool useStepRate;

        public float stepRateStart = 1;
        public float stepRateEnd;

        /// <summary>Data may say it, but the gap counts wherever no rule by moves left does.</summary>
        public bool useStepGap;

        /// <summary>Acts in every move after so many others.</summary>
        public int stepGap = 1;

        /// <summary>Acts while no more moves are left.</summary>
        public bool useStepLeft;

        public int stepLeft;

        /// <summary>How many columns or rows from the last move it reaches.</summary>
        public int radius = 10;

        /// <summary>How likely the last colour comes again.</summary>
        public float rate;

        public bool ActsNow(int usedMoves, int leftMoves, int totalMoves)
        {
            if (useStepLeft) return leftMoves <= stepLeft;
            if (useStepRate) return (float)leftMoves / totalMoves is var part && stepRateEnd <= part && part <= stepRateStart;
            return usedMoves >= 1 && usedMoves % (stepGap + 1) == 0;
        }
    }

    public sealed class AlmostWinItem : ITemplateData
    {
        public string name = "";
        public AlmostWinSegment[] segments = [];
    }

    /// <summary>Acts while such a part of the targets is left.</summary>
    public sealed class AlmostWinSegment : Segment
    {
        public float targetRateStart = 1;
        public float targetRateEnd;
    }
}
