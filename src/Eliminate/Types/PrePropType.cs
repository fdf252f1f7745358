namespace EliminateModule;

/// <summary>Boosters chosen before a level.</summary>
public enum PrePropType
{
    Bomb = 0,
    Line = 1,
    Missle = 2,
    Exchange = 3,
    None = 4,
}
