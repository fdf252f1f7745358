using System.Numerics;

namespace EliminateModule;

/// <summary>Pieces that the host counts for the baby fly to it, besides whatever else they count for.</summary>
public sealed partial class EliminateReact
{
    private const float BabyDelay = 0.1f;

    /// <param name="item">The piece, or none to count by the type alone.</param>
    /// <param name="itemType">What it matched as.</param>
    /// <param name="startPosition">Where it was.</param>
    /// <param name="delay">Seconds before the copy leaves.</param>
    public void CheckBabyTarget(EliminateItem? item, EliminateItemType itemType, Vector3 startPosition, float delay)
    {
        var type = item?.itemType ?? itemType;
        if (manager.IsBabyTarget(type)) FlyToBaby(type, startPosition, delay);
    }

    internal void FlyToBaby(EliminateItemType type, Vector3 start, float delay)
    {
        if (!type.IsColour() || manager.GetEffect($"eb_match{(int)type}") is not { } copy)
        {
            manager.AddBabyTarget(type);
            return;
        }
        var tail = ShowAt(EliminateConstant.BABY_TARGET_FLY_TAIL, start);
        copy.Position = start;
        manager.PlaySound(EliminateSoundType.BabyTargetFly, start);
        var end = manager.GetBabyTargetShowPosition(type);
        var corner = new Vector3((start.X + end.X) * 0.55f, MathF.Max(start.Y, end.Y) + 3.5f, 0);
        var onStep = Flight(copy, () =>
        {
            manager.ReleaseEffect(tail);
            manager.AddBabyTarget(type);
        });
        manager.BesierMove(copy, start, corner, end, EliminateMoveConfig.Instance.generateFlyTimeCost, delay, onComplete: (isComplete, _, _) =>
        {
            if (tail is not null) tail.Position = copy.Position;
            onStep(isComplete);
        });
    }
}
