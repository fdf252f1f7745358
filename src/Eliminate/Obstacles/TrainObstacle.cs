using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A train: each hit moves it on by a cell.</summary>
internal static class TrainObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Train] = new() { Template = ITEM_TRAIN, Icon = "middle/09train/target_train", FlyingCopy = FLY_TRAIN, MissileWeight = (90, 190) },
        [TrainPathListener] = new() { Template = ITEM_TRAIN_PATH_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_TRAIN = "e_train";
    public const string ITEM_TRAIN_PATH_LISTENER = "e_trainpl";
    public const string FLY_TRAIN = "e_trainfly";
}
