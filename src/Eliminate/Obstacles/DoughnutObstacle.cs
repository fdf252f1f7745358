using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>What has to fall out of the board: a doughnut, or a panda.</summary>
internal sealed class DoughnutObstacle : Obstacle
{
    private static readonly ItemKind doughNut = new()
    {
        CountedAs = DoughNut,
        HitSound = Sound.TargetCat,
        FallsOut = true,
        LetsGrassIn = _ => true,
        Work = (work, target) => work.CountDoughnutPathLength(work.Wanted(target)),
        TakesHammer = _ => false,
        Clearance = Clearance.Stays,
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [DoughNut] = doughNut with
        {
            Template = ITEM_DOUGHNUT,
            Icon = "middle/07doughnut/target_doughnut",
            FlyingCopy = FLY_DOUGHNUT,
            MissileWeight = (0, 0),
        },
        [DoughNut1] = doughNut with
        {
            Template = ITEM_DOUGHNUT1,
            Behaviour = () => new DoughnutObstacle(),
            Icon = "middle/07doughnut/target_doughnut1",
            FlyingCopy = FLY_DOUGHNUT1,
        },
    };

    private EliminatePanda? panda;

    public override void SetUpShow(SceneObject show)
    {
        panda = show.Get<EliminatePanda>();
        panda?.Initialize(Item);
    }

    public override void OnFallTo(EliminateGrid cell) => panda?.StateChanged();

    public override void OnCellCleared() => panda?.OnBelongedGridItemMoved();
}

internal sealed partial class TargetWork
{
    /// <summary>How far all that are wanted still have to fall, those included that an oven will bake.</summary>
    public int CountDoughnutPathLength(int targetCount)
    {
        var average = new Lazy<int>(() => SpawnerToExitAverageLength(DoughNut));
        int length = 0;
        foreach (var grid in grids)
            if (grid?.GetMatchItem()?.itemType is DoughNut or DoughNut1)
            {
                length += ItemToExitPathLength(DoughNut, grid);
                targetCount--;
            }
        foreach (var bears in items.Where(item => item.itemType == BearGenerator))
        {
            length += bears.BroadLifeCount() + 3 * average.Value;
            targetCount -= 3;
        }
        return targetCount > 0 ? length + targetCount * average.Value : length;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_DOUGHNUT = "e_dnut";
    public const string ITEM_DOUGHNUT1 = "e_dnut1";
    public const string FLY_DOUGHNUT = "e_dnut_fly";
    public const string FLY_DOUGHNUT1 = "e_dnut1_fly";
}
