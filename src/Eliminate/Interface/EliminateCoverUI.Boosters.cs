/*
 * Shows a chosen booster over a darkened board. ShowPropMask copies the look of the status bar's
 * button, leaves only that booster's copy and hint visible, slides the copy into place and renders
 * the bright cells into a texture for the mask's material. Taps on copy or hint go on to the
 * gaming UI's handlers, the same for both. The pieces that form the holes are kept in
 * uiPropMaskGrids and used again at the next showing.
 */
using Engine;

namespace EliminateModule;

/// <summary>
/// The dark screen while a booster is chosen: cells and status bar stay bright. A sign takes the place of the row of boosters: a copy of the
/// chosen one's button, and what it does. A tap on either lets go of it again.
/// </summary>
public sealed partial class EliminateCoverUI
{
    /// <summary>
    /// Each path must exist under the status bar's button and under its copy, because
    /// UpdatePropShowState uses what Find returns without a check.
    /// </summary>
    private static readonly string[] copiedParts =
        ["background/normal", "background/hard", "background/super", "background/gold", "background/icon", "background/lock", "numberBG", "add", "free", "infinite"];

    // Set by the template.
    public SceneObject? uiPropMask;
    public EliminateGridBackground? uiPropMaskGrid;
    public SceneObject? uiPropMaskGridRoot;
    public SceneObject? uiHammer;
    public SceneObject? hammerHintGO;
    public SceneObject? uiHorizon;
    public SceneObject? horizonHintGO;
    public SceneObject? uiVertical;
    public SceneObject? verticalHintGO;
    public SceneObject? uiShuffle;
    public SceneObject? shuffleHintGO;

    public SceneObject? uiPropBarHole;

    private const float CopySlide = 0.18f;

    private readonly List<EliminateGridBackground> uiPropMaskGrids = [];
    /// <summary>
    /// How many pooled pieces the current mask has taken; those beyond it are left from a larger
    /// mask.
    /// </summary>
    private int uiPropMaskGridsIndex;
    private RenderTexture? uiPropMaskRenderTexture;

