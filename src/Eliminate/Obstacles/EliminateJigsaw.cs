/*
 * Builds the jigsaw pictures of one page, hands out their pieces and takes complete pictures away.
 * Initialize comes first, then InitializeOneJigsaw for each picture, then one SortJigsaws, which
 * needs the whole list. In play, CollectOneJigsawPiece locks an empty piece and starts its flight,
 * Land fills it, and the landing that fills the last one starts JigsawPanelDestroy. The groups in
 * groupList hold all progress, while somethingFlying tells whoever polls IsSomethingFlying that a
 * flight or a removal is still going on.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Pictures in pieces, one for each cell that they cover. At first only their trays are seen. Each jigsaw box that is destroyed sends a piece
/// to its place, and a complete picture lights up, goes, and leaves its cells free.
/// </summary>
public sealed class EliminateJigsaw : Component
{
    private const float PopTime = 1;
    private const float RemovalDelay = 0.1f;

    private static readonly Vector2 panelSizeAdd = new(0.08f);
    private static readonly Vector3 panelPositionOffset = new(0, -0.01f, 0);

    // Set by the template: the art under all pictures of the board, and the shapes that are cut out of it, by their place in a picture.
    public SceneObject? decal;
    public Material? pieceWithDecalMat;
    public SceneObject? panel;
    public SceneObject? pieceLeftTop;
    public SceneObject? pieceTop;
    public SceneObject? pieceRightTop;
    public SceneObject? pieceLeft;
    public SceneObject? pieceCenter;
    public SceneObject? pieceRight;
    public SceneObject? pieceLeftBottom;
    public SceneObject? pieceBottom;
    public SceneObject? pieceRightBottom;

    // How a complete picture goes: alphas and the size, from 0 to 1 of the time.
    public float animaTime = 3;
    public float animaPanelHideDelay = 0.8f;
    public Curve? animaPieceCurve;
    public Curve? animaShadowCurve;
    public Curve? animaLightCurve;
    public Curve? animaSizeCurve;

    /// <summary>
    /// In the order of collecting once SortJigsaws has run. A picture that is gone stays in the
    /// list; it has no empty piece left, so it is passed over.
    /// </summary>
    private readonly List<Group> groupList = [];
    private EliminateManager manager = null!;
    private EliminatePage page = null!;
    /// <summary>
    /// Null until the decal has been photographed, which is also how InitializeOneJigsaw knows that
    /// it must still be done. This component owns it and releases it in OnDestroy.
    /// </summary>
    private RenderTexture? decalTexture;
    /// <summary>
    /// Reading it through IsSomethingFlying clears it, so work that lasts must set it again and
    /// again: the callback of a flight does so at each call, the removal in each step.
    /// </summary>
    private bool somethingFlying;

    /// <summary>
    /// A new piece is Empty, the default value. Lock means that a box has sent it and it is on its
    /// way, Fill that it has landed.
    /// </summary>
    private enum PieceState { Empty, Lock, Fill }

    public void Initialize(EliminateManager manager, EliminatePage page) => (this.manager, this.page) = (manager, page);

    /// <summary>Adds a picture. Its record tells the upper left cell, the size and, as the count, the rank: higher ones come first.</summary>
    public void InitializeOneJigsaw(EliminateItemData jigsawData)
    {
        // Must come before the pieces are made, because they are given the material that it
        // prepares.
        if (decalTexture is null) PhotographDecal();
        var size = jigsawData.collectData;
        // Rows count upwards, so the bottom has the lower number. A record at row 5, column 2,
        // that is 3 wide and 2 high covers rows 4 to 5 and columns 2 to 4: six pieces.
        int top = jigsawData.gridH, left = jigsawData.gridW, bottom = top - size.height + 1, right = left + size.width - 1;
        var root = new SceneObject("jigsaw", Object) { Position = (page.GetGridPosition(top, left) + page.GetGridPosition(bottom, right)) / 2 };
        var tray = panel?.Copy(root);
        if (tray is not null)
        {
            tray.LocalPosition = panelPositionOffset;
            tray.SetActive(true);
            if (tray.Get<SpriteRenderer>() is { } picture)
            {
                picture.Size = panelSizeAdd + new Vector2(size.width, size.height) * EliminateConstant.GRID_SIDE_SIZE;
                // The group is not in the list yet, so the first tray keeps its order and each
                // later one is drawn one higher.
                picture.SortingOrder += groupList.Count;
            }
        }
        var pieceRoot = new SceneObject("pieces", root);
        var pieces = from h in Enumerable.Range(bottom, size.height)
                     from w in Enumerable.Range(left, size.width)
                     select new Piece(CreatePiece(Shape(h == top, h == bottom, w == left, w == right), page.GetGridPosition(h, w), pieceRoot), page.GridAt(h, w));
        groupList.Add(new Group(size.count, root, pieceRoot, tray, [.. pieces]));
    }

    private void PhotographDecal()
    {
        // Without a decal or a mask camera the texture stays null; the pieces then keep the
        // template's material, and the next picture tries again.
        if (decal is null || manager.maskCamera is not { } camera) return;
        decal.Position = page.GetGridPosition(0, 0);
        decal.SetActive(true);
        EliminateUtility.CreateItemMergeTexture(manager.baseCamera!, camera, ref decalTexture);
        decal.Destroy();
        decal.SetActive(false);
        pieceWithDecalMat = pieceWithDecalMat?.Copy(); // each page has its own picture
        pieceWithDecalMat?.SetTexture("_CoverTex", decalTexture);
    }

    /// <summary>
    /// The first match wins, so the order of the cases decides for narrow pictures: in a single
    /// column left beats right, in a single row top beats bottom, and a picture of one cell gets
    /// the upper left shape.
    /// </summary>
    private SceneObject? Shape(bool top, bool bottom, bool left, bool right) => (top, bottom, left, right) switch
    {
        (true, _, true, _) => pieceLeftTop,
        (true, _, _, true) => pieceRightTop,
        (true, _, _, _) => pieceTop,
        (_, true, true, _) => pieceLeftBottom,
        (_, true, _, true) => pieceRightBottom,
        (_, true, _, _) => pieceBottom,
        (_, _, true, _) => pieceLeft,
        (_, _, _, true) => pieceRight,
        _ => pieceCenter,
    };

    /// <summary>It stays hidden until it has landed.</summary>
    private SceneObject CreatePiece(SceneObject? shape, Vector3 position, SceneObject root)
    {
        // Even without a shape there is an object, so that the piece can be counted, flown to and
        // landed on.
        var piece = shape?.Copy(root) ?? new SceneObject("piece", root);
        piece.Position = position;
        piece.SetActive(false);
        if (piece.Find("piece")?.Get<SpriteRenderer>() is { } picture) picture.Material = pieceWithDecalMat;
        return piece;
    }

    /// <summary>All pictures are there: puts them into the order in which they are completed, and covers their cells.</summary>
    public void SortJigsaws()
    {
        // The sort is stable: pictures of equal rank keep the order in which they were added.
        var sorted = groupList.OrderByDescending(group => group.Weight).ToArray();
        groupList.Clear();
        groupList.AddRange(sorted);
        foreach (var group in groupList)
            foreach (var piece in group.Pieces)
                if (piece.Cell is { } cell && CreatePlaceHolder(cell) is { } placeHolder) group.PlaceHolders.Add(placeHolder);
    }

    /// <summary>
    /// The item is taken before the cell is checked, because only the item tells its layer. If that
    /// layer is occupied, the item goes back to the manager, so where pictures overlap, the one
    /// sorted first gets the placeholder.
    /// </summary>
    private EliminateItem? CreatePlaceHolder(EliminateGrid cell)
    {
        if (manager.TakeItem(EliminateItemType.JigsawListener) is not { } placeHolder) return null;
        if (cell.GetItemInLayer(placeHolder.layer) is null)
        {
            cell.ReplaceItem(placeHolder, shouldReset: true);
            return placeHolder;
        }
        manager.ReleaseItemInstance(placeHolder.Object, null, placeHolder.itemType);
        return null;
    }

    /// <summary>Pieces that no box has sent yet.</summary>
    public int GetJigsawLeftCount() => groupList.Sum(group => group.LeftCount);

    /// <summary>Clears the flag.</summary>
    public bool IsSomethingFlying()
    {
        bool was = somethingFlying;
        somethingFlying = false;
        return was;
    }

    /// <summary>Sends a piece of the first picture that still lacks one.</summary>
    public void CollectOneJigsawPiece(EliminateItem jigsawItem)
    {
        // Pieces in flight no longer count as left. If three of four are locked, the next box
        // sends the fourth, and the box after that already serves the next picture.
        if (groupList.Find(group => group.LeftCount > 0) is not { } group) return;
        var piece = Scene.ShowRandom.Pick(group.Pieces.Where(piece => piece.State == PieceState.Empty).ToArray());
        // Locked at the start of the flight, not at its end, so that another box cannot pick the
        // same piece meanwhile.
        piece.State = PieceState.Lock;
        somethingFlying = true;

        // The box must still be in its cell here, since the flight starts there.
        var box = jigsawItem.GetContainGrid()!;
        Vector3 start = box.Object.Position, end = piece.Object.Position;
        // Boxes in columns 0 to 4 bend their flight to the right, the others to the left.
        float aside = Scene.ShowRandom.Between(0.5f, 1f) * (box.wIndex < 5 ? 1 : -1);
        var corner = new Vector3((start.X + end.X) / 2 + aside, end.Y + Scene.ShowRandom.Between(1f, 2f), 0);
        // With no effect to fly, the piece lands at once, so the picture can still be completed.
        if (manager.GetEffect(EliminateConstant.GetFlyItemName(EliminateItemType.JigsawBox, EliminateItemType.None, FlyType.Target)) is not { } copy)
        {
            Land(group, piece);
            return;
        }
        // Longer ways take longer: legs of 2 and 3 units give 5 * 0.3 + 1 = 2.5.
        float time = (Vector3.Distance(start, corner) + Vector3.Distance(corner, end)) * 0.3f + 1;
        manager.PopFly(copy, -1, PopTime, Vector3.Zero, Vector3.One, time, start, corner, end, isComplete =>
        {
            somethingFlying = true;
            if (!isComplete) return;
            manager.ReleaseEffect(copy);
            Land(group, piece);
        });
    }

    private void Land(Group group, Piece piece)
    {
        piece.State = PieceState.Fill;
        piece.Object.SetActive(true);
        manager.PlaySound(EliminateSoundType.JigsawPieceLanding, piece.Object.Position);
        manager.ShowBaseParticle(EliminateConstant.PARTICLE_JIGSAW_LAND, piece.Object.Position);
        // Each piece is locked only once, so just the last landing finds all of them filled and
        // the removal starts once.
        if (Array.TrueForAll(group.Pieces, one => one.State == PieceState.Fill)) manager.StartRoutine(JigsawPanelDestroy(group));
    }

    /// <summary>The level waits for it.</summary>
    private IEnumerator<Wait> JigsawPanelDestroy(Group group)
    {
        // Counted step by step instead of in one long wait, because the flag has to be raised anew
        // in each step.
        for (float delay = RemovalDelay; delay > 0; delay -= Scene.Clock.StepTime) yield return Busy();
        manager.PlaySound(EliminateSoundType.JigsawDestroy, group.Root.Position);
        group.Root.SetParent(manager.GetEffectRoot());
        foreach (var piece in group.Pieces) piece.Object.Find("light")?.SetActive(true);
        float panelCountDown = animaPanelHideDelay;
        // Runs until both the animation and the delay of the tray are over. With 3 and 0.8 the
        // tray goes early and the pieces play on; were the delay longer, the rate would stay at 1
        // until it had passed.
        for (float time = 0; time < animaTime || panelCountDown > 0;)
        {
            time += Scene.Clock.StepTime;
            float rate = Math.Min(time / animaTime, 1);
            foreach (var piece in group.Pieces)
            {
                Fade(piece, "piece", animaPieceCurve, rate);
                Fade(piece, "shadow", animaShadowCurve, rate);
                Fade(piece, "light", animaLightCurve, rate);
            }
            float size = animaSizeCurve?.Evaluate(rate) ?? 1;
            // Only the pieces change size; the tray hangs on the root beside them and keeps its
            // own.
            group.PieceRoot.LocalScale = new Vector3(size, size, 1);
            if (panelCountDown > 0 && (panelCountDown -= Scene.Clock.StepTime) <= 0) HidePanel(group);
            yield return Busy();
        }
        group.Root.Destroy();
        // The placeholders hold the cells until the picture is gone, and only then is the target
        // counted down. The last Busy keeps the level waiting for one more step after that.
        foreach (var placeHolder in group.PlaceHolders) placeHolder.ForceDestroy();
        manager.FreshTarget(EliminateItemType.Jigsaw, -1);
        yield return Busy();
    }

    private Wait Busy()
    {
        somethingFlying = true;
        return Wait.Step;
    }

    private static void Fade(Piece piece, string part, Curve? alpha, float rate)
    {
        // A missing curve leaves the part fully opaque. The colour is replaced by white, so a tint
        // from the template is lost.
        if (piece.Object.Find(part)?.Get<SpriteRenderer>() is { } picture) picture.Color = Color.White.WithAlpha(alpha?.Evaluate(rate) ?? 1);
    }

    private void HidePanel(Group group)
    {
        group.Panel?.SetActive(false);
        foreach (var piece in group.Pieces) manager.ShowBaseParticle(EliminateConstant.PARTICLE_JIGSAW_PIECE, piece.Object.Position);
    }

    protected override void OnDestroy() => decalTexture?.Release();

    /// <summary>One picture.</summary>
    private sealed record Group(int Weight, SceneObject Root, SceneObject PieceRoot, SceneObject? Panel, Piece[] Pieces)
    {
        public List<EliminateItem> PlaceHolders { get; } = [];

        public int LeftCount => Pieces.Count(piece => piece.State == PieceState.Empty);
    }

    private sealed class Piece(SceneObject item, EliminateGrid? cell)
    {
        public SceneObject Object => item;

        /// <summary>
        /// Null where the page has no cell. Such a piece must still be collected, but SortJigsaws
        /// gives it no placeholder.
        /// </summary>
        public EliminateGrid? Cell => cell;

        public PieceState State { get; set; }
    }
}
