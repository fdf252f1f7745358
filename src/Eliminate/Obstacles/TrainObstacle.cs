/*
 * Drives a train along its rails, one cell for each hit, and destroys it at the goal. Read stores
 * the path with the goal first, and pathIndex counts the cells still ahead. DodgesHit turns a hit
 * into a queued move through MoveOnPath, and a single routine, RealMoveOnPath, works the queue
 * off. For each cell, EnterNextCell first changes the board, then the routine slides the picture
 * after it. Once pathIndex is 0, the same routine ends the train.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A train: each hit moves it on by a cell.</summary>
internal sealed class TrainObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Train] = new()
        {
            Template = ITEM_TRAIN,
            Behaviour = () => new TrainObstacle(),
            Clearance = Clearance.GoesWithOneHit,
            Icon = "middle/09train/target_train",
            FlyingCopy = FLY_TRAIN,
            BringsSeveral = true,
            MissileWeight = (90, 190),
            Work = TargetWork.ByLives,
        },
        [TrainPathListener] = new() { Template = ITEM_TRAIN_PATH_LISTENER, IsRemovedAlone = true, IsHitOnceFromBeside = true, Clearance = Clearance.GoesWithOneHit },
    };

    /// <summary>
    /// Time for the destroy clip of a train that is no target, before the item goes.
    /// </summary>
    private const float CrushedDelay = 0.5f;

    /// <summary>From here on pieces may fall into the cell that it leaves.</summary>
    private const float FallUnlockRate = 0.6f;

    /// <summary>
    /// Just above zero, so that the lock runs out almost at once.
    /// </summary>
    private const float ReleasedFallLock = 0.001f;

    /// <summary>Seconds for which the light stays with a cell.</summary>
    private const float LightStep = 0.025f;

    /// <summary>From its last cell back to its first step.</summary>
    private EliminateGrid[] pathGrids = [];

    /// <summary>How many of these it has not entered.</summary>
    private int pathIndex;

    /// <summary>
    /// Hits taken but not yet driven, including the one being driven now.
    /// </summary>
    private int pathMoveCount;
    private Routine? pathRoutine;

    private Animator? TrainAnimator => Item.trainHead?.Get<Animator>();

    /// <summary>
    /// One hit for each cell ahead. Hits still in the queue are not subtracted.
    /// </summary>
    public override int HitsLeft => pathIndex;

    /// <summary>Hits on a train that moves are not lost: it goes on for them afterwards.</summary>
    public override bool IsOnTheMove => pathRoutine is { Ended: false } && !Item.dying;

    public override bool Read(EliminateItemData record)
    {
        // An empty path does not match, and the record is refused before anything is set. The last
        // element is the train's first step, because the path is stored from the goal backwards.
        if (Cell.PathOf(record) is not [.., var first] path) return false;
        SetPath(path);
        ChangeTrainDirection(Cell.hIndex - first.hIndex, Cell.wIndex - first.wIndex);
        Cell.GetParentPage().AddOneWholeTrainPath(Item, path, Cell);
        return true;
    }

    /// <summary>Without its tracks a train is destroyed like anything else.</summary>
    public override void OnForced()
    {
        // Only the cells ahead still have rails; those already entered lost theirs on the way.
        // This must come before SetPath, which forgets the cells.
        foreach (var cell in pathGrids.AsSpan(0, pathIndex)) cell.GetParentPage().TrainPathShrink(cell);
        // With an empty path MoveOnPath returns false, so the hit is no longer turned into a move.
        SetPath([]);
    }

    private void SetPath(EliminateGrid[] path) => (pathGrids, pathIndex, pathMoveCount) = (path, path.Length, 0);

    /// <summary>A light runs along the rails to the train: the player sees what moves it.</summary>
    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour)
    {
        // Only the cells ahead are searched, so rails already passed give no light. Without a
        // listener nothing is found.
        int hit = Array.IndexOf(pathGrids, listener?.GetContainGrid(), 0, pathIndex);
        // Higher indexes lie nearer to the train. With pathIndex 4 and a hit at 1, the light
        // visits 1, 2 and 3. The range is a copy, so it stays valid while the train moves on.
        if (hit >= 0) Manager.StartRoutine(RunLight(pathGrids[hit..pathIndex]));
        return base.TakesHit(by, listener, out flavour);
    }

    public override bool DodgesHit() => MoveOnPath();

    private IEnumerator<Wait> RunLight(EliminateGrid[] way)
    {
        foreach (var cell in way)
        {
            Manager.ShowBaseParticle(PARTICLE_TRAIN_LIGHT, cell.Object.Position);
            yield return Wait.Seconds(LightStep);
        }
    }

    private bool MoveOnPath()
    {
        if (pathGrids.Length == 0) return false;
        // A dying train swallows the hit without queueing it.
        if (Item.dying) return true;
        // Counted before the check, so a routine already running picks the hit up in its loop and
        // no second one is needed.
        pathMoveCount++;
        if (!IsOnTheMove) pathRoutine = Item.StartRoutine(RealMoveOnPath());
        return true;
    }

    private IEnumerator<Wait> RealMoveOnPath()
    {
        // With 5 cells ahead and 2 hits, the train enters pathGrids[4] and then [3], and pathIndex
        // ends at 3. Hits beyond the goal are dropped.
        for (; pathMoveCount > 0 && pathIndex > 0; pathMoveCount--)
        {
            // The old cell must be noted now, because EnterNextCell moves the item out of it.
            var (left, next) = (Cell, pathGrids[--pathIndex]);
            EnterNextCell(left, next);
            var (start, way) = (Position, next.Object.Position - Position);
            for (float rate = 0; rate < 1;)
            {
                Item.animating = true; // its clip may end before
                bool wasLocked = rate < FallUnlockRate;
                rate += Item.Scene.Clock.StepTime * EliminateMoveConfig.Instance.trainMoveSpeed;
                // The last step may carry the rate past 1, so it is capped. Without a curve the
                // slide is even.
                Item.Object.Position = start + way * (Item.trainMoveCurve?.Evaluate(Math.Min(rate, 1)) ?? Math.Min(rate, 1));
                // Renewed at each step below 0.6. With steps of 0.25 the cell is locked at 0.25
                // and 0.5, released at 0.75 and left alone at 1.
                if (rate < FallUnlockRate) left.FallLockCountDown(1);
                else if (wasLocked) left.ForceSetFallLockCountDown(ReleasedFallLock); // once, or it would still be locked when the player may move
                yield return Wait.Step;
            }
            TrainAnimator?.Play(Item.trainIdleAnimateName);
        }
        // The queue is empty but rails remain: the train rests, and the next hit starts a new
        // routine.
        if (pathIndex > 0)
        {
            Item.animating = false;
            yield break;
        }

        // At its goal.
        Cell.GetParentPage().TrainPathShrink(Cell);
        // Set before the wait below, so that hits arriving meanwhile are not queued.
        Item.dying = true;
        // Three endings: a train that is no target plays its destroy clip, one without a flight
        // lowers the target by one directly, and any other sends its flying copy. All of them go
        // on to DestroyItem.
        if (!Manager.IsTarget(Train))
        {
            TrainAnimator?.Play(Item.trainDestroyAnimateName);
            yield return Wait.Seconds(CrushedDelay);
        }
        else if (Item.FlyTypeOnDestroy() == EliminateFlyType.None) Manager.FreshTarget(Train, -1);
        else
        {
            Manager.ItemGenerateTarget(Item, Train, 0);
            Manager.PlaySound(Sound.TrainCollect, Position);
        }
        Item.DestroyItem();
    }

    private void EnterNextCell(EliminateGrid left, EliminateGrid next)
    {
        Manager.PlaySound(Sound.TrainForward, Position);
        Manager.PlaySound(Sound.TrainPathCrush, Position);
        // Whatever match item lies ahead is destroyed first to make room, unless it is dying
        // already.
        if (next.GetMatchItem() is { dying: false } inTheWay) inTheWay.ForceDestroy();
        left.RemoveItem(Item, true);
        left.GetParentPage().TrainPathShrink(left);
        // The transform is not reset, so the picture stays at the old cell and the slide can start
        // from there.
        next.ReplaceItem(Item, shouldReset: false, shouldResetTrans: false);
        PlayTrainMoveAnimation(ChangeTrainDirection(left.hIndex - next.hIndex, left.wIndex - next.wIndex));
    }

    private void PlayTrainMoveAnimation(EliminateDirection direction)
    {
        if (direction != EliminateDirection.None)
            TrainAnimator?.Play(direction is EliminateDirection.Up or EliminateDirection.Down ? Item.trainMoveVerticalAnimateName : Item.trainMoveHorizonAnimateName);
    }

    /// <summary>Turns the head to the next cell.</summary>
    private EliminateDirection ChangeTrainDirection(int fromMinusToH, int fromMinusToW)
    {
        // The differences are old cell minus next cell: from column 2 to 3 gives -1, so Right, and
        // from row 2 to 3 gives -1, so Up. The column is checked first and wins if both differ by
        // one. If neither differs by exactly one, the result is None and no move clip plays.
        var direction = (fromMinusToH, fromMinusToW) switch
        {
            (_, -1) => EliminateDirection.Right,
            (_, 1) => EliminateDirection.Left,
            (-1, _) => EliminateDirection.Up,
            (1, _) => EliminateDirection.Down,
            _ => EliminateDirection.None,
        };
        if (direction == EliminateDirection.None) Log.Error("<color=red>【火车方向无法判断!!!】</color>");
        // Going up or down leaves the flip as the last sideways move set it.
        if (direction is EliminateDirection.Left or EliminateDirection.Right && Item.trainHead?.Get<SpriteRenderer>() is { } picture) picture.FlipX = direction == EliminateDirection.Left;
        return direction;
    }
}

public sealed partial class EliminateItem
{
    // Set by the template: the head, whose animator has these states and whose picture looks to the right.
    public SceneObject? trainHead;
    public string trainDestroyAnimateName = "destroy";
    public string trainMoveHorizonAnimateName = "move_horizon";
    public string trainMoveVerticalAnimateName = "move_vertical";
    public string trainIdleAnimateName = "idle";
    /// <summary>
    /// Turns the rate of a move, from 0 to 1, into the share of the way covered.
    /// </summary>
    public Curve? trainMoveCurve;
}

public static partial class EliminateConstant
{
    public const string ITEM_TRAIN = "e_train";
    public const string ITEM_TRAIN_PATH_LISTENER = "e_trainpl";
    public const string FLY_TRAIN = "e_trainfly";
    public const string PARTICLE_TRAIN_LIGHT = "ef_trainlight";
}
