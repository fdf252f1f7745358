using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>After a win every move left becomes a special that flies onto the board and fires there.</summary>
public sealed partial class EliminateReact
{
    /// <summary>Up to this many specials are placed although their areas overlap; more wait for the next batch.</summary>
    private const int MaxForcedSpecials = 9;

    private const float BonusShowGap = 0.3f;
    private const float BonusFireGap = 0.1f;
    private const float BonusFireDelay = 0.2f;
    private const float FinaleGap = 0.09f;
    private const float BonusStagger = 0.06f;

    /// <summary>Where a coin leaves a special: a little above its middle.</summary>
    private const float CoinRise = 0.8f * CellSize;

    private static readonly BonusKind[] bonusKinds =
    [
        new(EliminateItemType.Missle, EliminateReactType.missle, (up, right) => Math.Abs(up) + Math.Abs(right) <= 1),
        new(EliminateItemType.Horizon, EliminateReactType.horizon, (up, _) => up == 0),
        new(EliminateItemType.Vertical, EliminateReactType.vertical, (_, right) => right == 0),
        new(EliminateItemType.Bomb, EliminateReactType.bomb, (up, right) => Math.Max(Math.Abs(up), Math.Abs(right)) <= 2),
    ];

    private bool isWinPropReact;

    /// <summary>Clears the flag.</summary>
    public bool IsWinPropReact() => isWinPropReact.Take();

    /// <summary>Turns moves into specials whose areas overlap as little as possible. The manager calls it until no move is left.</summary>
    public void SetInteractionToProps(bool[,] canGenerateMap)
    {
        if (manager.GetCurrentPage() is null) return;
        var free = manager.Cells.Where(cell => canGenerateMap.At(cell)).Select(cell => new BonusCell(cell)).ToList();

        int moves = manager.GetInteractionCountDown();
        var batch = new List<(EliminateGrid Cell, BonusKind Kind)>();
        while (batch.Count < moves && free.FindAll(place => place.Covers == 0) is { Count: > 0 } uncovered)
        {
            var (kind, chosen) = (Scene.Random.Pick(bonusKinds), Scene.Random.Pick(uncovered));
            batch.Add((chosen.Cell, kind));
            free.Remove(chosen);
            foreach (var place in free)
                if (kind.Reaches(chosen.Cell, place.Cell)) place.Covers++;
        }
        int missing = moves - batch.Count;
        if (missing <= MaxForcedSpecials)
            foreach (var place in free.OrderBy(place => place.Covers).Take(missing)) batch.Add((place.Cell, Scene.Random.Pick(bonusKinds)));

        for (int i = 0; i < batch.Count; i++)
        {
            float show = BonusShowGap * (i + 1);
            StartRoutine(DelayChangePropAndReaction(show, BonusShowGap * batch.Count + BonusFireGap * i - show, batch[i].Kind, batch[i].Cell));
        }
        isWinPropReact = true;
    }

    private IEnumerator<Wait> DelayChangePropAndReaction(float preDelay, float delay, BonusKind kind, EliminateGrid replaceGrid)
    {
        for (; preDelay > 0; preDelay -= Scene.Clock.StepTime)
        {
            isWinPropReact = true;
            if (manager.isWinBonusTimeEnd) yield break;
            yield return Wait.Step;
        }
        manager.MinusOneInteractionShow();
        var (start, end) = (manager.GetInteractionShowPosition(), replaceGrid.Object.Position);
        manager.PlaySound(EliminateSoundType.StepToProp, start);
        if (manager.GetEffect(EliminateConstant.STEP_TO_PROP) is not { } token)
        {
            PlaceBonusSpecial(delay, kind, replaceGrid);
            yield break;
        }
        var corner = (start + end) / 2;
        manager.InteractionToPropFly(start.AsVector2(), corner.AsVector2(), end.AsVector2(), token, -1, (isComplete, _, _) =>
        {
            if (!isComplete)
            {
                isWinPropReact = true;
                return;
            }
            manager.ReleaseEffect(token);
            PlaceBonusSpecial(delay, kind, replaceGrid);
        });
    }

