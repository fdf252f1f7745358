using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A stripe of sweets that gets a cell shorter with each hit.</summary>
internal static class CandyStripeObstacle
{
    private static readonly ItemKind candyStripe = new() { MissileWeight = (20, 120) };

    private static readonly ItemKind candyStripeHard = new() { CountedAs = CandyStripeHard, WeighsLike = CandyStripeHard };

    private static readonly ItemKind candyStripeSoft = new() { CountedAs = CandyStripeSoft, WeighsLike = CandyStripeSoft };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CandyStripeHard] = candyStripe with { Icon = "middle/25candy_stripe/target_candy_stripe_hard" },
        [CandyStripeHardUp] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_UP },
        [CandyStripeHardDown] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_DOWN },
        [CandyStripeHardLeft] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_LEFT },
        [CandyStripeHardRight] = candyStripeHard with { Template = ITEM_CANDY_STRIPE_HARD_RIGHT },
        [CandyStripeHardListener] = new() { Template = ITEM_CANDY_STRIPE_HARD_LISTENER },
        [CandyStripeSoft] = candyStripe with { Icon = "middle/25candy_stripe/target_candy_stripe_soft" },
        [CandyStripeSoftUp] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_UP },
        [CandyStripeSoftDown] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_DOWN },
        [CandyStripeSoftLeft] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_LEFT },
        [CandyStripeSoftRight] = candyStripeSoft with { Template = ITEM_CANDY_STRIPE_SOFT_RIGHT },
        [CandyStripeSoftListener] = new() { Template = ITEM_CANDY_STRIPE_SOFT_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_CANDY_STRIPE_HARD_UP = "e_candyh_up";
    public const string ITEM_CANDY_STRIPE_HARD_DOWN = "e_candyh_down";
    public const string ITEM_CANDY_STRIPE_HARD_LEFT = "e_candyh_left";
    public const string ITEM_CANDY_STRIPE_HARD_RIGHT = "e_candyh_right";
    public const string ITEM_CANDY_STRIPE_HARD_LISTENER = "e_candyh_l";
    public const string ITEM_CANDY_STRIPE_SOFT_UP = "e_candys_up";
    public const string ITEM_CANDY_STRIPE_SOFT_DOWN = "e_candys_down";
    public const string ITEM_CANDY_STRIPE_SOFT_LEFT = "e_candys_left";
    public const string ITEM_CANDY_STRIPE_SOFT_RIGHT = "e_candys_right";
    public const string ITEM_CANDY_STRIPE_SOFT_LISTENER = "e_candys_l";
    public const string PARTICLE_CANDY_STRIPE_HARD = "ef_candyh";
    public const string PARTICLE_CANDY_STRIPE_HARD_HEAD = "ef_candyh_head";
    public const string PARTICLE_CANDY_STRIPE_SOFT = "ef_candys";
    public const string PARTICLE_CANDY_STRIPE_SOFT_HEAD = "ef_candys_head";
}
