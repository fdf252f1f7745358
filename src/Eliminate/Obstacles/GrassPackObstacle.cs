/*
 * Lays grass in strips when a turf pack loses its last life. OnLastLifeLost gathers the pack's
 * cells and its direction, the manager starts UnpackGrass as a routine, and that works outwards
 * one cell per step in both directions until it has left the page on both sides.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A roll of turf that lays lawn across the board.</summary>
internal sealed class GrassPackObstacle : Obstacle
{
    private static readonly ItemKind grassPack = new() { Behaviour = () => new GrassPackObstacle(), CountedAs = GrassPack, FlyingCopy = FLY_GRASS_PACK };

    /// <summary>
    /// Cells are width, then height: GrassPackHorizon3 is 3 by 1 and GrassPackVertical3 is 1 by 3.
    /// Plain GrassPack has no template; it is the type that the ten packs count as, and it holds
    /// the sound that UnpackGrass plays.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [GrassPack] = new() { HitSound = Sound.GrassPackSpread },
        [GrassPackHorizon1] = grassPack with { Template = ITEM_GRASS_PACK_HORIZON1, Cells = (GrassPackListener, 1, 1) },
        [GrassPackHorizon2] = grassPack with { Template = ITEM_GRASS_PACK_HORIZON2, Cells = (GrassPackListener, 2, 1) },
        [GrassPackHorizon3] = grassPack with { Template = ITEM_GRASS_PACK_HORIZON3, Cells = (GrassPackListener, 3, 1) },
        [GrassPackHorizon4] = grassPack with { Template = ITEM_GRASS_PACK_HORIZON4, Cells = (GrassPackListener, 4, 1) },
        [GrassPackHorizon5] = grassPack with { Template = ITEM_GRASS_PACK_HORIZON5, Cells = (GrassPackListener, 5, 1) },
        [GrassPackVertical1] = grassPack with { Template = ITEM_GRASS_PACK_VERTICAL1, Cells = (GrassPackListener, 1, 1) },
        [GrassPackVertical2] = grassPack with { Template = ITEM_GRASS_PACK_VERTICAL2, Cells = (GrassPackListener, 1, 2) },
        [GrassPackVertical3] = grassPack with { Template = ITEM_GRASS_PACK_VERTICAL3, Cells = (GrassPackListener, 1, 3) },
        [GrassPackVertical4] = grassPack with { Template = ITEM_GRASS_PACK_VERTICAL4, Cells = (GrassPackListener, 1, 4) },
        [GrassPackVertical5] = grassPack with { Template = ITEM_GRASS_PACK_VERTICAL5, Cells = (GrassPackListener, 1, 5) },
        [GrassPackListener] = new() { Template = ITEM_GRASS_PACK_LISTENER, IsHitOnceFromBeside = true },
    };

    /// <summary>
    /// The comparison needs the horizontal types to come before the vertical ones in the enum. The
    /// cells are gathered here, before the routine starts, so it doesn't have to ask the pack for
    /// them later.
    /// </summary>
    public override void OnLastLifeLost() => Manager.GrassPackReaction(Item.GetListenerGrids(), isHorizon: Item.itemType <= GrassPackHorizon5);
}

public sealed partial class EliminateReact
{
    /// <summary>
    /// Seconds between two steps: a cell 8 away from the pack gets its grass after about 0.4.
    /// </summary>
    private const float UnpackStep = 0.05f;

    /// <summary>Unrolls a pack's grass both ways to the page's edges, across holes.</summary>
    public IEnumerator<Wait> UnpackGrass(EliminateGrid[] grassGrids, bool isHorizon)
    {
        if (manager.GetCurrentGrids() is not { } grids) yield break;
        manager.PlaySound(GrassPack, Object.Position, true, -1);
        // The loop has no bound of its own and ends only when no place is left on the page. With
        // indices 0 to 8 and a pack cell at 2, distance 3 still reaches 5 though -1 is off, and
        // distance 7 reaches neither -5 nor 9.
        for (int distance = 0; ; distance++)
        {
            // A horizontal pack spreads along hIndex and a vertical one along wIndex, so across
            // the pack's length. At distance 0 both offsets name the pack's own cell, which is
            // thus visited twice.
            var reached = from cell in grassGrids
                          from offset in (int[])[distance, -distance]
                          select isHorizon ? (H: cell.hIndex + offset, W: cell.wIndex) : (H: cell.hIndex, W: cell.wIndex + offset);
            // ToList runs the query now, while distance has this step's value, and only once for
            // both the count and the loop.
            var places = reached.Where(place => IsOnPage(place.H, place.W)).ToList();
            // Counts places on the page, not cells, so a row of holes doesn't stop the grass.
            if (places.Count == 0) yield break;
            // A hole is null in the grid and is passed over.
            foreach (var (h, w) in places) grids[h, w]?.SpreadGrass();
            yield return Wait.Seconds(UnpackStep);
        }
    }
}

public sealed partial class EliminateManager
{
    /// <summary>
    /// Returns at once; the grass goes on growing over the following steps.
    /// </summary>
    public void GrassPackReaction(EliminateGrid[] grassGrids, bool isHorizon) => StartRoutine(reactions!.UnpackGrass(grassGrids, isHorizon));
}

public static partial class EliminateConstant
{
    public const string ITEM_GRASS_PACK_HORIZON1 = "e_grassph1";
    public const string ITEM_GRASS_PACK_HORIZON2 = "e_grassph2";
    public const string ITEM_GRASS_PACK_HORIZON3 = "e_grassph3";
    public const string ITEM_GRASS_PACK_HORIZON4 = "e_grassph4";
    public const string ITEM_GRASS_PACK_HORIZON5 = "e_grassph5";
    public const string ITEM_GRASS_PACK_VERTICAL1 = "e_grasspv1";
    public const string ITEM_GRASS_PACK_VERTICAL2 = "e_grasspv2";
    public const string ITEM_GRASS_PACK_VERTICAL3 = "e_grasspv3";
    public const string ITEM_GRASS_PACK_VERTICAL4 = "e_grasspv4";
    public const string ITEM_GRASS_PACK_VERTICAL5 = "e_grasspv5";
    public const string ITEM_GRASS_PACK_LISTENER = "e_grasspl";
    public const string FLY_GRASS_PACK = "e_grassp_fly";
}
