namespace MatchGame.Server;

/// <param name="Starts">Of the time in which it counts.</param>
/// <param name="Made">When its first member joined. What the invented ones do is counted from there.</param>
internal sealed record Group(string Id, int Category, int Level, DateTimeOffset Starts, DateTimeOffset Ends, DateTimeOffset Made);
