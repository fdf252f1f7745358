using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A penguin in a block of ice that has to fall out of the board.</summary>
internal static class PenguinObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Penguin] = new()
        {
            Template = ITEM_PENGUIN,
            Cells = (PenguinListener, 2, 2),
            Icon = "middle/34penguin/target_penguin",
            FlyingCopy = FLY_PENGUIN,
            MissileWeight = (0, 0),
        },
        [PenguinListener] = new() { Template = ITEM_PENGUIN_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_PENGUIN = "e_penguin";
    public const string ITEM_PENGUIN_LISTENER = "e_penguinl";
    public const string FLY_PENGUIN = "e_penguin_fly";
    public const string PARTICLE_PENGUIN = "ef_penguin";
}
