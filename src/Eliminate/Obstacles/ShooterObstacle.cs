/*
 * Describes the cannons as data only, in three layers. The shared record gives what they count as
 * and their sounds, four records add the flying copy and last effect of a direction, and the
 * dictionary gives each direction's record to its five numbered types. The plain Shooter is built
 * straight from the shared record.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A cannon, by the side to which it looks. It fires confetti and hits nothing.</summary>
internal static class ShooterObstacle
{
    /// <summary>
    /// Life 0 gives the emit sound, and life 1 or more the charge sound.
    /// </summary>
    private static readonly ItemKind shooter = new() { CountedAs = Shooter, SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge };

    /// <summary>
    /// Static fields are initialized from top to bottom. These must stay below shooter and above
    /// Kinds, or a copy would be made from a value not yet set.
    /// </summary>
    private static readonly ItemKind
        up = shooter with { FlyingCopy = FLY_SHOOTER_UP, LastLifeEffect = PARTICLE_SHOOTER_UP },
        down = shooter with { FlyingCopy = FLY_SHOOTER_DOWN, LastLifeEffect = PARTICLE_SHOOTER_DOWN },
        left = shooter with { FlyingCopy = FLY_SHOOTER_LEFT, LastLifeEffect = PARTICLE_SHOOTER_LEFT },
        right = shooter with { FlyingCopy = FLY_SHOOTER_RIGHT, LastLifeEffect = PARTICLE_SHOOTER_RIGHT };

    /// <summary>
    /// In each direction only the fourth type names a template; the other four leave it at
    /// ItemKind's default. The plain Shooter has its own flying copy but borrows the last effect of
    /// the upward cannon.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Shooter] = shooter with { Template = ITEM_SHOOTER, FlyingCopy = FLY_SHOOTER, LastLifeEffect = PARTICLE_SHOOTER_UP, Clearance = Clearance.Stays },
        [ShooterUp1] = up,
        [ShooterUp2] = up,
        [ShooterUp3] = up,
        [ShooterUp4] = up with { Template = ITEM_SHOOTER_UP4 },
        [ShooterUp5] = up,
        [ShooterDown1] = down,
        [ShooterDown2] = down,
        [ShooterDown3] = down,
        [ShooterDown4] = down with { Template = ITEM_SHOOTER_DOWN4 },
        [ShooterDown5] = down,
        [ShooterLeft1] = left,
        [ShooterLeft2] = left,
        [ShooterLeft3] = left,
        [ShooterLeft4] = left with { Template = ITEM_SHOOTER_LEFT4 },
        [ShooterLeft5] = left,
        [ShooterRight1] = right,
        [ShooterRight2] = right,
        [ShooterRight3] = right,
        [ShooterRight4] = right with { Template = ITEM_SHOOTER_RIGHT4 },
        [ShooterRight5] = right,
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_SHOOTER = "e_shoot";
    public const string ITEM_SHOOTER_UP4 = "e_sho_up4";
    public const string ITEM_SHOOTER_DOWN4 = "e_sho_down4";
    public const string ITEM_SHOOTER_LEFT4 = "e_sho_left4";
    public const string ITEM_SHOOTER_RIGHT4 = "e_sho_right4";
    /// <summary>
    /// The names follow no common pattern: the item is "e_shoot", its flying copy "e_shooter_fly".
    /// One cannot be built from the other.
    /// </summary>
    public const string FLY_SHOOTER = "e_shooter_fly";
    public const string FLY_SHOOTER_UP = "e_sho_up_fly";
    public const string FLY_SHOOTER_DOWN = "e_sho_down_fly";
    public const string FLY_SHOOTER_LEFT = "e_sho_left_fly";
    public const string FLY_SHOOTER_RIGHT = "e_sho_right_fly";
    public const string PARTICLE_SHOOTER_UP = "ef_sho_up";
    public const string PARTICLE_SHOOTER_DOWN = "ef_sho_down";
    public const string PARTICLE_SHOOTER_LEFT = "ef_sho_left";
    public const string PARTICLE_SHOOTER_RIGHT = "ef_sho_right";
}
