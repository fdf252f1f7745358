using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// How much missiles want to hit each type of item: while it counts for no target of the level, and while it does.
/// </summary>
public sealed class EliminateItemWeight
{
    /// <summary>For the cells on the way down of something that must fall out of the board.</summary>
    public const int targetFallPathWeight = 200;

    /// <summary>The same, where its way is blocked.</summary>
    public const int targetFallFreezeWeight = 210;

    public readonly Dictionary<EliminateItemType, int[]> itemWeights = [];

    public EliminateItemWeight()
    {
        Add(0, 100,
            Match1, Match2, Match3, Match4, Match5, Match6, Missle, Vertical, Horizon, Bomb, PiggyBank, Coin);
        Add(-300, 100,
            Exchange);
        Add(50, 150,
            ObstacleFive, ObstacleFour, ObstacleThree, ObstacleTwo, ObstacleOne);
        Add(80, 180,
            Icecream, Bottles, HardBottles);
        Add(90, 190,
            Train);
        Add(60, 160,
            GemStone1, GemStone2);
        Add(10, 110,
            CoverGrass, CoverGrass2, UnderGrass1, UnderGrass2, Coconut1, Coconut2, Coconut3);
        Add(20, 120,
            Grass, Scallop, Cookie2, Letter, Linker, Cookie1, Locker1, Generator3, CoverIce1, UFO, ObstacleColorRed1, ObstacleColorRed2,
            ObstacleColorRed3, MysteryBag1, MysteryBag2, MysteryBag3, MysteryBag4, MysteryBag5, Shell, IceGenerator, JamJar, Jam,
            BearGenerator, Acorn, WaferBiscuits, CookieBox, Bulb, CandyStripeHard, CandyStripeSoft, Popcorn, Flower, Coke, FishBiscuitBox,
            WhackAMole, Tile, CeramicTile, JigsawBox, PopsicleBucket, Popsicle, Chicken);
        Add(0, 0,
            DoughNut, Penguin);
        ShareWeights(itemWeights);
    }

    private void Add(int weight, int targetWeight, params ReadOnlySpan<EliminateItemType> types)
    {
        foreach (var type in types) itemWeights[type] = [weight, targetWeight];
    }

    /// <summary>Variants of an item weigh what their main type weighs, in this table or a level's own.</summary>
    public static void ShareWeights(Dictionary<EliminateItemType, int[]> weights)
    {
        Share(CandyStripeHard, CandyStripeHardUp, CandyStripeHardDown, CandyStripeHardLeft, CandyStripeHardRight);
        Share(CandyStripeSoft, CandyStripeSoftUp, CandyStripeSoftDown, CandyStripeSoftLeft, CandyStripeSoftRight);
        Share(Scallop, ScallopFold);
        Share(Locker1, Locker2);
        Share(ObstacleColorRed1, ObstacleColorCyan1, ObstacleColorGreen1, ObstacleColorYellow1, ObstacleColorPupple1);
        Share(ObstacleColorRed2, ObstacleColorCyan2, ObstacleColorGreen2, ObstacleColorYellow2, ObstacleColorPupple2);
        Share(ObstacleColorRed3, ObstacleColorCyan3, ObstacleColorGreen3, ObstacleColorYellow3, ObstacleColorPupple3);
        Share(FishBiscuitBox, FishBiscuit, FishBiscuitBoxHorizon, FishBiscuitBoxVertical);

        void Share(EliminateItemType source, params ReadOnlySpan<EliminateItemType> types)
        {
            if (!weights.TryGetValue(source, out int[]? weight)) return;
            foreach (var type in types) weights[type] = weight;
        }
    }
}
