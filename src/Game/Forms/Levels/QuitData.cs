namespace MatchGame;

/// <summary>An event whose progress a defeat would cost.</summary>
/// <param name="Language">The text of its name.</param>
/// <param name="Judge">Whether there is anything to lose now.</param>
/// <param name="TurnOn">Shows how much.</param>
public sealed record QuitData(int Priority, Func<int> Language, Func<bool> Judge, Action TurnOn);
