namespace MatchGame;

/// <param name="TurnOn">Puts the strategy to work.</param>
/// <param name="action">Runs at each entry while it is at work.</param>
public sealed record LevelStrategyData(int Priority, Func<bool> Judge, Func<bool> TurnOn, Action? action = null);
