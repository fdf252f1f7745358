using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A fish. It rests in its bowl, or swims straight to another one, to which it belongs from the start.</summary>
public sealed class EliminateFish : Component, IUpdate
{
    private const string animateIdleName = "idle";
    private const string animateMoveName = "move";
    private const float speed = 5;

    /// <summary>So near it is already there.</summary>
    private const float Near = 0.1f;

    /// <summary>Looks to the left.</summary>
    public Skeleton? animator;

    private SceneObject fishRoot = null!;
    private Vector3 destinationPosition;
    private bool moving;
    private int wIndex;
    private Action<EliminateFish>? CollectFishAfterMoveAction;

    /// <param name="position">Where the fish begins.</param>
    /// <param name="fishRoot">Where it hangs while no bowl holds it.</param>
    /// <param name="wIndex">Its column.</param>
    public void Initialize(Vector3 position, SceneObject fishRoot, int wIndex)
    {
        (this.fishRoot, this.wIndex) = (fishRoot, wIndex);
        Object.Position = position;
    }

    public bool IsMoving() => moving;

    /// <summary>What becomes of the fish once it has arrived.</summary>
    public void SetCollectFishAfterMoveAction(Action<EliminateFish>? action) => CollectFishAfterMoveAction = action;

    /// <summary>It keeps its place, but not the shape of a bowl that is shaken or squeezed just then.</summary>
    public void Join(SceneObject bowl)
    {
        var place = Object.Position;
        Object.SetParent(bowl, keepWorld: false);
        Object.Rest();
        Object.Position = place;
    }

    /// <summary>No bowl holds it any more.</summary>
    public void Free() => Join(fishRoot);

    /// <summary>Its bowl has come into that column.</summary>
    public void ChangeGrid(int wIndex) => this.wIndex = wIndex;

    /// <summary>Sends it to a cell of that column. It looks where it swims.</summary>
    public void AddPath(Vector3 pathPoint, int wIndex)
    {
        destinationPosition = pathPoint;
        if (animator is not null && wIndex != this.wIndex) animator.Object.LocalAngles = new Vector3(0, wIndex > this.wIndex ? 180 : 0, 0);
        this.wIndex = wIndex;
        moving = Vector3.Distance(Object.Position, pathPoint) > Near;
        if (!moving)
        {
            Rest();
            return;
        }
        animator?.Set(0, animateMoveName, true);
        Object.Get<Animator>()?.Play("leap");
    }

    void IUpdate.Update()
    {
        if (!moving) return;
        var way = destinationPosition - Object.Position;
        float step = speed * Scene.Clock.StepTime;
        if (way.Length() > step)
        {
            Object.Position += Vector3.Normalize(way) * step;
            return;
        }
        moving = false;
        Rest();
        CollectFishAfterMoveAction?.Invoke(this);
        CollectFishAfterMoveAction = null;
    }

    private void Rest()
    {
        if (Object.Parent == fishRoot) Object.Position = destinationPosition;
        else Object.Rest(); // in the middle of its bowl, wherever that is shaken to
        animator?.Set(0, animateIdleName, true);
    }
}
