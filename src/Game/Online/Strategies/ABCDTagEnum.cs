namespace MatchGame;

/// <summary>Saved as its number.</summary>
public enum ABCDTagEnum
{
    None = 0,
    A = 1,
    B = 2,
    C = 3,
    D = 4,
    End = 5,
}
