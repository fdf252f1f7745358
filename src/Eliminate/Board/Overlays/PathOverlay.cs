using Engine;

namespace EliminateModule;

/// <summary>Shapes of cells that belong to an item each. Every shape has an outline of its own; one photograph shows them all.</summary>
/// <param name="page">Their page.</param>
/// <param name="pieceRoot">Where the pieces hang.</param>
/// <param name="pieceName">The template of a corner.</param>
/// <param name="mergedName">The template of the photograph.</param>
/// <param name="mergedRoot">Where that hangs.</param>
internal sealed class PathOverlay(EliminatePage page, SceneObject pieceRoot, string pieceName, string mergedName, SceneObject mergedRoot)
{
    private readonly Dictionary<Component, (HashSet<EliminateGrid> Cells, AreaOverlay<EliminateTrainPath> Corners)> shapes = [];
    private readonly AreaOverlay<EliminateTrainPath> merged = new(page, pieceRoot, pieceName);
    private RenderTexture? picture;

    public void Add(Component owner, IEnumerable<EliminateGrid> cells) => shapes[owner] = ([.. cells], new(page, pieceRoot, pieceName));

    public bool Remove(Component owner) => shapes.Remove(owner);

    /// <summary>The other cells of the shape that holds this one; none when it belongs to no shape.</summary>
    public HashSet<EliminateGrid>? ShapeOf(EliminateGrid cell) => shapes.Values.FirstOrDefault(shape => shape.Cells.Contains(cell)).Cells;

    public Material? Draw()
    {
        foreach (var (cells, corners) in shapes.Values)
        {
            corners.Update(cells.Contains);
            corners.LayOut((piece, state) => piece.SetShow(state), EliminatePage.pathBits);
        }
        merged.Photograph(ref picture);
        foreach (var (_, corners) in shapes.Values) corners.HidePieces();
        if (merged.Show(mergedName, mergedRoot) is not { } material) return null;
        material.MainTexture = picture;
        return material;
    }

    public void Release() => picture?.Release();
}
