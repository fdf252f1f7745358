using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Cups on one cloth, which goes with the last of them.</summary>
internal static class LinkerObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Linker] = new() { Template = ITEM_LINKER, Icon = "middle/16linker/target_linker", MissileWeight = (20, 120) },
        [LinkListener1] = new() { Template = ITEM_LINK_LISTENER, Icon = "middle/16linker/target_linker" },
        [LinkListener2] = new()
        {
            Template = ITEM_LINK_LISTENER,
            Icon = "middle/16linker/target_linker",
            HitEffect = PARTICLE_LINKER_CUP,
            LastHitEffect = "",
            HitSounds = [Sound.None, Sound.LinkerListener],
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_LINKER = "e_link";
    public const string ITEM_LINK_LISTENER = "e_linkl2";
    public const string PARTICLE_LINKER_CUP = "ef_link_cup";
    public const string PARTICLE_LINKER_PATH = "ef_link_path";
}
