namespace EliminateModule;

/// <summary>Where the difficulty strategy plans specials to form. Nothing is planned yet: every answer lets the board play freely.</summary>
public sealed partial class DynamicStrategyGeneratePropInfor
{
    /// <summary>One match on the board, real or planned.</summary>
    public sealed class MatchInfor
    {
        public EliminateItemType syntheticType;
        public EliminateItemType matchType;
        public int[] matchH = [];
        public int[] matchW = [];
        public int syntheticIndexH;
        public int syntheticIndexW;
        public int index;
        public int minWeight;
        public int maxWeight;
        public int totalWeight;
    }
}
