using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A train loses no lives while it has a way before it: each hit moves it on by a cell, over whatever stands there.</summary>
public sealed partial class EliminateItem
{
    private const float CrushedDelay = 0.5f;

    /// <summary>From here on pieces may fall into the cell that it leaves.</summary>
    private const float FallUnlockRate = 0.6f;

    private const float ReleasedFallLock = 0.001f;

    // Set by the template: the head, whose animator has these states and whose picture looks to the right.
    public SceneObject? trainHead;
    public string trainDestroyAnimateName = "destroy";
    public string trainMoveHorizonAnimateName = "move_horizon";
    public string trainMoveVerticalAnimateName = "move_vertical";
    public string trainIdleAnimateName = "idle";
    public Curve? trainMoveCurve;

    /// <summary>From its last cell back to its first step.</summary>
    private EliminateGrid[] pathGrids = [];

    /// <summary>How many of these it has not entered.</summary>
    private int pathIndex;

    private int pathMoveCount;
    private Routine? pathRoutine;

    /// <summary>Hits on a train that moves are not lost: it goes on for them afterwards.</summary>
    private bool IsOnTheMove => pathRoutine is { Ended: false } && !dying;

    private Animator? TrainAnimator => trainHead?.Get<Animator>();

    /// <summary>Gives the train its way, from its goal back to its first step.</summary>
    public void SetPath(EliminateGrid[] path) => (pathGrids, pathIndex, pathMoveCount) = (path, path.Length, 0);

    /// <summary>Without its tracks a train is destroyed like anything else.</summary>
    private void LeavePath()
    {
        foreach (var cell in pathGrids.AsSpan(0, pathIndex)) cell.GetParentPage().TrainPathShrink(cell);
        SetPath([]);
    }

    public bool MoveOnPath()
    {
        if (pathGrids.Length == 0) return false;
        if (dying) return true;
        pathMoveCount++;
        if (!IsOnTheMove) pathRoutine = StartRoutine(RealMoveOnPath());
        return true;
    }

    private IEnumerator<Wait> RealMoveOnPath()
    {
        animating = true;
        for (; pathMoveCount > 0 && pathIndex > 0; pathMoveCount--)
        {
            var (left, next) = (parentGrid!, pathGrids[--pathIndex]);
            EnterNextCell(left, next);
            var (start, way) = (Object.Position, next.Object.Position - Object.Position);
            for (float rate = 0; rate < 1;)
            {
                rate += Scene.Clock.StepTime * EliminateMoveConfig.Instance.trainMoveSpeed;
                Object.Position = start + way * (trainMoveCurve?.Evaluate(Math.Min(rate, 1)) ?? Math.Min(rate, 1));
                if (rate < FallUnlockRate) left.FallLockCountDown(1);
                else left.ForceSetFallLockCountDown(ReleasedFallLock);
                yield return Wait.Step;
            }
            TrainAnimator?.Play(trainIdleAnimateName);
        }
        if (pathIndex > 0)
        {
            animating = false;
            yield break;
        }

        // At its goal.
        parentGrid!.GetParentPage().TrainPathShrink(parentGrid);
        dying = true;
        if (!Manager.IsTarget(Train))
        {
            TrainAnimator?.Play(trainDestroyAnimateName);
            yield return Wait.Seconds(CrushedDelay);
        }
        else if (FlyTypeOnDestroy() == EliminateFlyType.None) Manager.FreshTarget(Train, -1);
        else
        {
            Manager.ItemGenerateTarget(this, Train, 0);
            Manager.PlaySound(EliminateSoundType.TrainCollect, Object.Position);
        }
        DestroyItem();
    }

    private void EnterNextCell(EliminateGrid left, EliminateGrid next)
    {
        Manager.PlaySound(EliminateSoundType.TrainForward, Object.Position);
        Manager.PlaySound(EliminateSoundType.TrainPathCrush, Object.Position);
        if (next.GetMatchItem() is { dying: false } inTheWay) inTheWay.ForceDestroy();
        left.RemoveItem(this, true);
        left.GetParentPage().TrainPathShrink(left);
        next.ReplaceItem(this, shouldReset: false, shouldResetTrans: false);
        PlayTrainMoveAnimation(ChangeTrainDirection(left.hIndex - next.hIndex, left.wIndex - next.wIndex));
    }

    /// <summary>Turns the head to the next cell.</summary>
    public EliminateDirection ChangeTrainDirection(int fromMinusToH, int fromMinusToW)
    {
        var direction = (fromMinusToH, fromMinusToW) switch
        {
            (_, -1) => EliminateDirection.Right,
            (_, 1) => EliminateDirection.Left,
            (-1, _) => EliminateDirection.Up,
            (1, _) => EliminateDirection.Down,
            _ => EliminateDirection.None,
        };
        if (direction == EliminateDirection.None) Log.Error("<color=red>【火车方向无法判断!!!】</color>");
        if (direction is EliminateDirection.Left or EliminateDirection.Right && trainHead?.Get<SpriteRenderer>() is { } picture) picture.FlipX = direction == EliminateDirection.Left;
        return direction;
    }

    public void PlayTrainMoveAnimation(EliminateDirection direction)
    {
        if (direction != EliminateDirection.None)
            TrainAnimator?.Play(direction is EliminateDirection.Up or EliminateDirection.Down ? trainMoveVerticalAnimateName : trainMoveHorizonAnimateName);
    }
}
