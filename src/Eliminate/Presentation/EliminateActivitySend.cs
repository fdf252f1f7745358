using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Carries an event's specials to the board: a figure for each style comes, lets them go and leaves.</summary>
public sealed class EliminateActivitySend : Component, IUpdate
{
    /// <summary>By <see cref="ActivityPropSendShowStyle"/>.</summary>
    public SceneObject?[] showGOs = [];

    private SceneObject? moveRoot;
    private Action<Vector2>? OnSendProp;
    private Action? OnMoveEnd;
    private ActivityPropSendShowStyle showStyle;
    private float delay = float.MaxValue;

    public void StartMove(ActivityPropSendShowStyle showStyle, float delay, Action<Vector2>? OnSendProp, Action? OnMoveEnd)
    {
        foreach (var figure in showGOs) figure?.SetActive(false);
        (this.showStyle, this.delay, this.OnSendProp, this.OnMoveEnd, moveRoot) = (showStyle, delay, OnSendProp, OnMoveEnd, null);
    }

    void IUpdate.Update()
    {
        if (delay > 0)
        {
            delay -= Scene.Clock.StepTime;
            return;
        }
        if (moveRoot is not null || showGOs[(int)showStyle] is not { } figure) return;
        moveRoot = figure;
        if (figure.Get<EliminateMessager>() is { } relay)
        {
            relay.AddOnAnimationDoneEvent(OnSendPropEvent);
            relay.AddOnAnimationDoneEvent2(OnMoveEndEvent);
        }
        figure.SetActive(true);
    }

    public void OnSendPropEvent() => OnSendProp?.Invoke(new Vector2(moveRoot!.Position.X, moveRoot.Position.Y));

    public void OnMoveEndEvent() => OnMoveEnd?.Invoke();
}
