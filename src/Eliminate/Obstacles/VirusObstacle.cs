using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Moss over a piece. It grows by a cell after each move that destroys none of it.</summary>
internal sealed class VirusObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Virus] = new()
        {
            Template = ITEM_VIRUS,
            Behaviour = () => new VirusObstacle(),
            FlyingCopy = FLY_VIRUS,
            HitEffect = PARTICLE_VIRUS,
            HitSound = Sound.Virus,
        },
    };

    public override void OnLifeLost() => Manager.OnVirusChanged();
}

public static partial class EliminateConstant
{
    public const string ITEM_VIRUS = "e_virus";
    public const string FLY_VIRUS = "e_virus_fly";
    public const string PARTICLE_VIRUS = "ef_virus";
}
