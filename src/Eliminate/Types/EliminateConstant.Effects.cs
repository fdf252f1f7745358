using static EliminateModule.EliminateItemType;

namespace EliminateModule;

// Effects of pieces that are hit or destroyed.
public static partial class EliminateConstant
{
    public const string PARTICLE_MATCH1 = "ef_match1";
    public const string PARTICLE_MATCH2 = "ef_match2";
    public const string PARTICLE_MATCH3 = "ef_match3";
    public const string PARTICLE_MATCH4 = "ef_match4";
    public const string PARTICLE_MATCH5 = "ef_match5";
    public const string PARTICLE_MATCH6 = "ef_match6";
    public const string PARTICLE_CLAPBOARD = "ef_ob_pillar";
    public const string PARTICLE_VIRUS = "ef_virus";
    public const string PARTICLE_COVER_ICE = "ef_cice";
    public const string PARTICLE_COVER_GRASS1 = "ef_cgrass1";
    public const string PARTICLE_DYE_FLUID = "ef_ob_fluid";
    public const string PARTICLE_WATER_BALLOON = "ef_wball";
    public const string PARTICLE_DIAPER1 = "ef_diaper1";
    public const string PARTICLE_DIAPER2 = "ef_diaper2";
    public const string PARTICLE_DIAPER4 = "ef_diaper4";
    public const string PARTICLE_PLASTICINE = "ef_plast";
    public const string PARTICLE_MYSTERY_BAG1 = "ef_mbag1";
    public const string PARTICLE_MYSTERY_BAG2 = "ef_mbag2";
    public const string PARTICLE_MYSTERY_BAG3 = "ef_mbag3";
    public const string PARTICLE_MYSTERY_BAG4 = "ef_mbag4";
    public const string PARTICLE_MYSTERY_BAG5 = "ef_mbag5";
    public const string PARTICLE_JAM = "ef_jam";
    public const string PARTICLE_ACORN2 = "ef_acorn2";
    public const string PARTICLE_FISH_BISCUIT = "ef_fb";
    public const string PARTICLE_TILE = "ef_tile";
    public const string PARTICLE_JIGSAW_BOX1 = "ef_jigsawb1";
    public const string PARTICLE_WATER = "ef_water";
    public const string PARTICLE_ICE = "ef_ice";
    public const string PARTICLE_ROPE1 = "ef_rope1";
    public const string PARTICLE_ROPE2 = "ef_rope2";
    public const string PARTICLE_COVER_GRASS2 = "ef_cgrass2";
    public const string PARTICLE_GEMSTONE1 = "ef_gem1";
    public const string PARTICLE_GEMSTONE2 = "ef_gem2";
    public const string PARTICLE_DIAPER3 = "ef_diaper3";
    public const string PARTICLE_DIAPER5 = "ef_diaper5";
    public const string PARTICLE_UNDER_GRASS1 = "ef_ugrass1";
    public const string PARTICLE_UNDER_GRASS2 = "ef_ugrass2";
    public const string PARTICLE_JAM_JAR1 = "ef_jam_jar1";
    public const string PARTICLE_JAM_JAR2 = "ef_jam_jar2";
    public const string PARTICLE_FLOWER_DOWN = "ef_flowerd";
    public const string PARTICLE_FLOWER_UP = "ef_floweru";
    public const string PARTICLE_CERAMIC_TILE1 = "ef_cetile1";
    public const string PARTICLE_CERAMIC_TILE2 = "ef_cetile2";
    public const string PARTICLE_POPSICLE1 = "ef_popsicle1";
    public const string PARTICLE_POPSICLE2 = "ef_popsicle2";
    public const string PARTICLE_GENERATOR = "ef_generator";
    public const string PARTICLE_FISH_BOWL = "ef_fishbowl";
    public const string PARTICLE_LINKER_CUP = "ef_link_cup";
    public const string PARTICLE_MAGIC_BOTTLE = "ef_mbottle";
    public const string PARTICLE_WAFER_BREAK = "ef_waferbreak";
    public const string PARTICLE_DYE_BOW = "ef_dye_bow";
    public const string PARTICLE_COOKIE3 = "ef_cook3";
    public const string PARTICLE_COOKIE1 = "ef_cook1";
    public const string PARTICLE_COOKIE2 = "ef_cook2";
    public const string PARTICLE_DIAPER6 = "ef_diaper6";
    public const string PARTICLE_OBSTACLE5_1 = "ef_ob51";
    public const string PARTICLE_OBSTACLE5_2 = "ef_ob52";
    public const string PARTICLE_OBSTACLE5_3 = "ef_ob53";
    public const string PARTICLE_OBSTACLE5_4 = "ef_ob54";
    public const string PARTICLE_OBSTACLE5_5 = "ef_ob55";
    public const string PARTICLE_DOG_BOX0 = "ef_dogbox0";
    public const string PARTICLE_DOG_BOX2 = "ef_dogbox2";
    public const string PARTICLE_DOG_BOX4 = "ef_dogbox4";
    public const string PARTICLE_DOG_BOX5 = "ef_dogbox5";
    public const string PARTICLE_COLOR_BOX_RED3 = "ef_cbox_red3";
    public const string PARTICLE_COLOR_BOX_RED1 = "ef_cbox_red1";
    public const string PARTICLE_COLOR_BOX_RED2 = "ef_cbox_red2";
    public const string PARTICLE_COLOR_BOX_BLUE3 = "ef_cbox_blue3";
    public const string PARTICLE_COLOR_BOX_BLUE1 = "ef_cbox_blue1";
    public const string PARTICLE_COLOR_BOX_BLUE2 = "ef_cbox_blue2";
    public const string PARTICLE_COLOR_BOX_GREEN3 = "ef_cbox_green3";
    public const string PARTICLE_COLOR_BOX_GREEN1 = "ef_cbox_green1";
    public const string PARTICLE_COLOR_BOX_GREEN2 = "ef_cbox_green2";
    public const string PARTICLE_COLOR_BOX_YELLOW3 = "ef_cbox_yellow3";
    public const string PARTICLE_COLOR_BOX_YELLOW1 = "ef_cbox_yellow1";
    public const string PARTICLE_COLOR_BOX_YELLOW2 = "ef_cbox_yellow2";
    public const string PARTICLE_COLOR_BOX_PUPPLE3 = "ef_cbox_pupple3";
    public const string PARTICLE_COLOR_BOX_PUPPLE1 = "ef_cbox_pupple1";
    public const string PARTICLE_COLOR_BOX_PUPPLE2 = "ef_cbox_pupple2";
    public const string PARTICLE_COCONUT3 = "ef_coco3";
    public const string PARTICLE_COCONUT1 = "ef_coco1";
    public const string PARTICLE_COCONUT2 = "ef_coco2";
    public const string PARTICLE_SHELL2 = "ef_shell2";
    public const string PARTICLE_SHELL = "ef_shell";
    public const string PARTICLE_SHELL1 = "ef_shell1";
    public const string PARTICLE_COOKIE_BOX1 = "ef_coobox1";
    public const string PARTICLE_COOKIE_BOX2 = "ef_coobox2";
    public const string PARTICLE_COOKIE_BOX3 = "ef_coobox3";
    public const string PARTICLE_CHICKEN1 = "ef_chicken1";
    public const string PARTICLE_CHICKEN2 = "ef_chicken2";
    public const string PARTICLE_CHICKEN3 = "ef_chicken3";
    public const string PARTICLE_CHICKEN4 = "ef_chicken4";

