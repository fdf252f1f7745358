namespace EliminateModule;

public sealed partial class DynamicStrategyGeneratePropInfor
{
    /// <summary>One match on a board that is only thought of.</summary>
    public sealed class MatchInfor
    {
        /// <summary>None for a plain match.</summary>
        public EliminateItemType syntheticType;

        public EliminateItemType matchType;

        /// <summary>Where the special is born.</summary>
        public int syntheticIndexH;

        public int syntheticIndexW;

        // For whoever has to choose among many.
        public int index;
        public int minWeight = int.MaxValue;
        public int maxWeight;
        public int totalWeight;

        internal UInt128 Cells;

        /// <summary>The rows of its cells, from the bottom up and each row from the left; their columns are <see cref="matchW"/>.</summary>
        public int[] matchH => [.. Places().Select(cell => cell / CellSet.Width)];

        public int[] matchW => [.. Places().Select(cell => cell % CellSet.Width)];

        internal int BornCell => syntheticIndexH * CellSet.Width + syntheticIndexW;

        private IEnumerable<int> Places()
        {
            for (var cells = Cells; cells != 0;) yield return cells.TakeFirst();
        }
    }
}
