namespace MatchGame;

/// <summary>Who is ranked.</summary>
public enum CategoryEnum
{
    friend_fb = 0,
    team = 1,

    /// <summary>All players.</summary>
    ordinary = 2,
}
