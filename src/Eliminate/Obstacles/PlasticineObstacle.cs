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
            FlyingCopy = FLY_PLASTICINE,
            HitEffect = PARTICLE_PLASTICINE,
            HitSound = Sound.Plasticine,
        },
    };

    public override void OnLifeLost() => Manager.OnPlasticineChanged();
}

public static partial class EliminateConstant
{
    public const string ITEM_PLASTICINE = "e_plast";
    public const string FLY_PLASTICINE = "e_plast_fly";
    public const string PARTICLE_PLASTICINE = "ef_plast";
}
