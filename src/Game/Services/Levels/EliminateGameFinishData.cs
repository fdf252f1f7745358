namespace MatchGame;

/// <param name="RefreshTooMany">The board could not be played on.</param>
public sealed record EliminateGameFinishData(int Level, bool IsWin, bool RefreshTooMany);
