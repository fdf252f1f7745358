using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A trunk that lays ice around itself when it breaks.</summary>
internal static class IceGeneratorObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [IceGenerator] = new()
        {
            Template = ITEM_ICE_GENERATOR,
            Cells = (IceGeneratorListener, 2, 2),
            Icon = "middle/17ice_generator/target_ice_generator",
            MissileWeight = (20, 120),
            IsAimedAtMiddle = true,
        },
        [IceGeneratorListener] = new() { Template = ITEM_ICE_GENERATOR_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_ICE_GENERATOR = "e_icege";
    public const string ITEM_ICE_GENERATOR_LISTENER = "e_icegel";
    public const string PARTICLE_ICE_GENERATOR_BODY = "ef_icege_body";
    public const string PARTICLE_ICE_GENERATOR_COVER1 = "ef_icege_cover1";
    public const string PARTICLE_ICE_GENERATOR_COVER2 = "ef_icege_cover2";
    public const string PARTICLE_ICE_GENERATOR_COVER3 = "ef_icege_cover3";
    public const string PARTICLE_ICE_GENERATOR_COVER4 = "ef_icege_cover4";
}
