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

    public bool IsEmpty => shapes.Count == 0;

    public void Add(Component owner, IEnumerable<EliminateGrid> cells) => shapes[owner] = ([.. cells], new(page, pieceRoot, pieceName));

    public bool Remove(Component owner) => shapes.Remove(owner);

    /// <summary>The other cells of the shape that holds this one; none when it belongs to no shape.</summary>
    public HashSet<EliminateGrid>? ShapeOf(EliminateGrid cell) => shapes.Values.FirstOrDefault(shape => shape.Cells.Contains(cell)).Cells;

    /// <summary>The same shapes, drawn with other corners.</summary>
    public PathOverlay Copy(SceneObject otherRoot, string otherPiece)
    {
        var copy = new PathOverlay(page, otherRoot, otherPiece, mergedName, mergedRoot);
        foreach (var (owner, shape) in shapes) copy.Add(owner, shape.Cells);
        return copy;
    }

    /// <summary>Takes the photograph anew.</summary>
    public RenderTexture? Photograph()
    {
        foreach (var (cells, corners) in shapes.Values)
        {
            corners.Update(cells.Contains);
            corners.LayOut((piece, state) => piece.SetShow(state), EliminatePage.pathBits);
        }
        merged.Photograph(ref picture);
        foreach (var (_, corners) in shapes.Values) corners.HidePieces();
        return picture;
    }

    /// <summary>Shows the photograph, taken anew. The material that shows it is this overlay's own.</summary>
    public Material? Draw()
    {
        var taken = Photograph();
        if (merged.Show(mergedName, mergedRoot) is not { } material) return null;
        material.MainTexture = taken;
        return material;
    }

    public void Release() => picture?.Release();
}
