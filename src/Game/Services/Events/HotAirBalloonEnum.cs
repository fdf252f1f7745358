namespace MatchGame;

public enum HotAirBalloonEnum
{
    None = 0,

    /// <summary>Offered.</summary>
    NotJoined = 1,

    /// <summary>The player takes part.</summary>
    Open = 2,

    /// <summary>Over; the result is on its way.</summary>
    Query = 3,

    /// <summary>The result waits for the player.</summary>
    Receive = 4,
}
