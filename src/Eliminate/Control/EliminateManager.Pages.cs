/*
 * Slides the board from a finished page to the next, and before play leads the view from the last
 * page back to the first. Both ways are routines that advance step by step, switch
 * enableInteraction off and isPageMove on, and finish with StartCurrentPage; neither sets the two
 * flags back itself. Pages are photographed in the middle of the view before they slide, so that
 * afterwards only their positions change.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The way from one page of the board to the next, and the look at all of them before the level.</summary>
public sealed partial class EliminateManager
{
    private const float MoveDelay = 0.5f;
    private const float PreviewDelay = 2;

    public bool IsPageMove => isPageMove;

    /// <summary>
    /// Indices start at 0: of three pages, index 2 is the last.
    /// </summary>
    public bool IsLastPage() => currentPage!.PageIndex >= currentLevelData!.pages.Length - 1;

    private void ViewPageMoveToNext()
    {
        // A call during a slide is dropped, or two routines would push the same pages. A routine
        // that has ended doesn't block, even while the field still holds it.
        if (viewPageMoveToNextSequence is { Ended: false }) return;
        viewPageMoveToNextSequence = StartRoutine(MoveToNextPage());
    }

    private IEnumerator<Wait> MoveToNextPage()
    {
        if (IsLastPage()) yield break;
        (enableInteraction, isPageMove) = (false, true);
        gamingUI!.ClearFunctionButtonState();
        mover!.HideHint();
        yield return Wait.Seconds(MoveDelay);

        var (last, next) = (currentPage!, pages![currentPage!.PageIndex + 1]);
        var offset = PageOffset(last.PageMoveDirection);
        var lastCells = backgroundGridMaskRenderTexture;
        // Emptied so that the next page gets a picture of its own; the leaving page shows the old
        // one until it is switched off.
        backgroundGridMaskRenderTexture = null;
        next.Object.SetActive(true);
        last.ShowPageGridBackground(false);
        PhotographCells(next, ref backgroundGridMaskRenderTexture);
        backgroundMoves = true;
        last.ShowPageGridBackground(true);
        next.ShowPageGridBackground(true);
        backgroundGO!.SetActive(true);
        for (float rate = 0; ; )
        {
            // At rate 0.25 and direction Up the old page is 3.5 cells above the middle and the
            // next 10.5 below: they stay fourteen apart.
            last.Object.Position = offset * rate;
            next.Object.Position = -offset * (1 - rate);
            rate += Scene.Clock.StepTime;
            if (rate >= 1) break;
            yield return Wait.Step;
        }
        last.Object.SetActive(false);
        lastCells?.Release();
        // The loop ends without placing the pages at rate 1, so the exact middle is set here.
        last.Object.Position = next.Object.Position = Vector3.Zero;
        currentPage = next;
        next.AddPrePageItems(last.GetGrids());
        yield return Wait.Step;
        StartCurrentPage();
        viewPageMoveToNextSequence = null;
    }

    private IEnumerator<Wait> PreviewPages()
    {
        (enableInteraction, isPageMove) = (false, true);
        gamingUI!.ClearFunctionButtonState();
        backgroundStaticGO!.Get<EliminateBackground>()!.spriteWithScreenMask?.SetTexture("_MaskTex", null);
        var cells = new RenderTexture?[pages!.Length];
        // Pages still switched on would get into each other's photographs.
        foreach (var page in pages) page.Object.SetActive(false);
        for (int i = 0; i < pages.Length; i++)
        {
            pages[i].Object.SetActive(true);
            RefreshCovers(pages[i]);
            PhotographCells(pages[i], ref cells[i]);
            pages[i].ShowPageGridBackground(true);
            pages[i].Object.SetActive(i == pages.Length - 1);
        }
        backgroundGO!.SetActive(true);
        backgroundMoves = true;
        yield return Wait.Seconds(PreviewDelay);

        float rate = 0;
        for (int i = pages.Length - 2; i >= 0; i--)
        {
            // The page comes in from the side it will later leave to: a move in reverse.
            var (page, shown) = (pages[i], pages[i + 1]);
            var offset = PageOffset(page.PageMoveDirection);
            page.Object.SetActive(true);
            for (; rate < 1; rate += Scene.Clock.StepTime)
            {
                page.Object.Position = offset * (1 - rate);
                shown.Object.Position = -offset * rate;
                yield return Wait.Step;
            }
            rate -= 1; // what went over counts for the next pair
            shown.Object.SetActive(false);
            shown.Object.Position = Vector3.Zero;
        }
        pages[0].Object.Position = Vector3.Zero;
        yield return Wait.Step;
        startForbidCountDown = -1;
        StartCurrentPage();
        // The pages wear these pictures while they slide, so they can't go earlier.
        foreach (var picture in cells) picture?.Release();
    }

    /// <summary>Where a page goes when it leaves: fourteen cells up or down, eleven to a side.</summary>
    private static Vector3 PageOffset(EliminateDirection direction) => direction switch
    {
        EliminateDirection.Up => new(0, 14 * EliminateConstant.GRID_SIDE_SIZE, 0),
        EliminateDirection.Down => new(0, -14 * EliminateConstant.GRID_SIDE_SIZE, 0),
        EliminateDirection.Left => new(-11 * EliminateConstant.GRID_SIDE_SIZE, 0, 0),
        EliminateDirection.Right => new(11 * EliminateConstant.GRID_SIDE_SIZE, 0, 0),
        _ => Vector3.Zero,
    };
}
