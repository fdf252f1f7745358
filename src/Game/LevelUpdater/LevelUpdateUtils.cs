namespace MatchGame;

public static class LevelUpdateUtils
{
    /// <summary>The version without its last number: the folder in which the server keeps it.</summary>
    public static string SubVersionLastNum(string version) => version.LastIndexOf('.') is >= 0 and var dot ? version[..dot] : version;
}
