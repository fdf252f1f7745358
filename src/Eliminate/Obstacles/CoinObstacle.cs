using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A coin. A level that asks for coins counts what the player has.</summary>
internal static class CoinObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Coin] = new()
        {
            Template = ITEM_COIN,
            Icon = "middle/06coin/target_coin",
            FlyingCopy = FLY_COIN,
            CountSound = EliminateSoundType.CoinCollect,
            MissileWeight = (0, 100),
            Work = (work, _) => work.Moves,
            IsUnforeseeable = _ => true,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COIN = "e_coin";
    public const string FLY_COIN = "e_coinfly";
}
