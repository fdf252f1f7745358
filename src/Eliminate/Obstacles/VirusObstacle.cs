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

public sealed partial class EliminateReact
{
    /// <summary>Needs a piece to sit on, and walls stop it.</summary>
    public EliminateGrid? VirusSpread() => Spread(Virus, Sound.VirusSpread,
        cell => cell.ExistVirus(), (from, side, cell) => cell.CanVirusSpread() && !from.ExistClapBoard(side));
}

public static partial class EliminateConstant
{
    public const string ITEM_VIRUS = "e_virus";
    public const string FLY_VIRUS = "e_virus_fly";
    public const string PARTICLE_VIRUS = "ef_virus";
}
