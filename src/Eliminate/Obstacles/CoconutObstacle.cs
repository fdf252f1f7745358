using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A coconut, by how many hits it takes.</summary>
internal static class CoconutObstacle
{
    private static readonly ItemKind coconut = new()
    {
        CountedAs = Coconut1,
        Icon = "middle/04coconut/target_coconut",
        HitEffects = [PARTICLE_COCONUT1, PARTICLE_COCONUT2, PARTICLE_COCONUT3],
        HitSounds = [Sound.Coconut1, Sound.Coconut2, Sound.Coconut3],
        MissileWeight = (10, 110),
        Work = (work, target) => work.Lives(Coconut1, Coconut2, Coconut3) + 2 * work.Missing(target, Coconut1, Coconut2, Coconut3),
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Coconut1] = coconut with { Template = ITEM_COCONUT1 },
        [Coconut2] = coconut with { Template = ITEM_COCONUT2, OwnIcon = "middle/04coconut/2" },
        [Coconut3] = coconut with { Template = ITEM_COCONUT3, OwnIcon = "middle/04coconut/3" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COCONUT1 = "e_coco1";
    public const string ITEM_COCONUT2 = "e_coco2";
    public const string ITEM_COCONUT3 = "e_coco3";
    public const string PARTICLE_COCONUT1 = "ef_coco1";
    public const string PARTICLE_COCONUT2 = "ef_coco2";
    public const string PARTICLE_COCONUT3 = "ef_coco3";
}
