namespace EliminateModule;

/// <summary>Tables by direction have four entries; <see cref="None"/> marks an absent spawner, exit, portal or wall.</summary>
public enum EliminateDirection
{
    Up = 0,
    Down = 1,
    Left = 2,
    Right = 3,
    None = 4,
}
