using EliminateModule;

namespace MatchGame;

/// <summary>The strategy at work.</summary>
public sealed class LevelStrategyEnd
{
    /// <summary>What uses it up.</summary>
    public LevelStrategyEndEnum[] levelStrategyEndEnum { get; set; } = [];

    /// <summary>How often it may still be used; none is at work when nothing is left.</summary>
    public int num { get; set; }

    public int Priority { get; set; }

    /// <summary>The board's level of the strategy.</summary>
    public int difficulty { get; set; }

    public DynamicStrategy dynamicStrategy { get; set; }

    public LevelStrategyTpye levelStrategyTpye { get; set; }
}
