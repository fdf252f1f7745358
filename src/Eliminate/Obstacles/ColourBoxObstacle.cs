/*
 * Fifteen chest kinds are built here, five colours by three strengths, without any behaviour class
 * of their own. Box makes what the strengths of a colour share, and Kinds copies that with a
 * template for each strength. All of them count towards the single type ObstacleColor, which holds
 * the target icon and the way its work is reckoned. Missile weights are given for red, and the
 * other colours refer to the red chest of the same strength.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A chest that only its colour opens, by how many hits it takes.</summary>
internal static class ColourBoxObstacle
{
    /// <summary>
    /// These must stand above Kinds: static fields are set in the order they are written, and Kinds
    /// would otherwise copy values not yet set. The weight is on red alone because the others reach
    /// it through WeighsLike.
    /// </summary>
    private static readonly ItemKind
        obstacleColorRed = Box("red", PARTICLE_COLOR_BOX_RED1, PARTICLE_COLOR_BOX_RED2, PARTICLE_COLOR_BOX_RED3) with { MissileWeight = (20, 120) },
        obstacleColorCyan = Box("blue", PARTICLE_COLOR_BOX_BLUE1, PARTICLE_COLOR_BOX_BLUE2, PARTICLE_COLOR_BOX_BLUE3),
        obstacleColorGreen = Box("green", PARTICLE_COLOR_BOX_GREEN1, PARTICLE_COLOR_BOX_GREEN2, PARTICLE_COLOR_BOX_GREEN3),
        obstacleColorYellow = Box("yellow", PARTICLE_COLOR_BOX_YELLOW1, PARTICLE_COLOR_BOX_YELLOW2, PARTICLE_COLOR_BOX_YELLOW3),
        obstacleColorPupple = Box("purple", PARTICLE_COLOR_BOX_PUPPLE1, PARTICLE_COLOR_BOX_PUPPLE2, PARTICLE_COLOR_BOX_PUPPLE3);

    /// <summary>
    /// ObstacleColor has no template, as it stands for the goal and not for a chest on the board.
    /// When adding a colour, give its three entries a WeighsLike that matches their strength, so
    /// that the second green chest, say, weighs like ObstacleColorRed2.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [ObstacleColor] = new() { Icon = "middle/31color_box/target_color_box", Work = TargetWork.ByLives },
        [ObstacleColorRed1] = obstacleColorRed with { Template = ITEM_OBSTACLE_COLOR_RED1 },
        [ObstacleColorRed2] = obstacleColorRed with { Template = ITEM_OBSTACLE_COLOR_RED2 },
        [ObstacleColorRed3] = obstacleColorRed with { Template = ITEM_OBSTACLE_COLOR_RED3 },
        [ObstacleColorCyan1] = obstacleColorCyan with { Template = ITEM_OBSTACLE_COLOR_CYAN1, WeighsLike = ObstacleColorRed1 },
        [ObstacleColorCyan2] = obstacleColorCyan with { Template = ITEM_OBSTACLE_COLOR_CYAN2, WeighsLike = ObstacleColorRed2 },
        [ObstacleColorCyan3] = obstacleColorCyan with { Template = ITEM_OBSTACLE_COLOR_CYAN3, WeighsLike = ObstacleColorRed3 },
        [ObstacleColorGreen1] = obstacleColorGreen with { Template = ITEM_OBSTACLE_COLOR_GREEN1, WeighsLike = ObstacleColorRed1 },
        [ObstacleColorGreen2] = obstacleColorGreen with { Template = ITEM_OBSTACLE_COLOR_GREEN2, WeighsLike = ObstacleColorRed2 },
        [ObstacleColorGreen3] = obstacleColorGreen with { Template = ITEM_OBSTACLE_COLOR_GREEN3, WeighsLike = ObstacleColorRed3 },
        [ObstacleColorYellow1] = obstacleColorYellow with { Template = ITEM_OBSTACLE_COLOR_YELLOW1, WeighsLike = ObstacleColorRed1 },
        [ObstacleColorYellow2] = obstacleColorYellow with { Template = ITEM_OBSTACLE_COLOR_YELLOW2, WeighsLike = ObstacleColorRed2 },
        [ObstacleColorYellow3] = obstacleColorYellow with { Template = ITEM_OBSTACLE_COLOR_YELLOW3, WeighsLike = ObstacleColorRed3 },
        [ObstacleColorPupple1] = obstacleColorPupple with { Template = ITEM_OBSTACLE_COLOR_PUPPLE1, WeighsLike = ObstacleColorRed1 },
        [ObstacleColorPupple2] = obstacleColorPupple with { Template = ITEM_OBSTACLE_COLOR_PUPPLE2, WeighsLike = ObstacleColorRed2 },
        [ObstacleColorPupple3] = obstacleColorPupple with { Template = ITEM_OBSTACLE_COLOR_PUPPLE3, WeighsLike = ObstacleColorRed3 },
    };

    /// <param name="colour">The name of its icon.</param>
    /// <param name="hitEffects">By the hits that are left.</param>
    private static ItemKind Box(string colour, params string[] hitEffects) => new()
    {
        OwnIcon = $"middle/31color_box/{colour}",
        CountedAs = ObstacleColor,
        WeighsAtLife = life => life < 3 ? ObstacleColorRed1 + life : None,
        HitEffects = hitEffects,
        HitSounds = [Sound.ColorBox1, Sound.ColorBox2, Sound.ColorBox3],
    };
}

public static partial class EliminateConstant
{
    /// <summary>
    /// Template names, one for each strength, since a stronger chest is an item type of its own and
    /// not the same template with more lives.
    /// </summary>
    public const string ITEM_OBSTACLE_COLOR_RED1 = "e_cbox_red1";
    public const string ITEM_OBSTACLE_COLOR_RED2 = "e_cbox_red2";
    public const string ITEM_OBSTACLE_COLOR_RED3 = "e_cbox_red3";
    /// <summary>
    /// Cyan in the type names is blue in the templates, the effects and the icon; keep to blue when
    /// adding assets for it.
    /// </summary>
    public const string ITEM_OBSTACLE_COLOR_CYAN1 = "e_cbox_blue1";
    public const string ITEM_OBSTACLE_COLOR_CYAN2 = "e_cbox_blue2";
    public const string ITEM_OBSTACLE_COLOR_CYAN3 = "e_cbox_blue3";
    public const string ITEM_OBSTACLE_COLOR_GREEN1 = "e_cbox_green1";
    public const string ITEM_OBSTACLE_COLOR_GREEN2 = "e_cbox_green2";
    public const string ITEM_OBSTACLE_COLOR_GREEN3 = "e_cbox_green3";
    public const string ITEM_OBSTACLE_COLOR_YELLOW1 = "e_cbox_yellow1";
    public const string ITEM_OBSTACLE_COLOR_YELLOW2 = "e_cbox_yellow2";
    public const string ITEM_OBSTACLE_COLOR_YELLOW3 = "e_cbox_yellow3";
    /// <summary>
    /// The templates and effects of this colour are spelt pupple but its icon is purple, so the one
    /// string cannot be made from the other.
    /// </summary>
    public const string ITEM_OBSTACLE_COLOR_PUPPLE1 = "e_cbox_pupple1";
    public const string ITEM_OBSTACLE_COLOR_PUPPLE2 = "e_cbox_pupple2";
    public const string ITEM_OBSTACLE_COLOR_PUPPLE3 = "e_cbox_pupple3";
    /// <summary>
    /// The number is the place in the list given to Box, counted from one: RED1 plays when no hits
    /// are left, RED3 with two left.
    /// </summary>
    public const string PARTICLE_COLOR_BOX_RED1 = "ef_cbox_red1";
    public const string PARTICLE_COLOR_BOX_RED2 = "ef_cbox_red2";
    public const string PARTICLE_COLOR_BOX_RED3 = "ef_cbox_red3";
    public const string PARTICLE_COLOR_BOX_BLUE1 = "ef_cbox_blue1";
    public const string PARTICLE_COLOR_BOX_BLUE2 = "ef_cbox_blue2";
    public const string PARTICLE_COLOR_BOX_BLUE3 = "ef_cbox_blue3";
    public const string PARTICLE_COLOR_BOX_GREEN1 = "ef_cbox_green1";
    public const string PARTICLE_COLOR_BOX_GREEN2 = "ef_cbox_green2";
    public const string PARTICLE_COLOR_BOX_GREEN3 = "ef_cbox_green3";
    public const string PARTICLE_COLOR_BOX_YELLOW1 = "ef_cbox_yellow1";
    public const string PARTICLE_COLOR_BOX_YELLOW2 = "ef_cbox_yellow2";
    public const string PARTICLE_COLOR_BOX_YELLOW3 = "ef_cbox_yellow3";
    public const string PARTICLE_COLOR_BOX_PUPPLE1 = "ef_cbox_pupple1";
    public const string PARTICLE_COLOR_BOX_PUPPLE2 = "ef_cbox_pupple2";
    public const string PARTICLE_COLOR_BOX_PUPPLE3 = "ef_cbox_pupple3";
}
