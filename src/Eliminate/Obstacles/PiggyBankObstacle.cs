using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A piggy bank that gives until the level has enough.</summary>
internal static class PiggyBankObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [PiggyBank] = new()
        {
            Template = ITEM_PIGGY_BANK,
            Icon = "middle/08piggybank/target_piggybank",
            FlyingCopy = FLY_PIGGY_BANK,
            HitSound = Sound.PiggyBank,
            MissileWeight = (0, 100),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_PIGGY_BANK = "e_pbank";
    public const string FLY_PIGGY_BANK = "e_pbank_fly";
}
