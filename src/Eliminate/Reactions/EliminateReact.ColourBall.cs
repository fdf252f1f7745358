/*
 * Plays a colour ball from its launch to its last effect, as coroutines that share one Shooting
 * object. ExchangeBallReaction removes the ball, then keeps picking targets and starts a beam
 * routine for each; a landing beam calls HitByBall, which may add an entry to Lit. When InAir is
 * back at zero, DestroyLitPieces clears Lit in one go for a lone ball, or FireLitSpecials sets its
 * specials off with gaps. Pieces can vanish between steps, so they are kept as HeldItem and
 * checked before use.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// A colour ball shoots at every piece of one colour. Alone it then destroys them together; with another special it turns each into
/// one of that kind and fires them one after another.
/// </summary>
public sealed partial class EliminateReact
{
    private const float ShotGap = 0.06f;
    /// <summary>
    /// Seconds that FireLitSpecials waits at most for its specials, so one that does not report
    /// back cannot hold up onComplete for ever.
    /// </summary>
    private const float MaxFiringTime = 50;
    private const float BeamReleaseDelay = 3;
    private const float FadeSpeed = 3.6f;
    private const float FadeReleaseDelay = 1;
    private const float LandedFallLock = 0.02f;

    /// <param name="reactInfo">The ball and its colour.</param>
    /// <param name="stagger">Unused: the gaps between shots are fixed.</param>
    /// <param name="onShineComplete">Called when the last shot has landed.</param>
    /// <param name="onComplete">Called once, when everything that it set off is done.</param>
    public IEnumerator<Wait> ExchangeBallReaction(EliminateReactInfo reactInfo, float stagger = 0, Action? onShineComplete = null, Action? onComplete = null)
    {
        isReactionForDynamicStrategy = true;
        var ball = reactInfo.propItem!;
        var cell = ball.GetContainGrid()!;
        var position = cell.Object.Position;
        manager.PlaySound(EliminateSoundType.Exhange, position);
        ball.UnLockItem();
        int index = ReactionCount();
        bool destroyed = DestroyPropItem(ball, index);
        var glow = ShowAt(EliminateConstant.PARTICLE_EXCHANGE, position);
        manager.ShakeScreen(ScreenShakeArea.Exchange);

        var shooting = new Shooting(reactInfo, index, cell.ExistGrass());
        // Picks anew for every shot, so a piece that enters the board meanwhile can be found too;
        // the loop ends when no match is left that has not been shot at.
        while (shooting.Pick(this) is { } piece)
        {
            isReactionForDynamicStrategy = true;
            if (piece.falling)
            {
                // A falling piece is not entered in ShotAt, so after a step it can be picked
                // again, perhaps landed by then.
                yield return HoldFalls();
                continue;
            }
            piece.ExchangeShine();
            shooting.InAir++;
            var target = new HeldItem(piece);
            shooting.ShotAt.Add(target);
            StartRoutine(ExchangeBallShootReaction(position, piece.GetContainGrid()!.Object.Position, () =>
            {
                // Counted down even when the target is gone, or the wait for InAir to reach zero
                // would never end.
                shooting.InAir--;
                if (target.Alive) HitByBall(shooting, target.Item);
            }));
            // The gap is 0.054 to 0.066 seconds. With steps of 0.02 that makes three waits for
            // 0.054 (0.054, 0.034, 0.014) and four for 0.066.
            for (float gap = ShotGap * Scene.Random.Between(0.9f, 1.1f); gap > 0; gap -= Scene.Clock.StepTime) yield return HoldFalls();
        }
        while (shooting.InAir > 0) yield return HoldFalls();

        // Replaces the endless lock with a brief one, or the pieces above would stay held over the
        // ball's cell.
        cell.FallLockCountDown(LandedFallLock);
        manager.CheckFresh();
        if (destroyed) AddBonusCountAfterPropReact(2, position);
        if (glow is not null) StartRoutine(DelayHideExchangeSelfEffect(glow));
        onShineComplete?.Invoke();
        // A lone ball clears its pieces within this call; specials take time to fire, so
        // onComplete has to wait for that routine.
        if (reactInfo.reactType == EliminateReactType.exchangeBall) DestroyLitPieces(shooting, cell);
        else yield return Wait.For(FireLitSpecials(shooting, cell));
        onComplete?.Invoke();

        Wait HoldFalls() // anew in every step: any other hit shortens an endless lock
        {
            cell.FallLockCountDown(float.MaxValue);
            return Wait.Step;
        }
    }

    /// <summary>A random piece of the colour at which a ball may shoot.</summary>
    private EliminateItem? RandomGetExchangeShineItem(EliminateItemType itemType, Predicate<EliminateItem> mayShoot)
    {
        var pieces = manager.Cells.Select(cell => cell.TryExchangeShine(itemType)).OfType<EliminateItem>().Where(piece => mayShoot(piece)).ToList();
        return pieces.Count == 0 ? null : Scene.Random.Pick(pieces);
    }

    /// <summary>
    /// Progress is a share of the way, not a distance, so a shot lasts about 1 /
    /// exchangeBallShootSpeed seconds however far it goes: at speed 2, half a second. Without a
    /// beam effect onHit is still called, because the outcome hangs on it.
    /// </summary>
    private IEnumerator<Wait> ExchangeBallShootReaction(Vector3 start, Vector3 end, Action onHit)
    {
        manager.PlaySound(EliminateSoundType.ExchangeShoot, start);
        var beam = ShowAt(EliminateConstant.PARTICLE_EXCHANGE_SHOOT, start);
        for (float progress = 0; progress < 1;)
        {
            progress += Scene.Clock.StepTime * EliminateMoveConfig.Instance.exchangeBallShootSpeed;
            if (beam is not null) beam.Position = start + progress * (end - start);
            somethingFlying = isReactionForDynamicStrategy = true;
            yield return Wait.Step;
        }
        onHit();
        if (beam is null) yield break;
        ShowHead(false);
        foreach (var trail in beam.GetAll<ParticleSystem>()) trail.Stop(); // what is in the air still fades
        yield return Wait.Seconds(BeamReleaseDelay);
        // Turned on again before the release, or the beam would have no head if the effect is
        // handed out again.
        ShowHead(true);
        manager.ReleaseEffect(beam);

        void ShowHead(bool show)
        {
            foreach (var picture in beam.GetAll<SpriteRenderer>()) picture.Enabled = show;
        }
    }

    /// <summary>
    /// Judges a shot by the state at landing: a cover takes it in place of the piece, and a piece
    /// whose colour changed during the flight is left alone. Neither case adds to Lit.
    /// </summary>
    private void HitByBall(Shooting shooting, EliminateItem piece)
    {
        // Ends the light set at launch; a piece that passes the checks below is lit anew.
        piece.ExchangeShineOver();
        var cell = piece.GetContainGrid()!;
        if (cell.GetTopCoverItem() is { } cover)
        {
            var hit = new Hit(this, cover);
            if (cover.ExchangeDestroy(hit.Counts, shooting.ReactionIndex)) ShowHit(hit, TakeCount(hit, null));
        }
        else if (cell.enableInDisableOut || piece.GetItemType() != shooting.Colour) return;
        else if (shooting.BecomesSpecial) TurnIntoSpecial(shooting, piece, cell);
        else if (piece.ExchangeShine()) LightUp(shooting, piece, null);
    }

    private void LightUp(Shooting shooting, EliminateItem piece, FlyInfo? flight)
    {
        piece.PlayExchangeShineHitAnimation();
        var glow = ShowsLightEffects ? null : ShowAt(EliminateConstant.PARTICLE_EXCHANGE_HIT, piece.Object.Position);
        shooting.Lit.Add(new LitPiece(new HeldItem(piece), glow, flight));
    }

    private void TurnIntoSpecial(Shooting shooting, EliminateItem piece, EliminateGrid cell)
    {
        // Line balls reach the last arm, where each piece draws its own direction at even odds.
        var type = shooting.ReactType switch
        {
            EliminateReactType.missleBall => EliminateItemType.Missle,
            EliminateReactType.bombBall => EliminateItemType.Bomb,
            _ => Scene.Random.Below(2) == 0 ? EliminateItemType.Horizon : EliminateItemType.Vertical,
        };
        if (TakeSpecial(type) is not { } special) return;
        CountAndShowSyntheticPop(type, cell.Object.Position);
        piece.SetPop(true);
        // The old piece goes before the special takes its cell. Its flight is kept in Lit for
        // FireLitSpecials to send.
        ExchangeDestroyItem(piece, shooting.ReactionIndex, out var flight);
        cell.ReplaceItem(special, shouldReset: true);
        LightUp(shooting, special, flight);
        special.ExchangeShine();
        if (shooting.SpreadsGrass) cell.SpreadGrass();
    }

    /// <summary>Removes a piece that becomes a special. Its target copy flies when that special fires.</summary>
    private void ExchangeDestroyItem(EliminateItem destroyItem, int reactionIndex, out FlyInfo? flyInfo)
    {
        float delay = EliminateMoveConfig.Instance.exchangeBallTargetFlyDelay;
        var hit = new Hit(this, destroyItem);
        flyInfo = null;
        if (!destroyItem.ForceDestroy(reactionIndex)) return;
        if (hit.Flight is null) TakeCount(hit, null);
        else
        {
            // TakeCount is not called here, since it would send the copy off at once.
            flyInfo = hit.Flight;
            (flyInfo.delay, flyInfo.itemType) = (delay, hit.Type);
        }
    }

    private void DestroyLitPieces(Shooting shooting, EliminateGrid ballCell)
    {
        float fallLock = EliminateMoveConfig.Instance.itemDestroyLockGridFall;
        var flights = new List<FlyInfo>();
        var cells = new List<EliminateGrid>();
        foreach (var lit in shooting.Lit)
        {
            if (!lit.Piece.Alive) continue;
            var piece = lit.Piece.Item;
            piece.ExchangeShineOver();
            // Must be built before ExchangeDestroy, which may take the life that it records.
            var hit = new Hit(this, piece);
            if (!piece.ExchangeDestroy(hit.Counts, shooting.ReactionIndex)) continue;
            if (TakeCount(hit, flights)) ShowBaseParticle(hit.EffectName, hit.Position);
            HitBeneath(hit, false, shooting.ReactionIndex);
            hit.Grid.GetParentPage().OnGridDestroy(hit.Grid.hIndex, hit.Grid.wIndex);
            if (shooting.SpreadsGrass) hit.Grid.SpreadGrass();
            hit.Grid.ShowGridEffect();
            hit.Grid.FallLockCountDown(fallLock);
            // Once back in the pool the object may serve as another piece, so it is marked only
            // while still the same.
            if (hit.Piece.Same) piece.SetPop(true);
            cells.Add(hit.Grid);
        }
        // Goes over all of Lit, since pieces skipped above may still have a glow to release.
        foreach (var lit in shooting.Lit) EndGlow(lit, shooting.Colour);
        TargetFlyReaction(flights);
        if (cells.Count > 0) DestroyInfluenceItems([.. cells], shooting.Info, fallLock, shooting.Colour);
        ShowColourCount(shooting, cells.Count, ballCell);
    }

    private IEnumerator<Wait> FireLitSpecials(Shooting shooting, EliminateGrid ballCell)
    {
        float gap = ShotGap;
        if (shooting.ReactType == EliminateReactType.bombBall)
        {
            gap = EliminateMoveConfig.Instance.exchangeBallBombTriggerGap;
            manager.ShakeScreen(ScreenShakeArea.BombExchange);
        }
        // Counts the specials that were lit, even if something else has since destroyed them;
        // DestroyLitPieces counts just the cells it cleared.
        ShowColourCount(shooting, shooting.Lit.Count, ballCell);

        int firing = 0;
        for (int i = 0; i < shooting.Lit.Count; i++)
        {
            var lit = shooting.Lit[i];
            // A special fired earlier may have destroyed this one. Its glow and kept flight are
            // still dealt with below, as the piece it replaced has yet to be counted.
            if (lit.Piece.Alive) Fire(lit.Piece.Item);
            EndGlow(lit, shooting.Colour);
            if (lit.Flight is { } flight)
            {
                if (GetTypeCollector(flight.targetType) is { } collector) CollectFlyReaction(flight, collector);
                else TargetFlyReaction([flight]);
            }
            if (i == shooting.Lit.Count - 1) break;
            if (gap > 0) yield return Wait.Seconds(gap);
        }
        for (float left = MaxFiringTime; firing > 0 && left > 0; left -= Scene.Clock.StepTime) yield return Wait.Step;

        void Fire(EliminateItem special)
        {
            special.ExchangeShineOver();
            var cell = special.GetContainGrid()!;
            if (manager.Combine(special, null) is { reactType: not EliminateReactType.none } react)
            {
                // Raised before the routine starts, so that a completion without any wait is
                // matched too.
                firing++;
                special.ExchangeShine();
                StartRoutine(DelayPropReaction(-1, react, isExchangeReact: true, reactionIndex: shooting.ReactionIndex, onComplete: () => firing--));
            }
            cell.GetParentPage().OnGridDestroy(cell.hIndex, cell.wIndex);
        }
    }

    private void EndGlow(LitPiece lit, EliminateItemType colour)
    {
        if (lit.Glow is not { } glow) return;
        // The colour's enum value completes the effect's name. Types that are no colour go without
        // the effect, but their glow is released too.
        if (colour.IsColour())
            ShowBaseParticle(EliminateConstant.PARTICLE_EXCHANGE_HIT_END + (int)colour, glow.Position);
        manager.ReleaseEffect(glow);
    }

    private void ShowColourCount(Shooting shooting, int count, EliminateGrid ballCell)
    {
        if (count > 0 && manager.EnableSyntheticPop(shooting.Colour))
            ShowBaseParticle(EliminateConstant.PARTICLE_MATCH_POP, ballCell.Object.Position, syntheticCount: count, syntheticType: shooting.Colour);
    }

    private IEnumerator<Wait> DelayHideExchangeSelfEffect(SceneObject exchangeSelf)
    {
        manager.PlaySound(EliminateSoundType.ExhangeFade, exchangeSelf.Position);
        manager.StopSound(EliminateSoundType.Exhange);
        var fade = ShowAt(EliminateConstant.PARTICLE_EXCHANGE_FADE, exchangeSelf.Position);
        // Each step scales from these stored sizes, so the shrinking does not compound: a child of
        // scale 2 has 1 at rate 0.5. At 3.6 per second it takes about 0.28 seconds.
        var scales = exchangeSelf.Children.Select(child => child.LocalScale).ToArray();
        for (float rate = 1; rate > 0; rate -= FadeSpeed * Scene.Clock.StepTime)
        {
            Scale(rate);
            somethingFlying = true;
            yield return Wait.Step;
        }
        manager.ReleaseEffect(exchangeSelf);
        // Back to full size, or the effect would be shrunk on its next use.
        Scale(1);
        for (float delay = FadeReleaseDelay; delay > 0; delay -= Scene.Clock.StepTime)
        {
            somethingFlying = true;
            yield return Wait.Step;
        }
        manager.ReleaseEffect(fade);

        void Scale(float rate)
        {
            for (int i = 0; i < scales.Length; i++) exchangeSelf.Children[i].LocalScale = rate * scales[i];
        }
    }

    /// <summary>An effect that stays until it is released.</summary>
    private SceneObject? ShowAt(string effectName, Vector3 position)
    {
        if (manager.GetEffect(effectName) is not { } effect) return null;
        effect.Position = position;
        effect.SetActive(true);
        return effect;
    }

    /// <param name="Piece">A piece that a ball has lit up, or the special that it became.</param>
    /// <param name="Glow">The light on it.</param>
    /// <param name="Flight">The target copy of the piece that became a special.</param>
    private sealed record LitPiece(HeldItem Piece, SceneObject? Glow, FlyInfo? Flight);

    private sealed class Shooting(EliminateReactInfo info, int reactionIndex, bool spreadsGrass)
    {
        public readonly EliminateReactInfo Info = info;
        public readonly int ReactionIndex = reactionIndex;
        public readonly bool SpreadsGrass = spreadsGrass;

        /// <summary>In the order of their hits.</summary>
        public readonly List<LitPiece> Lit = [];

        /// <summary>A piece that its cover or its cell protects would else be shot at for ever.</summary>
        public readonly List<HeldItem> ShotAt = [];

        public int InAir;

        public EliminateItemType Colour => Info.exchangeType;

        public EliminateReactType ReactType => Info.reactType;

        public bool BecomesSpecial => ReactType != EliminateReactType.exchangeBall;

        /// <summary>
        /// Same is checked besides the reference: a pooled object that has come back as a new piece
        /// is a fresh target, although ShotAt still holds it.
        /// </summary>
        public EliminateItem? Pick(EliminateReact react) =>
            react.RandomGetExchangeShineItem(Colour, piece => !ShotAt.Exists(shot => shot.Item == piece && shot.Same));
    }
}
