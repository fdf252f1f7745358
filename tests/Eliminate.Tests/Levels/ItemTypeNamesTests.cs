/*
 * Pins the asset names that EliminateConstant derives from an item type and its state, where an
 * empty string means that there is no asset.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class ItemTypeNamesTests
{
    /// <summary>
    /// The baby target adds _v for Match3 but changes nothing for Missle, so the suffix depends on
    /// the type as well as the flag.
    /// </summary>
    [Theory]
    [InlineData(Match3, true, "e_match3_v")]
    [InlineData(Match3, false, "e_match3")]
    [InlineData(Missle, true, "e_missle")]
    [InlineData(Letter2x4, false, "e_jellyb")]
    [InlineData(Generator1, false, "")]
    [InlineData(FishBowlWithFish4, false, "e_fishbowl4")]
    public void Templates(EliminateItemType type, bool isBabyTarget, string name) =>
        Assert.Equal(name, EliminateConstant.GetItemAssetName(type, isBabyTarget));

    /// <summary>
    /// Type, dying flag and remaining life decide together: Cookie1 at life 0 gives ef_cook1 when
    /// dying and ef_cook2 when not, and dying at life 2 gives none.
    /// </summary>
    [Theory]
    [InlineData(Cookie1, true, 0, "ef_cook1")]
    [InlineData(Cookie1, false, 0, "ef_cook2")]
    [InlineData(Cookie1, true, 2, "")]
    [InlineData(DogBox3, false, 2, "ef_dogbox4")]
    [InlineData(CookieBox, false, 5, "ef_coobox3")]
    [InlineData(DyeBag, false, 1, "ef_dye_bow")]
    [InlineData(LinkListener2, true, 0, "")]
    [InlineData(ObstacleColorCyan2, true, 0, "ef_cbox_blue1")]
    public void Effects(EliminateItemType type, bool isDying, int life, string name) =>
        Assert.Equal(name, EliminateConstant.GetParticleName(type, isDying, life));

    [Fact]
    public void FlyingCopiesAndIcons()
    {
        // ShooterLeft3 flies under a name without its number.
        Assert.Equal("e_sho_left_fly", EliminateConstant.GetFlyItemName(ShooterLeft3, Match1, FlyType.Generate));
        Assert.Equal("eliminate/items/top/01cover_grass/target_covergrass", EliminateConstant.TargetPath(CoverGrass2, false));
        Assert.Empty(EliminateConstant.TargetPath(Virus, false));
    }
}
