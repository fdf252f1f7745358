using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A picture that jigsaw boxes complete.</summary>
internal sealed class JigsawObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Jigsaw] = new()
        {
            Template = ITEM_JIGSAW,
            Icon = "top/05jigsaw/target_jigsaw",
            Lay = (page, record, _) => page.InitilizeOneJigSaw(record),
            PartsLeft = page => page.GetJigsawLeftCount(),
        },
        [JigsawListener] = new() { Template = ITEM_JIGSAW_LISTENER, HidesCell = true },
        [JigsawBox] = new()
        {
            Template = ITEM_JIGSAW_BOX,
            Behaviour = () => new JigsawObstacle(),
            PartOf = Jigsaw,
            FlyingCopy = FLY_JIGSAW_BOX,
            HitEffect = PARTICLE_JIGSAW_BOX1,
            HitSounds = [Sound.JigsawBox1, Sound.JigsawBox2],
            MissileWeight = (20, 120),
            LetsGrassIn = _ => true,
        },
    };

    public override void OnLastLifeLost() => Manager.CollectOneJigsawPiece(Item);
}

public static partial class EliminateConstant
{
    public const string ITEM_JIGSAW = "e_jigsaw";
    public const string ITEM_JIGSAW_LISTENER = "e_jigsawl";
    public const string ITEM_JIGSAW_BOX = "e_jigsawb";
    public const string FLY_JIGSAW_BOX = "e_jigsaw_fly";
    public const string PARTICLE_JIGSAW_BOX1 = "ef_jigsawb1";
    public const string PARTICLE_JIGSAW_PIECE = "ef_jigsawp";
    public const string PARTICLE_JIGSAW_LAND = "ef_jigsawland";
}
