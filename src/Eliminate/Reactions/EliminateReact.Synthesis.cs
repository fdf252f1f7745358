using System.Numerics;

namespace EliminateModule;

/// <summary>Matches: their pieces go, the special that they earn is born, and their neighbours are hit.</summary>
public sealed partial class EliminateReact
{
    private const float TargetStagger = 0.05f;
    private const float SlideStagger = 0.1f;

    /// <summary>Holds the born cell until gravity has looked at it once.</summary>
    private const float ShortestFallLock = 0.0001f;

    private static readonly Dictionary<EliminateItemType, string> birthEffects = new()
    {
        [EliminateItemType.Missle] = EliminateConstant.PARTICLE_MISSLE_SYNTHETIC,
        [EliminateItemType.Vertical] = EliminateConstant.PARTICLE_VERTICAL_SYNTHETIC,
        [EliminateItemType.Horizon] = EliminateConstant.PARTICLE_HORIZON_SYNTHETIC,
        [EliminateItemType.Bomb] = EliminateConstant.PARTICLE_BOMB_SYNTHETIC,
        [EliminateItemType.Exchange] = EliminateConstant.PARTICLE_EXCHANGE_SYNTHETIC,
    };

    public void SyntheticReactions(List<EliminateReactInfo> reacts, bool isAutoFall, Action? onComplete)
    {
        foreach (var react in reacts) DelaySyntheticReaction(react, false, null);
        if (!isAutoFall) isReactionForDynamicStrategy = true;
        onComplete?.Invoke();
    }

    /// <summary>A swap that made a match and fires the swapped special.</summary>
    public void SyntheticAndPropReactions(EliminateReactInfo propReact, EliminateReactInfo syntheticReact)
    {
        Action onComplete = manager.OnInteractionReactionComplete;
        var special = propReact.propItem!;
        if (special.IsItemBusy())
        {
            DelaySyntheticReaction(syntheticReact, false, onComplete);
            return;
        }
        special.LockItem();
        if (propReact.reactType == EliminateReactType.exchangeBall)
        {
            // The ball takes the matched pieces with all others of the colour. The special comes in their place.
            var pieces = Array.ConvertAll(syntheticReact.matchItems!, item => new HeldItem(item));
            var swapped = new HeldItem(syntheticReact.syntheticGrid!.GetMatchItem()!);
            bool stillMatched = false;
            StartRoutine(ExchangeBallReaction(propReact, onShineComplete: () => stillMatched = swapped.Alive, onComplete: () =>
            {
                syntheticReact.matchItems = [.. pieces.Where(piece => piece.Same).Select(piece => piece.Item)];
                if (stillMatched) DelaySyntheticReaction(syntheticReact, true, null); // else a cascade has taken the match and made its special
                onComplete();
            }));
        }
        else
        {
            DelaySyntheticReaction(syntheticReact, false, null);
            Fire(propReact, special.GetContainGrid()!, isExchangeReact: false, -1, onComplete);
        }
        manager.score.CountReactionScore(propReact.reactType, true);
        isReactionForDynamicStrategy = true;
    }

    /// <summary>Plays one match at once.</summary>
    public void DelaySyntheticReaction(EliminateReactInfo react, bool lockBorn, Action? onComplete)
    {
        var times = EliminateMoveConfig.Instance;
        var colour = react.matchItems![0].GetItemType();
        var cells = Array.ConvertAll(react.matchItems, item => item.GetContainGrid()!);
        var bornCell = react.syntheticGrid;
        bool makesSpecial = react.syntheticType != EliminateItemType.None && bornCell is not null;
        if (makesSpecial) bornCell!.FallLockCountDown(Math.Max(bornCell.GetFallLockCountDown(), ShortestFallLock));
        if (!cells[0].RemoveDynamicStrategySyntheticProp(react.syntheticType, true)) manager.OnDynamicStrategyGoWrong();

        DestroyMatchItems(react, out var destroyGrids);
        var special = makesSpecial ? TakeSpecial(react.syntheticType) : null;
        if (special is not null) BearSpecial(special, bornCell!);
        DelaySyntheticGridsFall(cells, bornCell, special is null ? times.itemDestroyLockGridFall : times.itemSyntheticLockGridFall);
        DestroyInfluenceItems(destroyGrids, react, times.itemSyntheticLockGridFall, colour);
        if (special is null) manager.FallMatchReaction();
        else
        {
            CountAndShowSyntheticPop(react.syntheticType, bornCell!.Object.Position);
            manager.TryOpenVideoPropChest(bornCell);
            var show = special.Object.Find("wave/show") ?? special.Object;
            ShowBaseParticle(birthEffects[react.syntheticType], show.Position, special.Object)?.HidePropPart(special);
        }
        onComplete?.Invoke();
    }

    private EliminateItem? TakeSpecial(EliminateItemType type) => birthEffects.ContainsKey(type) ? manager.TakeItem(type) : null;

    private void BearSpecial(EliminateItem special, EliminateGrid cell)
    {
        special.DynamicStrategyID = -1;
        if (cell.GetMatchItem() is { } old)
        {
            (special.DynamicStrategyID, old.DynamicStrategyID) = (old.DynamicStrategyID, -1);
            var hit = new Hit(this, old);
            if (old.ForceDestroy()) TakeCount(hit, null); // a cover has kept the match off it
        }
        manager.PlaySound(EliminateSoundType.Synthetic, cell.Object.Position);
        cell.Born(special, special.layer, isPropBorn: true, shouldLock: true);
        manager.tutoral?.OnSpecialBorn(special, cell);
        if (special.itemType == EliminateItemType.Exchange) manager.gamingUI!.BearCheer(2); // the best there is, and many make one before they are told
    }

