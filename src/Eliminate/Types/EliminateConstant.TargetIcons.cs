/*
 * Turns an item type into the resource path of the icon that stands for it as a target. TargetPath
 * is the way in: it asks the private TargetIcon for the part of the path that depends on the type,
 * then puts the common folder in front. An empty text passes through both unchanged and means that
 * the type has no icon. Both methods depend only on their arguments, so they can be called at any
 * time and in any order.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

// Pictures of the level's targets.
public static partial class EliminateConstant
{
    /// <summary>The resource path of a target's icon; a type without one cannot be a target.</summary>
    /// <remarks>A baby target shows the same icon.</remarks>
    public static string TargetPath(EliminateItemType itemType, bool isBabyTarget)
    {
        // Never null, because the last arm of the switch answers with an empty text; the length
        // test below relies on that.
        var icon = TargetIcon(itemType);
        // The empty case must be caught before joining, or a type without an icon would give the
        // bare folder "eliminate/items/", which a caller testing for an empty text would take for
        // a real path. With an icon the parts are simply joined: Bomb gives
        // "eliminate/items/base/prop_target/target_bomb".
        return icon.Length == 0 ? "" : "eliminate/items/" + icon;
    }

    /// <summary>
    /// Gives the path below the common folder, without a leading slash or a file extension. The
    /// numbers in the folder names are part of the path and must match the resources. Related types
    /// may share a picture, as Linker does with LinkListener1 and LinkListener2, so an icon can't
    /// be traced back to one type. Having a flying copy doesn't imply having an icon: Virus has
    /// only the copy, Grass only the icon. A new target type therefore needs its own arm here, or
    /// it silently gets the empty text.
    /// </summary>
    private static string TargetIcon(EliminateItemType itemType) => itemType switch
    {
        Match1 => "base/match_target/target_match1",
        Match2 => "base/match_target/target_match2",
        Match3 => "base/match_target/target_match3",
        Match4 => "base/match_target/target_match4",
        Match5 => "base/match_target/target_match5",
        Match6 => "base/match_target/target_match6",
        Missle => "base/prop_target/target_missle",
        Vertical => "base/prop_target/target_vertical",
        Horizon => "base/prop_target/target_horizon",
        Bomb => "base/prop_target/target_bomb",
        Exchange => "base/prop_target/target_exchange",
        Grass => "bottom/04grass/target_grass",
        Scallop => "middle/27diamond_ring/target_diamond_ring",
        Train => "middle/09train/target_train",
        DoughNut => "middle/07doughnut/target_doughnut",
        DoughNut1 => "middle/07doughnut/target_doughnut1",
        Cookie2 or Cookie1 => "middle/05cookie/target_cookie",
        Letter => "bottom/03jelly_bear/target_jelly_bear",
        Linker or LinkListener2 or LinkListener1 => "middle/16linker/target_linker",
        ObstacleFive or ObstacleFour or ObstacleThree or ObstacleTwo or ObstacleOne => "middle/12obstacles/target_obstacles",
        CoverIce1 or CoverIce2 => "top/02cover_ice/target_coverice",
        CoverGrass or CoverGrass2 => "top/01cover_grass/target_covergrass",
        CombineExchangeExchange => "base/prop_target/target_combine_exchange_exchange",
        CombineExchangeBomb => "base/prop_target/target_combine_exchange_bomb",
        CombineExchangeLine => "base/prop_target/target_combine_exchange_line",
        CombineExchangeMissle => "base/prop_target/target_combine_exchange_missle",
        CombineBombBomb => "base/prop_target/target_combine_bomb_bomb",
        CombineBombLine => "base/prop_target/target_combine_bomb_line",
        CombineBombMissle => "base/prop_target/target_combine_bomb_missle",
        CombineLineLine => "base/prop_target/target_combine_line_line",
        CombineLineMissle => "base/prop_target/target_combine_line_missle",
        CombineMissleMissle => "base/prop_target/target_combine_missle_missle",
        UFO => "middle/15ufo/target_ufo",
        Icecream => "middle/03icecream/target_icecream",
        GemStone1 or GemStone2 => "middle/10gemstone/target_gemstone",
        Bottles => "middle/01bottles/target_bottles",
        PiggyBank => "middle/08piggybank/target_piggybank",
        Prop => "base/prop_target/target_combine_all",
        Coin => "middle/06coin/target_coin",
        Jigsaw => "top/05jigsaw/target_jigsaw",
        ObstacleColor => "middle/31color_box/target_color_box",
        UnderGrass1 or UnderGrass2 => "bottom/01under_grass/target_under_grass",
        Coconut1 or Coconut2 or Coconut3 => "middle/04coconut/target_coconut",
        HardBottles => "middle/02hard_bottles/target_hard_bottles",
        Shell => "middle/14shell/target_shell",
        IceGenerator => "middle/17ice_generator/target_ice_generator",
        JamJar => "middle/18jam_jar/target_jam_jar",
        Jam => "bottom/02jam/target_jam",
        BearGenerator => "middle/19bear_generator/target_bear_generator",
        Acorn => "middle/20acorn/target_acorn",
        WaferBiscuits => "middle/21wafer_biscuits/target_wafer_biscuits",
        Bulb => "middle/24bulb/target_bulb",
        CandyStripeHard => "middle/25candy_stripe/target_candy_stripe_hard",
        CandyStripeSoft => "middle/25candy_stripe/target_candy_stripe_soft",
        Popcorn => "middle/26popcorn/target_popcorn",
        Flower => "middle/29flower/target_flower",
        Coke => "middle/30coke/target_coke",
        FishBiscuit => "middle/32fish_biscuit/target_fish_biscuit",
        WhackAMole => "middle/33whack_a_mole/target_mole",
        Tile => "top/04tile/target_tile",
        Penguin => "middle/34penguin/target_penguin",
        CeramicTile => "bottom/05ceramic_tile/target_ceramic_tile",
        Popsicle => "middle/35popsicle_bucket/target_popsicle",
        Chicken => "middle/36chicken/target_chicken",
        _ => "",
    };
}
