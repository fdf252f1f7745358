using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>One wafer over many cells. One broken cell breaks it whole.</summary>
internal static class WaferBiscuitsObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [WaferBiscuits] = new() { Template = ITEM_WAFER_BISCUITS, Icon = "middle/21wafer_biscuits/target_wafer_biscuits", MissileWeight = (20, 120) },
        [WaferBiscuitsListener] = new()
        {
            Template = ITEM_WAFER_BISCUITS_LISTENER,
            HitEffect = PARTICLE_WAFER_BREAK,
            LastHitEffect = "",
            SoundOfLife = life => life == 0 ? Sound.WaferBiscuitsBomb : Sound.WaferBiscuitsBreak,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_WAFER_BISCUITS = "e_waferb";
    public const string ITEM_WAFER_BISCUITS_LISTENER = "e_waferbl";
    public const string PARTICLE_WAFER_BREAK = "ef_waferbreak";
    public const string PARTICLE_WAFER_BOMB = "ef_waferbomb";
}
