/*
 * Crates of five strengths share one base kind and differ in template and icon. They count towards
 * ObstacleFive, with the work measured in lives, so a stronger crate is more work than a weak one.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A crate, by how many hits it takes.</summary>
internal static class CrateObstacle
{
    /// <summary>
    /// Effects are listed by the hits left, starting from none, so the fifth belongs to a crate
    /// with four left. Sounds are coarser: life 3 and life 4 have their own, and lives 0 to 2 share
    /// one. The field must stay above Kinds, which copies it.
    /// </summary>
    private static readonly ItemKind obstacle = new()
    {
        CountedAs = ObstacleFive,
        Icon = "middle/12obstacles/target_obstacles",
        FlyingCopy = FLY_OBSTACLE5,
        HitEffects = [PARTICLE_OBSTACLE5_1, PARTICLE_OBSTACLE5_2, PARTICLE_OBSTACLE5_3, PARTICLE_OBSTACLE5_4, PARTICLE_OBSTACLE5_5],
        SoundOfLife = life => life switch { 3 => Sound.ObstacleFive4, 4 => Sound.ObstacleFive5, _ => Sound.ObstacleFive123 },
        MissileWeight = (50, 150),
        Work = TargetWork.ByLives,
    };

    /// <summary>
    /// ObstacleOne names no icon of its own; the other four do, numbered by strength.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [ObstacleOne] = obstacle with { Template = ITEM_OBSTACLE1 },
        [ObstacleTwo] = obstacle with { Template = ITEM_OBSTACLE2, OwnIcon = "middle/12obstacles/2" },
        [ObstacleThree] = obstacle with { Template = ITEM_OBSTACLE3, OwnIcon = "middle/12obstacles/3" },
        [ObstacleFour] = obstacle with { Template = ITEM_OBSTACLE4, OwnIcon = "middle/12obstacles/4" },
        [ObstacleFive] = obstacle with { Template = ITEM_OBSTACLE5, OwnIcon = "middle/12obstacles/5" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_OBSTACLE1 = "e_ob1";
    public const string ITEM_OBSTACLE2 = "e_ob2";
    public const string ITEM_OBSTACLE3 = "e_ob3";
    public const string ITEM_OBSTACLE4 = "e_ob4";
    public const string ITEM_OBSTACLE5 = "e_ob5";
    public const string FLY_OBSTACLE5 = "e_ob5fly";
    public const string PARTICLE_OBSTACLE5_1 = "ef_ob51";
    public const string PARTICLE_OBSTACLE5_2 = "ef_ob52";
    public const string PARTICLE_OBSTACLE5_3 = "ef_ob53";
    public const string PARTICLE_OBSTACLE5_4 = "ef_ob54";
    public const string PARTICLE_OBSTACLE5_5 = "ef_ob55";
}
