using Engine;

namespace EliminateModule;

/// <summary>Every special that fires goes through here, alone or with the special that it was swapped with.</summary>
public sealed partial class EliminateReact
{
    private const float LineBombDelay = 0.56f;
    private const float RuinBallDelay = 2.4f;

    /// <summary>Fires those specials that still can, each after its own random part of <paramref name="stagger"/>; completes with the last.</summary>
    public void PropReactions(List<EliminateReactInfo> reacts, float stagger, Action? onComplete)
    {
        var firing = reacts.FindAll(react => react.propItem?.CanDestroy(EliminateItemType.All) == true);
        int left = firing.Count;
        if (left == 0) onComplete?.Invoke();
        foreach (var react in firing)
            StartRoutine(DelayPropReaction(stagger > 0 ? Scene.Random.Between(0, stagger) : -1, react, onComplete: () =>
            {
                if (--left == 0) onComplete?.Invoke();
            }));
    }

    /// <param name="delay">Seconds before it fires. Until then nothing else takes it.</param>
    /// <param name="react">The special and its partner.</param>
    /// <param name="isExchangeReact">A colour ball fires it: no score, no shaking.</param>
    /// <param name="isStepToProp">It was made from a move left at the win: scored, but no further step of a chain.</param>
    /// <param name="reactionIndex">For a bomb; the others take their own.</param>
    /// <param name="onComplete">Called once, also when there is nothing left to fire.</param>
    public IEnumerator<Wait> DelayPropReaction(float delay, EliminateReactInfo react, bool isExchangeReact = false, bool isStepToProp = false, int reactionIndex = -1, Action? onComplete = null)
    {
        var special = new HeldItem(react.propItem!);
        HeldItem? partner = react.mixItem is { } mixItem ? new HeldItem(mixItem) : null;
        special.Item.LockItem();
        partner?.Item.LockItem();
        if (delay > 0) yield return Wait.Seconds(delay);

        if (partner is { Same: true }) partner.Value.Item.UnLockItem();
        if (special.Same)
        {
            special.Item.UnLockItem();
            special.Item.ExchangeShineOver();
        }
        if (!special.Same || !special.Item.CanDestroy(EliminateItemType.All))
        {
            onComplete?.Invoke();
            yield break;
        }
        special.Item.LockItem();
        var cell = special.Item.GetContainGrid()!;
        var partnerCell = partner?.Item.GetContainGrid();
        if (react.reactType != EliminateReactType.exchangeBall && partner is { Same: true }) DestroyMixPropItem(partner.Value.Item);

        if (react.reactType == EliminateReactType.lineBomb) yield return Wait.For(LineBombReaction(special.Item, partnerCell, onComplete));
        else Fire(react, cell, isExchangeReact, reactionIndex, onComplete);
        if (!isExchangeReact) manager.score.CountReactionScore(react.reactType, !isStepToProp);
    }

    private void Fire(EliminateReactInfo react, EliminateGrid cell, bool isExchangeReact, int reactionIndex, Action? onComplete)
    {
        switch (react.reactType)
        {
            case EliminateReactType.missle or EliminateReactType.horizonMissle or EliminateReactType.verticalMissle or EliminateReactType.bombMissle:
                MissleReaction(react, isExchangeReact, onComplete);
                break;
            case EliminateReactType.trippleMissle:
                ShowBaseParticle(EliminateConstant.PARTICLE_TWO_MISSLES, cell.Object.Position);
                Quake(cell);
                TrippleMissleReaction(react, onComplete);
                break;
            case EliminateReactType.horizon:
                HorizonReaction(react, onComplete);
                break;
            case EliminateReactType.vertical:
                VerticalReaction(react, onComplete);
                break;
            case EliminateReactType.cross:
                var partDone = After(2, onComplete);
                ShowBaseParticle(EliminateConstant.PARTICLE_TWO_LINES, cell.Object.Position);
                Quake(cell);
                HorizonReaction(react, partDone);
                VerticalReaction(cell.hIndex, cell.wIndex, true, partDone);
                break;
            case EliminateReactType.bomb:
                BombReaction(react, !isExchangeReact, reactionIndex, onComplete);
                break;
            case EliminateReactType.bigBomb:
                BombBombReaction(react, onComplete);
                break;
            case EliminateReactType.exchangeBall or EliminateReactType.missleBall or EliminateReactType.lineBall or EliminateReactType.bombBall:
                StartRoutine(ExchangeBallReaction(react, onComplete: onComplete));
                break;
            case EliminateReactType.ruinBall:
                StartRoutine(RuinBallReaction(react, RuinBallDelay, onComplete));
                break;
            default:
                react.propItem!.UnLockItem();
                onComplete?.Invoke();
                break;
        }
    }

