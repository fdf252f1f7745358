using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Moles that come up again when a move leaves them alone.</summary>
internal static class WhackAMoleObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [WhackAMole] = new()
        {
            Template = ITEM_WHACK_A_MOLE,
            Cells = (WhackAMoleListener, 2, 2),
            Icon = "middle/33whack_a_mole/target_mole",
            MissileWeight = (20, 120),
        },
        [WhackAMoleListener] = new() { Template = ITEM_WHACK_A_MOLE_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_WHACK_A_MOLE = "e_wamole";
    public const string ITEM_WHACK_A_MOLE_LISTENER = "e_wamolel";
    public const string PARTICLE_WHACK_A_MOLE = "ef_wamole";
    public const string PARTICLE_WHACK_A_MOLE_HIDE = "ef_wamoleh";
}
