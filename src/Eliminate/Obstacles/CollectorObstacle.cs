/*
 * A collector lies over a block of cells, counts down as pieces of its type are handed in, and
 * folds away when full. Collect sizes it from the record: it covers the block with placeholders,
 * centres the object and stretches the frame. TakePiece leads to DestroyCollector, which holds the
 * item and its placeholders during the fold and destroys them together once that ends.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A blanket over pieces that goes when it has taken enough of one type.</summary>
internal sealed class CollectorObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Collector] = new()
        {
            Template = ITEM_COLLECTOR,
            Behaviour = () => new CollectorObstacle(),
            HitSound = Sound.Collector,
            FlightScale = new(2, 2, 1),
            StandsInNoCell = true,
        },
        [CollectorPlaceHoder] = new() { Template = ITEM_COLLECTOR_LISTENER, HidesCell = true, TakesHammer = _ => false },
    };

    public override void Collect(EliminateItemData record) => SetNormalCollector(record.collectData);

    public override bool TakePiece(bool isTarget) => DestroyCollector(isTarget);

    private void SetNormalCollector(EliminateCollectData data)
    {
        Item.CollectInto(data);
        var (own, page) = (Cell, Cell.GetParentPage());
        // The own cell is one corner, and the block runs down in h and up in w. Height 2 and width
        // 3 give row steps 0 and -1 with columns 0 to 2, six cells in all.
        Item.Cover(CollectorPlaceHoder, from row in Enumerable.Range(0, data.height)
                                        from column in Enumerable.Range(0, data.width)
                                        select own.Neighbor(-row, column));
        // Halfway between the own cell and the opposite corner; from h 5, w 1 with that size, the
        // corner is h 4, w 3.
        Item.Object.Position = (own.Object.Position + page.GetGridPosition(own.hIndex - data.height + 1, own.wIndex + data.width - 1)) / 2;

        if (Item.showGO?.Find("item")?.Get<SpriteRenderer>() is { } picture) picture.Sprite = Manager.GetItemTemplate(data.collectType)?.GetMaxSprite();
        Stretch((data.width - 2) * GRID_SIDE_SIZE, (data.height - 2) * GRID_SIDE_SIZE);
        page.SetCollectorDecal();
        Item.showGO?.Get<EliminateCollectorFold>()?.SetSpeed(data.height);
    }

    /// <summary>The frame is drawn for two by two cells.</summary>
    private void Stretch(float width, float height)
    {
        // Parts that span the frame grow in place, while edge parts move out by half the growth. A
        // block 4 wide grows by two cells, so its side lines move one cell each. The changes add
        // to the present values, so a second call would stretch it again.
        Part("blanket1", width, height, 0, 0);
        Part("hem", width, height, 0, 0);
        Part("blanket2", width, 0, 0, -height / 2);
        Part("ant_line/line_left", 0, height, -width / 2, 0);
        Part("ant_line/line_right", 0, height, width / 2, 0);
        Part("ant_line/line_top", width, 0, 0, height / 2);
        Part("ant_line/line_bottom", width, 0, 0, -height / 2);

        void Part(string name, float wider, float higher, float right, float up)
        {
            if (Item.showGO?.Find(name) is not { } part) return;
            part.LocalPosition += new Vector3(right, up, 0);
            if (part.Get<SpriteRenderer>() is { } picture) picture.Size += new Vector2(wider, higher);
        }
    }

    private bool DestroyCollector(bool isTarget)
    {
        if (Item.lifeIndex > 0)
        {
            Item.StartItemDestroy(isTarget, false, EliminateItem.StandardDelay);
            Manager.PlaySound(Sound.CollectorCollectItem, Position);
            return false;
        }
        // Marks the whole block as dying and busy while the fold plays; Uncover takes the marks
        // off again just before the real destroy.
        Hold(true);
        Manager.ShowBaseParticle(PARTICLE_COLLECTOR_PLATE, Position);
        Manager.ShowBaseParticle(GetParticleName(Item.collectType, true, 0), Position);
        // Uncover runs when the fold ends, or at once if the object has no fold component.
        if (Item.showGO?.Get<EliminateCollectorFold>() is { } fold) fold.StartFold(Uncover);
        else Uncover();
        return true;

        void Uncover()
        {
            Hold(false);
            Item.StartItemDestroy(isTarget, true, EliminateItem.StandardDelay); // with all its cells
        }
    }

    private void Hold(bool held)
    {
        foreach (var item in (ReadOnlySpan<EliminateItem>)[Item, .. Item.GetListeners()]) item.dying = item.animating = held;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_COLLECTOR = "e_collector";
    public const string ITEM_COLLECTOR_LISTENER = "e_coll_lis";
    public const string PARTICLE_COLLECTOR_PLATE = "ef_coll_plate";
}
