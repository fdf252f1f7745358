using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Shows a possible move: the piece to be moved nudges towards its partner, those it would match pulse; a special to be tapped pulses alone.
/// In a lesson a hand drags the piece, which changes places with its partner and goes back.
/// </summary>
public sealed partial class EliminateMove
{
    /// <summary>How long the board lies still before a move is shown.</summary>
    public const float HintDelay = 5;

    private const float HintSpeed = 0.3f;
    private const float ReShowDelay = 5;
    private const float GlowGain = 9; // full light shortly before the largest size

    /// <summary>The size of the pieces over one cycle.</summary>
    public Curve hintScale = Curve.Constant(1);

    /// <summary>How far the moved piece nudges over one cycle, in cells.</summary>
    public Curve hintMove = Curve.Constant(0);

    /// <summary>The same while the hand of a lesson makes its round.</summary>
    public Curve lessonScale = Curve.Constant(1);
    public Curve lessonMove = Curve.Constant(0);

    private Routine? hintSequence;
    private EliminateHintInfo? hintInfo;

    public void ShowHint(EliminateHintInfo? hintInfo, float delay)
    {
        if (manager.IsInWinState()) return;
        ResetHintInfo();
        this.hintInfo = hintInfo;
        hintSequence = StartRoutine(ShowHintSequence(delay));
    }

    /// <summary>After a refused move: the same hint once more, later.</summary>
    public void ReShowHint()
    {
        hintSequence?.Stop();
        hintSequence = StartRoutine(ShowHintSequence(ReShowDelay));
    }

    public void HideHint()
    {
        if (hintSequence is not null) ResetHintInfo();
    }

    private void ResetHintInfo()
    {
        hintSequence?.Stop();
        hintSequence = null;
        if (hintInfo is null) return;
        Reset(hintInfo.switchFromGrid);
        if (hintInfo.hand is not null) Reset(hintInfo.switchToGrid);
        foreach (var grid in hintInfo.otherGrids ?? []) Reset(grid);

        static void Reset(EliminateGrid? grid)
        {
            if (grid?.GetMatchItem() is not { } item) return;
            item.ResetWaveTransform();
            item.HidePromptGlow();
            item.ResetSwitchShowSortingOrder();
        }
    }

    private IEnumerator<Wait> ShowHintSequence(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (hintInfo is null) yield break;
        var (from, to) = (hintInfo.switchFromGrid, hintInfo.switchToGrid);
        var moved = from is null ? null : HintPart(from);
        var (sizes, way) = hintInfo.hand is null ? (hintScale, hintMove) : (lessonScale, lessonMove);
        var partner = hintInfo.hand is null ? null : HintPart(to!);
        var others = Array.ConvertAll(hintInfo.otherGrids ?? [], HintPart);
        if (from is not null && moved is null || Array.Exists(others, part => part is null)) yield break;

        from?.GetMatchItem()!.Upper(); // it slides over its neighbour, not behind it
        var step = from is null ? default : new Vector3(Math.Sign(to!.wIndex - from.wIndex), Math.Sign(to.hIndex - from.hIndex), 0) * EliminateConstant.GRID_SIDE_SIZE;
        float scale = 1;
        for (float rate = hintInfo.hand?.Invoke() ?? 0; (from is null || moved.Exists()) && Array.TrueForAll(others, part => part.Exists());)
        {
            // The player aims a booster, and nothing else may look like the place to tap; or can't move, for want of moves or behind a window.
            if (manager.IsUIPropSelected() || manager.isLose || !manager.enableInteraction) rate = 0;
            if (Scene.ShowsMove)
            {
                if (moved is not null)
                {
                    moved.LocalPosition = way.Evaluate(rate) * step;
                    if (partner.Exists()) partner.LocalPosition = -moved.LocalPosition;
                    moved.LocalScale = new Vector3(scale, scale, 1); // a little behind the others
                }
                scale = sizes.Evaluate(rate);
                foreach (var part in others) part!.LocalScale = new Vector3(scale, scale, 1);
                if (from is not null) Glow(from, scale);
                foreach (var grid in hintInfo.otherGrids ?? []) Glow(grid, scale);
            }
            yield return Wait.Step;
            rate = hintInfo.hand?.Invoke() ?? rate + Scene.Clock.StepTime * HintSpeed;
            if (rate > 1) rate = 0;
        }
        HideHint();
    }

    /// <summary>Lights up behind a piece as it grows, so that all of the match are seen together.</summary>
    private static void Glow(EliminateGrid grid, float scale)
    {
        if (grid.GetMatchItem() is { } item) Glow(item, scale);
    }

    private static void Glow(EliminateItem item, float scale)
    {
        item.GetPromptGlowRenderer(out var glow);
        if (glow is null) return;
        glow.Color = Color.White with { A = Math.Clamp((scale - 1) * GlowGain, 0, 1) };
        item.ShowPromptGlow();
    }

    /// <summary>What carries the piece's picture; none while the piece is busy.</summary>
    private static SceneObject? HintPart(EliminateGrid grid) => grid.GetMatchItem() is { } item && !item.IsItemBusy() ? item.GetWaveTransform() : null;
}
