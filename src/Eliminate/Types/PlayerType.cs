namespace EliminateModule;

/// <summary>The player's branch of the levels; <see cref="None"/> plays the main levels only.</summary>
public enum PlayerType
{
    None = 0,
    A = 1,
    B = 2,
    C = 3,
    D = 4,
    E = 5,
    F = 6,
    G = 7,
}
