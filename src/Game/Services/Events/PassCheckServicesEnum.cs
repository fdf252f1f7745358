namespace MatchGame;

public enum PassCheckServicesEnum
{
    None = 0,
    Tutorial = 1,
    ActivityStart = 2,
    ActivityEnd = 3,
}
