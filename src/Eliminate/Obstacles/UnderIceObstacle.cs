using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Ice below a piece, by how many hits it takes.</summary>
internal static class UnderIceObstacle
{
    private static readonly ItemKind underIce = new()
    {
        CountedAs = UnderIce,
        UnlistedIcon = "bottom/07under_ice/target_under_ice",
        FlyingCopy = FLY_UNDER_ICE,
        HitEffect = PARTICLE_ICE,
        LastHitEffect = PARTICLE_WATER,
        SoundOfLife = life => life == 0 ? Sound.UnderIce1 : Sound.UnderIce2,
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [UnderIce] = underIce with { Template = ITEM_UNDER_ICE },
        [UnderIce1] = underIce with { Template = ITEM_UNDER_ICE1 },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_UNDER_ICE = "e_uice";
    public const string ITEM_UNDER_ICE1 = "e_uice1";
    public const string FLY_UNDER_ICE = "e_uicefly";
    public const string PARTICLE_ICE = "ef_ice";
    public const string PARTICLE_WATER = "ef_water";
}
