using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A wall between two cells.</summary>
internal static class ClapBoardObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [ClapBoard] = new() { Template = ITEM_CLAPBOARD, HitEffect = PARTICLE_CLAPBOARD, HitSound = Sound.Clapboard },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_CLAPBOARD = "e_clapd";
    public const string PARTICLE_CLAPBOARD = "ef_ob_pillar";
}
