namespace MatchGame;

/// <summary>A level that the player gave up.</summary>
public sealed class EliminateFailData
{
    public int Level { get; set; }

    /// <summary>0 after the last move, 1 on the way out.</summary>
    public int FailureType { get; set; }

    /// <summary>It was the highest level open.</summary>
    public bool ClearanceNewLevel { get; set; }
}
