namespace MatchGame;

public enum IndividualCompetitionEnum
{
    None = 0,

    /// <summary>Offered.</summary>
    Introduce = 1,

    /// <summary>The player takes part.</summary>
    Open = 2,

    /// <summary>Over, with a result to show.</summary>
    Reward = 3,
}
