using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A rocket that flies off when it has taken enough pieces of its colour.</summary>
internal sealed class CollectRocketObstacle : Obstacle
{
    private static readonly ItemKind collectRocket = new() { Template = ITEM_COLLECT_ROCKET, Behaviour = () => new CollectRocketObstacle(), StandsInNoCell = true };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CollectRocket] = new() { Behaviour = () => new CollectRocketObstacle() },
        [CollectRocketRedUp] = collectRocket,
        [CollectRocketRedDown] = collectRocket,
        [CollectRocketRedLeft] = collectRocket,
        [CollectRocketRedRight] = collectRocket,
        [CollectRocketGreenUp] = collectRocket,
        [CollectRocketGreenDown] = collectRocket,
        [CollectRocketGreenLeft] = collectRocket,
        [CollectRocketGreenRight] = collectRocket,
        [CollectRocketBlueUp] = collectRocket,
        [CollectRocketBlueDown] = collectRocket,
        [CollectRocketBlueLeft] = collectRocket,
        [CollectRocketBlueRight] = collectRocket,
        [CollectRocketYellowUp] = collectRocket,
        [CollectRocketYellowDown] = collectRocket,
        [CollectRocketYellowLeft] = collectRocket,
        [CollectRocketYellowRight] = collectRocket,
        [CollectRocketPuppleUp] = collectRocket,
        [CollectRocketPuppleDown] = collectRocket,
        [CollectRocketPuppleLeft] = collectRocket,
        [CollectRocketPuppleRight] = collectRocket,
        [CollectRocketListener] = new() { Template = ITEM_COLLECT_ROCKET_LISTENER },
    };

    private SceneObject? collectRocketGO;
    private List<ParticleSystem> collectRocketCollectParticles = [];

    /// <summary>Where a rocket flies. The four directions follow one another for each colour.</summary>
    internal static EliminateDirection DirectionOf(EliminateItemType type) =>
        type is >= CollectRocketRedUp and <= CollectRocketPuppleRight ? (EliminateDirection)((type - CollectRocketRedUp) % 4) : EliminateDirection.None;

    public override void Collect(EliminateItemData record)
    {
        Item.itemType = record.itemType;
        collectRocketGO = Item.showGO?.Find($"{record.itemType}");
        collectRocketGO?.SetActive(true);
        var count = collectRocketGO?.Find("rotate/anima/count");
        Item.lifeText = count?.Get<TextRenderer>();
        collectRocketCollectParticles = count?.GetAll<ParticleSystem>() ?? [];
        Item.CollectInto(record.collectData);

        var own = Cell;
        var (dh, dw) = DirectionOf(record.itemType) is EliminateDirection.Up or EliminateDirection.Down ? (-1, 0) : (0, 1);
        Item.Cover(CollectRocketListener, [own, own.Neighbor(dh, dw)]);
        Item.Object.Position = (own.Object.Position + own.GetParentPage().GetGridPosition(own.hIndex + dh, own.wIndex + dw)) / 2;
        collectRocketGO?.Get<Animator>()?.Play("shake", 1);
    }

    public override void OnClicked() => collectRocketGO?.Get<Animator>()?.Play("shake");

    public override bool TakePiece(bool isTarget)
    {
        if (Item.lifeIndex > 0)
        {
            OnClicked();
            foreach (var particles in collectRocketCollectParticles) particles.Play();
            Manager.PlaySound(Sound.CollectRocketCollect, Position);
        }
        else
        {
            Item.dying = true;
            Manager.CollectRocketLaunch(Item);
            Manager.PlaySound(Sound.CollectRocketLaunch, Position);
        }
        Item.StartItemDestroy(isTarget, false, EliminateItem.StandardDelay);
        return Item.dying;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_COLLECT_ROCKET = "e_crocket";
    public const string ITEM_COLLECT_ROCKET_LISTENER = "e_crocketl";
    public const string PARTICLE_COLLECT_ROCKET = "ef_crocket";
}
