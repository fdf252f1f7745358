/*
 * Describes the shell entirely as data, with no behaviour class: its pictures, effects and sounds,
 * its missile weight and the formula for the work it still costs.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A shell.</summary>
internal static class ShellObstacle
{
    /// <summary>
    /// Work adds the lives of the shells to three for each one missing from the target. With 4
    /// lives and 2 missing that is 4 + 3 * 2 = 10.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Shell] = new()
        {
            Template = ITEM_SHELL,
            Icon = "middle/14shell/target_shell",
            FlyingCopy = FLY_SHELL,
            HitEffects = [PARTICLE_SHELL, PARTICLE_SHELL1, PARTICLE_SHELL2],
            HitSounds = [Sound.Shell1, Sound.Shell2, Sound.Shell3],
            MissileWeight = (20, 120),
            Work = (work, target) => work.Lives(Shell) + 3 * work.Missing(target, Shell),
            LastLifeEffect = PARTICLE_SHELL,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_SHELL = "e_shell";
    public const string FLY_SHELL = "e_shellfly";
    public const string PARTICLE_SHELL = "ef_shell";
    public const string PARTICLE_SHELL1 = "ef_shell1";
    public const string PARTICLE_SHELL2 = "ef_shell2";
}
