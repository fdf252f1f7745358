using System.Numerics;

namespace EliminateModule;

/// <summary>Where the count of a destroyed piece goes: one rule for every reaction.</summary>
public sealed partial class EliminateReact
{
    /// <summary>What a piece counts for, read before it is hit: afterwards it has lost that life, or is back in the pool.</summary>
    private sealed class Hit
    {
        public readonly HeldItem Piece;
        public readonly EliminateItemType Type;
        public readonly EliminateGrid Grid;
        public readonly Vector3 Position;
        public readonly int LifeIndex;
        public readonly EliminateItemType TargetType;
        public readonly int StepAdd;
        public readonly bool IsTarget;
        public readonly EliminateItem? Collector;

        /// <summary>The copy that flies to the display or the collector; none when the count is taken another way.</summary>
        public readonly FlyInfo? Flight;

        public Hit(EliminateReact reactions, EliminateItem item)
        {
            (Piece, Type, Grid, Position) = (new HeldItem(item), item.GetItemType(), item.GetContainGrid()!, item.Object.Position);
            (LifeIndex, TargetType, StepAdd) = (item.lifeIndex, item.TargetType(), item.StepAdd());
            IsTarget = reactions.manager.IsTarget(TargetType);
            Collector = reactions.GetTypeCollector(TargetType);
            if (Collector is not null || (IsTarget && item.FlyType() != EliminateFlyType.None))
                Flight = new FlyInfo().SetFlyInfo(item, TargetType);
        }

        public EliminateItem Item => Piece.Item;

        /// <summary>Something waits for it: a target of the level or a collector on the board.</summary>
        public bool Counts => IsTarget || Collector is not null;

        /// <summary>After the hit: that was its last life.</summary>
        public bool Died => !Piece.Same || Item.dying;

        /// <summary>After the hit: the effect of the life that it took.</summary>
        public string EffectName => EliminateConstant.GetParticleName(Type, Died, Died ? 0 : Item.lifeIndex);
    }

    /// <summary>Sends the count of a hit piece on its way. True when it was taken at once, so that nothing flies.</summary>
    /// <param name="hit">The piece, after it accepted the hit.</param>
    /// <param name="flights">Gathers the target copies for the caller to fly together; without it each flies at once.</param>
    /// <param name="count">What is counted when nothing flies.</param>
    private bool TakeCount(Hit hit, List<FlyInfo>? flights, int count = -1)
    {
        if (manager.IsMiniGameItemType(hit.Type)) manager.OnCareItemCleared(hit.Type, hit.Grid);
        CheckBabyTarget(hit.Item, hit.Type, hit.Flight?.position ?? hit.Position, hit.Flight is { delay: > 0 } late ? late.delay : BabyDelay);
        if (hit.Collector is { } collector) CollectFlyReaction(hit.Flight!, collector);
        else if (hit.Flight is { } flight)
        {
            if (flights is null) TargetFlyReaction([flight]);
            else flights.Add(flight);
        }
        else if (hit.StepAdd > 0) StepAddFlyReaction(hit.Grid.Object.Position, hit.Type, hit.StepAdd);
        else
        {
            manager.FreshTarget(hit.TargetType, count);
            return true;
        }
        return false;
    }

    /// <summary>Shows and sounds a hit. A piece whose copy flies shows its destroy effect only when its template asks for it.</summary>
    private void ShowHit(Hit hit, bool countedAtOnce, bool atFullStrength = false)
    {
        if (countedAtOnce || hit.Item.playParticleWhenTargetFly)
        {
            var hook = hit.Item.enableParticleFollow && hit.Piece is { Same: true, Item.Object.ActiveSelf: true } ? hit.Item.Object : null;
            ShowBaseParticle(hit.EffectName, hit.Position, hook, rightNowPlay: atFullStrength, showAdditional: atFullStrength);
        }
        SoundHit(hit);
        hit.Grid.ShowGridEffect();
    }

    private void SoundHit(Hit hit) => manager.PlaySound(hit.Item.itemType, hit.Position, true, hit.LifeIndex);

    /// <summary>What the piece covered takes the hit too, when its template says so.</summary>
    private void HitBeneath(Hit hit, bool isMatchDestroy, int reactionIndex)
    {
        if (hit.Item.enableSecondDestroy && hit.Died) SecondDestroy(hit.Item, isMatchDestroy, reactionIndex, hit.Grid);
    }
}
