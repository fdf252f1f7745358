/*
 * Describes the five step items as data. They share a hit sound, and each has its own template and
 * flying copy. How many moves one brings is not stored here, so code that needs the number must go
 * by the item type.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Brings more moves.</summary>
internal static class StepObstacle
{
    /// <summary>
    /// What is set here reaches all five kinds. It must stay above Kinds, which copies it during
    /// initialization.
    /// </summary>
    private static readonly ItemKind step = new() { HitSound = Sound.StepAdd };

    /// <summary>
    /// A further step needs its own item type and both of its constants as well as an entry here.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Step1] = step with { Template = ITEM_STEP1, FlyingCopy = FLY_STEP1 },
        [Step2] = step with { Template = ITEM_STEP2, FlyingCopy = FLY_STEP2 },
        [Step3] = step with { Template = ITEM_STEP3, FlyingCopy = FLY_STEP3 },
        [Step4] = step with { Template = ITEM_STEP4, FlyingCopy = FLY_STEP4 },
        [Step5] = step with { Template = ITEM_STEP5, FlyingCopy = FLY_STEP5 },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_STEP1 = "e_step1";
    public const string ITEM_STEP2 = "e_step2";
    public const string ITEM_STEP3 = "e_step3";
    public const string ITEM_STEP4 = "e_step4";
    public const string ITEM_STEP5 = "e_step5";
    public const string FLY_STEP1 = "e_step1_fly";
    public const string FLY_STEP2 = "e_step2_fly";
    public const string FLY_STEP3 = "e_step3_fly";
    public const string FLY_STEP4 = "e_step4_fly";
    public const string FLY_STEP5 = "e_step5_fly";
}