    private void PlaceBonusSpecial(float delay, BonusKind kind, EliminateGrid cell)
    {
        if (manager.isWinBonusTimeEnd) return; // the player has seen enough
        if (cell.GetMatchItem() is { } old)
        {
            if (manager.Combine(old, null) is { reactType: not EliminateReactType.none } waiting)
                StartRoutine(DelayPropReaction(-1, waiting));
            else old.ForceDestroy();
        }
        if (TakeSpecial(kind.Type) is not { } special) return;
        cell.ReplaceItem(special, shouldReset: true);
        var position = cell.Object.Position;
        ShowBaseParticle(EliminateConstant.PARTICLE_TO_PROP, position, special.Object);
        manager.PlaySound(EliminateSoundType.Synthetic, position);
        CountAndShowSyntheticPop(kind.Type, position);
        special.Born(isPropBorn: true, shouldLock: false, isBonusTime: true);
        var react = new EliminateReactInfo { propItem = special, reactType = kind.ReactType };
        StartRoutine(DelayPropReaction(delay + BonusFireDelay, react, isStepToProp: true));
    }

    /// <summary>The last cascades, when no move is left, end in fireworks: every piece goes up as a rocket of its colour.</summary>
    public void Finale(List<EliminateReactInfo> matches)
    {
        int count = 0;
        foreach (var piece in matches.SelectMany(match => match.matchItems ?? []))
            if (piece.itemType.IsColour())
                StartRoutine(DelayShowBaseParticle($"{EliminateConstant.PARTICLE_FINALE}{(int)piece.itemType}", piece.Object.Position, null, -1, -1, -1, FinaleGap * count++));
    }

    /// <summary>A coin flies to the bonus counter.</summary>
    public void AddOneBonusCount(Vector3 position, float index, float delay, bool shouldAddBonus)
    {
        if (manager.GetEffect(EliminateConstant.GetFlyItemName(EliminateItemType.Coin, EliminateItemType.None, FlyType.Target)) is not { } coin)
        {
            Land();
            return;
        }
        var onStep = Flight(coin, Land);
        manager.SegmentMove(coin, [position, manager.GetMover()!.CornerBelow(position), manager.GetBonusUIPosition()], EliminateMove.SegmentMoveType.Coin,
            [0, EliminateMoveConfig.Instance.targetCornerAngle, 0], [1, coin.LocalScale.X, 1], shadowOffsets, delay, (isComplete, _, _) => onStep(isComplete), true, false);

        void Land()
        {
            if (shouldAddBonus && !manager.isWinBonusTimeEnd) manager.AddBonusCount(1);
        }
    }

    /// <summary>The coins that the specials on the board would still reach, for a player who does not wait for them.</summary>
    public int PropCoveredCoinCount()
    {
        int count = 0;
        var visited = new HashSet<EliminateGrid>();
        foreach (var from in manager.Cells)
        {
            if (from.GetMatchItem() is not { dying: false } piece) continue;
            if (Array.Find(bonusKinds, kind => kind.Type == piece.itemType) is { } special)
                count += manager.Cells.Count(cell => special.Reaches(from, cell) && visited.Add(cell) && cell.GetMatchItem() is { itemType: EliminateItemType.Coin, dying: false });
            visited.Add(from);
        }
        return count;
    }

    /// <summary>During the win bonus a fired special gives coins.</summary>
    public void AddBonusCountAfterPropReact(int count, Vector3 position)
    {
        if (!manager.isWin || manager.isWinBonusTimeEnd) return;
        var coins = new List<FlyInfo>();
        for (int i = 0; i < count; i++)
        {
            if (!manager.ExistCoinTarget()) AddOneBonusCount(position, i, BonusStagger * i, true);
            else coins.Add(new FlyInfo().SetFlyInfo(position + CoinRise * Vector3.UnitY, Vector3.One, Vector3.Zero,
                EliminateItemType.Coin, EliminateFlyType.TargetPop, (2 * i + 1) * BonusStagger / 2));
        }
        TargetFlyReaction(coins);
    }

    /// <param name="Type">The special.</param>
    /// <param name="ReactType">How it fires.</param>
    /// <param name="Area">Whether it hits a cell so far above and to the right of it.</param>
    private sealed record BonusKind(EliminateItemType Type, EliminateReactType ReactType, Func<int, int, bool> Area)
    {
        public bool Reaches(EliminateGrid from, EliminateGrid cell) => Area(cell.hIndex - from.hIndex, cell.wIndex - from.wIndex);
    }

    private sealed class BonusCell(EliminateGrid cell)
    {
        public readonly EliminateGrid Cell = cell;

        /// <summary>How many areas of this batch's specials cover it.</summary>
        public int Covers;
    }
}