    /// <summary>
    /// Types other than these four throw, so callers either loop from Hammer up to None or check
    /// the range first.
    /// </summary>
    private (SceneObject Button, SceneObject Hint) CopyOf(PropType type) => type switch
    {
        PropType.Hammer => (uiHammer!, hammerHintGO!),
        PropType.Horizon => (uiHorizon!, horizonHintGO!),
        PropType.Vertical => (uiVertical!, verticalHintGO!),
        PropType.Shuffle => (uiShuffle!, shuffleHintGO!),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    private void InitialBoosterHints()
    {
        // Relies on the enum's order: the four boosters stand together from Hammer on, and None
        // follows them directly.
        for (var type = PropType.Hammer; type < PropType.None; type++)
        {
            var hint = CopyOf(type).Hint;
            // Headline and description numbers go up in steps of two: the type with value 1 reads
            // 514 here and 534 below.
            manager.Label(hint.Find("head")!.Get<Text>()!, 512 + 2 * (int)type);
            manager.Label(hint.Find("contain")!.Get<Text>()!, 532 + 2 * (int)type);
        }
    }

    /// <summary>
    /// Each call subscribes again, so a second one would make a single tap run its handler twice.
    /// </summary>
    private void ListenToCopies()
    {
        // Indexed by the enum's value, so the order must match PropType, with Hammer as 0.
        Action[] clicked = [HammerButtonClicked, HorizonButtonClicked, VerticalButtonClicked, ShuffleButtonClicked];
        for (var type = PropType.Hammer; type < PropType.None; type++)
        {
            var (button, hint) = CopyOf(type);
            button.Get<Button>()!.Clicked += clicked[(int)type];
            hint.Get<Button>()!.Clicked += clicked[(int)type];
        }
    }

    public void HammerButtonClicked() => gamingUI?.OnHammerClicked();

    public void HorizonButtonClicked() => gamingUI?.OnHorizonClicked();

    public void VerticalButtonClicked() => gamingUI?.OnVerticalClicked();

    public void ShuffleButtonClicked() => gamingUI?.OnShuffleClicked();

    public void ShowPropMask(EliminateManager manager, SceneObject propRoot, PropType propType) => ShowPropMask(manager, propRoot, propType, _ => true);

    /// <summary>Only cells where the hammer has something to hit stay bright.</summary>
    public void ShowPropHammerMask(EliminateManager manager, SceneObject hammerRoot) => ShowPropMask(manager, hammerRoot, PropType.Hammer, grid =>
        grid.TryNormalDestroy(EliminateItemType.All).Count > 0
        || (grid.GetMatchItem() is { } piece && Obstacles.Of(piece.GetItemType()).TakesColour));

    private void ShowPropMask(EliminateManager manager, SceneObject propRoot, PropType propType, Predicate<EliminateGrid> isBright)
    {
        this.manager = manager;
        // The state is copied before the copy becomes visible, so it does not appear with the
        // badges of its last use.
        UpdatePropShowState(propType, propRoot);
        ShowOnly(propType);
        SlideCopy(propType);
        uiPropMask!.SetActive(true);
        // Without a board the mask stays on with the picture it had before.
        if (manager.GetCurrentGrids() is not { } grids) return;

        // Places without a cell stay false and therefore dark.
        var bright = new bool[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
        foreach (var grid in grids)
            if (grid is not null) bright.At(grid) = isBright(grid);
        // Starts again at the first pooled piece, so that NewOneUIPropMaskGrid reuses old pieces
        // before it copies new ones.
        uiPropMaskGridsIndex = 0;
        HoleShape.Build(bright, NewOneUIPropMaskGrid, quarters: false);
        // On only while the mask camera renders, so that the status bar gets its hole in the
        // picture without the shape showing on screen.
        uiPropBarHole!.SetActive(true);
        EliminateUtility.CreateTutoralMask(manager.maskCamera!, ref uiPropMaskRenderTexture);
        uiPropBarHole.SetActive(false);
        uiPropMask.Find("propMaskCanvas/propMask")!.Get<Image>()!.Material!.MainTexture = uiPropMaskRenderTexture;
        foreach (var cell in uiPropMaskGrids) cell.Object.SetActive(false); // needed for that picture only
    }

    public void HidePropMask()
    {
        uiPropMask!.SetActive(false);
        ShowOnly(PropType.None);
    }

    /// <summary>
    /// None matches no type in the loop, so passing it hides all copies and hints.
    /// </summary>
    private void ShowOnly(PropType shown)
    {
        for (var type = PropType.Hammer; type < PropType.None; type++)
        {
            var (button, hint) = CopyOf(type);
            button.SetActive(type == shown);
            hint.SetActive(type == shown);
        }
    }

    /// <summary>From where the player has tapped to the sign's beginning.</summary>
    private void SlideCopy(PropType type)
    {
        var (button, hint) = CopyOf(type);
        // A slide still running from an earlier choice would pull the button away from its new
        // start.
        button.KillTweens();
        button.Position = FromScreen(gamingUI!.GetPropScreenPosition(type));
        // The sum of local positions is right only while button and hint share a parent and the
        // hint is neither scaled nor turned.
        button.LocalMoveTo(hint.LocalPosition + hint.Find("place")!.LocalPosition, CopySlide);
    }

    /// <summary>The copy looks like the status bar's button.</summary>
    public void UpdatePropShowState(PropType propType, SceneObject propTransform)
    {
        var copy = CopyOf(propType).Button;
        // Takes over the visible state of each part instead of working it out again, so the rules
        // for badges stay with the status bar's button.
        foreach (string part in copiedParts) copy.Find(part)!.SetActive(propTransform.Find(part)!.ActiveSelf);
        foreach (string text in (string[])["numberBG/num", "free/freeText", "infinite/time"])
            copy.Find(text)!.Get<Text>()!.Content = propTransform.Find(text)!.Get<Text>()!.Content;
    }

    /// <summary>
    /// Other types are ignored here, where CopyOf would throw. Only the text changes, not whether
    /// it is shown.
    /// </summary>
    public void UpdatePropFreeSeconds(PropType propType, int seconds)
    {
        if (propType is >= PropType.Hammer and < PropType.None)
            CopyOf(propType).Button.Find("infinite/time")!.Get<Text>()!.Content = EliminateGamingUI.FreeTime(seconds);
    }

    private EliminateGridBackground NewOneUIPropMaskGrid(int h, int w)
    {
        // A new piece is copied only when all pooled ones are taken, so the pool grows to the
        // largest mask shown so far.
        if (uiPropMaskGridsIndex == uiPropMaskGrids.Count) uiPropMaskGrids.Add(uiPropMaskGrid!.Object.Copy(uiPropMaskGridRoot).Get<EliminateGridBackground>()!);
        var cell = uiPropMaskGrids[uiPropMaskGridsIndex++];
        (cell.Object.Position, cell.Object.Angles) = (manager.GetGridPosition(h, w), default);
        // A reused piece still has the shape of its last cell, so it is cleared before the caller
        // picks new parts.
        cell.HideAllPieces();
        cell.Object.SetActive(true);
        return cell;
    }
}
