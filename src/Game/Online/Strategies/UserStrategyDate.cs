using Nimbrel.entry;

namespace MatchGame;

/// <param name="endDateTime">Local time.</param>
public sealed record UserStrategyDate(UserStrategy userStrategy, DateTime endDateTime);
