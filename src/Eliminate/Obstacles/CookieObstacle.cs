/*
 * Cookies of three strengths share one base kind and count towards the same goal, Cookie2. The
 * base stands above Kinds because static fields are set in written order.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A cookie, by how many hits it takes.</summary>
internal static class CookieObstacle
{
    /// <summary>
    /// Work adds the lives on the board, boxes included, to two for each missing cookie: 5 lives
    /// and 3 missing make 11. The sounds are shifted against the lives, with life 1 playing
    /// Cookie2, life 2 playing Cookie3 and the rest Cookie1.
    /// </summary>
    private static readonly ItemKind cookie = new()
    {
        CountedAs = Cookie2,
        FlyingCopy = FLY_COOKIE,
        Work = (work, target) => work.Lives(Cookie1, Cookie2, CookieBox) + 2 * work.Missing(target, Cookie1, Cookie2),
        HitEffects = [PARTICLE_COOKIE1, PARTICLE_COOKIE2, PARTICLE_COOKIE3],
        SoundOfLife = life => life switch { 1 => Sound.Cookie2, 2 => Sound.Cookie3, _ => Sound.Cookie1 },
    };

    /// <summary>
    /// Cookie3 sets neither a target icon nor a missile weight, unlike the other two.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Cookie1] = cookie with { Template = ITEM_COOKIE1, Icon = "middle/05cookie/target_cookie", MissileWeight = (20, 120) },
        [Cookie2] = cookie with { Template = ITEM_COOKIE2, LandingEffect = PARTICLE_COOKIE_ICING, OwnIcon = "middle/05cookie/2", Icon = "middle/05cookie/target_cookie", MissileWeight = (20, 120) },
        [Cookie3] = cookie with { Template = ITEM_COOKIE3, OwnIcon = "middle/05cookie/3" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COOKIE1 = "e_cook1";
    public const string ITEM_COOKIE2 = "e_cook2";
    public const string ITEM_COOKIE3 = "e_cook3";
    public const string FLY_COOKIE = "e_coofly";
    public const string PARTICLE_COOKIE_ICING = "ef_cook_icing";
    public const string PARTICLE_COOKIE1 = "ef_cook1";
    public const string PARTICLE_COOKIE2 = "ef_cook2";
    public const string PARTICLE_COOKIE3 = "ef_cook3";
}
