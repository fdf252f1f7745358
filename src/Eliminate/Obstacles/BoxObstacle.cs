using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Barrels, and kennels with a dog in them.</summary>
internal static class BoxObstacle
{
    private static readonly ItemKind dogBox = new()
    {
        CountedAs = TargetDog,
        HitEffects = [PARTICLE_DOG_BOX0, PARTICLE_DOG_BOX2, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX5],
        HitSounds = [Sound.DogBoxCollect, Sound.DogBox123, Sound.DogBox123, Sound.DogBox4, Sound.DogBox5],
        LastLifeEffect = PARTICLE_PUPPY,
        FlightScale = Vector3.One,
    };

    private static readonly ItemKind moveBox = new()
    {
        HitEffects = [PARTICLE_DOG_BOX0, PARTICLE_DOG_BOX2, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX4, PARTICLE_DOG_BOX5],
        HitSounds = [Sound.DogBox123, Sound.DogBox123, Sound.DogBox123, Sound.DogBox4, Sound.DogBox5],
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [TargetDog] = new() { FlyingCopy = FLY_TARGET_DOG },
        [DogBox1] = dogBox with { Template = ITEM_DOG_BOX1 },
        [DogBox2] = dogBox with { Template = ITEM_DOG_BOX2 },
        [DogBox3] = dogBox with { Template = ITEM_DOG_BOX3 },
        [DogBox4] = dogBox with { Template = ITEM_DOG_BOX4 },
        [DogBox5] = dogBox with { Template = ITEM_DOG_BOX5 },
        [MoveBox1] = moveBox with { Template = ITEM_MOVE_BOX1 },
        [MoveBox2] = moveBox with { Template = ITEM_MOVE_BOX2 },
        [MoveBox3] = moveBox with { Template = ITEM_MOVE_BOX3 },
        [MoveBox4] = moveBox with { Template = ITEM_MOVE_BOX4 },
        [MoveBox5] = moveBox with { Template = ITEM_MOVE_BOX5 },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_DOG_BOX1 = "e_dbox1";
    public const string ITEM_DOG_BOX2 = "e_dbox2";
    public const string ITEM_DOG_BOX3 = "e_dbox3";
    public const string ITEM_DOG_BOX4 = "e_dbox4";
    public const string ITEM_DOG_BOX5 = "e_dbox5";
    public const string ITEM_MOVE_BOX1 = "e_mbox1";
    public const string ITEM_MOVE_BOX2 = "e_mbox2";
    public const string ITEM_MOVE_BOX3 = "e_mbox3";
    public const string ITEM_MOVE_BOX4 = "e_mbox4";
    public const string ITEM_MOVE_BOX5 = "e_mbox5";
    public const string FLY_TARGET_DOG = "e_dog_fly";
    public const string PARTICLE_DOG_BOX0 = "ef_dogbox0";
    public const string PARTICLE_DOG_BOX2 = "ef_dogbox2";
    public const string PARTICLE_DOG_BOX4 = "ef_dogbox4";
    public const string PARTICLE_DOG_BOX5 = "ef_dogbox5";
    public const string PARTICLE_PUPPY = "ef_puppy";
}
