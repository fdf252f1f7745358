using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What items of several cells count for, and the two that end in a flight of their own.</summary>
public sealed partial class EliminateReact
{
    private const float RocketDelay = 0.1f;

    /// <summary>A rocket clears a cell when its picture is still that far away.</summary>
    private const float RocketReach = 1.9f;

    private const float RocketFlight = 18;

    /// <summary>Counts a life that a controller has lost.</summary>
    /// <param name="itemController">The controller, after the hit.</param>
    /// <param name="targetType">What the life counts for.</param>
    /// <param name="subType">A flavour, when the item has several.</param>
    /// <param name="flyType">How the life's copy flies.</param>
    /// <param name="lifeCount">The index of the life.</param>
    public void OnItemControllerDestroy(EliminateItem itemController, EliminateItemType targetType, EliminateItemType subType, EliminateFlyType flyType, int lifeCount)
    {
        var flight = new FlyInfo().SetFlyInfo(itemController, targetType, subType: subType);
        flight.flyType = flyType;
        bool countedAtOnce = false;
        if (GetTypeCollector(targetType) is { } collector) CollectFlyReaction(flight, collector);
        else if (flyType != EliminateFlyType.None && manager.IsTarget(targetType)) TargetFlyReaction([flight]);
        else if (itemController.StepAdd() is > 0 and var moves) StepAddFlyReaction(itemController.GetContainGrid()!.Object.Position, itemController.itemType, moves);
        else
        {
            manager.FreshTarget(targetType, -1);
            countedAtOnce = true;
        }
        if (countedAtOnce || itemController.playParticleWhenTargetFly)
            ShowBaseParticle(EliminateConstant.GetParticleName(itemController.itemType, itemController.dying, itemController.lifeIndex),
                itemController.Object.Position, itemController.enableParticleFollow ? itemController.Object : null);
        manager.PlaySound(itemController.itemType, itemController.Object.Position, true, lifeCount);
    }

    /// <summary>The last ice over a letter is gone.</summary>
    public void LetterFly(EliminateItem letter)
    {
        if (!manager.IsTarget(EliminateItemType.Letter)) return;
        var flight = new FlyInfo().SetFlyInfo(letter, EliminateItemType.Letter);
        flight.flyType = letter.FlyTypeOnDestroy();
        TargetFlyReaction([flight]);
    }

    /// <summary>A full rocket flies off and takes the topmost item of every cell before it.</summary>
    public IEnumerator<Wait> CollectRocketLaunch(EliminateItem rocketItem)
    {
        var (direction, type, position, cell) = (CollectRocketObstacle.DirectionOf(rocketItem.itemType), rocketItem.itemType, rocketItem.Object.Position, rocketItem.GetContainGrid()!);
        yield return Wait.Seconds(RocketDelay);
        if (manager.GetCurrentGrids() is not { } grids || direction == EliminateDirection.None) yield break;

        // Its tail stands below or to the right of its own cell.
        var (dh, dw) = EliminateGrid.Offset(direction);
        int h = cell.hIndex - Math.Max(dh, 0), w = cell.wIndex - Math.Min(dw, 0);
        var start = manager.GetGridPosition(h, w);
        var ahead = new List<EliminateGrid>();
        for (; IsOnPage(h, w); h += dh, w += dw)
        {
            if (grids[h, w] is not { } next) continue;
            next.FallLockCountDown(float.MaxValue);
            ahead.Add(next);
        }
        manager.ShakeScreen(ScreenShakeArea.Rocket);

        var effect = manager.GetEffect(EliminateConstant.PARTICLE_COLLECT_ROCKET, shouldActive: true);
        if (effect is not null) effect.Position = position;
        var picture = effect?.Find($"{type}");
        picture?.SetActive(true);
        picture?.Get<Animator>()?.Play("shoot");
        var rocket = picture?.Find("rotate/anima");
        yield return Wait.Seconds(RocketDelay);

        while (ahead.Count > 0 || Travelled() < RocketFlight)
        {
            float reached = Travelled() + RocketReach;
            foreach (var next in ahead.FindAll(next => Vector3.Distance(start, next.Object.Position) <= reached)) ClearTop(next);
            ahead.RemoveAll(next => Vector3.Distance(start, next.Object.Position) <= reached);
            isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }
        picture?.SetActive(false);
        manager.ReleaseEffect(effect);
        isReactionForDynamicStrategy = true;

        // Without a picture it is everywhere at once.
        float Travelled() => rocket is null ? RocketFlight : Vector3.Distance(start, rocket.Position);
    }

    private void ClearTop(EliminateGrid cell)
    {
        var flights = new List<FlyInfo>();
        DestroyOneItemDefinitely(Array.FindLast(cell.items, item => item is not null), flights, true, ReactionCount());
        cell.ForceSetFallLockCountDown(RocketDelay);
        TargetFlyReaction(flights);
    }
}
