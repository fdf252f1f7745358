/*
 * Names the flying copy of each item type that has one, and picks the name for a given type.
 * GetFlyItemName runs the type through one switch whose arms return the constants above it; a type
 * that no arm lists falls to the last one and yields an empty text, not null or an exception.
 * Nothing is stored or loaded here, so the calls need no order. A new flying piece needs both a
 * constant and an arm, since a constant alone is never returned. The static using lets the arms
 * name enum members without their type.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

// Copies of pieces that fly to the target panel.
public static partial class EliminateConstant
{
    /// <summary>
    /// Six match types have six names of their own, so the type alone settles which copy flies;
    /// Match3, for example, gives "e_m3_fly". As public constants these texts are compiled into the
    /// assemblies that use them, so after a change those must be rebuilt too.
    /// </summary>
    public const string FLY_MATCH1 = "e_m1_fly";
    public const string FLY_MATCH2 = "e_m2_fly";
    public const string FLY_MATCH3 = "e_m3_fly";
    public const string FLY_MATCH4 = "e_m4_fly";
    public const string FLY_MATCH5 = "e_m5_fly";
    public const string FLY_MATCH6 = "e_m6_fly";
    public const string FLY_MISSLE = "e_mis_fly";
    public const string FLY_VERTICAL = "e_ver_fly";
    /// <summary>
    /// Vertical and Horizon keep separate copies, so the two directions are not interchangeable
    /// here.
    /// </summary>
    public const string FLY_HORIZON = "e_hor_fly";
    public const string FLY_BOMB = "e_bomb_fly";
    public const string FLY_EXCHANGE = "e_exch_fly";
    public const string FLY_VIRUS = "e_virus_fly";
    /// <summary>
    /// Only the plain Shooter type gives this one; the types with a direction in their name go to
    /// the four constants further down.
    /// </summary>
    public const string FLY_SHOOTER = "e_shooter_fly";
    /// <summary>
    /// Returned for the type Scallop, so a search for that type's name among the constants finds
    /// nothing.
    /// </summary>
    public const string FLY_DIAMOND_RING = "e_diam_ring_fly";
    /// <summary>
    /// The ending is not uniform: some names close with "_fly", others, like this one, with a bare
    /// "fly". A name therefore can't be built from a stem and a fixed suffix; use the constant.
    /// </summary>
    public const string FLY_TRAIN = "e_trainfly";
    public const string FLY_DOUGHNUT = "e_dnut_fly";
    /// <summary>
    /// Shared by Cookie1, Cookie2 and Cookie3, so the name doesn't tell which of the three was
    /// collected.
    /// </summary>
    public const string FLY_COOKIE = "e_coofly";
    /// <summary>
    /// Serves UnderIce and UnderIce1 alike.
    /// </summary>
    public const string FLY_UNDER_ICE = "e_uicefly";
    /// <summary>
    /// Goes with the type Letter, though its text speaks of jelly.
    /// </summary>
    public const string FLY_LETTER = "e_jelly_fly";
    public const string FLY_STEP1 = "e_step1_fly";
    public const string FLY_STEP2 = "e_step2_fly";
    public const string FLY_STEP3 = "e_step3_fly";
    public const string FLY_STEP4 = "e_step4_fly";
    public const string FLY_STEP5 = "e_step5_fly";
    /// <summary>
    /// DoughNut1 doesn't share the copy of DoughNut: "e_dnut1_fly" against "e_dnut_fly".
    /// </summary>
    public const string FLY_DOUGHNUT1 = "e_dnut1_fly";
    /// <summary>
    /// Despite the 5, all of ObstacleOne to ObstacleFive come here; ObstacleTwo also gives
    /// "e_ob5fly".
    /// </summary>
    public const string FLY_OBSTACLE5 = "e_ob5fly";
    public const string FLY_TARGET_DOG = "e_dog_fly";
    public const string FLY_DYE_BAG = "e_deggfly";
    /// <summary>
    /// Both CoverIce1 and CoverIce2 end here, just as CoverGrass and CoverGrass2 share the next
    /// one.
    /// </summary>
    public const string FLY_COVER_ICE = "e_cicefly";
    public const string FLY_COVER_GRASS = "e_cgrssfly";
    /// <summary>
    /// The type without a number has its own copy beside the six numbered ones, so seven types map
    /// one to one and none stands in for another.
    /// </summary>
    public const string FLY_DYE_ONLY_BAG = "e_doeggfly";
    public const string FLY_DYE_ONLY_BAG1 = "e_doegg1fly";
    public const string FLY_DYE_ONLY_BAG2 = "e_doegg2fly";
    public const string FLY_DYE_ONLY_BAG3 = "e_doegg3fly";
    public const string FLY_DYE_ONLY_BAG4 = "e_doegg4fly";
    public const string FLY_DYE_ONLY_BAG5 = "e_doegg5fly";
    public const string FLY_DYE_ONLY_BAG6 = "e_doegg6fly";
    /// <summary>
    /// The direction picks the copy and the number in the type is dropped: ShooterUp1 to ShooterUp5
    /// all give this text. Twenty types thus come down to four names.
    /// </summary>
    public const string FLY_SHOOTER_UP = "e_sho_up_fly";
    public const string FLY_SHOOTER_DOWN = "e_sho_down_fly";
    public const string FLY_SHOOTER_LEFT = "e_sho_left_fly";
    public const string FLY_SHOOTER_RIGHT = "e_sho_right_fly";
    public const string FLY_UFO = "e_ufo_fly";
    public const string FLY_GEMSTONE = "e_gem_fly";
    public const string FLY_WATER_BALLOON = "e_wball_fly";
    /// <summary>
    /// Ten types share it, five horizontal and five vertical, so neither the direction nor the
    /// number shows in the copy.
    /// </summary>
    public const string FLY_GRASS_PACK = "e_grassp_fly";
    public const string FLY_BOTTLES = "e_bottles_fly";
    public const string FLY_PIGGY_BANK = "e_pbank_fly";
    public const string FLY_CHERRY = "e_cherry_fly";
    /// <summary>
    /// The text carries no 1, whereas that of Diaper3 does carry its 3.
    /// </summary>
    public const string FLY_DIAPER1 = "e_diaper_fly";
    public const string FLY_DIAPER3 = "e_diaper3_fly";
    public const string FLY_PLASTICINE = "e_plast_fly";
    public const string FLY_COIN = "e_coinfly";
    public const string FLY_BUBBLE_MACHINE = "e_bubblemfly";
    public const string FLY_FISH = "e_fishfly";
    public const string FLY_SHELL = "e_shellfly";
    public const string FLY_ACORN = "e_acorn_fly";
    public const string FLY_POPCORN = "e_popcorn_fly";
    public const string FLY_FISH_BISCUIT = "e_fbis_fly";
    /// <summary>
    /// Unlike the grass packs, the two boxes keep a copy for each direction, and both differ from
    /// that of the single biscuit.
    /// </summary>
    public const string FLY_FISH_BISCUIT_BOX_HORIZON = "e_fbh_fly";
    public const string FLY_FISH_BISCUIT_BOX_VERTICAL = "e_fbv_fly";
    public const string FLY_PENGUIN = "e_penguin_fly";
    /// <summary>
    /// Belongs to the type JigsawBox; the type Jigsaw has no arm in the switch and gets the empty
    /// text.
    /// </summary>
    public const string FLY_JIGSAW_BOX = "e_jigsaw_fly";
    public const string FLY_POPSICLE = "e_popsicle_fly";
    public const string FLY_CHICKEN = "e_chicken_fly";

    /// <summary>The flying copy of an item type, or an empty text when it has none.</summary>
    /// <remarks>One copy serves all sub-types and purposes.</remarks>
    public static string GetFlyItemName(EliminateItemType itemType, EliminateItemType subType, FlyType flyType) => itemType switch
    {
        Match1 => FLY_MATCH1,
        Match2 => FLY_MATCH2,
        Match3 => FLY_MATCH3,
        Match4 => FLY_MATCH4,
        Match5 => FLY_MATCH5,
        Match6 => FLY_MATCH6,
        Missle => FLY_MISSLE,
        Vertical => FLY_VERTICAL,
        Horizon => FLY_HORIZON,
        Bomb => FLY_BOMB,
        Exchange => FLY_EXCHANGE,
        Virus => FLY_VIRUS,
        Shooter => FLY_SHOOTER,
        Scallop => FLY_DIAMOND_RING,
        Train => FLY_TRAIN,
        DoughNut => FLY_DOUGHNUT,
        Cookie2 or Cookie1 or Cookie3 => FLY_COOKIE,
        UnderIce or UnderIce1 => FLY_UNDER_ICE,
        Letter => FLY_LETTER,
        Step1 => FLY_STEP1,
        Step2 => FLY_STEP2,
        Step3 => FLY_STEP3,
        Step4 => FLY_STEP4,
        Step5 => FLY_STEP5,
        DoughNut1 => FLY_DOUGHNUT1,
        ObstacleFive or ObstacleFour or ObstacleThree or ObstacleTwo or ObstacleOne => FLY_OBSTACLE5,
        TargetDog => FLY_TARGET_DOG,
        DyeBag => FLY_DYE_BAG,
        CoverIce1 or CoverIce2 => FLY_COVER_ICE,
        CoverGrass or CoverGrass2 => FLY_COVER_GRASS,
        DyeOnlyBag => FLY_DYE_ONLY_BAG,
        DyeOnlyBag1 => FLY_DYE_ONLY_BAG1,
        DyeOnlyBag2 => FLY_DYE_ONLY_BAG2,
        DyeOnlyBag3 => FLY_DYE_ONLY_BAG3,
        DyeOnlyBag4 => FLY_DYE_ONLY_BAG4,
        DyeOnlyBag5 => FLY_DYE_ONLY_BAG5,
        DyeOnlyBag6 => FLY_DYE_ONLY_BAG6,
        ShooterUp1 or ShooterUp2 or ShooterUp3 or ShooterUp4 or ShooterUp5 => FLY_SHOOTER_UP,
        ShooterDown1 or ShooterDown2 or ShooterDown3 or ShooterDown4 or ShooterDown5 => FLY_SHOOTER_DOWN,
        ShooterLeft1 or ShooterLeft2 or ShooterLeft3 or ShooterLeft4 or ShooterLeft5 => FLY_SHOOTER_LEFT,
        ShooterRight1 or ShooterRight2 or ShooterRight3 or ShooterRight4 or ShooterRight5 => FLY_SHOOTER_RIGHT,
        UFO => FLY_UFO,
        GemStone1 or GemStone2 => FLY_GEMSTONE,
        WaterBalloon => FLY_WATER_BALLOON,
        GrassPackHorizon1 or GrassPackHorizon2 or GrassPackHorizon3 or GrassPackHorizon4
            or GrassPackHorizon5 or GrassPackVertical1 or GrassPackVertical2 or GrassPackVertical3
            or GrassPackVertical4 or GrassPackVertical5 => FLY_GRASS_PACK,
        Bottles => FLY_BOTTLES,
        PiggyBank => FLY_PIGGY_BANK,
        Cherry => FLY_CHERRY,
        Diaper1 => FLY_DIAPER1,
        Diaper3 => FLY_DIAPER3,
        Plasticine => FLY_PLASTICINE,
        Coin => FLY_COIN,
        BubbleMachine => FLY_BUBBLE_MACHINE,
        Fish => FLY_FISH,
        Shell => FLY_SHELL,
        Acorn => FLY_ACORN,
        Popcorn => FLY_POPCORN,
        FishBiscuit => FLY_FISH_BISCUIT,
        FishBiscuitBoxHorizon => FLY_FISH_BISCUIT_BOX_HORIZON,
        FishBiscuitBoxVertical => FLY_FISH_BISCUIT_BOX_VERTICAL,
        Penguin => FLY_PENGUIN,
        JigsawBox => FLY_JIGSAW_BOX,
        Popsicle => FLY_POPSICLE,
        Chicken => FLY_CHICKEN,
        _ => "",
    };
}
