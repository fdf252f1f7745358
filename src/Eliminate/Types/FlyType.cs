namespace EliminateModule;

/// <summary>What a flying copy is for.</summary>
public enum FlyType
{
    None = 0,
    Target = 1,
    Generate = 2,
}
