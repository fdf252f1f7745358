/*
 * Builds the board's backdrop by asking, for each place of the largest possible grid, which of its
 * eight neighbours are cells. InitialBackground walks the places, ShowBackground picks the pieces,
 * and NewOneGridBackground makes a tile the first time a piece is wanted there and keeps it in
 * gridsBackground. A second, single object can show the whole backdrop as one merged picture:
 * SetGridBackground gives it the texture and scale, and ShowPageGridBackground switches it.
 * Showing it and hiding the separate pieces are separate calls, left to the caller.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The tiles behind the cells, with rims and corners that follow the shape of the board.</summary>
public sealed partial class EliminatePage
{
    private EliminateGridBackground?[,] gridsBackground = null!;
    private SceneObject? pageGridBackgroundGO;

    private void InitialBackground(SceneObject backgroundRoot)
    {
        // Sized for the largest board and indexed by row, then column. Entries stay null where no
        // piece was wanted.
        gridsBackground = new EliminateGridBackground?[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
        for (int h = 0; h < EliminateConstant.MAX_GRID_HEIGHT; h++)
            for (int w = 0; w < EliminateConstant.MAX_GRID_WIDTH; w++)
                ShowBackground(backgroundRoot, h, w);
        pageGridBackgroundGO = manager.GetInstance(EliminateConstant.BACKGROUND_PAGE_GRIDS);
        pageGridBackgroundGO?.SetParent(backgroundShow, keepWorld: false);
        // Stays hidden until ShowPageGridBackground, as it has no merged picture yet.
        pageGridBackgroundGO?.SetActive(false);
        if (pageGridBackgroundGO?.Get<Renderer>() is { } renderer) renderer.Material = renderer.Material?.Copy(); // each page has its own picture
    }

    /// <summary>
    /// Rows grow upwards, so the neighbour above is at h + 1.
    /// </summary>
    private void ShowBackground(SceneObject root, int h, int w)
    {
        bool left = Cell(0, -1), right = Cell(0, 1), above = Cell(1, 0), below = Cell(-1, 0);
        bool aboveLeft = Cell(1, -1), aboveRight = Cell(1, 1), belowLeft = Cell(-1, -1), belowRight = Cell(-1, 1);
        if (!Cell(0, 0))
        {
            // An empty place fills the inner corners of the board: with cells to its left and
            // above it, the two meet at its top left, so inTopLeft is shown. A place that touches
            // no such pair gets no tile.
            Show(left && above, tile => tile.inTopLeft);
            Show(right && above, tile => tile.inTopRight);
            Show(below && left, tile => tile.inBottomLeft);
            Show(below && right, tile => tile.inBottomRight);
            // A hole of one place has all four inner corners on the same tile, so its rims are
            // thinned.
            if (left && right && above && below) NewOneGridBackground(root, h, w)?.ThinRims();
            return;
        }
        // Makes a chequerboard: row 2, column 3 sums to 5 and is dark, row 2, column 2 sums to 4
        // and is bright.
        Show((h + w) % 2 == 1, tile => tile.fillDark);
        Show((h + w) % 2 == 0, tile => tile.fillBright);
        Show(true, tile => tile.background);
        Corner(left, aboveLeft, above, tile => tile.outTopLeft, tile => tile.topLeft, tile => tile.leftUp);
        Corner(right, aboveRight, above, tile => tile.outTopRight, tile => tile.topRight, tile => tile.rightUp);
        Corner(left, belowLeft, below, tile => tile.outBottomLeft, tile => tile.bottomLeft, tile => tile.leftDown);
        Corner(right, belowRight, below, tile => tile.outBottomRight, tile => tile.bottomRight, tile => tile.rightDown);

        bool Cell(int dh, int dw) => GridAt(h + dh, w + dw) is not null;

        // A corner of the cell is round when it stands free, and has a rim along the side where the board ends.
        void Corner(bool beside, bool diagonal, bool vertical, Func<EliminateGridBackground, SceneObject?> round,
            Func<EliminateGridBackground, SceneObject?> flatRim, Func<EliminateGridBackground, SceneObject?> uprightRim)
        {
            // At most one of the three is shown. With no neighbour the corner is round; with only
            // the one beside it, the flat rim runs on; with only the vertical one, the upright rim
            // does. If the diagonal is a cell but the one beside isn't, nothing is drawn here,
            // because that empty neighbour draws the inner corner itself.
            Show(!beside && !diagonal && !vertical, round);
            Show(beside && !diagonal && !vertical, flatRim);
            Show(vertical && !diagonal && !beside, uprightRim);
        }

        void Show(bool shown, Func<EliminateGridBackground, SceneObject?> piece)
        {
            // The condition is tested first, so a tile is never made for a piece that isn't
            // wanted.
            if (shown && NewOneGridBackground(root, h, w) is { } tile) piece(tile)?.SetActive(true);
        }
    }

    /// <summary>Where the board hides the landscape: its cells with the frame about them, and the baskets outside.</summary>
    internal IEnumerable<Rect> CoveredPlaces()
    {
        const float frame = 0.1f;
        foreach (var grid in grids)
        {
            if (grid is null) continue;
            // The frame widens each cell on all sides, so the rectangles of adjacent cells overlap
            // by twice its width.
            yield return Around(grid.Object.Position, EliminateConstant.GRID_SIDE_SIZE / 2 + frame);
            foreach (var exit in grid.exits)
                if (exit is not null) yield return Around(exit.Object.Position, EliminateConstant.GRID_SIDE_SIZE / 2);
        }

        static Rect Around(Vector3 middle, float half) => new(middle.X - half, middle.Y - half, 2 * half, 2 * half);
    }

    /// <summary>
    /// Returns the tile of a place, made on the first call and reused by later ones, so that
    /// several pieces can be lit on one tile. Null when the manager has no instance for the current
    /// skin or it lacks the component; callers then skip the piece.
    /// </summary>
    private EliminateGridBackground? NewOneGridBackground(SceneObject backgroundRoot, int h, int w)
    {
        if (gridsBackground[h, w] is { } made) return made;
        if (manager.GetInstance(EliminateConstant.GRID_BACKGROUND + manager.Skin) is not { } tile || tile.Get<EliminateGridBackground>() is not { } background) return null;
        tile.Name = $"grid_{h}_{w}";
        tile.SetParent(backgroundRoot, keepWorld: false);
        // The column gives x and the row gives y, measured from the root, so row 0 lies lowest.
        tile.LocalPosition = new Vector3(w, h, 0) * EliminateConstant.GRID_SIDE_SIZE;
        background.InitialGridBackground();
        // An empty place has a tile for its inner corners but no cell to hand it to.
        GridAt(h, w)?.SetGridBackground(background);
        return gridsBackground[h, w] = background;
    }

    public void SetGridBackground(RenderTexture pageGridTexture, float xScale, float yScale)
    {
        if (pageGridBackgroundGO is null) return;
        if (pageGridBackgroundGO.Get<Renderer>() is { Material: { } material }) material.MainTexture = pageGridTexture;
        pageGridBackgroundGO.LocalScale = new Vector3(xScale, yScale, 1);
    }

    public void ShowPageGridBackground(bool show) => pageGridBackgroundGO?.SetActive(show);

    /// <summary>Hides what the merged picture shows.</summary>
    public void HideBackgroundStaticPieces() => ShowStaticPieces(false);

    public void ShowBackgroundStaticPieces() => ShowStaticPieces(true);

    private void ShowStaticPieces(bool show)
    {
        // Goes through the whole grid, including places without a tile, hence the null checks.
        foreach (var tile in gridsBackground)
        {
            if (show) tile?.ShowGridStaticPieces();
            else tile?.HideGridStaticPieces();
        }
        marks.SetActive(show);
    }
}
