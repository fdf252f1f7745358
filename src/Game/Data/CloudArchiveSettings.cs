namespace MatchGame;

/// <summary>What stays on the device when a player's record goes to the server.</summary>
public sealed record CloudArchiveSettings
{
    public const string Path = "CloudArchive/CloudArchiveSettings";

    public required string[] IgnoreFieldList { get; init; }
}
