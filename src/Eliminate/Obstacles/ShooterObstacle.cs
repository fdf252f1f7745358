using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A cannon, by the side to which it looks.</summary>
internal static class ShooterObstacle
{
    private static readonly ItemKind shooterUp = new() { CountedAs = Shooter, FlyingCopy = FLY_SHOOTER_UP, SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge };

    private static readonly ItemKind shooterDown = new() { CountedAs = Shooter, FlyingCopy = FLY_SHOOTER_DOWN, SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge };

    private static readonly ItemKind shooterLeft = new() { CountedAs = Shooter, FlyingCopy = FLY_SHOOTER_LEFT, SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge };

    private static readonly ItemKind shooterRight = new() { CountedAs = Shooter, FlyingCopy = FLY_SHOOTER_RIGHT, SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Shooter] = new()
        {
            Template = ITEM_SHOOTER,
            CountedAs = Shooter,
            FlyingCopy = FLY_SHOOTER,
            SoundOfLife = life => life < 1 ? Sound.RadarEmit : Sound.RadarCharge,
        },
        [ShooterUp1] = shooterUp,
        [ShooterUp2] = shooterUp,
        [ShooterUp3] = shooterUp,
        [ShooterUp4] = shooterUp with { Template = ITEM_SHOOTER_UP4 },
        [ShooterUp5] = shooterUp,
        [ShooterDown1] = shooterDown,
        [ShooterDown2] = shooterDown,
        [ShooterDown3] = shooterDown,
        [ShooterDown4] = shooterDown with { Template = ITEM_SHOOTER_DOWN4 },
        [ShooterDown5] = shooterDown,
        [ShooterLeft1] = shooterLeft,
        [ShooterLeft2] = shooterLeft,
        [ShooterLeft3] = shooterLeft,
        [ShooterLeft4] = shooterLeft with { Template = ITEM_SHOOTER_LEFT4 },
        [ShooterLeft5] = shooterLeft,
        [ShooterRight1] = shooterRight,
        [ShooterRight2] = shooterRight,
        [ShooterRight3] = shooterRight,
        [ShooterRight4] = shooterRight with { Template = ITEM_SHOOTER_RIGHT4 },
        [ShooterRight5] = shooterRight,
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_SHOOTER = "e_shoot";
    public const string ITEM_SHOOTER_UP4 = "e_sho_up4";
    public const string ITEM_SHOOTER_DOWN4 = "e_sho_down4";
    public const string ITEM_SHOOTER_LEFT4 = "e_sho_left4";
    public const string ITEM_SHOOTER_RIGHT4 = "e_sho_right4";
    public const string FLY_SHOOTER_UP = "e_sho_up_fly";
    public const string FLY_SHOOTER_DOWN = "e_sho_down_fly";
    public const string FLY_SHOOTER_LEFT = "e_sho_left_fly";
    public const string FLY_SHOOTER_RIGHT = "e_sho_right_fly";
    public const string FLY_SHOOTER = "e_shooter_fly";
}