    /// <summary>The effect of a hit on an item, or an empty text when it has none.</summary>
    /// <param name="itemType">The item that is hit.</param>
    /// <param name="isDying">Whether the hit takes the item down.</param>
    /// <param name="lifeCount">The index of the item's current life; 0 is the last.</param>
    public static string GetParticleName(EliminateItemType itemType, bool isDying, int lifeCount) => itemType switch
    {
        Match1 => PARTICLE_MATCH1,
        Match2 => PARTICLE_MATCH2,
        Match3 => PARTICLE_MATCH3,
        Match4 => PARTICLE_MATCH4,
        Match5 => PARTICLE_MATCH5,
        Match6 => PARTICLE_MATCH6,
        ClapBoard => PARTICLE_CLAPBOARD,
        Virus => PARTICLE_VIRUS,
        Cookie2 or Cookie1 or Cookie3 => ByLife(isDying, lifeCount, PARTICLE_COOKIE1, PARTICLE_COOKIE2, PARTICLE_COOKIE3),
        UnderIce or UnderIce1 => isDying ? PARTICLE_WATER : PARTICLE_ICE,
        LinkListener2 => isDying ? "" : PARTICLE_LINKER_CUP,
        Generator5 or Generator1 or Generator2 or Generator3 or Generator4 => isDying ? PARTICLE_GENERATOR : "",
        >= ObstacleFive and <= ObstacleOne => ByLife(isDying, lifeCount, PARTICLE_OBSTACLE5_1, PARTICLE_OBSTACLE5_2, PARTICLE_OBSTACLE5_3, PARTICLE_OBSTACLE5_4, PARTICLE_OBSTACLE5_5),
        Locker1 or Locker2 => isDying ? PARTICLE_ROPE1 : PARTICLE_ROPE2,
        (>= MoveBox1 and <= MoveBox5) or (>= DogBox1 and <= DogBox5) => ByLife(isDying, lifeCount, PARTICLE_DOG_BOX0, PARTICLE_DOG_BOX2, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX5),
        DyeBag => lifeCount == 1 ? PARTICLE_DYE_BOW : PARTICLE_DYE_FLUID,
        CoverIce1 or CoverIce2 => PARTICLE_COVER_ICE,
        CoverGrass => PARTICLE_COVER_GRASS1,
        DyeOnlyBag or DyeOnlyBag1 or DyeOnlyBag2 or DyeOnlyBag3 or DyeOnlyBag4 or DyeOnlyBag5 or DyeOnlyBag6 => PARTICLE_DYE_FLUID,
        CoverGrass2 => isDying ? PARTICLE_COVER_GRASS1 : PARTICLE_COVER_GRASS2,
        GemStone1 or GemStone2 => isDying ? PARTICLE_GEMSTONE1 : PARTICLE_GEMSTONE2,
        WaterBalloon => PARTICLE_WATER_BALLOON,
        Diaper1 => PARTICLE_DIAPER1,
        Diaper2 => PARTICLE_DIAPER2,
        Diaper3 => isDying ? PARTICLE_DIAPER2 : PARTICLE_DIAPER3,
        Diaper4 => PARTICLE_DIAPER4,
        Diaper5 => isDying ? PARTICLE_DIAPER4 : PARTICLE_DIAPER5,
        Diaper6 => ByLife(isDying, lifeCount, PARTICLE_DIAPER4, PARTICLE_DIAPER5, PARTICLE_DIAPER6),
        Plasticine => PARTICLE_PLASTICINE,
        MagicBottle => isDying ? "" : PARTICLE_MAGIC_BOTTLE,
        FishBowlEmpty1 or FishBowlEmpty2 or FishBowlEmpty3 or FishBowlEmpty4 or FishBowlEmpty5
            or FishBowlWithFish1 or FishBowlWithFish2 or FishBowlWithFish3 or FishBowlWithFish4
            or FishBowlWithFish5 => isDying ? PARTICLE_FISH_BOWL : "",
        ObstacleColorRed1 or ObstacleColorRed2 or ObstacleColorRed3 => ByLife(isDying, lifeCount, PARTICLE_COLOR_BOX_RED1, PARTICLE_COLOR_BOX_RED2, PARTICLE_COLOR_BOX_RED3),
        ObstacleColorCyan1 or ObstacleColorCyan2 or ObstacleColorCyan3 => ByLife(isDying, lifeCount, PARTICLE_COLOR_BOX_BLUE1, PARTICLE_COLOR_BOX_BLUE2, PARTICLE_COLOR_BOX_BLUE3),
        ObstacleColorGreen1 or ObstacleColorGreen2 or ObstacleColorGreen3 => ByLife(isDying, lifeCount, PARTICLE_COLOR_BOX_GREEN1, PARTICLE_COLOR_BOX_GREEN2, PARTICLE_COLOR_BOX_GREEN3),
        ObstacleColorYellow1 or ObstacleColorYellow2 or ObstacleColorYellow3 => ByLife(isDying, lifeCount, PARTICLE_COLOR_BOX_YELLOW1, PARTICLE_COLOR_BOX_YELLOW2, PARTICLE_COLOR_BOX_YELLOW3),
        ObstacleColorPupple1 or ObstacleColorPupple2 or ObstacleColorPupple3 => ByLife(isDying, lifeCount, PARTICLE_COLOR_BOX_PUPPLE1, PARTICLE_COLOR_BOX_PUPPLE2, PARTICLE_COLOR_BOX_PUPPLE3),
        UnderGrass1 or UnderGrass2 => isDying ? PARTICLE_UNDER_GRASS1 : PARTICLE_UNDER_GRASS2,
        MysteryBag1 => PARTICLE_MYSTERY_BAG1,
        MysteryBag2 => PARTICLE_MYSTERY_BAG2,
        MysteryBag3 => PARTICLE_MYSTERY_BAG3,
        MysteryBag4 => PARTICLE_MYSTERY_BAG4,
        MysteryBag5 => PARTICLE_MYSTERY_BAG5,
        Coconut1 or Coconut2 or Coconut3 => ByLife(isDying, lifeCount, PARTICLE_COCONUT1, PARTICLE_COCONUT2, PARTICLE_COCONUT3),
        Shell => ByLife(isDying, lifeCount, PARTICLE_SHELL, PARTICLE_SHELL1, PARTICLE_SHELL2),
        JamJar => isDying ? PARTICLE_JAM_JAR1 : PARTICLE_JAM_JAR2,
        Jam => PARTICLE_JAM,
        Acorn => PARTICLE_ACORN2,
        WaferBiscuitsListener => isDying ? "" : PARTICLE_WAFER_BREAK,
        CookieBox => lifeCount switch
        {
            0 => isDying ? PARTICLE_COOKIE_BOX1 : PARTICLE_COOKIE_BOX2,
            _ => PARTICLE_COOKIE_BOX3,
        },
        Flower => isDying ? PARTICLE_FLOWER_DOWN : PARTICLE_FLOWER_UP,
        FishBiscuit => PARTICLE_FISH_BISCUIT,
        Tile => PARTICLE_TILE,
        CeramicTile => isDying ? PARTICLE_CERAMIC_TILE1 : PARTICLE_CERAMIC_TILE2,
        JigsawBox => PARTICLE_JIGSAW_BOX1,
        Popsicle => isDying ? PARTICLE_POPSICLE1 : PARTICLE_POPSICLE2,
        Chicken => ByLife(isDying, lifeCount, PARTICLE_CHICKEN1, PARTICLE_CHICKEN2, PARTICLE_CHICKEN3, PARTICLE_CHICKEN4),
        _ => "",
    };

    /// <summary>The effect of the life just lost, the last one first; none beyond the list.</summary>
    private static string ByLife(bool isDying, int lifeCount, params ReadOnlySpan<string> effects)
    {
        int lost = isDying && lifeCount == 0 ? 0 : lifeCount + 1;
        return lifeCount >= 0 && lost < effects.Length ? effects[lost] : "";
    }
}
