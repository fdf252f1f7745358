namespace MatchGame;

/// <summary>The groups in which players compete.</summary>
public sealed class GroupServices;
