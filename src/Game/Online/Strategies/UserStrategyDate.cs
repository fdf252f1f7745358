/*
 * Pairs a strategy with the moment at which it ends.
 */
using Nimbrel.entry;

namespace MatchGame;

public sealed record UserStrategyDate(UserStrategy userStrategy, DateTime endDateTime);
