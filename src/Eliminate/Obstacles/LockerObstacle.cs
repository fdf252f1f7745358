using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A chain or a rope around a piece.</summary>
internal sealed class LockerObstacle : Obstacle
{
    private static readonly ItemKind locker = new()
    {
        CountedAs = Locker,
        HitEffect = PARTICLE_ROPE2,
        LastHitEffect = PARTICLE_ROPE1,
        HitSound = Sound.Locker,
        KeepsDyeOff = true,
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Locker] = new() { Template = ITEM_LOCKER, CountedAs = Locker, HitSound = Sound.Locker, KeepsDyeOff = true, Behaviour = () => new LockerObstacle() },
        [Locker1] = locker with { Template = ITEM_ROPE1, MissileWeight = (20, 120) },
        [Locker2] = locker with { Template = ITEM_ROPE2, WeighsLike = Locker1 },
    };

    /// <summary>The chain bursts, and the piece that it held stretches its legs.</summary>
    public override void OnLastLifeLost()
    {
        Manager.ShowBaseParticle(PARTICLE_CHAIN, Position);
        Cell.GetMatchItem()?.Hop();
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_LOCKER = "e_lock";
    public const string ITEM_ROPE1 = "e_rope1";
    public const string ITEM_ROPE2 = "e_rope2";
    public const string PARTICLE_CHAIN = "ef_chain";
    public const string PARTICLE_ROPE2 = "ef_rope2";
    public const string PARTICLE_ROPE1 = "ef_rope1";
}
