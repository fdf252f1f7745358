/*
 * Draws each growing cover as one merged picture instead of cell by cell. A refresh runs in a
 * fixed order: Update asks which cells are covered, LayOut gives the pieces their shapes,
 * Photograph puts them into a render texture, HidePieces clears them away, and Show yields the
 * material that displays the texture. Moss and clay can also spread with a liquid animation, which
 * ends by calling the refresh of its own cover. The textures and animations are kept in fields and
 * used again until the page is destroyed.
 */
using Engine;

namespace EliminateModule;

/// <summary>Covers that grow together over neighbouring cells: the lawn, creeping moss ("virus"), modelling clay and jam.</summary>
public sealed partial class EliminatePage
{
    /// <summary>
    /// Four separate bits, so each combination has its own number, such as 1 + 4 = 5. Lawn, moss
    /// and clay are laid out with these, jam with the order below; swapping them would give the
    /// pieces the wrong state.
    /// </summary>
    private static readonly (int, int, int, int) areaBits = (1, 2, 4, 8);
    internal static readonly (int, int, int, int) pathBits = (8, 4, 1, 2);

    private SceneObject grassRoot = null!;
    private SceneObject virusRoot = null!;
    private SceneObject plasticineRoot = null!;
    private AreaOverlay<EliminateGrassShow> grassShows = null!;
    private AreaOverlay<EliminateVirusShow> virusShows = null!;
    private AreaOverlay<EliminateVirusShow> plasticineShows = null!;
    private AreaOverlay<EliminateTrainPath> jamShows = null!;
    private RenderTexture? grassTexture;
    private RenderTexture? virusMainTexture;
    private RenderTexture? virusDustTexture;
    /// <summary>
    /// DrawVirus swaps this pair with the current one, so two sets of textures take turns.
    /// </summary>
    private (RenderTexture? Main, RenderTexture? Dust) virusBefore; // still seen while moss creeps into its next cell
    private RenderTexture? plasticineMainTexture;
    private RenderTexture? jamTexture;
    private EliminateLiquidAnimation? virusSpreadAnimation;
    private EliminateLiquidAnimation? plasticineSpreadAnimation;

    /// <summary>Where what grows on the lawn hangs.</summary>
    public SceneObject GetGrassShowRoot() => grassRoot;

    /// <summary>
    /// Needs gridsRoot, backgroundShow and the manager, so InitialPage calls it after making them.
    /// The piece roots take the position of gridsRoot so that pieces line up with the cells.
    /// </summary>
    private void InitialOverlayRoots()
    {
        virusRoot = new SceneObject("virusRoot", Object);
        plasticineRoot = new SceneObject("plasticineRoot", backgroundShow);
        grassRoot = new SceneObject("grassRoot", backgroundShow) { Position = gridsRoot.Position };
        virusShows = new(this, PieceRoot("virusPieceRoot"), EliminateConstant.VIRUS_SHOW);
        plasticineShows = new(this, PieceRoot("plasticinePieceRoot"), EliminateConstant.PLASTICINE_SHOW);
        grassShows = new(this, PieceRoot("grassPieceRoot"), EliminateConstant.GRASS_SHOW);
        jamShows = new(this, PieceRoot("jamPartRoot"), EliminateConstant.JAM_PART_SHOW);

        SceneObject PieceRoot(string name) => new(name, Object) { Position = gridsRoot.Position };
    }

    /// <summary>Grass never goes again, so without any there is nothing to draw.</summary>
    public void RefreshGrassShow()
    {
        // The result of Update is not used here, so the lawn is drawn anew on each call.
        grassShows.Update(grid => grid.ExistGrass());
        if (!grassShows.Exists) return;
        grassShows.LayOut((piece, state) => piece.SetGrass(state), areaBits);
        grassShows.Photograph(ref grassTexture);
        grassShows.HidePieces();
        if (grassShows.Show(EliminateConstant.GRASS_MERGE, grassRoot) is { } material) material.MainTexture = grassTexture;
        ForEachGrid(grid =>
        {
            // The search by name keeps a cell from getting a second tuft when the lawn is
            // refreshed again. The return only leaves this cell; the loop goes on.
            if (!grid.ExistGrass() || grid.Object.Find(EliminateConstant.GRASS_FRONT) is not null || manager.GetInstance(EliminateConstant.GRASS_FRONT) is not { } tufts) return;
            tufts.SetParent(grid.Object, keepWorld: false);
            if (tufts.Get<SpriteRenderer>() is { } picture) picture.FlipX = grid.hIndex % 2 == 1;
        });
    }

