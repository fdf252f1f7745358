using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>An ice cream: each scoop is a life that only its flavour or a special takes.</summary>
internal static class IcecreamObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Icecream] = new()
        {
            Template = ITEM_ICECREAM,
            Cells = (IcecreamListener, 3, 2),
            Icon = "middle/03icecream/target_icecream",
            MissileWeight = (80, 180),
            IsAimedAtMiddle = true,
        },
        [IcecreamListener] = new() { Template = ITEM_ICECREAM_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_ICECREAM = "e_icecream";
    public const string ITEM_ICECREAM_LISTENER = "e_icecreaml";
    public const string PARTICLE_ICECREAM = "ef_icecream";
    public const string PARTICLE_ICECREAM1 = "ef_icecream1";
    public const string PARTICLE_ICECREAM2 = "ef_icecream2";
    public const string PARTICLE_ICECREAM3 = "ef_icecream3";
    public const string PARTICLE_ICECREAM4 = "ef_icecream4";
    public const string PARTICLE_ICECREAM5 = "ef_icecream5";
}
