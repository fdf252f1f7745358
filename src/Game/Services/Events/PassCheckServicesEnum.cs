namespace MatchGame;

public enum PassCheckServicesEnum
{
    None = 0,

    /// <summary>It runs, but is still to be explained: levels bring no badges yet.</summary>
    Tutorial = 1,
    ActivityStart = 2,

    /// <summary>It is over, and what was left is still to be handed out.</summary>
    ActivityEnd = 3,
}
