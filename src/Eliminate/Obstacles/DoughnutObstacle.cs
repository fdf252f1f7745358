using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>What has to fall out of the board: a doughnut, or a panda.</summary>
internal static class DoughnutObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [DoughNut] = new()
        {
            Template = ITEM_DOUGHNUT,
            CountedAs = DoughNut,
            Icon = "middle/07doughnut/target_doughnut",
            FlyingCopy = FLY_DOUGHNUT,
            HitSound = Sound.TargetCat,
            MissileWeight = (0, 0),
        },
        [DoughNut1] = new()
        {
            Template = ITEM_DOUGHNUT1,
            CountedAs = DoughNut,
            Icon = "middle/07doughnut/target_doughnut1",
            FlyingCopy = FLY_DOUGHNUT1,
            HitSound = Sound.TargetCat,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_DOUGHNUT = "e_dnut";
    public const string ITEM_DOUGHNUT1 = "e_dnut1";
    public const string FLY_DOUGHNUT = "e_dnut_fly";
    public const string FLY_DOUGHNUT1 = "e_dnut1_fly";
}
