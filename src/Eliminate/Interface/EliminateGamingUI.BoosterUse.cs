using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What happens when the player taps a cell with a booster chosen.</summary>
public sealed partial class EliminateGamingUI
{
    // Set by the template.
    public float hammerAnimateHitDelay = 1.5f;
    public float hammerAnimateTotalTime = 3;

    /// <summary>How long it flies from its button to the cell. There it winds up.</summary>
    private const float HammerFlight = 1.05f, HammerBow = 3;

    /// <summary>The hammer has not come down yet: moves wait for its blow.</summary>
    public bool IsHammerUp { get; private set; }

    /// <summary>Make way for the cannon that clears a column from below.</summary>
    public RectArea[] uiPropVerticalHideShowGO = [];

    /// <summary>Of no use any more once the level is won.</summary>
    public RectArea[] endHideGO = [];

    private Vector2[] uiPropVerticalHideShowGOPositions = [];
    private Vector2[] endHidePositions = [];
    private Routine? cannonShow;

    public void OnOneGridClicked(EliminateGrid clickedGrid)
    {
        if (isPropReacting || Selected is not { } booster) return;
        if (booster.Type == PropType.Hammer && !manager.CanHammerHit(clickedGrid))
        {
            clickedGrid.Rattle();
            manager.PlayRefusal(clickedGrid);
            return;
        }
        isPropReacting = true;
        if (booster.Type == PropType.Hammer) UseHammer(booster, clickedGrid);
        else Use(booster, clickedGrid);
        manager.ClearInteraction();
        manager.SetInteractionIndex(clickedGrid.hIndex, clickedGrid.wIndex);
    }

    private void Use(Booster booster, EliminateGrid grid)
    {
        manager.PlaySound(EliminateSoundType.Cross, grid.Object.Position);
        switch (booster.Type)
        {
            case PropType.Horizon:
                manager.HorizonButtonEvent(grid, () => isPropReacting = false);
                manager.ShakeScreen(ScreenShakeArea.UI_Prop2);
                ClearFunctionButtonState();
                break;
            case PropType.Vertical:
                manager.VerticalButtonEvent(grid, () => isPropReacting = false);
                manager.ShakeScreen(ScreenShakeArea.UI_Prop3);
                cannonShow = StartRoutine(UIPropVerticalHideAndShow());
                ClearFunctionButtonState();
                break;
            case PropType.Shuffle:
                StartRoutine(DelayShuffle());
                manager.ShakeScreen(ScreenShakeArea.UI_Prop4);
                manager.ShowBaseParticle(EliminateConstant.PARTICLE_UI_DICE_MOVE, Vector3.Zero, rightNowPlay: true);
                break;
        }
        if (manager.ShouldTutoral())
        {
            coverUI.HideTutoral();
            coverUI.HideHandAndArrow();
            manager.TutoralAfterStable();
        }
        else Pay(booster);
        ShowState(booster);
        coverUI.HidePropMask();
    }

    private void Pay(Booster booster)
    {
        if (!booster.Free) booster.Count--;
        manager.UsedOneButtonProp(booster.Type);
    }

    private IEnumerator<Wait> DelayShuffle()
    {
        yield return Wait.Seconds(1);
        manager.ShuffleButtonEvent();
        ClearFunctionButtonState();
        isPropReacting = false;
    }

    private void UseHammer(Booster hammer, EliminateGrid grid)
    {
        coverUI.HideTutoral();
        hammer.Taken = true;
        ShowState(hammer);
        StartRoutine(Strike(hammer, grid));
        manager.TutoralInteractionDone();
        coverUI.HidePropMask();
        manager.PlaySound(EliminateSoundType.HammerHit, grid.Object.Position);
        manager.PlaySound(EliminateSoundType.Hammer, grid.Object.Position);
    }

    private IEnumerator<Wait> Strike(Booster hammer, EliminateGrid grid)
    {
        var place = grid.Object.Position;
        if (manager.ShowBaseParticle(EliminateConstant.PARTICLE_UI_HAMMER, place) is { } effect)
        {
            effect.Object.LocalScale = new Vector3(place.X < 0 ? -1 : 1, 1, 1); // it swings where there is room for it
            if (effect.Object.Find("large") is { } flying) StartRoutine(FlyTo(flying, ToBoard(hammer.Button), place));
        }
        IsHammerUp = true;
        yield return Wait.Seconds(hammerAnimateHitDelay);
        IsHammerUp = false;
        manager.HammerButtonEvent(grid);
        manager.ShakeScreen(ScreenShakeArea.UI_Prop1);
        manager.ShowBaseParticle(EliminateConstant.PARTICLE_UI_HAMMER_LAND, place);
        yield return Wait.Seconds(hammerAnimateTotalTime - hammerAnimateHitDelay);
        ClearFunctionButtonState();
        isPropReacting = hammer.Taken = false;
        if (manager.ShouldTutoral()) manager.ShowTutoral(true, 0);
        else Pay(hammer);
        ShowState(hammer);
    }

    /// <summary>In a bow, fast at first.</summary>
    private IEnumerator<Wait> FlyTo(SceneObject flying, Vector3 from, Vector3 to)
    {
        for (float time = 0; time < HammerFlight; time += Scene.Clock.StepTime)
        {
            float left = 1 - time / HammerFlight;
            flying.Position = Vector3.Lerp(to, from, left * left) + new Vector3(0, HammerBow * left * (1 - left), 0);
            yield return Wait.Step;
        }
        flying.Position = to;
    }

    /// <summary>While a lesson waits for a tap, its words stand where the boosters are.</summary>
    internal void FadeBoosters(float alpha)
    {
        foreach (var part in endHideGO)
        {
            part.Object.KillTweens();
            part.Object.FadeTo(alpha, 0.25f);
        }
    }

    /// <summary>Makes room for the line below the board.</summary>
    private IEnumerator<Wait> HideForEnding()
    {
        if (endHidePositions.Length == 0) yield break;
        cannonShow?.Stop();
        var from = Places(endHideGO);
        for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * startShowSpeed)
        {
            float way = startShowCurve.Evaluate(rate);
            for (int i = 0; i < endHideGO.Length; i++) endHideGO[i].AnchoredPosition = Vector2.Lerp(from[i], endHidePositions[i], way);
            yield return Wait.Step;
        }
        foreach (var part in endHideGO) part.Object.SetActive(false);
    }

    private IEnumerator<Wait> UIPropVerticalHideAndShow()
    {
        var (parts, away) = (uiPropVerticalHideShowGO, uiPropVerticalHideShowGOPositions);
        if (away.Length == 0) yield break;
        Show(0); // the sign of the chosen booster has covered them until now: they don't come back just to leave
        for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * startShowSpeed)
        {
            Place(parts, away, startShowCurve.Evaluate(rate));
            yield return Wait.Step;
        }
        Place(parts, away, 1);
        yield return Wait.Seconds(1);
        Show(1);
        for (float rate = 1; rate > 0; rate -= Scene.Clock.StepTime * startShowSpeed)
        {
            Place(parts, away, startShowCurve.Evaluate(rate));
            yield return Wait.Step;
        }
        Place(parts, away, 0);

        void Show(float alpha)
        {
            foreach (var part in parts) part.Object.Get<CanvasGroup>()!.Alpha = alpha;
        }
    }
}
