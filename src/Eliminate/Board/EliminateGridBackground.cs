using Engine;

namespace EliminateModule;

/// <summary>What lies behind a cell: the tile, rims and corners that join neighbouring cells into one shape, and the flash when it is hit.</summary>
public sealed class EliminateGridBackground : Component
{
    public SceneObject? background;
    public SceneObject? backgroundLeftTop;
    public SceneObject? backgroundRightTop;
    public SceneObject? backgroundLeftBottom;
    public SceneObject? backgroundRightBottom;
    public SceneObject? backgroundLeftTopSmall;
    public SceneObject? backgroundRightTopSmall;
    public SceneObject? backgroundLeftBottomSmall;
    public SceneObject? backgroundRightBottomSmall;
    public SceneObject? fillDark;
    public SceneObject? fillBright;
    public SceneObject? effect;
    public SceneObject? edgeRoot;
    public SceneObject? leftUp;
    public SceneObject? leftDown;
    public SceneObject? rightUp;
    public SceneObject? rightDown;
    public SceneObject? topLeft;
    public SceneObject? topRight;
    public SceneObject? bottomLeft;
    public SceneObject? bottomRight;
    public SceneObject? inTopLeft;
    public SceneObject? inTopRight;
    public SceneObject? inBottomLeft;
    public SceneObject? inBottomRight;
    public SceneObject? outTopLeft;
    public SceneObject? outTopRight;
    public SceneObject? outBottomLeft;
    public SceneObject? outBottomRight;

    /// <summary>An inner corner of a hole of one cell, which the usual rims would nearly fill.</summary>
    public Sprite? holeCorner;

    public float effectSpeed = 1;
    public Gradient effectColors = new([(0, Color.White)], [(0, 0.5f), (1, 0)]);

    private SpriteRenderer? effectRenderer;
    private Routine? bgEffectSequence;

    public void InitialGridBackground()
    {
        effectRenderer = effect?.Get<SpriteRenderer>();
        if (effectRenderer is not null) effectRenderer.Enabled = false;
    }

    /// <summary>Gives a hole of one cell thin rims, so that the landscape is seen in it.</summary>
    public void ThinRims()
    {
        foreach (var corner in new[] { inTopLeft, inTopRight, inBottomLeft, inBottomRight })
            if (corner?.Get<SpriteRenderer>() is { } renderer) renderer.Sprite = holeCorner;
    }

    /// <summary>While the pieces are part of the page's merged picture they are not drawn themselves.</summary>
    public void HideGridStaticPieces() => ShowStatic(false);

    public void ShowGridStaticPieces() => ShowStatic(true);

    private void ShowStatic(bool show)
    {
        edgeRoot?.SetActive(show);
        foreach (var piece in new[] { fillDark, fillBright, background })
            if (piece?.Get<SpriteRenderer>() is { } renderer) renderer.Enabled = show;
    }

    /// <summary>Leaves only the corner fills that masks use.</summary>
    public void HideAllPieces()
    {
        foreach (var piece in new[]
        {
            background, fillDark, fillBright, effect, edgeRoot, leftUp, leftDown, rightUp, rightDown, topLeft, topRight, bottomLeft, bottomRight,
            inTopLeft, inTopRight, inBottomLeft, inBottomRight, outTopLeft, outTopRight, outBottomLeft, outBottomRight,
        })
            HideOnePieces(piece);
    }

    public void HideOnePieces(SceneObject? piece) => piece?.SetActive(false);

    public void ShowGridEffect()
    {
        if (effectRenderer is null) return;
        bgEffectSequence?.Stop();
        bgEffectSequence = StartRoutine(Flash(effectRenderer));
    }

    private IEnumerator<Wait> Flash(SpriteRenderer overlay)
    {
        overlay.Enabled = true;
        for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * effectSpeed)
        {
            overlay.Color = effectColors.Evaluate(rate);
            yield return Wait.Step;
        }
        overlay.Color = effectColors.Evaluate(1);
        overlay.Enabled = false;
    }
}
