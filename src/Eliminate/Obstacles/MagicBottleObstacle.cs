using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Shoots three drops that hit like missiles.</summary>
internal sealed class MagicBottleObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [MagicBottle] = new()
        {
            Template = ITEM_MAGIC_BOTTLE,
            Behaviour = () => new MagicBottleObstacle(),
            HitEffect = PARTICLE_MAGIC_BOTTLE,
            LastHitEffect = "",
            HitSound = Sound.MagicBottle,
        },
    };

    public override void OnLastLifeLost() => Manager.MagicBottleGenerateDrops(Item);
}

public sealed partial class EliminateReact
{
    private const float DropDelay = 0.2f;

    /// <summary>Three drops shoot out, which hit like missiles.</summary>
    public void MagicBottleGenerateDrops(EliminateItem item)
    {
        var cell = item.GetContainGrid()!;
        var position = cell.Object.Position;
        ShowBaseParticle(PARTICLE_MAGIC_BOTTLE_OPEN, position);
        bool grass = cell.ExistGrass();
        for (int i = 0; i < Released; i++) OneMagicBottleDropFlyReaction(position + new Vector3(0, CellSize, 0), grass);
    }

    /// <summary>Each looks for its target when those before it have theirs.</summary>
    private void OneMagicBottleDropFlyReaction(Vector3 startPosition, bool shouldSpreadGrass)
    {
        if (manager.FindMostDestroyGrid(true, out _, MagicBottle) is not { } target) return;
        var end = target.Object.Position;
        target.MissleLock(true, record: true);
        manager.PlaySound(Sound.GeneratorCreateFly, startPosition);
        if (manager.GetEffect(PARTICLE_MAGIC_BOTTLE_TAIL) is { } drop) Throw(drop, startPosition, end, Flight(drop, Hit), DropDelay, 2);
        else Hit();

        void Hit()
        {
            target.MissleLock(false, record: true);
            OnOneMissleFlyComplete(target, end, shouldSpreadGrass);
            ShowBaseParticle(PARTICLE_MAGIC_BOTTLE, end);
        }
    }
}

public sealed partial class EliminateManager
{
    public void MagicBottleGenerateDrops(EliminateItem item) => reactions!.MagicBottleGenerateDrops(item);
}

public static partial class EliminateConstant
{
    public const string ITEM_MAGIC_BOTTLE = "e_mbottle";
    public const string PARTICLE_MAGIC_BOTTLE = "ef_mbottle";
    public const string PARTICLE_MAGIC_BOTTLE_OPEN = "ef_mbottle_open";
    public const string PARTICLE_MAGIC_BOTTLE_TAIL = "ef_mbottle_tail";
}
