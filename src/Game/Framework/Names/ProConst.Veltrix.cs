/*
 * Gives the keys for a player's properties in analytics, from role and campaign to logins,
 * payments and what the player holds now. They are compile-time constants, so they need no set-up
 * and no order of calls.
 */
namespace UIFramework;

/// <summary>What analytics knows about a player.</summary>
public static partial class ProConst
{
    public const string VELTRIX_ROLE_ID = "role_id";
    public const string VELTRIX_NETWORK = "network";
    public const string VELTRIX_CAMPAIGN = "campaign";
    public const string VELTRIX_USER_CATEGORY = "user_category";
    public const string VELTRIX_REGISTER_TIME = "register_time";
    public const string VELTRIX_FIRST_LOGIN_TIME = "first_login_time";
    public const string VELTRIX_LAST_LOGIN_TIME = "last_login_time";
    public const string VELTRIX_FIRST_PAY_TIME = "first_pay_time";
    public const string VELTRIX_LAST_PAY_TIME = "last_pay_time";
    public const string VELTRIX_TOTAL_REVENUE = "total_revenue";
    /// <summary>
    /// A key apart from total_revenue. Both are plain strings, so the compiler won't notice if one
    /// is passed for the other.
    /// </summary>
    public const string VELTRIX_TOTAL_TRUE_REVENUE = "total_true_revenue";
    public const string VELTRIX_TOTAL_LOGIN = "total_login";
    public const string VELTRIX_CURRENT_COIN = "current_coin";
    public const string VELTRIX_CURRENT_ENERGY = "current_energy";
    public const string VELTRIX_CURRENT_DUNGEON = "current_dungeon";
    /// <summary>
    /// The prop keys share the start current_prop_, but each is written out whole, so a new prop
    /// needs a constant of its own.
    /// </summary>
    public const string VELTRIX_CURRENT_PROP_HAMMER = "current_prop_hammer";
    public const string VELTRIX_CURRENT_PROP_RANDOM = "current_prop_random";
    public const string VELTRIX_CURRENT_PROP_CROSS = "current_prop_cross";
    public const string VELTRIX_CURRENT_PROP_VERTICAL = "current_prop_vertical";
    public const string VELTRIX_CURRENT_PROP_BOMB = "current_prop_bomb";
    public const string VELTRIX_CURRENT_PROP_LINE = "current_prop_line";
    public const string VELTRIX_CURRENT_PROP_SAME = "current_prop_same";
}