    /// <summary>Clears the matched pieces with what a match reaches in their cells.</summary>
    /// <param name="react">The match.</param>
    /// <param name="destroyGrids">The cells that lost their piece.</param>
    private void DestroyMatchItems(EliminateReactInfo react, out EliminateGrid[] destroyGrids)
    {
        // Taken before anything is cleared: afterwards it has left its cell.
        var bornPiece = react.syntheticGrid?.GetMatchItem();
        var clearing = new Clearing(react, ReactionCount());
        for (int i = 0; i < react.matchItems!.Length; i++)
        {
            var piece = react.matchItems[i];
            if (piece.IsItemBusy()) continue;
            var cell = piece.GetContainGrid()!;
            clearing.MatchCells.Add(cell);
            foreach (var item in cell.TryNormalDestroy(piece.GetItemType()))
                if (ClearItem(clearing, item, i)) clearing.PopPosition = piece.Object.Position;
        }

        foreach (var cell in clearing.MatchCells) cell.GetParentPage().OnGridDestroy(cell.hIndex, cell.wIndex);
        GrassSpread([.. clearing.MatchCells]);
        destroyGrids = [.. clearing.DestroyedCells];
        TargetFlyReaction(clearing.Flights, gradientCorner: true);
        bornPiece?.OnMatchedHere(this);

        var popPosition = react.syntheticGrid?.Object.Position ?? clearing.PopPosition;
        foreach (var (type, count) in clearing.Counts)
            if (manager.EnableSyntheticPop(type)) ShowBaseParticle(EliminateConstant.PARTICLE_MATCH_POP, popPosition, syntheticCount: count, syntheticType: type);
    }

    private bool ClearItem(Clearing clearing, EliminateItem item, int order)
    {
        var hit = new Hit(this, item);
        bool forSpecial = clearing.MakesSpecial || Obstacles.Of(item.itemType).MatchesAlike;
        bool slides = forSpecial && item.enableSyntheticMove && clearing.BornCell is not null;
        float gap = EliminateMoveConfig.Instance.matchDestroyTimeGap * order;
        if (forSpecial)
        {
            if (!item.SyntheticDestroy(hit.Counts, clearing.BornCell ?? hit.Grid, clearing.ReactionIndex)) return false;
            clearing.Delay = slides ? SlideStagger * (order + 1) : -1;
        }
        else
        {
            if (!item.NormalDestroy(hit.Counts, clearing.ReactionIndex, false, hit.Type, hit.Counts ? TargetStagger * order : gap)) return false;
            if (hit.Counts) clearing.Delay = TargetStagger * order;
            else StartRoutine(DelayShowBaseParticle(hit.EffectName, hit.Position, null, -1, -1, -1, gap));
        }

        var start = slides ? clearing.BornCell!.Object : null;
        if (hit.Flight is { } flight)
            flight.SetFlyInfo(start?.Position ?? flight.position, start?.LocalScale ?? flight.scale, start?.Angles ?? flight.eulerAngle, flight.targetType, flight.flyType, clearing.Delay);
        TakeCount(hit, clearing.Flights);
        if (hit.Flight is null && !slides && (forSpecial || hit.IsTarget)) ShowBaseParticle(hit.EffectName, hit.Position);

        clearing.Counts[hit.Type] = clearing.Counts.GetValueOrDefault(hit.Type) + 1;
        if (hit.Piece.Same) item.SetPop(true);
        if (item.layer == EliminateLayer.Middle) clearing.DestroyedCells.Add(hit.Grid);
        if (clearing.MakesSpecial) hit.Grid.ShowGridEffect();
        HitBeneath(hit, true, clearing.ReactionIndex);
        SoundHit(hit);
        return true;
    }

    /// <summary>Holds the falls of a match's cells, and of those that the born cell feeds.</summary>
    private static void DelaySyntheticGridsFall(EliminateGrid[] cells, EliminateGrid? bornCell, float delay)
    {
        foreach (var cell in cells) cell.FallLockCountDown(delay);
        if (bornCell is null) return;
        bornCell.GetNextGrids(out var nextCells, out _);
        foreach (var cell in nextCells) cell.FallLockCountDown(delay);
    }

    public void CountAndShowSyntheticPop(EliminateItemType propType, Vector3 position)
    {
        if (manager.EnableSyntheticPop(propType))
            ShowBaseParticle(EliminateConstant.PARTICLE_MATCH_POP, position, syntheticCount: 1, syntheticType: propType);
        manager.AddSyntheticCount(propType);
    }

    /// <summary>What one match gathers while its pieces go.</summary>
    private sealed class Clearing(EliminateReactInfo react, int reactionIndex)
    {
        public readonly int ReactionIndex = reactionIndex;
        public readonly EliminateGrid? BornCell = react.syntheticGrid;
        public readonly bool MakesSpecial = react.syntheticType != EliminateItemType.None && react.syntheticGrid is not null;
        public readonly List<EliminateGrid> MatchCells = [];
        public readonly List<EliminateGrid> DestroyedCells = [];
        public readonly List<FlyInfo> Flights = [];

        /// <summary>In the order in which the types were met.</summary>
        public readonly OrderedDictionary<EliminateItemType, int> Counts = [];

        public float Delay = -1;
        public Vector3 PopPosition = react.matchItems![0].Object.Position;
    }
}
