using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A flying saucer: after its last hit it takes off and hits the whole page.</summary>
internal sealed class UFOObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [UFO] = new()
        {
            Template = ITEM_UFO,
            Cells = (UFOListener, 2, 2),
            Behaviour = () => new UFOObstacle(),
            Icon = "middle/15ufo/target_ufo",
            FlyingCopy = FLY_UFO,
            SoundOfLife = life => life < 1 ? Sound.UFOExplode : Sound.UFOCharge,
            MissileWeight = (20, 120),
            IsAimedAtMiddle = true,
            BringsSeveral = true,
        },
        [UFOListener] = new() { Template = ITEM_UFO_LISTENER },
    };

    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour)
    {
        Manager.PlaySound(UFO, Position, true, Item.lifeIndex);
        return base.TakesHit(by, listener, out flavour);
    }

    public override void OnLastLifeLost() => Manager.UFOReaction(Item);
}

public sealed partial class EliminateReact
{
    private const float UFODelay = 2.2f;

    public IEnumerator<Wait> UFOReaction(EliminateItem item)
    {
        var (cell, center) = (item.GetContainGrid()!, item.Object.Position);
        ShowBaseParticle(PARTICLE_UFO, center);
        yield return Wait.For(WindUp(UFODelay));
        yield return Wait.For(RuinWave(center, ScreenShakeArea.UFO, cell.ExistGrass(), ReactionCount()));
    }
}

public sealed partial class EliminateManager
{
    public void UFOReaction(EliminateItem item) => StartRoutine(reactions!.UFOReaction(item));
}

public static partial class EliminateConstant
{
    public const string ITEM_UFO = "e_ufo";
    public const string ITEM_UFO_LISTENER = "e_ufol";
    public const string FLY_UFO = "e_ufo_fly";
    public const string PARTICLE_UFO = "ef_ufo";
}