    public void RefreshVirusShow()
    {
        // Drawing may be skipped when nothing changed, yet ShowVirus still runs: after a spread
        // the new textures are ready but the merged picture still has the old ones.
        DrawVirus();
        if (virusShows.Exists) ShowVirus();
        else virusSpreadAnimation?.HideAll();
    }

    /// <param name="keepsSeen">The pictures that are seen now stay as they are.</param>
    private void DrawVirus(bool keepsSeen = false)
    {
        bool changed = virusShows.Update(grid => grid.ExistNotDestroyedVirus());
        if (!virusShows.Exists || !changed) return;
        // What is on screen moves to virusBefore, and the older pair becomes the target of the two
        // photographs below. Without the swap they would paint over the picture still being seen.
        // It comes after the early return, so an unchanged cover keeps its pair.
        if (keepsSeen) (virusMainTexture, virusDustTexture, virusBefore) = (virusBefore.Main, virusBefore.Dust, (virusMainTexture, virusDustTexture));
        virusShows.LayOut((piece, state) => piece.SetVirus(state), areaBits);
        virusShows.Photograph(ref virusMainTexture);
        // The second photograph holds only the bubbles: each piece hides everything, then shows
        // its bubble again. It must follow the first, which needs the whole piece.
        virusShows.ForEachShown(piece =>
        {
            piece.HideAll();
            piece.ShowBubble();
        });
        virusShows.Photograph(ref virusDustTexture);
        virusShows.HidePieces();
    }

    private void ShowVirus()
    {
        if (virusShows.Show(EliminateConstant.VIRUS_NERGE_SHOW, virusRoot) is not { } material) return;
        material.MainTexture = virusMainTexture;
        SetVirusPictures(material);
    }

    /// <summary>
    /// Shared by the merged picture and the animation's windows, so both read the same pair of
    /// textures.
    /// </summary>
    private void SetVirusPictures(Material? material)
    {
        material?.SetTexture("_CoverTex", virusDustTexture);
        material?.SetTexture("_MaskTex", virusMainTexture);
    }

    public void RefreshPlasticineShow()
    {
        bool changed = plasticineShows.Update(grid => grid.ExistNotDestroyedPlasticine());
        // Unlike the lawn, clay is redrawn only after a change; otherwise the picture already
        // shown stays.
        if (!plasticineShows.Exists || !changed) return;
        plasticineShows.LayOut((piece, state) => piece.SetVirus(state), areaBits);
        plasticineShows.Photograph(ref plasticineMainTexture);
        plasticineShows.HidePieces();
        if (plasticineShows.Show(EliminateConstant.PLASTICINE_MERGE_SHOW, plasticineRoot) is not { } material) return;
        material.MainTexture = plasticineMainTexture;
        material.SetTexture("_MaskTex", plasticineMainTexture);
    }

    public void RefreshJamShow()
    {
        // The layer is read from the jam's own resource, as it decides both where cells are
        // searched and which layer root carries the picture. Without that resource nothing is
        // drawn.
        if (manager.resources.GetResource(EliminateConstant.GetItemAssetName(EliminateItemType.Jam, false), "")?.Get<EliminateItem>() is not { layer: var layer }) return;
        // Jam that is dying no longer counts, so its cell drops out of the shape at once.
        jamShows.Update(grid => grid.GetItemInLayer(layer) is { dying: false } item && item.GetItemType() == EliminateItemType.Jam);
        if (!jamShows.Exists) return;
        jamShows.LayOut((piece, state) => piece.SetShow(state), pathBits);
        jamShows.Photograph(ref jamTexture);
        jamShows.HidePieces();
        if (jamShows.Show(EliminateConstant.JAM_MERGE, gridLayerRoots[(int)layer]) is { } material) material.MainTexture = jamTexture;
    }

