using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A bag that takes the colour of what hits it, and matches as that colour.</summary>
internal static class DyeBagObstacle
{
    private static readonly ItemKind dyeOnlyBag = new() { CountedAs = DyeOnlyBag, HitEffect = PARTICLE_DYE_FLUID, HitSound = Sound.Dye, LetsGrassIn = IsOpen };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [DyeBag] = new()
        {
            Template = ITEM_DYE_BAG,
            CountedAs = DyeOnlyBag,
            FlyingCopy = FLY_DYE_BAG,
            EffectOfLife = (isDying, life) => life == 1 ? PARTICLE_DYE_BOW : PARTICLE_DYE_FLUID,
            HitSound = Sound.Dye,
            LetsGrassIn = IsOpen,
            TakesColour = true,
        },
        [DyeOnlyBag] = dyeOnlyBag with { TakesColour = true, Template = ITEM_DYE_ONLY_BAG, FlyingCopy = FLY_DYE_ONLY_BAG },
        [DyeOnlyBag1] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG1 },
        [DyeOnlyBag2] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG2 },
        [DyeOnlyBag3] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG3 },
        [DyeOnlyBag4] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG4 },
        [DyeOnlyBag5] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG5 },
        [DyeOnlyBag6] = dyeOnlyBag with { FlyingCopy = FLY_DYE_ONLY_BAG6 },
        [Cherry] = new() { FlyingCopy = FLY_CHERRY, HitSound = Sound.Cherry },
    };

    private static bool IsOpen(EliminateItem bag) => bag.lifeIndex == 0;
}

public static partial class EliminateConstant
{
    public const string ITEM_DYE_BAG = "e_dyebag";
    public const string ITEM_DYE_ONLY_BAG = "e_dyeobag";
    public const string FLY_DYE_BAG = "e_deggfly";
    public const string FLY_DYE_ONLY_BAG = "e_doeggfly";
    public const string FLY_DYE_ONLY_BAG1 = "e_doegg1fly";
    public const string FLY_DYE_ONLY_BAG2 = "e_doegg2fly";
    public const string FLY_DYE_ONLY_BAG3 = "e_doegg3fly";
    public const string FLY_DYE_ONLY_BAG4 = "e_doegg4fly";
    public const string FLY_DYE_ONLY_BAG5 = "e_doegg5fly";
    public const string FLY_DYE_ONLY_BAG6 = "e_doegg6fly";
    public const string FLY_CHERRY = "e_cherry_fly";
    public const string PARTICLE_DYE_FLUID = "ef_ob_fluid";
    public const string PARTICLE_DYE_BOW = "ef_dye_bow";
}
