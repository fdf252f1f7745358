/*
 * Describes the plasticine kind and ties it to the board in two places. Each lost life is reported
 * to the manager, and PlasticineSpread hands the growth itself to the shared Spread method with
 * two tests for plasticine.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Grows by a cell after each move that destroys none of it.</summary>
internal sealed class PlasticineObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Plasticine] = new()
        {
            Template = ITEM_PLASTICINE,
            Behaviour = () => new PlasticineObstacle(),
            UnlistedIcon = "bottom/06plasticine/target_plasticine",
            FlyingCopy = FLY_PLASTICINE,
            HitEffect = PARTICLE_PLASTICINE,
            HitSound = Sound.Plasticine,
        },
    };

    public override void OnLifeLost() => Manager.OnPlasticineChanged();
}

public sealed partial class EliminateReact
{
    /// <summary>
    /// The second test ignores its first two arguments, so the cell alone decides whether it can be
    /// grown into. The result may be null, and callers must allow for that.
    /// </summary>
    public EliminateGrid? PlasticineSpread() => Spread(Plasticine, Sound.PlasticineSpread,
        cell => cell.ExistPlasticine(), (_, _, cell) => cell.CanPlasticineSpread());
}

public static partial class EliminateConstant
{
    public const string ITEM_PLASTICINE = "e_plast";
    public const string FLY_PLASTICINE = "e_plast_fly";
    public const string PARTICLE_PLASTICINE = "ef_plast";
}
