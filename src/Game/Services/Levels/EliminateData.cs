namespace MatchGame;

/// <summary>What a won level brought, for everybody who counts wins. It compares with the player's record from before this win.</summary>
public sealed class EliminateData
{
    public int Level { get; set; }

    public int Score { get; set; }

    /// <summary>By how much the score beats the best one so far.</summary>
    public int AddScore { get; set; }

    public int Star { get; set; }

    /// <summary>Stars that the level had not brought before.</summary>
    public int AddStar { get; set; }

    /// <summary>It was the highest level open.</summary>
    public bool ClearanceNewLevel { get; set; }

    public LevelBtnEnum Type { get; set; } = LevelBtnEnum.Normal;
}
