namespace MatchGame;

/// <summary>The player's team.</summary>
public sealed class TeamServices;
