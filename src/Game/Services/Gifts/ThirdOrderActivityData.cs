namespace MatchGame;

/// <summary>The winning streak.</summary>
public sealed class ThirdOrderActivityData
{
    /// <summary>1 once the player takes part.</summary>
    public int Start { get; set; }

    public int VictoryNum { get; set; }

    /// <summary>The jar that the streak has filled: 0 to 3.</summary>
    public int Stage { get; set; }
}
