namespace EliminateModule;

/// <summary>The item slots of a cell, from below. Pieces that fall and match stand in <see cref="Middle"/>.</summary>
public enum EliminateLayer
{
    Bottom = 0,
    Down3 = 1,
    Down2 = 2,
    Down1 = 3,
    Middle = 4,
    Up1 = 5,
    Up2 = 6,
    Up3 = 7,
    Top = 8,
}
