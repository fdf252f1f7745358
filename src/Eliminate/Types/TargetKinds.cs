using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Several kinds of piece count as one target.</summary>
public static class TargetKinds
{
    /// <summary>The type that stands for all of them.</summary>
    public static EliminateItemType CountedAs(EliminateItemType type) => type switch
    {
        DoughNut1 => DoughNut,
        >= ObstacleFour and <= ObstacleOne => ObstacleFive,
        Cookie1 or Cookie3 => Cookie2,
        UnderIce1 => UnderIce,
        Locker1 or Locker2 => Locker,
        >= Letter1x2 and <= Letter6x3 => Letter,
        >= Generator1 and <= Generator4 or CoverIce2 => CoverIce1,
        >= DogBox1 and <= DogBox5 => TargetDog,
        DyeBag or >= DyeOnlyBag1 and <= DyeOnlyBag6 => DyeOnlyBag,
        >= ShooterUp1 and <= ShooterRight5 => Shooter,
        CoverGrass2 => CoverGrass,
        GemStone2 => GemStone1,
        >= GrassPackHorizon1 and <= GrassPackVertical5 => GrassPack,
        ScallopFold => Scallop,
        >= Diaper2 and <= Diaper6 => Diaper1,
        >= MiniGameToyPanda and <= MiniGameToyGiftBox => MiniGameToyBear,
        >= FishBowlEmpty1 and <= FishBowlWithFish5 => Fish,
        >= ObstacleColorRed1 and <= ObstacleColorPupple3 => ObstacleColor,
        UnderGrass2 => UnderGrass1,
        Coconut2 or Coconut3 => Coconut1,
        >= CandyStripeHardUp and <= CandyStripeHardRight => CandyStripeHard,
        >= CandyStripeSoftUp and <= CandyStripeSoftRight => CandyStripeSoft,
        >= FishBiscuitBox and <= FishBiscuitBoxVertical => FishBiscuit,
        _ => type,
    };
}
