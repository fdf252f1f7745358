namespace EliminateModule;

/// <summary>How a collected item flies to its target.</summary>
public enum EliminateFlyType
{
    None = 0,
    TargetNormal = 1,
    TargetShake = 2,
    TargetPop = 3,
}
