namespace MatchGame;

/// <summary>How far a stage of the collection is.</summary>
public enum CollectItemEnum
{
    /// <summary>Later.</summary>
    Lock = 0,

    /// <summary>It is being filled.</summary>
    Unlock = 1,

    /// <summary>Done, with its gift given.</summary>
    Receive = 2,
}
