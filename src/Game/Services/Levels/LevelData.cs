namespace MatchGame;

/// <summary>What the player has reached in one level.</summary>
public sealed class LevelData
{
    /// <summary>The best of all wins.</summary>
    public int Score { get; set; }

    /// <summary>The best of all wins.</summary>
    public int Star { get; set; }

    public int EnterNum { get; set; }

    public int WinNum { get; set; }

    /// <summary>Moves that this player gets beyond the level's own; fewer, when negative.</summary>
    public int Steps { get; set; }

    public LevelBtnType Type { get; set; } = LevelBtnType.NotUnlock;

    /// <summary>Only kept.</summary>
    public int RemainingSteps { get; set; } = -1;
}
