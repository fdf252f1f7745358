namespace MatchGame;

/// <param name="oldUserId">Null at the first login of a run.</param>
public delegate void ServerAccountChanged(string? oldUserId, string newUserId);
