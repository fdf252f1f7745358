namespace MatchGame;

/// <summary>A level whose goals are met, as long as its win is celebrated. The next start completes it if nobody else does.</summary>
/// <param name="Life">Lives that the win gives back.</param>
public sealed record WonLevel(int Level, LevelBtnEnum Type, int Score, int Coins, int Life);
