namespace EliminateModule;

/// <summary>What items of several cells count for.</summary>
public sealed partial class EliminateReact
{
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
        (flight.position, flight.look) = itemController.LostPart(lifeCount, subType, flight.position);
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
}
