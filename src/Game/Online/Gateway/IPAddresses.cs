namespace MatchGame;

/// <summary>Where a server listens. Without a host it is the game's own one.</summary>
public sealed record IPAddresses(string Host = "", int Port = 0, bool UseHttpsProtocol = false);
