using Engine;

namespace UIFramework;

/// <summary>
/// Fades its window away, so that the player sees what lies behind: while it is held, or after a tap until the next touch. It stays itself,
/// as the way back.
/// </summary>
public sealed class HoldToLook : Component, IPointerDown, IPointerUp
{
    private const float Seconds = 0.1f;

    /// <summary>Who holds it no longer than this has tapped it.</summary>
    private const float LongestTap = 0.3f;

    private bool looks;
    private double since;

    /// <summary>A part of this that covers the screen, so that the touch which ends the look does nothing else.</summary>
    public SceneObject rest = null!;

    /// <summary>Holds this, and so can keep it when the window fades.</summary>
    public CanvasGroup group = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        since = Scene.Clock.Elapsed;
        Look(!looks);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (looks && Scene.Clock.Elapsed - since > LongestTap) Look(false);
    }

    private void Look(bool looks)
    {
        this.looks = looks;
        rest.SetActive(looks);
        group.StandsOut = true;
        Object.Parent!.GetInParents<CanvasGroup>()!.Object.FadeTo(looks ? 0 : 1, Seconds).Then(() => group.StandsOut = this.looks);
    }
}
