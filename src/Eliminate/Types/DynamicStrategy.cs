namespace EliminateModule;

/// <summary>How the board leans while it deals new pieces.</summary>
public enum DynamicStrategy
{
    None = 0,
    Hard = 1,
    Easy = 2,
    AlmostWin = 3,
}
