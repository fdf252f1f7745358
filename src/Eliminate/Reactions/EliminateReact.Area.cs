using Engine;

namespace EliminateModule;

/// <summary>
/// The one engine through which specials hit their cells. A special describes its area as offsets around a centre, each with a
/// delay; the engine hits, fires, pushes and locks the cells and reports what was destroyed.
/// </summary>
public sealed partial class EliminateReact
{
    /// <summary>Cells beside the area are pushed this much later, and weaker.</summary>
    private const float RippleDelay = 0.1f;

    private const float RippleStrength = 0.9f;

    private readonly bool[,] propEfectGrids = new bool[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];

    /// <param name="effectMap">A row (up, right) for each cell of the area, from its centre.</param>
    /// <param name="effectDelay">Seconds until each is hit.</param>
    /// <param name="waveEffectMap">How hard each is pushed.</param>
    /// <param name="includeGrass">Whether grass may spread into each.</param>
    /// <param name="centerH">The centre's row.</param>
    /// <param name="centerW">The centre's column.</param>
    /// <param name="propType">The special's type, which says what it can destroy.</param>
    /// <param name="isDirect">False when the area is only beside the blast.</param>
    /// <param name="reactionIndex">Each piece takes one hit for each index.</param>
    /// <param name="isGatherPop">The caller shows one count for each destroyed type, so the pieces show none of their own.</param>
    /// <param name="onComplete">Called once, after the last hit, with the type of every destroyed piece.</param>
    public void SpreadPropEffect(int[,] effectMap, float[] effectDelay, float[] waveEffectMap, bool[] includeGrass, int centerH, int centerW,
        EliminateItemType propType, bool isDirect, int reactionIndex, bool isGatherPop, Action<List<EliminateItemType>>? onComplete)
    {
        var destroyed = new List<EliminateItemType>();
        if (manager.GetCurrentGrids() is not { } grids)
        {
            onComplete?.Invoke(destroyed);
            return;
        }
        var page = manager.GetCurrentPage()!;
        var center = manager.GetGridPosition(centerH, centerW) with { Z = 0 };
        int count = effectMap.GetLength(0);
        var hits = new EliminateItem[count][];
        int pending = 0;
        float latest = EliminateMoveConfig.Instance.propReactLockGridFall;
        Array.Clear(propEfectGrids);
        var ripples = new List<(EliminateGrid Grid, float Delay, float Strength)>();
        if (isDirect && count > 0) CountPropInfluencedGrids(ripples, grids, centerH, centerW, effectDelay[0], waveEffectMap[0]);

        for (int i = 0; i < count; i++)
        {
            int h = centerH + effectMap[i, 0], w = centerW + effectMap[i, 1];
            hits[i] = [];
            if (!IsOnPage(h, w) || grids[h, w] is not { } cell) continue;
            float delay = effectDelay[i];
            if (includeGrass[i] && cell.CanSpreadGrass()) StartRoutine(DelaySpreadOneGridGrass(cell, delay));
            propEfectGrids[h, w] = true;
            if ((h, w) != (centerH, centerW)) cell.Wave(center, waveEffectMap[i], delay);

            hits[i] = [.. isDirect ? cell.TryPropDestroy(propType) : cell.TryPropInfluenceDestroy(propType)];
            if (isDirect)
            {
                if (Array.Exists(hits[i], item => item.enableSpreadInfluence)) CountPropInfluencedGrids(ripples, grids, h, w, delay, waveEffectMap[i]);
                if (UncoveredDyeBag(cell) is { itemLock: false } bag) StartRoutine(ReactionDyeItem(bag, delay, reactionIndex));
            }
            if (hits[i].Length == 0) continue;
            pending++;
            latest = Math.Max(latest, delay);
        }

        bool waits = pending > 0; // a hit without a delay may complete the call before the loop ends
        for (int i = 0; i < count; i++)
        {
            int h = centerH + effectMap[i, 0], w = centerW + effectMap[i, 1];
            if (!IsOnPage(h, w)) continue;
            if (grids[h, w] is { } cell)
            {
                cell.FallLockCountDown(latest); // the whole area alike, or pieces would fall into a running blast
                if (hits[i].Length > 0) StartRoutine(DelayPropOneGridEffect(cell, hits[i], effectDelay[i], propType, includeGrass[i], reactionIndex, isGatherPop, OnHit));
            }
            page.OnGridDestroy(h, w);
        }
        foreach (var (cell, delay, strength) in ripples) cell.Wave(center, strength, delay);
        if (!waits) onComplete?.Invoke(destroyed);

        void OnHit(List<EliminateItemType> types)
        {
            destroyed.AddRange(types);
            if (--pending == 0) onComplete?.Invoke(destroyed);
        }
    }

    /// <summary>Adds the cells beside one that are only pushed. Walls shelter them.</summary>
    private void CountPropInfluencedGrids(List<(EliminateGrid Grid, float Delay, float Strength)> ripples, EliminateGrid?[,] grids, int centerH, int centerW, float centerDelay, float wave)
    {
        var center = IsOnPage(centerH, centerW) ? grids[centerH, centerW] : null;
        foreach (var side in EliminateGrid.Sides)
        {
            var (dh, dw) = EliminateGrid.Offset(side);
            int h = centerH + dh, w = centerW + dw;
            if (IsOnPage(h, w) && grids[h, w] is { } cell && center?.ExistClapBoard(side) != true && !propEfectGrids[h, w])
                ripples.Add((cell, centerDelay + RippleDelay, wave * RippleStrength));
        }
    }

    private IEnumerator<Wait> DelayPropOneGridEffect(EliminateGrid cell, EliminateItem[] effectItems, float delay, EliminateItemType propType, bool shouldSpreadGrass,
        int reactionIndex, bool isGatherPop, Action<List<EliminateItemType>> onComplete)
    {
        var items = Array.ConvertAll(effectItems, item => new HeldItem(item));
        foreach (var item in effectItems) item.LockItem();
        for (; delay > 0; delay -= Scene.Clock.StepTime)
        {
            isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }

        var specials = new List<EliminateReactInfo>();
        var flights = new List<FlyInfo>();
        var destroyed = new List<EliminateItemType>();
        foreach (var held in items)
        {
            var item = held.Item;
            if (held.Same) item.UnLockItem();
            if (!held.Alive) continue;
            if (manager.Combine(item, null) is { reactType: not EliminateReactType.none } special)
            {
                specials.Add(special);
                continue;
            }
            var type = item.GetItemType();
            if (isGatherPop) item.SetPop(true);
            if (PropDestroyItem(item, propType, -1, flights, reactionIndex)) destroyed.Add(type);
            else item.SetPop(false);
        }
        TargetFlyReaction(flights);
        if (specials.Count > 0)
        {
            if (shouldSpreadGrass && cell.CanSpreadGrass()) cell.SpreadGrass();
            PropReactions(specials, -1, null);
        }
        onComplete(destroyed);
    }

    private IEnumerator<Wait> DelaySpreadOneGridGrass(EliminateGrid oneGrid, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        oneGrid.SpreadGrass();
    }
}
