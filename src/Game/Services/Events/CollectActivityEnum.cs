namespace MatchGame;

public enum CollectActivityEnum
{
    NotOpen = 0,
    Open = 1,
}