    /// <summary>
    /// Lets the moss creep into the cell that it has just reached. It is drawn at once as it will be, with its buds; the animation opens
    /// windows on that picture. Around them the one before is seen until the end.
    /// </summary>
    public void PlayVirusSpreadAnimation(EliminateGrid? virusGrid)
    {
        if (virusGrid is null) return;
        // Must come before DrawVirus: it gives the merged picture the latest pair, which the swap
        // then keeps as the one before.
        if (virusShows.Exists) ShowVirus(); // it may still be creeping into the cell before
        DrawVirus(keepsSeen: true);
        var bubbles = new int[2, 2];
        // Reads the four pieces at h and h + 1, w and w + 1; for cell (3, 5) these are (3, 5), (3,
        // 6), (4, 5) and (4, 6). A missing piece gives index 0.
        for (int h = 0; h < 2; h++)
            for (int w = 0; w < 2; w++) bubbles[h, w] = virusShows.Piece(virusGrid.hIndex + h, virusGrid.wIndex + w)?.RandomBubbleIndex ?? 0;
        PlaySpread(ref virusSpreadAnimation, EliminateConstant.VIRUS_SPREAD_ANIMATION, virusRoot, virusGrid, grid => grid.ExistNotDestroyedVirus(), bubbles, RefreshVirusShow);
        // The windows get the new pair while the merged picture keeps the old one, until
        // RefreshVirusShow runs at the end.
        foreach (var window in virusSpreadAnimation?.Object.GetAll<Renderer>() ?? []) SetVirusPictures(window.Material);
    }

    /// <inheritdoc cref="PlayVirusSpreadAnimation"/>
    public void PlayPlasticineSpreadAnimation(EliminateGrid? plasticineGrid)
    {
        if (plasticineGrid is null) return;
        // Nothing is drawn beforehand, so the merged picture gains the new cell only when
        // RefreshPlasticineShow runs at the end.
        PlaySpread(ref plasticineSpreadAnimation, EliminateConstant.PLASTICINE_SPREAD_ANIMATION, plasticineRoot, plasticineGrid, grid => grid.ExistNotDestroyedPlasticine(), null, RefreshPlasticineShow);
    }

    private void PlaySpread(ref EliminateLiquidAnimation? animation, string template, SceneObject root, EliminateGrid grid, Func<EliminateGrid, bool> isCovered, int[,]? bubbles, Action onDone)
    {
        // Made on first use and kept through the ref. If the template gives none, onDone runs at
        // once, so the cover still reaches its final look.
        animation ??= NewLiquid(template, root);
        if (animation is null) onDone();
        else animation.PlayAnimation(grid.Object.Position, NeighborMask(grid, isCovered), bubbles, onDone);
    }

    private EliminateLiquidAnimation? NewLiquid(string template, SceneObject root, bool shouldCache = false)
    {
        var item = manager.GetInstance(template, shouldCache);
        item?.SetParent(root, keepWorld: false);
        return item?.Get<EliminateLiquidAnimation>();
    }

    /// <summary>256, 128, 64 for the row above from the left, 32 and 8 for the sides, 4, 2, 1 for the row below.</summary>
    private static int NeighborMask(EliminateGrid grid, Func<EliminateGrid, bool> isCovered)
    {
        int mask = 0;
        // The bit is 4 + 3 * dh - dw: up left (1, -1) gives 8, so 256, and right (0, 1) gives 3,
        // so 8. Bit 4 would be the cell itself and is left out; holes and cells beyond the edge
        // add nothing.
        for (int dh = -1; dh <= 1; dh++)
            for (int dw = -1; dw <= 1; dw++)
                if ((dh, dw) != (0, 0) && grid.Neighbor(dh, dw) is { } neighbor && isCovered(neighbor)) mask |= 1 << (4 + 3 * dh - dw);
        return mask;
    }

    protected override void OnDestroy()
    {
        // Both moss pairs are listed, since either may hold textures after a swap. Entries are
        // null if never drawn.
        foreach (var picture in new[] { grassTexture, virusMainTexture, virusDustTexture, virusBefore.Main, virusBefore.Dust, plasticineMainTexture, jamTexture, collectorDecal }) picture?.Release();
        foreach (var paths in new[] { trainPaths, conveyerBeltPaths, linkerPaths }) paths?.Release();
        wafers?.Release();
    }
}
