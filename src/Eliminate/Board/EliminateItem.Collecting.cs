using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>
/// A collector is a blanket over a rectangle of cells, a collect rocket stands in two. Pieces of their type that are destroyed anywhere
/// fly to them, until they have enough.
/// </summary>
public sealed partial class EliminateItem
{
    private EliminateItemType collectType;
    private SceneObject? collectRocketGO;
    private List<ParticleSystem> collectRocketCollectParticles = [];

    /// <summary>None once enough are on their way.</summary>
    public EliminateItemType CollectType => dying || collectCount < 0 ? None : collectType;

    public int GetCollectCount() => collectCount;

    /// <summary>A flight to it has begun.</summary>
    public void PreMinusCollectCount() => collectCount--;

    /// <summary>Makes a collector or a rocket of the item, which already stands in its cell.</summary>
    public void SetCollector(EliminateItemData data)
    {
        if (data.itemType == Collector) SetNormalCollector(data.collectData);
        else if (data.itemType is >= CollectRocketRedUp and <= CollectRocketPuppleRight) SetCollectRocket(data);
    }

    private void CollectInto(EliminateCollectData data)
    {
        (collectType, totalLifeCount) = (data.collectType, data.count);
        LifeIndex = collectCount = data.count - 1;
    }

    private void SetNormalCollector(EliminateCollectData data)
    {
        CollectInto(data);
        var (own, page) = (parentGrid!, parentGrid!.GetParentPage());
        Cover(CollectorPlaceHoder, from row in Enumerable.Range(0, data.height)
                                   from column in Enumerable.Range(0, data.width)
                                   select own.Neighbor(-row, column));
        Object.Position = (own.Object.Position + page.GetGridPosition(own.hIndex - data.height + 1, own.wIndex + data.width - 1)) / 2;

        if (showGO?.Find("item")?.Get<SpriteRenderer>() is { } picture) picture.Sprite = Manager.GetItemTemplate(collectType)?.GetMaxSprite();
        Stretch((data.width - 2) * CellSize, (data.height - 2) * CellSize);
        showGO?.Get<EliminateCollectorFold>()?.SetSpeed(data.height);
    }

    /// <summary>The frame is drawn for two by two cells.</summary>
    private void Stretch(float width, float height)
    {
        Part("blanket1", width, height, 0, 0);
        Part("blanket2", width, 0, 0, -height / 2);
        Part("ant_line/line_left", 0, height, -width / 2, 0);
        Part("ant_line/line_right", 0, height, width / 2, 0);
        Part("ant_line/line_top", width, 0, 0, height / 2);
        Part("ant_line/line_bottom", width, 0, 0, -height / 2);

        void Part(string name, float wider, float higher, float right, float up)
        {
            if (showGO?.Find(name) is not { } part) return;
            part.LocalPosition += new Vector3(right, up, 0);
            if (part.Get<SpriteRenderer>() is { } picture) picture.Size += new Vector2(wider, higher);
        }
    }

    private void SetCollectRocket(EliminateItemData data)
    {
        itemType = data.itemType;
        collectRocketGO = showGO?.Find($"{itemType}");
        collectRocketGO?.SetActive(true);
        var count = collectRocketGO?.Find("rotate/anima/count");
        lifeText = count?.Get<TextRenderer>();
        collectRocketCollectParticles = count?.GetAll<ParticleSystem>() ?? [];
        CollectInto(data.collectData);

        var own = parentGrid!;
        var (dh, dw) = RocketDirection is EliminateDirection.Up or EliminateDirection.Down ? (-1, 0) : (0, 1);
        Cover(CollectRocketListener, [own, own.Neighbor(dh, dw)]);
        Object.Position = (own.Object.Position + own.GetParentPage().GetGridPosition(own.hIndex + dh, own.wIndex + dw)) / 2;
        collectRocketGO?.Get<Animator>()?.Play("shake", 1);
    }

    /// <summary>Where a collect rocket flies. The four directions follow one another for each colour.</summary>
    internal EliminateDirection RocketDirection =>
        itemType is >= CollectRocketRedUp and <= CollectRocketPuppleRight ? (EliminateDirection)((itemType - CollectRocketRedUp) % 4) : EliminateDirection.None;

    /// <summary>Puts a listener into each of these cells, in place of what stands there in its layer.</summary>
    private void Cover(EliminateItemType listenerType, IEnumerable<EliminateGrid?> cells)
    {
        var listeners = new List<EliminateItem>();
        foreach (var cell in cells)
        {
            if (cell is null) continue;
            if (cell.GetItemInLayer(layer) is { } old && old != this) old.ForceDestroy();
            if (Manager.TakeItem(listenerType) is not { } listener) continue;
            listener.SetItemController(this);
            cell.ReplaceItem(listener, shouldReset: true);
            listeners.Add(listener);
        }
        JustSetItemListeners([.. listeners]);
    }

    /// <summary>A piece has arrived. True when it was the last one.</summary>
    public bool CollectDestroy(bool isTarget) => !dying && itemType switch
    {
        Collector => DestroyCollector(isTarget),
        >= CollectRocket and <= CollectRocketPuppleRight => DestroyCollectRocket(isTarget),
        _ => false,
    };

    private bool DestroyCollector(bool isTarget)
    {
        if (lifeIndex > 0)
        {
            StartItemDestroy(isTarget, false, StandardDelay);
            Manager.PlaySound(Sound.CollectorCollectItem, Object.Position);
            return false;
        }
        Hold(true, this);
        Hold(true, GetListeners());
        Manager.ShowBaseParticle(EliminateConstant.PARTICLE_COLLECTOR_PLATE, Object.Position);
        Manager.ShowBaseParticle(EliminateConstant.GetParticleName(collectType, true, 0), Object.Position);
        if (showGO?.Get<EliminateCollectorFold>() is { } fold) fold.StartFold(Uncover);
        else Uncover();
        return true;

        void Uncover()
        {
            Hold(false, this);
            Hold(false, GetListeners());
            StartItemDestroy(isTarget, true, StandardDelay); // with all its cells
        }
    }

    private static void Hold(bool held, params ReadOnlySpan<EliminateItem> items)
    {
        foreach (var item in items) item.dying = item.animating = held;
    }

    private bool DestroyCollectRocket(bool isTarget)
    {
        if (lifeIndex > 0)
        {
            collectRocketGO?.Get<Animator>()?.Play("shake");
            foreach (var particles in collectRocketCollectParticles) particles.Play();
            Manager.PlaySound(Sound.CollectRocketCollect, Object.Position);
        }
        else
        {
            dying = true;
            Manager.CollectRocketLaunch(this);
            Manager.PlaySound(Sound.CollectRocketLaunch, Object.Position);
        }
        StartItemDestroy(isTarget, false, StandardDelay);
        return dying;
    }
}
