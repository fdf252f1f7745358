namespace MatchGame;

/// <summary>The servers that this build of the game talks to.</summary>
/// <param name="Addresses">For players.</param>
/// <param name="TestAddresses">For testers.</param>
/// <param name="ProjectId">What the servers call this game.</param>
public sealed record NBSdkSettings(IPAddresses Addresses, IPAddresses TestAddresses, string ProjectId)
{
    public const string Path = "NBSdkSettings";
}
