/*
 * Describes two groups of kinds as data. The five single pieces have a template, an icon, a flying
 * copy and a missile weight; Prop and the pairs have only an icon, so nothing here lets them stand
 * on the board. What a piece does when it fires is not decided here.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>What matches make; fired in pairs they are targets of their own.</summary>
internal static class SpecialPieces
{
    /// <summary>
    /// Shared by four of the five pieces. Exchange is written out on its own because the first
    /// number of its weight is -300 instead of 0. This field must stay above Kinds, which copies it
    /// during initialization.
    /// </summary>
    private static readonly ItemKind any = new() { MissileWeight = (0, 100) };

    /// <summary>
    /// Exchange, Bomb, Line and Missle give ten pairs when order does not matter, and each has one
    /// entry. The names keep that order, so a bomb with an exchange is found under
    /// CombineExchangeBomb. Vertical and Horizon have no pairs under their own names.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Missle] = any with { Template = ITEM_MISSLE, Icon = "base/prop_target/target_missle", FlyingCopy = FLY_MISSLE },
        [Vertical] = any with { Template = ITEM_VERTICAL, Icon = "base/prop_target/target_vertical", FlyingCopy = FLY_VERTICAL },
        [Horizon] = any with { Template = ITEM_HORIZON, Icon = "base/prop_target/target_horizon", FlyingCopy = FLY_HORIZON },
        [Bomb] = any with { Template = ITEM_BOMB, Icon = "base/prop_target/target_bomb", FlyingCopy = FLY_BOMB },
        [Exchange] = new()
        {
            Template = ITEM_EXCHANGE,
            Icon = "base/prop_target/target_exchange",
            FlyingCopy = FLY_EXCHANGE,
            MissileWeight = (-300, 100),
        },
        [Prop] = new() { Icon = "base/prop_target/target_combine_all" },
        [CombineExchangeExchange] = new() { Icon = "base/prop_target/target_combine_exchange_exchange" },
        [CombineExchangeBomb] = new() { Icon = "base/prop_target/target_combine_exchange_bomb" },
        [CombineExchangeLine] = new() { Icon = "base/prop_target/target_combine_exchange_line" },
        [CombineExchangeMissle] = new() { Icon = "base/prop_target/target_combine_exchange_missle" },
        [CombineBombBomb] = new() { Icon = "base/prop_target/target_combine_bomb_bomb" },
        [CombineBombLine] = new() { Icon = "base/prop_target/target_combine_bomb_line" },
        [CombineBombMissle] = new() { Icon = "base/prop_target/target_combine_bomb_missle" },
        [CombineLineLine] = new() { Icon = "base/prop_target/target_combine_line_line" },
        [CombineLineMissle] = new() { Icon = "base/prop_target/target_combine_line_missle" },
        [CombineMissleMissle] = new() { Icon = "base/prop_target/target_combine_missle_missle" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_MISSLE = "e_missle";
    public const string ITEM_VERTICAL = "e_vertical";
    public const string ITEM_HORIZON = "e_horizon";
    public const string ITEM_BOMB = "e_bomb";
    public const string ITEM_EXCHANGE = "e_exchange";
    /// <summary>
    /// Shortened unlike the item name: "e_missle" flies as "e_mis_fly", while "e_bomb" only gains a
    /// suffix. Look the name up here instead of building it.
    /// </summary>
    public const string FLY_MISSLE = "e_mis_fly";
    public const string FLY_VERTICAL = "e_ver_fly";
    public const string FLY_HORIZON = "e_hor_fly";
    public const string FLY_BOMB = "e_bomb_fly";
    public const string FLY_EXCHANGE = "e_exch_fly";
}
