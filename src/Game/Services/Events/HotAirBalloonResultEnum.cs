namespace MatchGame;

public enum HotAirBalloonResultEnum
{
    None = 0,
    Victory = 1,
    Fail = 2,
}