    /// <summary>Three rows and three columns. The lines along the swap go first, and one of the others sounds.</summary>
    private IEnumerator<Wait> LineBombReaction(EliminateItem special, EliminateGrid? partnerCell, Action? onComplete)
    {
        var cell = special.GetContainGrid()!;
        var (h, w, position) = (cell.hIndex, cell.wIndex, special.Object.Position);
        special.UnLockItem();
        if (DestroyPropItem(special, ReactionCount())) AddBonusCountAfterPropReact(1, position);
        manager.PlaySound(EliminateSoundType.LineBomb, manager.GetGridPosition(h, w));
        // The pieces above wait too, or they would fall into the two while these gather force.
        cell.FallLockCountDown(LineBombDelay);
        partnerCell?.FallLockCountDown(LineBombDelay);
        yield return Wait.Seconds(LineBombDelay);

        manager.ShakeScreen(ScreenShakeArea.BombLine);
        var lineDone = After(6, onComplete);
        if (partnerCell?.hIndex == h)
        {
            foreach (int offset in (int[])[0, 1, -1]) HorizonReaction(h + offset, w, false, lineDone);
            foreach (int offset in (int[])[1, 0, -1]) VerticalReaction(h, w + offset, offset == 1, lineDone);
        }
        else
        {
            foreach (int offset in (int[])[0, 1, -1]) VerticalReaction(h, w + offset, false, lineDone);
            foreach (int offset in (int[])[1, 0, -1]) HorizonReaction(h + offset, w, offset == 1, lineDone);
        }
    }

    /// <summary>A completion for each of several parts: the last one completes the whole.</summary>
    private static Action After(int parts, Action? onComplete) => () =>
    {
        if (--parts == 0) onComplete?.Invoke();
    };

    /// <summary>Removes the second special of a pair; what shows is the pair's own effect.</summary>
    public bool DestroyMixPropItem(EliminateItem? mixItem)
    {
        if (mixItem is null) return false;
        mixItem.ExchangeShineOver();
        mixItem.UnLockItem();
        int index = ReactionCount();
        var hit = new Hit(this, mixItem);
        if (!mixItem.NormalDestroy(hit.Counts, index, true, EliminateItemType.None, -1)) return false;
        TakeCount(hit, null);
        hit.Grid.FallLockCountDown(EliminateMoveConfig.Instance.propReactLockGridFall);
        HitBeneath(hit, false, index);
        return true;
    }

    /// <summary>Passes the hit of a destroyed item on to what it covered.</summary>
    public void SecondDestroy(EliminateItem destroyedItem, bool isMatchDestroy, int reactionIndex, EliminateGrid? grid)
    {
        var cell = grid ?? destroyedItem.GetContainGrid()!;
        var type = destroyedItem.GetItemType();
        // What is still on its way out would shield the rest.
        var cover = cell.GetItemInLayer(destroyedItem.layer);
        bool lifted = cell.RemoveItem(cover, false);
        var specials = new List<EliminateReactInfo>();
        foreach (var item in cell.TryNormalDestroy(type))
        {
            if (item.GetItemType() == EliminateItemType.Exchange || (isMatchDestroy && !item.MatchInfluence(EliminateItemType.All))) continue;
            var special = manager.Combine(item, null);
            if (special.reactType == EliminateReactType.none)
            {
                var hit = new Hit(this, item);
                if (!item.NormalDestroy(hit.Counts, reactionIndex, true, type)) continue;
                ShowHit(hit, TakeCount(hit, null));
            }
            else if (special.reactType != EliminateReactType.exchangeBall) specials.Add(special);
        }
        if (lifted) cell.ReplaceItem(cover, false, false, false);
        if (specials.Count > 0) PropReactions(specials, -1, null);
    }
}
