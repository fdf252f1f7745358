using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Wafers. Each is one shape over its cells. The icing on them is one picture over the whole board. A broken wafer bursts cell by cell, from
/// the one that was hit outwards.
/// </summary>
/// <param name="page">Their page.</param>
/// <param name="root">Where what is only photographed hangs.</param>
/// <param name="mergedRoot">Where the photographs hang.</param>
internal sealed class WaferOverlay(EliminatePage page, SceneObject root, SceneObject mergedRoot)
{
    private const float Delay = 0.1f; // for each cell of distance
    private const float FallLock = 0.3f;

    /// <summary>The picture is twelve cells wide and fifteen high, from the lowest cell at the left.</summary>
    private static readonly Vector3 middleOfIcing = new Vector3(5.5f, 7, 0) * EliminateConstant.GRID_SIDE_SIZE;

    private readonly PathOverlay whole = new(page, root, EliminateConstant.WAFER_BISCUITS_PART_SHOW, EliminateConstant.WAFER_BISCUITS_MERGE, mergedRoot);
    private readonly PathOverlay broken = new(page, root, EliminateConstant.WAFER_BISCUITS_PART_SHOW, EliminateConstant.WAFER_BISCUITS_DESTROY_MERGE, mergedRoot);
    private readonly List<SceneObject> unburst = []; // a mask for each cell of a broken wafer that is still seen
    private RenderTexture? unburstPicture;
    private RenderTexture? icing;

    private EliminateManager Manager => page.GetManager();

    public bool IsEmpty => whole.IsEmpty;

    /// <summary>Seen after <see cref="Draw"/>.</summary>
    public void Add(EliminateItem wafer) => whole.Add(wafer, wafer.GetListenerGrids());

    public void Draw()
    {
        if (icing is null) PhotographIcing();
        whole.Draw()?.SetTexture("_CoverTex", icing);
    }

    /// <param name="hit">The cell that was hit.</param>
    public void Break(EliminateItem wafer, EliminateGrid hit)
    {
        if (!whole.Remove(wafer)) return;
        Draw();
        var cells = wafer.GetListenerGrids();
        broken.Add(wafer, cells);
        page.StartRoutine(Burst(wafer, [.. cells.Zip(wafer.GetListeners(), (cell, listener) => (cell, Mask(cell), Bite(cell, listener), DelayOf(cell, hit)))]));
    }

    /// <summary>What was bitten before stays so until it bursts, longer than the item in that cell.</summary>
    private SceneObject? Bite(EliminateGrid cell, EliminateItem listener)
    {
        if (listener.showGO?.Copy(mergedRoot) is not { } bite) return null;
        bite.Position = cell.Object.Position;
        return bite;
    }

    public void Release()
    {
        whole.Release();
        broken.Release();
        unburstPicture?.Release();
        icing?.Release();
    }

    private static float DelayOf(EliminateGrid cell, EliminateGrid hit) => Delay * new Vector2(cell.hIndex - hit.hIndex, cell.wIndex - hit.wIndex).Length();

    private SceneObject? Mask(EliminateGrid cell)
    {
        if (Manager.GetInstance(EliminateConstant.WAFER_BISCUITS_DESTROY_ITEM_MASK) is not { } mask) return null;
        mask.SetParent(root, keepWorld: false);
        mask.Position = cell.Object.Position;
        mask.SetActive(false);
        unburst.Add(mask);
        return mask;
    }

    private IEnumerator<Wait> Burst(EliminateItem wafer, List<(EliminateGrid Cell, SceneObject? Mask, SceneObject? Bite, float Delay)> cells)
    {
        foreach (var (cell, _, _, delay) in cells) cell.FallLockCountDown(delay + FallLock); // no piece falls into what is still seen
        for (float time = 0; cells.Count > 0; time += page.Scene.Clock.StepTime)
        {
            if (cells.RemoveAll(entry => entry.Delay <= time && BurstOne(entry.Cell, entry.Mask, entry.Bite)) > 0 && cells.Count > 0) DrawBroken();
            yield return Wait.Step;
        }
        broken.Remove(wafer);
        DrawBroken();
    }

    private bool BurstOne(EliminateGrid cell, SceneObject? mask, SceneObject? bite)
    {
        bite?.Destroy();
        Manager.PlaySound(EliminateSoundType.WaferBiscuitsBomb, cell.Object.Position);
        Manager.ShowBaseParticle(EliminateConstant.PARTICLE_WAFER_BOMB, cell.Object.Position);
        if (mask is null) return true;
        unburst.Remove(mask);
        mask.Destroy();
        return true;
    }

    /// <summary>All broken wafers together, without the cells that have burst.</summary>
    private void DrawBroken()
    {
        foreach (var mask in unburst) mask.SetActive(true);
        Photograph(ref unburstPicture);
        foreach (var mask in unburst) mask.SetActive(false);
        if (broken.Draw() is not { } material) return;
        material.SetTexture("_CoverTex", icing);
        material.SetTexture("_MaskTex", unburstPicture);
    }

    /// <summary>Cut to the inside of the wafers that the level begins with: their rims stay free.</summary>
    private void PhotographIcing()
    {
        if (Manager.GetInstance(EliminateConstant.WAFER_BISCUITS_DECAL) is not { } decal || decal.Get<Renderer>() is not { Material: { } material } renderer) return;
        var masks = new SceneObject("waferDecalMasks", root);
        var insides = whole.Copy(masks, EliminateConstant.WAFER_BISCUITS_DECAL_MASK);
        decal.SetParent(root, keepWorld: false);
        decal.Position = page.GetGridPosition(0, 0) + middleOfIcing; // its signs stand in the cells
        renderer.Material = material = material.Copy();
        material.SetTexture("_MaskTex", insides.Photograph());
        decal.SetActive(true);
        Photograph(ref icing);
        foreach (var used in new[] { decal, masks })
        {
            used.SetActive(false);
            used.Destroy();
        }
        insides.Release();
    }

    private void Photograph(ref RenderTexture? picture)
    {
        if (Manager.maskCamera is { } camera) EliminateUtility.CreateItemMergeTexture(Manager.baseCamera!, camera, ref picture);
    }
}
