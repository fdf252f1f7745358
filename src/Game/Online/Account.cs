namespace MatchGame;

/// <summary>Who plays: the user whom the server knows, and the way to log in and out.</summary>
public static class Account
{
    /// <summary>The user of the last run, until the server has answered.</summary>
    public static void SetLastLoggedInUserInfo() { }

    public static void Init() { }
}
