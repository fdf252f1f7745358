namespace EliminateModule;

/// <summary>One reaction on its way from the rules to the component that plays it.</summary>
public sealed class EliminateReactInfo
{
    public EliminateReactType reactType;

    /// <summary>For a match: the special that it makes, or none.</summary>
    public EliminateItemType syntheticType;

    /// <summary>For a match: where the special is born.</summary>
    public EliminateGrid? syntheticGrid;

    /// <summary>For a match: its pieces; the first one's type is the colour.</summary>
    public EliminateItem[]? matchItems;

    /// <summary>The special that fires.</summary>
    public EliminateItem? propItem;

    /// <summary>The other special of a pair, or the piece that a colour ball was swapped with.</summary>
    public EliminateItem? mixItem;

    /// <summary>The colour that a colour ball clears.</summary>
    public EliminateItemType exchangeType;
}
