using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateDynamicStrategy
{
    /// <summary>Specials that are to form in a move: in which levels, when, and which.</summary>
    public sealed class PropSegment : ITemplateData
    {
        public string name = "";
        public Qualification qualification = new();
        public Condition condition = new();
        public Generate generate = new();
        public bool isQualified;

        /// <summary>In the planner's order, the best first.</summary>
        public enum PropType { Exchange, Bomb, Horizon, Vertical, Missile }

        /// <summary>The levels and players for whom a segment may act. A rate of 1 takes all, one below 0 nobody.</summary>
        public sealed class Qualification : ITemplateData
        {
            public int number;

            public float strategyNormalRate;
            public float strategyEasyRate;
            public float strategyHardRate;
            public float strategyAlmostWinRate;

            public float branchMainRate;
            public float branchARate;
            public float branchBRate;
            public float branchCRate;
            public float branchDRate;
            public float branchERate;
            public float branchFRate;
            public float branchGRate;

            public float playerTagDefault;
            public float playerTagA;
            public float playerTagB;
            public float playerTagC;
            public float playerTagD;
            public float playerTagE;
            public float playerTagF;
            public float playerTagG;

            public float levelDifficultyNormalRate;
            public float levelDifficultyHardRate;
            public float levelDifficultySuperHardRate;

            /// <summary>Ranges of the level's number, or of its part of all levels. Without any range the segment never acts.</summary>
            public Vector2[] includeLevelRates = [];

            public Vector2[] includeLevelNumbers = [];
            public Vector2[] excludeLevelRates = [];
            public Vector2[] excludeLevelNumbers = [];

            internal float RateOf(DynamicStrategy strategy) => Pick((int)strategy, strategyNormalRate, strategyHardRate, strategyEasyRate, strategyAlmostWinRate);

            internal float RateOf(PlayerType branch) =>
                Pick((int)branch, branchMainRate, branchARate, branchBRate, branchCRate, branchDRate, branchERate, branchFRate, branchGRate);

            internal float TagRateOf(PlayerType tag) =>
                Pick((int)tag, playerTagDefault, playerTagA, playerTagB, playerTagC, playerTagD, playerTagE, playerTagF, playerTagG);

            internal float RateOf(LevelDifficulty difficulty) =>
                Pick((int)difficulty, levelDifficultyNormalRate, levelDifficultyHardRate, levelDifficultySuperHardRate);

            /// <summary>What the strategy doesn't know, it doesn't restrict.</summary>
            private static float Pick(int index, params ReadOnlySpan<float> rates) => (uint)index < (uint)rates.Length ? rates[index] : float.MaxValue;
        }

        /// <summary>The moves on which a segment acts. Everything set must hold; of several ranges one.</summary>
        public sealed class Condition : ITemplateData
        {
            /// <summary>How much of the work on the targets is done, from 0 to 1.</summary>
            public Vector2[] targetRates = [];

            /// <summary>How much of it is left.</summary>
            public Vector2[] targetLeftNumbers = [];

            /// <summary>Over so many moves the two below are measured.</summary>
            public int targetAdvanceStep = -1;

            public Vector2[] targetAdvanceRate = [];
            public Vector2[] targetAdvanceNumber = [];

            /// <summary>Which part of the moves is used.</summary>
            public Vector2[] stepRates = [];

            public int stepGap = -1;
            public Vector2[] stepLeft = [];

            // So many moves without a new special of that kind.
            public int exchangeNotGenerateStep = -1;
            public int bombNotGenerateStep = -1;
            public int horizonNotGenerateStep = -1;
            public int verticalNotGenerateStep = -1;
            public int missileNotGenerateStep = -1;

            /// <summary>Acting starts these counts anew.</summary>
            public bool clearNotGenerateStepCount = true;

            internal int[] NotGenerateSteps => [exchangeNotGenerateStep, bombNotGenerateStep, horizonNotGenerateStep, verticalNotGenerateStep, missileNotGenerateStep];
        }

        /// <summary>What is to form: for each kind how many at least and at most, and near which others.</summary>
        public sealed class Generate : ITemplateData
        {
            // By falling pieces.
            public Vector2 exchangeRange;
            public Vector2 bombRange;
            public Vector2 horizonRange;
            public Vector2 verticalRange;
            public Vector2 missileRange;
            public Vector2 matchRange;
            public PropType[] exchangeGather = [];
            public PropType[] bombGather = [];
            public PropType[] horizonGather = [];
            public PropType[] verticalGather = [];
            public PropType[] missileGather = [];

            // Left to the player, one swap away.
            public Vector2 interExchangeRange;
            public Vector2 interBombRange;
            public Vector2 interHorizonRange;
            public Vector2 interVerticalRange;
            public Vector2 interMissileRange;
            public PropType[] interExchangeGather = [];
            public PropType[] interBombGather = [];
            public PropType[] interHorizonGather = [];
            public PropType[] interVerticalGather = [];
            public PropType[] interMissileGather = [];

            /// <summary>How often a move may be planned anew.</summary>
            public Vector2 times = new(10, 20);

            /// <summary>How many falls ahead are planned.</summary>
            public Vector2 depth = new(10, 20);

            internal Vector2[] Ranges => [exchangeRange, bombRange, horizonRange, verticalRange, missileRange, matchRange];

            internal Vector2[] InterRanges => [interExchangeRange, interBombRange, interHorizonRange, interVerticalRange, interMissileRange];

            internal PropType[][] Gathers => [exchangeGather, bombGather, horizonGather, verticalGather, missileGather];

            internal PropType[][] InterGathers => [interExchangeGather, interBombGather, interHorizonGather, interVerticalGather, interMissileGather];
        }
    }
}
