/*
 * Describes the clay kind and adds one reaction of its own, a wave when something lands below. The
 * rest comes from the data in Kinds and from the Obstacle base class.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Clay over a piece.</summary>
internal sealed class TileObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Tile] = new()
        {
            Template = ITEM_TILE,
            Behaviour = () => new TileObstacle(),
            Icon = "top/04tile/target_tile",
            HitEffect = PARTICLE_TILE,
            HitSound = Sound.Tile,
            MissileWeight = (20, 120),
            Work = TargetWork.ByLives,
            KeepsTemplateLife = true,
            HidesCell = true,
        },
    };

    /// <summary>
    /// Only for show: nothing waits for the clip, and a missing child or animator just means no
    /// wave.
    /// </summary>
    public override void OnLandedBelow() => Item.showGO?.Find("tiles")?.Get<Animator>()?.Play("wave");
}

public static partial class EliminateConstant
{
    public const string ITEM_TILE = "e_tile";
    public const string PARTICLE_TILE = "ef_tile";
}
