using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// A cover that is seen as one shape over many cells. A piece for each corner of the cells is laid out, all are photographed in the
/// place where they stand and hidden again; only the photograph is seen.
/// </summary>
/// <param name="page">Its page, which must stand in the middle of the view when a photograph is taken.</param>
/// <param name="pieceRoot">Where the pieces hang.</param>
/// <param name="pieceName">The template of a piece.</param>
internal sealed class AreaOverlay<TPiece>(EliminatePage page, SceneObject pieceRoot, string pieceName) where TPiece : CornerShow
{
    private static readonly Vector3 toCorner = new Vector3(-0.5f, -0.5f, 0) * EliminateConstant.GRID_SIDE_SIZE;

    private readonly bool[,] covered = new bool[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
    private readonly TPiece?[,] pieces = new TPiece?[EliminateConstant.MAX_GRID_HEIGHT + 1, EliminateConstant.MAX_GRID_WIDTH + 1];
    private SceneObject? merged;

    /// <summary>Some cell is covered.</summary>
    public bool Exists { get; private set; }

    /// <summary>Looks which cells are covered now; tells whether any of them has changed. Without any, nothing is seen.</summary>
    public bool Update(Func<EliminateGrid, bool> isCovered)
    {
        bool changed = false;
        Exists = false;
        for (int h = 0; h < covered.GetLength(0); h++)
            for (int w = 0; w < covered.GetLength(1); w++)
            {
                bool now = page.GridAt(h, w) is { } grid && isCovered(grid);
                changed |= now != covered[h, w];
                Exists |= now;
                covered[h, w] = now;
            }
        if (!Exists) merged?.SetActive(false);
        return changed;
    }

    /// <summary>Shows the pieces of all corners that touch a covered cell.</summary>
    /// <param name="show">Gets the piece with its state.</param>
    /// <param name="bits">What the four cells count in the state: lower left, lower right, upper right, upper left.</param>
    public void LayOut(Action<TPiece, int> show, (int LowerLeft, int LowerRight, int UpperRight, int UpperLeft) bits)
    {
        for (int h = 0; h < pieces.GetLength(0); h++)
            for (int w = 0; w < pieces.GetLength(1); w++)
            {
                int state = Bit(h - 1, w - 1, bits.LowerLeft) | Bit(h - 1, w, bits.LowerRight) | Bit(h, w, bits.UpperRight) | Bit(h, w - 1, bits.UpperLeft);
                if (state == 0 || Piece(h, w) is not { } piece) continue;
                piece.Object.SetActive(true);
                show(piece, state);
            }

        int Bit(int h, int w, int bit) => h >= 0 && w >= 0 && h < covered.GetLength(0) && w < covered.GetLength(1) && covered[h, w] ? bit : 0;
    }

    /// <summary>The piece at the lower left corner of a cell.</summary>
    public TPiece? Piece(int h, int w)
    {
        if (pieces[h, w] is { } made) return made;
        if (page.GetManager().GetInstance(pieceName) is not { } item) return null;
        item.Name = $"{pieceName}_{h}_{w}";
        item.SetParent(pieceRoot, keepWorld: false);
        item.Position = page.GetGridPosition(h, w) + toCorner;
        item.SetActive(false);
        return pieces[h, w] = item.Get<TPiece>();
    }

    public void ForEachShown(Action<TPiece> call)
    {
        foreach (var piece in pieces)
            if (piece is { Object.ActiveSelf: true }) call(piece);
    }

    public void HidePieces() => ForEachShown(piece => piece.Object.SetActive(false));

    public void Photograph(ref RenderTexture? picture)
    {
        var manager = page.GetManager();
        if (manager.maskCamera is { } camera) EliminateUtility.CreateItemMergeTexture(manager.baseCamera!, camera, ref picture);
    }

    /// <summary>The object that shows the photograph, as large as the view. Its material is its own: pages have different pictures.</summary>
    public Material? Show(string mergedName, SceneObject root)
    {
        if (merged is null)
        {
            if (page.GetManager().GetInstance(mergedName) is not { } item || item.Get<Renderer>() is not { } renderer) return null;
            item.SetParent(root, keepWorld: false);
            item.Position = new Vector3(0, 0, 1);
            page.GetManager().ScreenScale(out float width, out float height);
            item.LocalScale = new Vector3(width, height, 1);
            renderer.Material = renderer.Material?.Copy();
            merged = item;
        }
        merged.SetActive(true);
        return merged.Get<Renderer>()!.Material;
    }
}
