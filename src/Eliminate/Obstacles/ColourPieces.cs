/*
 * The six basic pieces are described purely as data, with no behaviour class. Each kind names its
 * templates, its target icon, the copy that flies to the goal and its hit effect. The kinds differ
 * in nothing but these names, and the strings behind the templates and effects are the constants
 * at the end.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>The six colours.</summary>
internal static class ColourPieces
{
    /// <summary>
    /// All six have the same missile weight, so that no colour is preferred to another by this
    /// value. It is written out for each entry, as are the other properties, so a change meant for
    /// all colours has to be made six times.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Match1] = new()
        {
            Template = ITEM_MATCH1,
            BabyTemplate = ITEM_BABY_MATCH1,
            Icon = "base/match_target/target_match1",
            FlyingCopy = FLY_MATCH1,
            HitEffect = PARTICLE_MATCH1,
            MissileWeight = (0, 100),
        },
        [Match2] = new()
        {
            Template = ITEM_MATCH2,
            BabyTemplate = ITEM_BABY_MATCH2,
            Icon = "base/match_target/target_match2",
            FlyingCopy = FLY_MATCH2,
            HitEffect = PARTICLE_MATCH2,
            MissileWeight = (0, 100),
        },
        [Match3] = new()
        {
            Template = ITEM_MATCH3,
            BabyTemplate = ITEM_BABY_MATCH3,
            Icon = "base/match_target/target_match3",
            FlyingCopy = FLY_MATCH3,
            HitEffect = PARTICLE_MATCH3,
            MissileWeight = (0, 100),
        },
        [Match4] = new()
        {
            Template = ITEM_MATCH4,
            BabyTemplate = ITEM_BABY_MATCH4,
            Icon = "base/match_target/target_match4",
            FlyingCopy = FLY_MATCH4,
            HitEffect = PARTICLE_MATCH4,
            MissileWeight = (0, 100),
        },
        [Match5] = new()
        {
            Template = ITEM_MATCH5,
            BabyTemplate = ITEM_BABY_MATCH5,
            Icon = "base/match_target/target_match5",
            FlyingCopy = FLY_MATCH5,
            HitEffect = PARTICLE_MATCH5,
            MissileWeight = (0, 100),
        },
        [Match6] = new()
        {
            Template = ITEM_MATCH6,
            BabyTemplate = ITEM_BABY_MATCH6,
            Icon = "base/match_target/target_match6",
            FlyingCopy = FLY_MATCH6,
            HitEffect = PARTICLE_MATCH6,
            MissileWeight = (0, 100),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_MATCH1 = "e_match1";
    /// <summary>
    /// The endings of the baby templates are not uniform: l for the first, h for the second and v
    /// for the other four. A name therefore cannot be built from the number of the colour and has
    /// to be looked up here.
    /// </summary>
    public const string ITEM_BABY_MATCH1 = "e_match1_l";
    public const string ITEM_MATCH2 = "e_match2";
    public const string ITEM_BABY_MATCH2 = "e_match2_h";
    public const string ITEM_MATCH3 = "e_match3";
    public const string ITEM_BABY_MATCH3 = "e_match3_v";
    public const string ITEM_MATCH4 = "e_match4";
    public const string ITEM_BABY_MATCH4 = "e_match4_v";
    public const string ITEM_MATCH5 = "e_match5";
    public const string ITEM_BABY_MATCH5 = "e_match5_v";
    public const string ITEM_MATCH6 = "e_match6";
    public const string ITEM_BABY_MATCH6 = "e_match6_v";
    /// <summary>
    /// Separate templates from the pieces on the board, given to the kinds as FlyingCopy.
    /// </summary>
    public const string FLY_MATCH1 = "e_m1_fly";
    public const string FLY_MATCH2 = "e_m2_fly";
    public const string FLY_MATCH3 = "e_m3_fly";
    public const string FLY_MATCH4 = "e_m4_fly";
    public const string FLY_MATCH5 = "e_m5_fly";
    public const string FLY_MATCH6 = "e_m6_fly";
    /// <summary>
    /// Numbered like the colours, so Match3 bursts with PARTICLE_MATCH3.
    /// </summary>
    public const string PARTICLE_MATCH1 = "ef_match1";
    public const string PARTICLE_MATCH2 = "ef_match2";
    public const string PARTICLE_MATCH3 = "ef_match3";
    public const string PARTICLE_MATCH4 = "ef_match4";
    public const string PARTICLE_MATCH5 = "ef_match5";
    public const string PARTICLE_MATCH6 = "ef_match6";
}
