namespace MatchGame;

/// <summary>What this build of the game leaves out.</summary>
public static class ProjectConfig
{
    /// <summary>The settings offer a social login.</summary>
    public static readonly bool EnableFacebook;

    public static readonly bool EnableServer;
}
